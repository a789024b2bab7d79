/*
 * Runs the photo carousel and the film tile in a browser, with a simulated phone shell where a
 * plugin is needed. The tests follow full screen from opening to closing and look at what
 * surrounds it: the orientation lock, the back button and whether the page can still be reached.
 * Two of them also hide the page while full screen is open and bring it back, to check that full
 * screen gives way and then returns without being opened again. State changes arrive
 * asynchronously, so most expectations poll.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { BackButtonPriority } from '@/app/navigation/hardwareBackButton';
import { PageIsHiddenContext } from '@/app/navigation/pageLocation';
import { simulateShell } from '@/app/platform/shell';
import { TestApp } from '@/shell/testing/TestApp';
import { AdvertentieCarousel } from './AdvertentieCarousel';
import { VideoTile } from './tiles';

// Takes back the shell that a test has set up, so the iOS plugins of the first test do not reach
// the next.
afterEach(() => simulateShell());

it('lets photos over the whole screen turn with the phone', async () => {
  const ScreenOrientation = { lock: vi.fn(async () => {}), unlock: vi.fn(async () => {}) };
  simulateShell({ platform: 'ios', plugins: { ScreenOrientation } });
  const { container } = await render(
    <TestApp>
      <AdvertentieCarousel pictures={[{ uri: '/a.jpg', label: 'Voorkant' }]} />
    </TestApp>,
  );
  const carousel = container.querySelector('vox-carousel')!;
  // The element has to be hydrated before its toggleFullscreen method is called.
  await expect.poll(() => carousel.hasAttribute('hydrated')).toBe(true);
  await carousel.toggleFullscreen(true);
  await expect.poll(() => ScreenOrientation.unlock).toHaveBeenCalledOnce();
  // Checked before closing, because closing is what locks the screen to portrait again.
  expect(ScreenOrientation.lock).not.toHaveBeenCalled();
  await carousel.toggleFullscreen(false);
  await expect
    .poll(() => ScreenOrientation.lock)
    .toHaveBeenCalledExactlyOnceWith({ orientation: 'portrait' });
});

it('closes a film by the back button, and makes way for another page', async () => {
  const show = (isHidden: boolean) => (
    <TestApp>
      <PageIsHiddenContext value={isHidden}>
        <VideoTile videos={[{ url: '', omschrijving: 'Rondleiding' }]} />
      </PageIsHiddenContext>
    </TestApp>
  );
  const { getByText, rerender } = await render(show(false));
  const film = () => document.querySelector('vox-carousel');
  // Plays the part of Ionic's back button: listeners get a register function in the event, and
  // this one calls their handler at once. The result lists the registered priorities; an empty
  // list means that nobody listened.
  const pressBack = () => {
    const register = vi.fn((_: number, close: () => void) => close());
    document.dispatchEvent(new CustomEvent('ionBackButton', { detail: { register } }));
    return register.mock.calls.map(([priority]) => priority);
  };
  await getByText('Video').click();
  await expect.poll(film).not.toBeNull();
  await rerender(show(true));
  // A hidden page shows no film and leaves the back button to the page in front.
  expect([film(), pressBack()]).toEqual([null, []]);
  await rerender(show(false));
  // The film comes back without a click, as it was still open. The dialog must be there before the
  // back button is pressed, since closing goes through the carousel element.
  await expect.poll(() => film()?.shadowRoot?.querySelector('[role="dialog"]')).toBeTruthy();
  expect(pressBack()).toEqual([BackButtonPriority.FULL_SCREEN]);
  await expect.poll(film).toBeNull();
  // Once closed, the film no longer claims the back button.
  await expect.poll(pressBack).toEqual([]);
});

it('keeps the page from the user only while open photos are in front', async () => {
  const show = (isHidden: boolean) => (
    <TestApp>
      <PageIsHiddenContext value={isHidden}>
        <AdvertentieCarousel pictures={[{ uri: '/a.jpg', label: 'Voorkant' }]} />
      </PageIsHiddenContext>
      <button type="button">Ontgrendel</button>
    </TestApp>
  );
  const { container, getByText, rerender } = await render(show(false));
  const carousel = container.querySelector('vox-carousel')!;
  await expect.poll(() => carousel.hasAttribute('hydrated')).toBe(true);
  // An inert ancestor takes the button out of reach of clicks and focus.
  const isReachable = () => !getByText('Ontgrendel').element().closest('[inert]');
  await carousel.toggleFullscreen(true);
  await expect.poll(isReachable).toBe(false);
  // The photos stay open in state while the page is hidden, yet must not keep the rest inert.
  // Showing the page again below makes it inert once more.
  await rerender(show(true));
  await expect.poll(isReachable).toBe(true);
  await rerender(show(false));
  await expect.poll(isReachable).toBe(false);
  await carousel.toggleFullscreen(false);
  await expect.poll(isReachable).toBe(true);
});
