/*
 * Pins down what the sanitizer keeps, drops and rewrites, by comparing its output with exact
 * markup. It runs in a browser, where real elements can show that references between names still
 * hold. Frames have three outcomes here: a film player with fixed attributes, a link to the page,
 * or nothing.
 */
import { describe, expect, it } from 'vitest';
import { sanitizeHtml } from './sanitizeHtml';

/**
 * Serves twice: as markup that must come through unchanged, and as the result for a frame that
 * asks for other rights.
 */
const frame =
  '<iframe src="https://player.vimeo.com/video/1" allowfullscreen="" sandbox="allow-forms allow-scripts allow-same-origin" allow="autoplay; encrypted-media; fullscreen; picture-in-picture"></iframe>';

describe('sanitizeHtml', () => {
  // The output must match to the character, so these rows are written the way a browser serializes
  // markup, such as open="" for a bare attribute.
  it.each([
    ['classes and styles', '<p class="intro" style="color: red">Hallo</p>'],
    [
      'relative links and telephone numbers',
      '<a href="/over-ons">Over ons</a><a href="tel:0201234567">Bel</a>',
    ],
    ['links to other apps', '<a href="whatsapp://send?phone=31">App ons</a>'],
    ['words about scripts', '<img src="/x.png" alt="Javascript staat uit">'],
    ['elements of the design system', '<vox-badge color="primary" icon-name="info">Nieuw</vox-badge>'],
    [
      'questions that open',
      '<vox-accordion><b slot="header">Vraag</b><vox-icon name="info"></vox-icon></vox-accordion><details open=""><summary>Vraag</summary></details>',
    ],
    ['secure frames that fill a box', `<div style="position: relative">${frame}</div>`],
    ['pictures', '<img src="data:image/png;base64,AAAA" alt="Plattegrond">'],
  ])('keeps %s', (_, markup) => {
    expect(sanitizeHtml(markup)).toBe(markup);
  });

  // The third column is all that remains, so it also tells whether content goes with its element:
  // a script takes its text along, while an unknown element leaves it behind. In the row with
  // java&#9;script the parser turns the entity into a tab, which browsers ignore inside an
  // address, so it would still run as a script.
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
    ['addresses that nobody filled in', '<a href="https://example.org/{{url}}">a</a>', '<a>a</a>'],
    ['frames without a page', 'a<iframe src="data:text/html,b"></iframe><iframe src="/b"></iframe>', 'a'],
    ['frames with a document of their own', 'a<iframe srcdoc="<script>steal()</script>"></iframe>', 'a'],
    ['rules for the whole page', 'a<style>vox-button{display:none}</style>', 'a'],
    [
      'forms',
      '<form action="https://example.org"><button formaction="https://example.org">a</button></form>',
      '<button>a</button>',
    ],
    [
      'forms of the design system',
      '<vox-form action="https://example.org">a<vox-upload url="https://example.org"></vox-upload></vox-form>',
      'a',
    ],
    [
      'what would lie over the page',
      '<p style="color: red; position: fixed !important;">a</p>',
      '<p style="color: red;">a</p>',
    ],
    [
      'elements that cover the page',
      '<vox-modal open fullscreen="true"><b slot="body">a</b></vox-modal><vox-drawer open></vox-drawer><vox-carousel fullscreen></vox-carousel>',
      '<b slot="body">a</b>',
    ],
    [
      'what opens above the page',
      '<button popovertarget="a" commandfor="a" command="show-modal">a</button><vox-badge popover="">b</vox-badge>',
      '<button>a</button><vox-badge>b</vox-badge>',
    ],
    [
      'drawings, whose links no script follows',
      '<svg><a href="https://example.org" target="w">a</a></svg>b',
      'b',
    ],
    [
      'what a frame may do besides showing a video',
      '<iframe src="https://player.vimeo.com/video/1" allowfullscreen="" sandbox="allow-top-navigation" allow="camera"></iframe>',
      frame,
    ],
    [
      'what takes the focus',
      '<input autofocus=""><vox-badge autofocus="" tabindex="0">a</vox-badge>',
      '<input><vox-badge tabindex="0">a</vox-badge>',
    ],
    [
      'what submits a form by itself',
      '<vox-button auto-submit="1" variant="text">a</vox-button><vox-button autoSubmit="1">b</vox-button>',
      '<vox-button variant="text">a</vox-button><vox-button>b</vox-button>',
    ],
    ['unknown elements', '<other-element>a</other-element>', 'a'],
  ])('drops %s', (_, markup, clean) => {
    expect(sanitizeHtml(markup)).toBe(clean);
  });

  it.each([
    ['https://www.youtube.com/embed/abc?rel=0', true],
    ['https://www.youtube-nocookie.com/embed/abc', true],
    ['https://player.vimeo.com/video/1', true],
    ['https://www.youtube.com/redirect?q=https://example.org', false],
    ['https://www.youtube.com/embed/../redirect?q=https://example.org', false],
    ['https://www.youtube.com.example.org/embed/abc', false],
    ['https://www.youtube.com@example.org/embed/abc', false],
    ['https://example.org/?https://player.vimeo.com/video/1', false],
    ['//www.youtube.com/embed/abc', true],
    ['http://player.vimeo.com/video/1', true],
    ['//example.org/embed/abc', false],
    ['http://example.org/embed/abc', false],
  ])('a frame with %s shows a film: %s', (address, isFilm) => {
    // Films must end up on https even when given with http or without a scheme; other pages may
    // keep http.
    const start = isFilm ? /^<iframe src="https:/ : /^<a href="https?:/;
    expect(sanitizeHtml(`<iframe src="${address}"></iframe>`)).toMatch(start);
  });

  // A title of only spaces counts as none, so the host names the link.
  it.each([
    ['its title', ' title="Tour &lt;b&gt;"', 'Tour &lt;b&gt;'],
    ['its host', ' title=" "', 'tour.example.org'],
  ])('any other frame becomes a link to its page, named by %s', (_, title, name) => {
    // The id and the text inside the frame must both be gone from the link.
    const markup = `<iframe src="https://tour.example.org/1?a=b" id="root"${title}>steal()</iframe>`;
    expect(sanitizeHtml(markup)).toBe(`<a href="https://tour.example.org/1?a=b">${name}</a>`);
  });

  // Names from a text get a prefix, so an id such as root can't be mistaken for the app's own
  // element. Whatever refers to a name must get the same prefix, or labels and image maps would
  // lose their target.
  it('keeps the names in a text apart from those of the app, and together', () => {
    const place = document.createElement('div');
    place.innerHTML = sanitizeHtml(
      '<img usemap="#plan" name="cordova"><map name="plan"></map><label for="root">a</label><input id="root">' +
        '<p aria-labelledby="root trouble" id="trouble"></p>',
    );
    const [picture, map, label, input, text] = place.children;
    // The picture has no id, so its name is compared instead.
    expect([picture, input, text].map((element) => element!.id || element!.getAttribute('name'))).toEqual([
      'user-content-cordova',
      'user-content-root',
      'user-content-trouble',
    ]);
    // The reference keeps its # in front of the prefix: #plan becomes #user-content-plan.
    expect((picture as HTMLImageElement).useMap).toBe(`#${(map as HTMLMapElement).name}`);
    expect((label as HTMLLabelElement).htmlFor).toBe(input!.id);
    // This attribute holds a list, so each name in it needs the prefix, not just the first.
    expect(text!.getAttribute('aria-labelledby')).toBe(`${input!.id} ${text!.id}`);
  });

  // With noopener the opened page gets no window.opener through which it could steer this one.
  it('keeps a new window from reaching back', () => {
    const link = '<a href="https://example.org" target="_blank">a</a>';
    expect(sanitizeHtml(link)).toMatch(/target="_blank" rel="noopener"/);
  });
});
