import DOMPurify from 'dompurify';
import { untilLoaded } from '../../helpers/untilLoaded';

const assetVersion = '15.25.17';

const fetches = new Map<string, Promise<string>>();
const contents = new Map<string, string>();

/** The page says where the icons are; without a word they lie beside the page itself. */
const getAssetHost = () => (globalThis as { voxAssetHost?: string }).voxAssetHost ?? '';

/** A page that takes its library back means the usual one. */
export const getIconAddress = (chosenLibrary: string | undefined, name: string) => {
  const library = chosenLibrary || 'mui';
  const [folder, set] = library.startsWith('theme-')
    ? ['theme-icons', library.slice('theme-'.length)]
    : ['global-icons', library];
  const path = [folder, set, `${name}.svg`].map(encodeURIComponent).join('/');
  return `${getAssetHost()}/@norvo-design-system-assets/${assetVersion}/${path}`;
};

const load = async (address: string) => {
  const response = await fetch(address);
  if (response.status >= 500) throw new Error(response.statusText);
  // A server that answers every unknown address with the app's page has no such icon either.
  const isIcon = response.ok && !response.headers.get('content-type')?.includes('text/html');
  const markup = isIcon ? await response.text() : '';
  const content = DOMPurify.sanitize(markup, { USE_PROFILES: { svg: true, svgFilters: true } });
  contents.set(address, content);
  return content;
};

/** One request for each icon of the page, however many elements show it. */
export const fetchIcon = (address: string, onFailure: () => void): Promise<string> => {
  const pending = fetches.get(address) ?? untilLoaded(() => load(address), onFailure);
  fetches.set(address, pending);
  return pending;
};

export const getFetchedIcon = (address: string) => contents.get(address);
