/*
 * Tests both viewers in a real browser, with a tiny PDF built in the code. The first test draws it
 * in both reading directions and compares the pixels. The second makes the file fail several times
 * and follows the viewer through its own retries, the button for the user and the final arrival.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { loadPicture } from '@/housing/advert/loadPicture';
import { TestApp } from '@/shell/testing/TestApp';
import { ImageZoomPan } from './ImageZoomPan';
import { PdfFullCanvas } from './PdfFullCanvas';

// With spy the real function stays in place until a test gives it another implementation.
vi.mock('@/housing/advert/loadPicture', { spy: true });

const text = 'BT /F 24 Tf 10 40 Td (Plattegrond) Tj ET';
/**
 * One page of 200 by 100 with a single word. The stream length is computed from the text, so the
 * word can change without a mismatch.
 */
const document = `%PDF-1.4
1 0 obj <</Type /Catalog /Pages 2 0 R>> endobj
2 0 obj <</Type /Pages /Kids [3 0 R] /Count 1>> endobj
3 0 obj <</Type /Page /Parent 2 0 R /MediaBox [0 0 200 100] /Contents 4 0 R /Resources <</Font <</F 5 0 R>>>>>> endobj
4 0 obj <</Length ${text.length}>> stream
${text}
endstream endobj
5 0 obj <</Type /Font /Subtype /Type1 /BaseFont /Helvetica>> endobj
trailer <</Root 1 0 R>>`;

test('a document looks the same on a page that reads from the right', async () => {
  const src = `data:application/pdf;base64,${btoa(document)}`;
  const { container } = await render(
    ['ltr', 'rtl'].map((dir) => (
      <div key={dir} dir={dir}>
        <PdfFullCanvas src={src} />
      </div>
    )),
  );
  // Scales the canvas down to 200 by 100, whatever its real size, and returns four numbers for
  // each pixel: red, green, blue and opacity.
  const look = (index: number) => {
    const small = new OffscreenCanvas(200, 100).getContext('2d')!;
    small.drawImage(container.querySelectorAll('canvas')[index]!, 0, 0, 200, 100);
    return [...small.getImageData(0, 0, 200, 100).data];
  };
  // Looks at the red value only, at indexes 0, 4, 8 and so on. The opacity at index + 3 must be
  // full, because an empty canvas is transparent black and its red 0 would otherwise pass for ink.
  const isInk = (value: number, index: number, data: number[]) =>
    index % 4 === 0 && value < 100 && data[index + 3] === 255;
  // Looking costs more than drawing.
  const isDrawn = () => look(0).some(isInk) && look(1).some(isInk);
  // Both must have ink before the comparison, as two empty canvases would be equal too.
  await expect.poll(isDrawn, { interval: 1000, timeout: 50_000 }).toBe(true);
  expect(look(1).join()).toBe(look(0).join());
});

test.each([
  ['document', PdfFullCanvas, 'canvas'],
  ['picture', ImageZoomPan, 'img'],
])('a %s that gets lost is asked for again, and also when the user says so', async (_, Viewer, content) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const src = 'https://portal.example.org/plan';
  // Kept from before the spy, so that requests for anything but the file, such as the worker,
  // still reach the real fetch.
  const { fetch } = window;
  const ask = vi.fn(async () => new Response(document));
  vi.spyOn(window, 'fetch').mockImplementation((...request) =>
    String(request[0]) === src ? ask() : fetch(...request),
  );
  // Pictures don't pass through the fetch above in this test, so they count their requests with
  // the same ask.
  vi.mocked(loadPicture).mockImplementation(async (address) => {
    await ask();
    return address;
  });
  // As late as in a network: by then the library listens for the failure.
  const fail = () =>
    new Promise<never>((_, reject) => setTimeout(reject, 200, new TypeError('Failed to fetch')));
  // Three times before the viewer says so, and once more.
  for (let time = 0; time < 4; time++) ask.mockImplementationOnce(fail);
  // Replaced below by the resolver of the fifth answer, so that the test itself decides when the
  // file comes.
  let arrive = (_: Response) => {};
  ask.mockReturnValueOnce(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  const { container } = await render(
    <TestApp>
      <Viewer src={src} alt="" />
    </TestApp>,
  );
  const retry = page.getByRole('button', { name: 'Probeer opnieuw' });
  // The click leads to the fourth request, which fails too; the viewer then tries by itself again,
  // and that fifth one stays pending.
  await retry.click();
  // The button must be gone while the answer is still out, so this comes before arrive.
  await expect.element(retry).not.toBeInTheDocument();
  arrive(new Response(document));
  await expect.poll(() => !!container.querySelector(content)).toBe(true);
  // Four failures and one success: fewer would mean a skipped retry, more a needless request.
  expect(ask).toHaveBeenCalledTimes(5);
});
