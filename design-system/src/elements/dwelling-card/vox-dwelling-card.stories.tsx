/*
 * Shows the dwelling card with its photo above, with several photos in a carousel, and with its
 * photo beside the text. The stories share one address with prices and one set of slotted details,
 * so that they differ mainly in layout and emphasis. The photos are drawn on the spot as SVG,
 * which spares the catalogue image files.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxBadge, VoxCarousel, VoxDwellingCard, VoxIcon } from '../../../react/elements';

/**
 * The encoding is needed because the colours contain percent signs, which a data URL would
 * otherwise read as escapes. One hue colours both the background and the lighter house on it.
 */
const photo = (hue: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="360"><rect width="600" height="360" fill="hsl(${hue} 45% 70%)"/><path d="M210 300v-120l90-80 90 80v120z" fill="hsl(${hue} 40% 92%)"/></svg>`,
  )}`;

/**
 * Spread first on each card, so a property written after it wins, as the long street name does in
 * the last story.
 */
const home = { street: 'Lindelaan', houseNumber: '12-A', price: '€ 712,45', priceIncl: '€ 768,10 incl.' };
/**
 * Several elements may share a slot name; they appear in the order written here.
 */
const details = (
  <>
    <span slot="city">Lindeveld: Noord</span>
    <span slot="description">Appartement</span>
    <span slot="description">2e verdieping</span>
    <span slot="property">
      <VoxIcon name="bed" size={5} />
      &nbsp;2
    </span>
    <span slot="property">Loting</span>
  </>
);
const full = { width: '100%', maxWidth: 480 };

export const stories: Stories = {
  'Photo above': () => (
    <VoxDwellingCard {...home} hasReaction style={full}>
      <img slot="media" src={photo(200)} alt="" />
      <span slot="status">Nieuw</span>
      {details}
      <VoxBadge slot="footer" color="success-subtle">
        Nog 3 dagen
      </VoxBadge>
    </VoxDwellingCard>
  ),
  'Several photos, padded, prices that stand out': () => (
    <VoxDwellingCard {...home} bodyPadded priceHighlighted streetHighlighted style={full}>
      <VoxCarousel slot="media" pagination={false}>
        {[20, 120, 280].map((hue) => (
          <img key={hue} src={photo(hue)} alt="" />
        ))}
      </VoxCarousel>
      {details}
    </VoxDwellingCard>
  ),
  'Photo beside': () => (
    <>
      <VoxDwellingCard {...home} horizontal hasReaction link="#lindelaan" style={full}>
        <img slot="media" src={photo(200)} alt="" />
        {details}
        <VoxBadge slot="footer" color="success-subtle">
          Nog 3 dagen
        </VoxBadge>
      </VoxDwellingCard>
      <VoxDwellingCard
        {...home}
        street="Burgemeester van Lindeveldtlaan"
        horizontal
        bodyPadded
        disabled
        style={full}
      >
        <img slot="media" src={photo(120)} alt="" />
        {details}
      </VoxDwellingCard>
    </>
  ),
};
