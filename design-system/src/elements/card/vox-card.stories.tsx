/*
 * Shows the card in the catalogue as named stories, with sample content in Dutch. The three
 * entries cover the slots together, clickable tiles in several colours, and media beside the
 * content.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxCard, VoxIcon, VoxLinkCta } from '../../../react/elements';

/**
 * The picture travels inside the code as a data URL, so no image file has to load. The encoding is
 * needed for the "#" of the colours, which would otherwise start a fragment and cut the picture
 * off.
 */
const photo = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="480" height="240"><rect width="480" height="240" fill="#9fc3d4"/><path d="M150 210v-90l90-70 90 70v90z" fill="#f4f0e6"/></svg>',
)}`;
/**
 * In a flex row the tiles start from 140 pixels and grow evenly to fill it.
 */
const half = { flex: '1 1 140px' };

/**
 * In the list of tile colours `undefined` draws the card without one, under the key "none" so that
 * its key differs from the others.
 */
export const stories: Stories = {
  'All parts': () => (
    <VoxCard style={{ width: '100%', maxWidth: 420 }}>
      <img slot="media" src={photo} alt="Een huis" />
      <span slot="status">Nieuw</span>
      <VoxIcon slot="header-start" name="home" />
      <span slot="preheader">Lindeveld</span>
      <span slot="header">Lindelaan 12</span>
      <span slot="subheader">Appartement</span>
      <VoxIcon slot="header-end" name="favorite_border" />
      <div slot="body">Een lichte hoekwoning nabij het station.</div>
      <VoxLinkCta slot="footer" link="#lindelaan">
        Bekijk de woning
      </VoxLinkCta>
    </VoxCard>
  ),
  'Tiles that act': () => (
    <>
      {['primary', 'secondary-subtle', 'gradient-01', undefined].map((color) => (
        <VoxCard key={color ?? 'none'} alignment="center" clickable color={color} style={half}>
          <VoxIcon slot="icon" name="home" />
          <span slot="header">Zoeken</span>
          <div slot="body">Naar alle woningen</div>
        </VoxCard>
      ))}
    </>
  ),
  'Media beside the content': () => (
    <>
      <VoxCard horizontal ratio="1/3" style={{ width: '100%' }}>
        <VoxIcon slot="media" name="add_home" />
        <div slot="body">U kunt nog op twee woningen reageren.</div>
      </VoxCard>
      <VoxCard horizontal mirror ratio="1/2" link="#huis" style={{ width: '100%' }}>
        <img slot="media" src={photo} alt="" />
        <span slot="header">Over de woning</span>
        <div slot="body">Twee slaapkamers, een tuin op het zuiden en een berging.</div>
      </VoxCard>
      <VoxCard
        horizontal="sm-up"
        ratio="1/2"
        linkArea="media"
        link="#foto"
        footerHeight="48"
        style={{ width: '100%' }}
      >
        <img slot="media" src={photo} alt="Naar de foto's" />
        <div slot="body">Naast elkaar zodra daar plaats voor is.</div>
        <VoxLinkCta slot="footer" link="#meer">
          Meer lezen
        </VoxLinkCta>
      </VoxCard>
    </>
  ),
};
