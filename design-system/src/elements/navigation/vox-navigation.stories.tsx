/*
 * Shows the navigation in the catalogue through its React wrappers. Bar builds a full example with
 * separate items for wide and narrow windows, and both kinds get their groups of links from
 * Panels. The first story adds a button that opens a body from outside the bar; the second sets
 * two bars under each other to compare how a logo hangs over the edge.
 */
import { useRef } from 'react';
import type { Stories } from '../../../catalogue/stories';
import {
  VoxButton,
  VoxIcon,
  VoxLink,
  VoxNavigation,
  VoxNavigationBody,
  VoxNavigationBodyLink,
  VoxNavigationLink,
  VoxNavigationLogo,
  VoxNavigationPanel,
  VoxNavigationPanelLink,
} from '../../../react/elements';

/**
 * The drawing is encoded because the # of its colours would otherwise begin a fragment and cut the
 * address short. The height goes into both the size and the viewBox, so logo(48) and logo(110)
 * draw the shapes at the same scale on a different ground.
 */
const logo = (height: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="${height}" viewBox="0 0 120 ${height}"><rect width="120" height="${height}" rx="6" fill="#1f6f54"/><path d="M14 30 28 16l14 14v8H14z" fill="#fff"/><path d="M52 20h54M52 30h36" stroke="#fff" stroke-width="5"/></svg>`,
  )}`;

/**
 * Each key serves as the heading and the label of a panel. The first text of a list becomes its
 * level 1 link with an icon and the others level 2, so the order matters.
 */
const groups = {
  'Woning zoeken': ['Alle woningen', 'Nieuwbouw', 'Studentenkamers', 'Ruilen met een andere huurder'],
  Inschrijven: ['Inschrijven', 'Hoe reageren werkt', 'Urgentie'],
};

/**
 * Drawn twice in a Bar, once for wide and once for narrow windows. The panels are given no
 * identifier, so each copy falls back on a generated one and the two do not clash.
 */
const Panels = () => (
  <>
    {Object.entries(groups).map(([name, links]) => (
      <VoxNavigationPanel key={name} header={name}>
        <VoxNavigationBodyLink slot="body-link">{name}</VoxNavigationBodyLink>
        {links.map((text, index) => (
          <VoxNavigationPanelLink
            key={text}
            link="#vox-navigation"
            level={index === 0 ? 1 : 2}
            data-vox-navigation-panel-animate
          >
            {index === 0 && <VoxIcon slot="icon" name="home" size="inherit" />}
            {text}
          </VoxNavigationPanelLink>
        ))}
      </VoxNavigationPanel>
    ))}
    <VoxNavigationBodyLink link="#vox-navigation">Veelgestelde vragen</VoxNavigationBodyLink>
  </>
);

/**
 * The name matters: VoxNavigationLink leaves a chevron-down in place when it is active, while the
 * bars icon of the menu turns into a cross.
 */
const chevron = <VoxIcon slot="icon-end" name="chevron-down" library="fa-solid" size={4} />;

const Bar = ({ opens }: { opens?: boolean }) => {
  // Gives the button below access to openBody on the element itself.
  const bar = useRef<HTMLVoxNavigationElement>(null);
  // Items for both widths are in the DOM and the style sheet hides one set: at 840 pixels the wide
  // items show, at 839 the menu. The button tests innerWidth against the same 840, because it has
  // to open a body that is displayed; change the three together. The id is also the place that
  // skipToContentId points to.
  return (
    <div id="navigation-content" style={{ width: '100%', height: opens ? 560 : undefined }}>
      <style>{`
        @media (min-width: 840px) { .only-narrow { display: none } }
        @media (max-width: 839.98px) { .only-wide { display: none } }
      `}</style>
      <VoxNavigation ref={bar} skipToContentId="navigation-content">
        <VoxNavigationLogo
          slot="logo"
          src={logo(48)}
          alt="Woningcorporatie"
          width={120}
          link="#vox-navigation"
        />
        <VoxNavigationBody slot="link" identifier="huren" className="only-wide">
          <VoxNavigationLink slot="navigation-link">Huren {chevron}</VoxNavigationLink>
          <span slot="title">Een woning huren</span>
          <span slot="subtext">Van het eerste zoeken tot de sleutel.</span>
          <Panels />
        </VoxNavigationBody>
        <VoxNavigationBody slot="link" identifier="over-ons" className="only-wide">
          <VoxNavigationLink slot="navigation-link">Over ons {chevron}</VoxNavigationLink>
          <VoxNavigationBodyLink link="#vox-navigation">Wie wij zijn</VoxNavigationBodyLink>
          <VoxNavigationBodyLink link="#vox-navigation">Werken bij</VoxNavigationBodyLink>
        </VoxNavigationBody>
        <VoxNavigationLink slot="link" link="#vox-navigation" className="only-wide">
          Contact
        </VoxNavigationLink>
        <VoxNavigationBody
          slot="link"
          identifier="menu"
          className="only-narrow"
          style={{ marginLeft: 'auto' }}
        >
          <VoxNavigationLink slot="navigation-link">
            Menu
            <VoxIcon slot="icon-end" name="bars" library="fa-solid" size={5} />
          </VoxNavigationLink>
          <Panels />
        </VoxNavigationBody>
        <VoxLink slot="super-navigation" link="#vox-navigation">
          Mijn account
        </VoxLink>
        <VoxLink slot="super-navigation" link="#vox-navigation">
          English
        </VoxLink>
      </VoxNavigation>
      {opens && (
        <VoxButton
          style={{ marginTop: 16 }}
          variant="outlined"
          onVoxClick={() => void bar.current?.openBody(innerWidth < 840 ? 'menu' : 'over-ons')}
        >
          Open van buitenaf
        </VoxButton>
      )}
    </div>
  );
};

/**
 * The keys are passed on as overlapBehaviour and the numbers as the logo's width in pixels. The
 * entry full also puts the logo into the corner, while main-bar-only keeps the default position.
 */
const sizes = { full: 130, 'main-bar-only': 110 };

export const stories: Stories = {
  'To open': () => <Bar opens />,
  'With a logo over its edge': () =>
    Object.entries(sizes).map(([behaviour, width]) => (
      <VoxNavigation
        key={behaviour}
        skipToContentId="vox-navigation"
        style={{ width: '100%', marginBottom: 24 }}
      >
        <VoxNavigationLogo
          slot="logo"
          src={logo(110)}
          width={width}
          mobileWidth={90}
          link="#vox-navigation"
          position={behaviour === 'full' ? 'top-left' : 'default'}
          overlap
          overlapMobile
          overlapBehaviour={behaviour}
        />
        <VoxNavigationLink slot="link" link="#vox-navigation" style={{ marginLeft: 'auto' }}>
          Contact
        </VoxNavigationLink>
        <VoxLink slot="super-navigation" link="#vox-navigation">
          Mijn account
        </VoxLink>
      </VoxNavigation>
    )),
};
