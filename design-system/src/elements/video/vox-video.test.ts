/*
 * Mounts vox-video in a real page and looks into its shadow root to see which player it picks,
 * which addresses it refuses, and how button, overlay and poster follow the film. A generated
 * sound file stands in for a film, so playback needs no network. Media events and intersection
 * reports arrive later than the change that causes them, hence the polling.
 */
import { describe, expect, it } from 'vitest';
import { inside, mount, settled } from '../../../test/mount';

type Video = HTMLVoxVideoElement;

/**
 * Serves as sample rate and as data length alike, since each sample takes one byte.
 */
const second = 8000;

/** A second of silence, which a video element plays as well as any film. */
const silence = () => {
  const text = (value: string) => [...value].map((character) => character.charCodeAt(0));
  // Lowest byte first, as WAV wants it: 8000 in two bytes becomes 64, 31.
  const number = (value: number, size: number) =>
    Array.from({ length: size }, (_, i) => (value >> (8 * i)) & 255);
  const format = [1, 1].flatMap((value) => number(value, 2)).concat(number(second, 4), number(second, 4));
  // The size after RIFF leaves out the first eight bytes of the 44-byte header: 36 + 8000 = 8036.
  // Samples of eight bits are unsigned, so silence is the middle value 128, not 0.
  const bytes = [
    ...text('RIFF'),
    ...number(36 + second, 4),
    ...text('WAVEfmt '),
    ...number(16, 4),
    ...format,
    ...number(1, 2),
    ...number(8, 2),
    ...text('data'),
    ...number(second, 4),
    ...Array<number>(second).fill(128),
  ];
  return URL.createObjectURL(new Blob([new Uint8Array(bytes)], { type: 'audio/wav' }));
};

const isLoaded = (host: Element) => inside(host, '.vox-video__overlay').className.includes('--loaded');

describe('vox-video', () => {
  // The second case has "embed" in its address, which outweighs type="video". Only a film gets the
  // platform's own play button.
  it.each([
    ['', 'iframe'],
    ['type="video" url="/embed/film"', 'iframe'],
    ['type="video" url="/film.mp4"', 'video'],
  ])('knows a player from a film: %s', async (attributes, expected) => {
    const host = await mount<Video>(`<vox-video ${attributes}></vox-video>`);
    expect((await host.getVideoInstance())?.localName).toBe(expected);
    expect(host.shadowRoot?.querySelectorAll('vox-button')).toHaveLength(expected === 'video' ? 1 : 0);
  });

  // The blank and the capitals matter: URL parsing drops the one and lowers the other, so
  // comparing the raw text would miss them.
  it.each(['javascript:parent.stolen = true', ' JavaScript:1', 'data:text/html,embed', 'blob:x'])(
    'shows no frame for %s',
    async (url) => {
      const host = document.createElement('vox-video');
      host.url = url;
      document.body.append(host);
      await settled();
      expect(host.shadowRoot?.querySelector('iframe')).toBeNull();
    },
  );

  it('fills a slide of a carousel', async () => {
    const video = '<vox-video url="/embed/film"></vox-video>';
    const carousel = await mount(`<vox-carousel style="width: 320px">${video}${video}</vox-carousel>`);
    const sizes = [...carousel.querySelectorAll<HTMLElement>('[slot$=normal] > vox-video')].map((slide) => [
      slide.offsetWidth,
      slide.offsetHeight,
    ]);
    // The height follows from the width at 16:9: 320 × 9 / 16 = 180.
    expect(sizes).toEqual([
      [320, 180],
      [320, 180],
    ]);
  });

  it('plays at a press of its button, which steps aside meanwhile', async () => {
    const host = await mount<Video>('<vox-video type="video" video-title="Rondleiding"></vox-video>');
    expect(isLoaded(host)).toBe(false);
    host.url = silence();
    await expect.poll(() => isLoaded(host)).toBe(true);
    const film = (await host.getVideoInstance()) as HTMLVideoElement;
    // The film lasts one second; at its end it would pause by itself and bring the button back
    // before the checks are done.
    film.loop = true;
    const button = inside(host, 'vox-button');
    inside<HTMLElement>(button, 'button').click();
    await expect.poll(() => getComputedStyle(button).pointerEvents).toBe('none');
    expect(film.paused).toBe(false);
    film.pause();
    await expect.poll(() => getComputedStyle(button).pointerEvents).toBe('auto');
  });

  it('shows the poster at once, and until the film is ready and wholly in view', async () => {
    // The quote in the poster's name must be escaped, or it would end the CSS url() early. Twenty
    // pixels above the viewport is enough to keep the film from counting as in view.
    const host = await mount<Video>(
      `<vox-video type="video" render-on-intersection poster='/a".png' style="position: fixed; top: -20px"></vox-video>`,
    );
    const cover = inside<HTMLElement>(host, '.vox-video__thumbnail');
    // The poster alone lifts the overlay, though no film has an address here.
    expect(isLoaded(host)).toBe(true);
    expect(cover.style.backgroundImage).toBe('url("/a\\".png")');
    expect(cover.style.opacity).toBe('1');
    // As good as in view: carousels don't stop at whole pixels.
    host.style.top = '-0.4px';
    await expect.poll(() => cover.style.opacity).toBe('0');

    // A page that is put elsewhere goes on watching.
    document.body.appendChild(document.createElement('div')).append(host);
    // Moving the host disconnected its first observer, so the cover returns only if a new one was
    // started on reconnecting.
    host.style.top = '-20px';
    await expect.poll(() => cover.style.opacity).toBe('1');
  });
});
