/*
 * Checks which player address a shared video link turns into, and which links give none.
 */
import { expect, test } from 'vitest';
import { getVideoSource } from './videoSource';

// An address that is already a player stays as it is. The Vimeo number 12345 has five digits where
// at least six are needed, so it gives nothing. The script address contains "youtube.com" but
// fails the final test for http or https.
test.each([
  ['https://www.youtube.com/watch?v=abc&t=5', 'https://www.youtube.com/embed/abc'],
  ['https://www.youtube.com/embed/abc', 'https://www.youtube.com/embed/abc'],
  ['https://youtu.be/abc?t=5', 'https://www.youtube.com/embed/abc?t=5'],
  ['https://vimeo.com/channels/staffpicks/76979871?share=copy', 'https://player.vimeo.com/video/76979871'],
  ['https://player.vimeo.com/video/76979871', 'https://player.vimeo.com/video/76979871'],
  ['https://vimeo.com/76979871/', 'https://player.vimeo.com/video/76979871'],
  ['https://vimeo.com/76979871/8272103f6e', 'https://player.vimeo.com/video/76979871?h=8272103f6e'],
  [
    'https://player.vimeo.com/video/76979871?h=8272103f6e',
    'https://player.vimeo.com/video/76979871?h=8272103f6e',
  ],
  ['https://vimeo.com/12345', undefined],
  ['https://video.example.org/film', 'https://video.example.org/film'],
  ['javascript:alert("youtube.com")', undefined],
  ['', undefined],
  [undefined, undefined],
])('the video %s plays from %s', (url, source) => {
  expect(getVideoSource(url)).toBe(source);
});
