import { afterEach, expect, it, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { simulateShell } from '@/app/platform/shell';
import { TestApp } from '@/shell/testing/TestApp';
import { AdvertentieCarousel } from './AdvertentieCarousel';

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
  carousel.dispatchEvent(new CustomEvent('voxCarouselFullscreenOpened'));
  await expect.poll(() => ScreenOrientation.unlock).toHaveBeenCalledOnce();
  expect(ScreenOrientation.lock).not.toHaveBeenCalled();
  carousel.dispatchEvent(new CustomEvent('voxCarouselFullscreenClosed'));
  await expect
    .poll(() => ScreenOrientation.lock)
    .toHaveBeenCalledExactlyOnceWith({ orientation: 'portrait' });
});
