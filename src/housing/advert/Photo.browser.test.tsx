/*
 * Tests in a real browser how lost photos are replaced and restored, through Photo and the
 * document-wide listeners that it imports. Errors are dispatched by hand on hidden, lazily loaded
 * images, so no picture has to fail by itself. The cases cover a copy that React doesn't know, the
 * limited number of new tries, and a row that leaves a long list and returns.
 */
import { expect, it, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { useNearbyRow } from '@/shell/scroll/useNearbyRow';
import { TestApp } from '@/shell/testing/TestApp';
import { loadPicture } from './loadPicture';
import { Photo } from './Photo';

// With spy the real function stays in use until a test gives it another result, while its calls
// are counted.
vi.mock('./loadPicture', { spy: true });

it('replaces photos that fail, also copies of them, and asks for them again once there is a connection', async () => {
  const { container } = await render(
    <TestApp>
      {/* Out of sight, it asks nobody for the picture. */}
      <div hidden>
        <Photo address="https://portal.example.org/home.jpg" size="582f388" alt="Voorkant" />
      </div>
    </TestApp>,
  );
  const photo = container.querySelector('img')!;
  const copy = photo.cloneNode() as HTMLImageElement;
  photo.after(copy);
  const sources = () => [photo, copy].map(({ src }) => src);
  const original = 'https://portal.example.org/home.jpg.582f388';

  // An error event doesn't bubble; the listener on the document hears it because it listens in the
  // capture phase. The first loss gives the spare picture, a second one the transparent pixel.
  copy.dispatchEvent(new Event('error'));
  expect(sources()).toEqual([original, expect.stringContaining('imageNotFound.png.582f388')]);
  copy.dispatchEvent(new Event('error'));
  expect(sources()).toEqual([original, expect.stringMatching(/^data:/)]);
  window.dispatchEvent(new Event('online'));
  expect(sources()).toEqual([original, original]);
});

it('asks for a lost photo a few times, and shows it wherever it is missing', async () => {
  vi.useFakeTimers();
  const load = vi.mocked(loadPicture).mockRejectedValue(new Error('Lost'));
  const { container } = await render(
    <TestApp>
      <div hidden>
        <Photo address="https://portal.example.org/garden.jpg" size="582f388" />
      </div>
    </TestApp>,
  );
  const photo = container.querySelector('img')!;
  const original = photo.src;
  const lose = () => photo.dispatchEvent(new Event('error'));
  lose();
  // Cloned after the loss, so it takes along both the spare src and the data-wanted attribute. It
  // never fails itself, yet must be restored with the photo.
  const copy = photo.cloneNode() as HTMLImageElement;
  photo.after(copy);
  // Well past the pauses of 2, 5 and 10 seconds, 17 in all, so a fourth try would have shown up.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(load).toHaveBeenCalledTimes(3);
  const spare = expect.stringContaining('imageNotFound.png');
  expect([photo.src, copy.src]).toEqual([spare, spare]);

  // Being online again restores both pictures, and the address may be asked for anew since the
  // earlier round has ended.
  window.dispatchEvent(new Event('online'));
  lose();
  load.mockResolvedValue(original);
  // Only the first pause of 2 seconds fits in here, so a single successful try must restore both.
  await vi.advanceTimersByTimeAsync(3000);
  expect([photo.src, copy.src]).toEqual([original, original]);
  vi.useRealTimers();
});

/**
 * Puts a photo in a row that the hook can take out of the page when it is far from view.
 */
const Row = () => {
  const { ref, isDrawn } = useNearbyRow();
  return (
    <li ref={ref} style={{ height: 100 }}>
      {isDrawn && (
        <div hidden>
          <Photo address="https://portal.example.org/garden.jpg" size="582f388" />
        </div>
      )}
    </li>
  );
};

it('asks for a lost photo when its row of a long list comes back', async () => {
  const { container } = await render(
    <TestApp>
      <ul style={{ height: 100, overflow: 'auto' }}>
        <Row />
        <li style={{ height: 5000 }} />
      </ul>
    </TestApp>,
  );
  const list = container.querySelector('ul')!;
  await expect.poll(() => container.querySelector('img')).not.toBeNull();
  const photo = container.querySelector('img')!;
  const original = photo.src;
  photo.dispatchEvent(new Event('error'));
  // The very same img element has to leave the page and come back. It still holds the spare src
  // then, so only the row's return can give it the original again.
  list.scrollTop = 5000;
  await expect.poll(() => photo.isConnected).toBe(false);
  list.scrollTop = 0;
  await expect.poll(() => photo.isConnected).toBe(true);
  expect(photo.src).toBe(original);
});
