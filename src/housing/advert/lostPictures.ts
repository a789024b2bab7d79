import { ROW_RETURN } from '@/shell/scroll/useNearbyRow';
import { loadPicture } from './loadPicture';

/** One transparent pixel, for when not even the portal's picture for missing ones can be had. */
const NOTHING = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

/** In ms, before each new try. After these, only another connection can help. */
const PAUSES = [2000, 5000, 10_000];

/** What a picture should show that got lost. A carousel may have found a better one for it meanwhile. */
const wantedBy = ({ dataset, complete, naturalWidth, src }: HTMLImageElement) => {
  if (src === dataset.spare || src === NOTHING) return dataset.wanted;
  return complete && !naturalWidth ? src : undefined;
};

const findLost = (place: ParentNode, address?: string) =>
  [...place.querySelectorAll('img')].filter((picture) => {
    const wanted = wantedBy(picture);
    return wanted && (!address || wanted === address);
  });

const bringBack = (place: ParentNode, address?: string) => {
  for (const picture of findLost(place, address)) {
    picture.src = wantedBy(picture) ?? '';
    delete picture.dataset.wanted;
  }
};

/** Addresses that are being asked for again. */
const awaited = new Set<string>();

const askAgain = async (address: string) => {
  if (awaited.has(address)) return;
  awaited.add(address);
  for (const pause of PAUSES) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    if (findLost(document, address).length === 0) break;
    // What stands in for it stays until it is there.
    await loadPicture(address).then(
      () => bringBack(document, address),
      () => {},
    );
  }
  awaited.delete(address);
};

const onLoss = ({ target }: Event) => {
  if (!(target instanceof HTMLImageElement)) return;
  const { spare, wanted } = target.dataset;
  askAgain(wanted ?? target.src);
  if (!spare) return;
  target.dataset.wanted ??= target.src;
  target.src = wanted ? NOTHING : spare;
};

// For the whole document, as carousels and maps show pictures which React doesn't know.
document.addEventListener('error', onLoss, true);
document.addEventListener(ROW_RETURN, ({ target }) => bringBack(target as Element));
window.addEventListener('online', () => bringBack(document));
