import { describe, expect, it } from 'vitest';
import { sanitizeHtml } from './sanitizeHtml';

describe('sanitizeHtml', () => {
  it.each([
    ['classes and styles', '<p class="intro" style="color: red">Hallo</p>'],
    [
      'relative links and telephone numbers',
      '<a href="/over-ons">Over ons</a><a href="tel:0201234567">Bel</a>',
    ],
    ['links to other apps', '<a href="whatsapp://send?phone=31">App ons</a>'],
    ['words about scripts', '<img src="/x.png" alt="Javascript staat uit">'],
    ['elements of the design system', '<vox-badge color="primary" icon-name="info">Nieuw</vox-badge>'],
    ['secure frames', '<iframe src="https://video.example.org/1" allowfullscreen=""></iframe>'],
    ['pictures', '<img src="data:image/png;base64,AAAA" alt="Plattegrond">'],
  ])('keeps %s', (_, markup) => {
    expect(sanitizeHtml(markup)).toBe(markup);
  });

  it.each([
    ['scripts', 'a<script>steal()</script>', 'a'],
    ['event attributes', '<img src="x" onerror="steal()">', '<img src="x">'],
    [
      'event attributes of elements',
      '<vox-badge onclick="steal()">a</vox-badge>',
      '<vox-badge>a</vox-badge>',
    ],
    ['script addresses', '<a href="java&#9;script:steal()">a</a>', '<a>a</a>'],
    [
      'script addresses under any name',
      '<vox-badge link=" javascript:steal()">a</vox-badge>',
      '<vox-badge>a</vox-badge>',
    ],
    ['frames that are not secure', 'a<iframe src="http://example.org"></iframe>', 'a'],
    ['frames with a document of their own', 'a<iframe srcdoc="<script>steal()</script>"></iframe>', 'a'],
    ['unknown elements', '<other-element>a</other-element>', 'a'],
  ])('drops %s', (_, markup, clean) => {
    expect(sanitizeHtml(markup)).toBe(clean);
  });

  it('keeps a new window from reaching back', () => {
    const link = '<a href="https://example.org" target="_blank">a</a>';
    expect(sanitizeHtml(link)).toMatch(/target="_blank" rel="noopener"/);
  });
});
