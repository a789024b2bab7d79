/*
 * Runs the carousel in a real browser and checks where it stands, what it copies and what it lets
 * through to the page around it. Tests mount an element, wait until it has settled, then drive it
 * by methods, made-up mouse events or real input. Most expectations compare activeSlide with the
 * offset of the strip. As the helper fixes the width at 300 pixels, slide 2 stands at 600 without
 * a loop. Results that arrive by timer, observer or picture loading are polled rather than read at
 * once.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { inside, listen, mount, nextFrame, settled } from '../../../test/mount';

type Carousel = HTMLVoxCarouselElement;

const pixel = 'data:image/gif;base64,R0lGODlhAQABAAAAACwAAAAAAQABAAA=';

/**
 * Titles count from 0 here, so "Foto 2" is the slide with index 2.
 */
const slides = (count: number) =>
  Array.from({ length: count }, (_, index) => `<div data-title="Foto ${index}">${index}</div>`).join('');

/**
 * The fixed width makes the sums in the tests work: with one slide in view, each step is 300
 * pixels.
 */
const carousel = async (attributes = '', count = 4) => {
  const element = await mount<Carousel>(
    `<vox-carousel style="width: 300px" ${attributes}>${slides(count)}</vox-carousel>`,
  );
  await settled();
  return element;
};

/**
 * The strip moves left by a negative translate, so -300px reads as 300. Subtracting from 0 instead
 * of negating keeps a resting strip at 0: toBe tells -0 from 0 and would fail.
 */
const position = (host: Element) =>
  0 - Number.parseInt(inside(host, '.vox-carousel__slides').style.translate, 10);

/**
 * The time of an event is read-only and cannot be given to its constructor, so an own property is
 * laid over it. That lets a test set the speed of a drag without waiting. Being composed, the
 * event also leaves a shadow tree it starts in.
 */
const at = (type: string, clientX: number, movementX: number, timeStamp: number) => {
  const event = new MouseEvent(type, { bubbles: true, composed: true, clientX, movementX });
  Object.defineProperty(event, 'timeStamp', { value: timeStamp });
  return event;
};

/** Drags with the mouse over a distance, resting before the release. */
const drag = async (host: Element, distance: number, rest = 0) => {
  const copy = host.querySelector('[slot="mirror-slides-normal"] > *')!;
  copy.dispatchEvent(at('mousedown', 200, 0, 0));
  // The moves go to the document, as the pointer may have left the slide by then. A distance of
  // -60 runs from 200 through 170 to 140 in 100 milliseconds.
  document.dispatchEvent(at('mousemove', 200 + distance / 2, distance / 2, 50));
  document.dispatchEvent(at('mousemove', 200 + distance, distance / 2, 100));
  await nextFrame();
  // The rest only shifts the time stamp of the release: with 250 the mouse comes up at 350, a
  // quarter of a second after the last move.
  copy.dispatchEvent(at('mouseup', 200 + distance, 0, 100 + rest));
  await nextFrame();
  await nextFrame();
};

// A carousel that is open marks the body, and others ignore the arrow keys while that mark is
// there. Left behind, it would change the outcome of later tests.
afterEach(() => {
  document.documentElement.className = '';
  document.body.removeAttribute('data-fullscreen-carousel');
});

describe('vox-carousel', () => {
  // Distance, rest and expected slide. Half a slide is 150 pixels: -60 falls short and gets on by
  // speed alone, while -160 is past it and gets on even after a rest.
  it.each([
    ['a quick flick goes on', -60, 0, 1],
    ['a short drag that rested goes back', -60, 250, 0],
    ['a drag past the middle goes on', -160, 250, 1],
    ['before the first slide there is nothing', 100, 0, 0],
  ])('%s', async (_, distance, rest, expected) => {
    const element = await carousel();
    await drag(element, distance, rest);
    expect(element.activeSlide).toBe(expected);
    expect(position(element)).toBe(expected * 300);
  });

  it('goes round and round', async () => {
    const element = await carousel('loop', 3);
    // Three slides in a loop are laid out in three rounds, nine copies in all. The middle round
    // begins at copy 3, so slide 0 rests at 3 * 300 = 900.
    expect(position(element)).toBe(900);
    await element.slideTo(-1, false);
    // One step before the first is the last: slide 2 of the middle round is copy 5, at 1500. One
    // step after the last likewise ends at 900 again, not at a tenth copy.
    expect([element.activeSlide, position(element)]).toEqual([2, 1500]);
    await element.slideTo(3, false);
    expect([element.activeSlide, position(element)]).toEqual([0, 900]);
  });

  it('stays put quietly when all slides are in view, and says so to code that asks', async () => {
    // An exception in an event handler does not reach the test by itself; the browser reports it
    // to the window, so it is counted there.
    const errors = vi.fn();
    window.addEventListener('error', errors);
    const element = await carousel('visible-slides="3"', 2);
    await drag(element, -80);
    document.dispatchEvent(new KeyboardEvent('keydown', { key: 'ArrowRight' }));
    await nextFrame();
    window.removeEventListener('error', errors);
    expect(errors).not.toHaveBeenCalled();
    // Three places for two slides leave nowhere to go. The drag and the key above are dropped
    // silently, but a direct call must hear of it, as a rejected promise.
    await expect(element.slideTo(1)).rejects.toThrow('index 0 does not exist');
  });

  it('does not open what it lies in after a drag, but does after a click', async () => {
    const element = await carousel();
    const opened = vi.fn();
    document.addEventListener('click', opened);
    const copy = element.querySelector<HTMLElement>('[slot="mirror-slides-normal"] > *')!;
    // A whole press in one turn: the browser sends no click after made-up mouse events, so the
    // click is made separately. Without a distance there is no move at all, as with a plain click.
    const press = (distance: number) => {
      copy.dispatchEvent(at('mousedown', 200, 0, 0));
      if (distance) document.dispatchEvent(at('mousemove', 200 + distance, distance, 50));
      copy.dispatchEvent(at('mouseup', 200 + distance, 0, 60));
      copy.click();
    };
    press(-60);
    expect(opened).not.toHaveBeenCalled();
    // The click after a drag is held back, and this may last a little beyond it. Plain presses are
    // therefore repeated until one gets through to the document.
    const tryAgain = () => {
      press(0);
      return opened.mock.calls.length;
    };
    await expect.poll(tryAgain).toBeGreaterThan(0);
    document.removeEventListener('click', opened);
  });

  it('places its slides from its own edge, wherever it lies', async () => {
    // The positioned parent with 23 pixels of padding gives the carousel an offset of its own.
    // Slides measured from the parent would come out 23 pixels too far, and the wrong bullets
    // could light up.
    const page = await mount(
      `<div style="position: relative; padding: 0 23px"><vox-carousel style="width: 300px">${slides(3)}</vox-carousel></div>`,
    );
    const element = page.querySelector('vox-carousel')!;
    const bullets = () =>
      [...element.shadowRoot!.querySelectorAll('.vox-carousel__pagination-bullet')].map((bullet) =>
        bullet.matches('[class*="--active"]'),
      );
    expect([position(element), bullets()]).toEqual([0, [true, false, false]]);
    await element.slideTo(1, false);
    await settled();
    expect([position(element), bullets()]).toEqual([300, [false, true, false]]);
    // 140 of 300 pixels, with a rest, is less than half a slide, so the strip returns to slide 1.
    await drag(element, -140, 250);
    expect(element.activeSlide).toBe(1);
  });

  it('shows the slide it stands at on a page that reads from the right', async () => {
    const page = await mount(
      `<div dir="rtl"><vox-carousel style="width: 300px">${slides(3)}</vox-carousel></div>`,
    );
    const element = page.querySelector('vox-carousel')!;
    await element.slideTo(1, false);
    const copy = element.querySelectorAll('[slot="mirror-slides-normal"] > *')[1]!;
    // The strip runs from left to right on any page, so the slide it stands at must begin at the
    // left edge of the carousel. The text inside the copy still follows the page.
    expect(copy.getBoundingClientRect().left).toBe(element.getBoundingClientRect().left);
    expect(getComputedStyle(copy).direction).toBe('rtl');
  });

  it('keeps clicks on its controls from the card around it, and lets those on a photo pass', async () => {
    const opened = listen('voxClick');
    const card = await mount(
      `<vox-dwelling-card link="#huis"><vox-carousel slot="media">${slides(2)}</vox-carousel></vox-dwelling-card>`,
    );
    const element = card.querySelector('vox-carousel')!;
    // Clicks with the real pointer at the middle of a control, given relative to the card. What
    // lies on top there receives it, as it would for a visitor. The result holds the slide, the
    // number of card clicks and the address mark.
    const click = async (selector: string, index = 0) => {
      const control = element.shadowRoot!.querySelectorAll(selector)[index]!.getBoundingClientRect();
      const outer = card.getBoundingClientRect();
      const x = control.x - outer.x + control.width / 2;
      const y = control.y - outer.y + control.height / 2;
      await userEvent.click(card, { position: { x, y } });
      await settled();
      return [element.activeSlide, opened.length, location.hash];
    };
    const arrow = '.vox-carousel__inside-navigation-button';
    // The steps build on each other: the left arrow does nothing at slide 0, the right one goes to
    // 1, and the first bullet goes back to 0. None of them may reach the card.
    expect(await click(arrow, 0)).toEqual([0, 0, '']);
    expect(await click(arrow, 1)).toEqual([1, 0, '']);
    expect(await click('.vox-carousel__pagination-bullet')).toEqual([0, 0, '']);
    // Not the row of photos: that may still be moving, and then its middle lies under an arrow.
    expect(await click('.vox-carousel__body')).toEqual([0, 1, '#huis']);
    // The blank is trimmed and leaves an empty relative address, which resolves to the page
    // without its hash. The next test then starts without #huis.
    history.replaceState(null, '', ' ');
  });

  it('asks for the better pictures once they are wanted, without reading an address as markup', async () => {
    // Pasted into markup, the quote would end the attribute and the rest would become a b element.
    // The last expectation looks for exactly that element.
    const address = `${pixel}#"><b>`;
    const host = document.createElement('vox-carousel') as Carousel;
    host.fullscreenAble = true;
    const photo = document.createElement('img');
    photo.dataset.hqsrc = address;
    photo.src = pixel;
    host.append(photo);
    document.body.append(host);
    await settled();
    const sources = () =>
      [...host.querySelectorAll('[slot^="mirror-slides"] > img')].map((copy) => copy.getAttribute('src'));
    // One source at first, since the copies for the whole window are not made until it is opened.
    // After that there are two: the normal copy keeps its picture and the other one gets the
    // better address.
    expect(sources()).toEqual([photo.getAttribute('src')]);
    await host.toggleFullscreen(true);
    await expect.poll(sources).toEqual([photo.getAttribute('src'), address]);
    expect(host.querySelector('b')).toBeNull();
  });

  it('keeps the photo that is there until the better one comes, if need be with the network', async () => {
    // Only the first decoding fails; later calls go to the browser's own method. The attempt after
    // the online event can therefore succeed.
    const decode = vi.spyOn(Image.prototype, 'decode').mockRejectedValueOnce(new Error('No network'));
    const element = await mount<Carousel>(
      `<vox-carousel fullscreen-able><img src="${pixel}" data-hqsrc="${pixel}#better"></vox-carousel>`,
    );
    await element.toggleFullscreen(true);
    const shown = () => element.querySelector('[slot$="fullscreen"] > img')?.getAttribute('src');
    await expect.poll(() => decode.mock.settledResults[0]?.type).toBe('rejected');
    expect(shown()).toBe(pixel);
    window.dispatchEvent(new Event('online'));
    await expect.poll(shown).toBe(`${pixel}#better`);
  });

  it('shows photos and films whole on a turned phone', async () => {
    await page.viewport(390, 844);
    const drawing = encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="800"/>');
    const element = await mount<Carousel>(
      `<vox-carousel fullscreen><img src="data:image/svg+xml,${drawing}"><vox-video url="/embed/film"></vox-video></vox-carousel>`,
    );
    const sizes = () =>
      [...element.querySelectorAll<HTMLElement>('[slot$="fullscreen"] > *')].map((slide) => [
        slide.offsetWidth,
        slide.offsetHeight,
      ]);
    // The drawing is 1200 by 800, so at a width of 390 it is 390 / 1.5 = 260 high. The film keeps
    // 16 by 9: 390 * 9 / 16 is 219 when rounded.
    await expect.poll(sizes).toEqual([
      [390, 260],
      [390, 219],
    ]);
    await page.viewport(844, 390);
    // Now the height is the limit: the drawing becomes 390 * 1.5 = 585 wide, and the film takes
    // the whole window.
    await expect.poll(sizes).toEqual([
      [585, 390],
      [844, 390],
    ]);
    await page.viewport(390, 844);
  });

  it('opens at the slide that was clicked, closes by Escape, and frees the page when it goes', async () => {
    const opened = listen('voxCarouselFullscreenOpened');
    const closed = listen('voxCarouselFullscreenClosed');
    const element = await carousel('fullscreen-able');
    // Loading already sends one closed event, because the starting state is applied through the
    // same method as later changes. It is taken out so that the count below starts at nothing.
    closed.length = 0;
    const copy = element.querySelectorAll('[slot="mirror-slides-normal"] > *')[2]!;
    // Press and release at the same point count as a click on this slide, not as a drag.
    copy.dispatchEvent(at('mousedown', 200, 0, 0));
    copy.dispatchEvent(at('mouseup', 200, 0, 10));
    await settled();
    expect([element.fullscreen, element.activeSlide, opened.length]).toEqual([true, 2, 1]);
    expect(inside(element, '.vox-carousel__fullscreen-header-center').textContent).toBe('Foto 2');

    document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
    expect([element.fullscreen, closed.length]).toEqual([false, 1]);

    await element.toggleFullscreen(true);
    // Removed while open: the page is freed in a later task, once it is clear that the element was
    // not just moved. Hence the polling.
    element.remove();
    await expect.poll(() => document.body.hasAttribute('data-fullscreen-carousel')).toBe(false);
    await expect.poll(() => document.body.className).not.toContain('vox-overflow-hidden');
  });

  it('is enlarged by keyboard, holds the focus and gives it back, wherever the page moves it', async () => {
    const element = await carousel('fullscreen-able');
    // Moving an element in the document takes the focus from whatever is inside it. Doing so in
    // both events checks that the carousel puts the focus back each time.
    const lift = () => document.body.prepend(element);
    element.addEventListener('voxCarouselFullscreenOpened', lift);
    element.addEventListener('voxCarouselFullscreenClosed', lift);
    const focused = () => element.shadowRoot!.activeElement;
    await userEvent.tab();
    const button = focused();
    expect(button?.textContent).toBe('View full screen');
    await userEvent.keyboard('{Enter}');
    await expect.poll(() => focused()?.role).toBe('dialog');
    // Five steps are more than the dialog has stops for, so the focus must go round at least once
    // without leaving it.
    for (let stop = 0; stop < 5; stop += 1) {
      await userEvent.tab();
      expect(focused()?.closest('[role="dialog"]')).toBeTruthy();
    }
    await userEvent.keyboard('{Escape}');
    await expect.poll(focused).toBe(button);
  });

  it('leaves the arrow keys to a text field', async () => {
    const element = await carousel();
    const field = await mount<HTMLInputElement>('<input value="tekst">');
    field.focus();
    await userEvent.keyboard('{ArrowRight}');
    expect(element.activeSlide).toBe(0);
    field.blur();
    await userEvent.keyboard('{ArrowRight}');
    expect(element.activeSlide).toBe(1);
  });

  it('opens at a slide that draws itself', async () => {
    const element = await mount<Carousel>(
      '<vox-carousel fullscreen-able><p>0</p><vox-avatar>1</vox-avatar></vox-carousel>',
    );
    // The press starts inside the shadow tree of the avatar, so the carousel has to find the slide
    // from an element that is not its direct copy.
    const drawing = inside(
      element.querySelector('[slot="mirror-slides-normal"] > vox-avatar')!,
      '.vox-avatar',
    );
    drawing.dispatchEvent(at('mousedown', 200, 0, 0));
    drawing.dispatchEvent(at('mouseup', 200, 0, 10));
    await settled();
    expect([element.fullscreen, element.activeSlide]).toEqual([true, 1]);
    await element.toggleFullscreen(false);
  });

  it('jumps for whoever asks for less motion', async () => {
    const element = await carousel();
    const strip = inside(element, '.vox-carousel__slides');
    await element.slideTo(1);
    expect(strip.style.transition).toContain('translate');
    // Answers yes to any media query from here on, including the one for less motion. The step
    // before it shows that slides normally glide.
    vi.spyOn(window, 'matchMedia').mockReturnValue({ matches: true } as MediaQueryList);
    await element.slideTo(2);
    expect([position(element), strip.style.transition]).toEqual([600, 'none']);
  });

  it('goes on by itself after it was moved on the page, with what it got just before', async () => {
    // A mouse over it would stop it.
    const element = await mount<Carousel>(
      `<vox-carousel style="pointer-events: none" loop autoplay autoplay-delay="50">${slides(2)}</vox-carousel>`,
    );
    // Adding and moving happen in one turn, before an observer can report the new child. Three
    // slides in three rounds make the nine copies expected below.
    element.insertAdjacentHTML('beforeend', '<div>nieuw</div>');
    document.body.prepend(element);
    await settled();
    expect(element.querySelectorAll('[slot="mirror-slides-normal"] > *')).toHaveLength(9);
    const before = element.activeSlide;
    await expect.poll(() => element.activeSlide).not.toBe(before);
  });

  it('measures itself when its page comes back, and takes no keys while that is hidden', async () => {
    const element = await carousel();
    element.style.display = 'none';
    // The width of the window is unchanged and the hidden element has no width, so neither the
    // resize nor the key should do anything.
    window.dispatchEvent(new Event('resize'));
    document.dispatchEvent(new KeyboardEvent('keydown', { key: 'ArrowRight' }));
    expect(element.activeSlide).toBe(0);
    await nextFrame();
    // This replaces the whole inline style, display: none included. The frame before it gives the
    // observer time to notice the width of zero.
    element.style.cssText = 'width: 200px';
    const copy = element.querySelector<HTMLElement>('[slot="mirror-slides-normal"] > *')!;
    await expect.poll(() => copy.style.width).toBe('200px');
  });

  it('follows its children', async () => {
    const element = await carousel('', 2);
    element.insertAdjacentHTML('beforeend', '<div>nieuw</div>');
    await settled();
    expect(element.querySelectorAll('[slot="mirror-slides-normal"] > *')).toHaveLength(3);
    expect(element.shadowRoot?.querySelectorAll('.vox-carousel__pagination-bullet')).toHaveLength(3);
  });

  it('goes back to the last slide when the one in view goes', async () => {
    const element = await carousel();
    await element.slideTo(3, false);
    // The originals come before their copies in the document, so querySelector finds the original.
    // Only changes to originals make the carousel build anew.
    element.querySelector('[data-title="Foto 3"]')!.remove();
    element.querySelector('[data-title="Foto 2"]')!.remove();
    // Slide 3 no longer exists; of the two that are left, the last is slide 1, at 300.
    await expect.poll(() => [element.activeSlide, position(element)]).toEqual([1, 300]);
  });
});
