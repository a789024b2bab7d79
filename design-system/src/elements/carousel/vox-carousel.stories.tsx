/*
 * Maps story names to functions that render one carousel each, for the catalogue. The photos are
 * drawings made on the spot, so the stories load no picture files, and each carries a second
 * drawing of double width in data-hqsrc for the view over the whole window.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxCarousel } from '../../../react/elements';

/**
 * Encoded, because a bare # or % would break the data address. The house stays centred at either
 * width: at 600 its path starts at 600 / 2 - 90 = 210.
 */
const picture = (hue: number, width = 600) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="360"><rect width="100%" height="100%" fill="hsl(${hue} 45% 45%)"/><path d="M${width / 2 - 90} 300v-120l90-80 90 80v120z" fill="hsl(${hue} 40% 85%)"/></svg>`,
  )}`;

const photos = [200, 20, 120, 280].map((hue, index) => (
  <img
    key={hue}
    src={picture(hue)}
    data-hqsrc={picture(hue, 1200)}
    data-title={`Foto ${index + 1}`}
    alt={`Foto ${index + 1}`}
  />
));
const cards = [1, 2, 3, 4, 5].map((card) => (
  <div key={card} className="vox-bg-grey-50 vox-padding-4">
    Kaart {card}
  </div>
));

export const stories: Stories = {
  Photos: () => <VoxCarousel fullscreenAble>{photos}</VoxCarousel>,
  'Endless, counted': () => (
    <VoxCarousel loop pagination="fraction" showNavigation="bottom-split">
      {photos}
    </VoxCarousel>
  ),
  'Two in view, with a gap': () => (
    <VoxCarousel visibleSlides={2} slideGap showNavigation="bottom-right">
      {cards}
    </VoxCarousel>
  ),
};
