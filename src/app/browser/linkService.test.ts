import { expect, it } from 'vitest';
import { type EnvironmentConfig, setEnvironmentConfig } from '@/app/config/config';
import { LinkService } from './linkService';

const configure = (endpoint: string) => setEnvironmentConfig({ endpoint } as EnvironmentConfig);

it.each([
  ['/pagina', 'https://portal.nl/pagina'],
  ['@elders.nl/x', 'https://portal.nl/@elders.nl/x'],
  ['web://other/x', 'web://other/x'],
  ['', ''],
])('makes an outside address of "%s"', (link, address) => {
  configure('https://portal.nl');
  expect(LinkService.forceExternal(link)).toBe(address);
});

it.each([
  ['https://portal.nl/mijn', true],
  ['https://elders.nl/?naar=https://portal.nl', false],
  ['https://portal.nl.elders.nl/', false],
  ['/mijn', false],
])('knows whether %s leads to the portal', (link, expected) => {
  configure('https://portal.nl');
  expect(LinkService.isToPublicUrl(link)).toBe(expected);
});

it('completes the addresses in markup that have no scheme of their own', () => {
  configure('https://portal.nl');
  expect(
    LinkService.forceExternalInHtml(
      `<a href="/a"></a><img src='b.png'><a href="mailto:x@y.nl"></a><a HREF="/c"></a><img src="data:image/png;base64,AA">`,
    ),
  ).toBe(
    `<a href="https://portal.nl/a"></a><img src='https://portal.nl/b.png'><a href="mailto:x@y.nl"></a><a HREF="/c"></a><img src="data:image/png;base64,AA">`,
  );
});
