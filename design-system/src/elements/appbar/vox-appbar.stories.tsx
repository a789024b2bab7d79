/*
 * Builds one application bar with example content and shows it twice, first with sidebarOpen left
 * unset and then with the applications open. Bar fills the named slots for search results,
 * installation, menu, user menu and applications, and Row makes the items used in two of them.
 */
import type { Stories } from '../../../catalogue/stories';
import {
  VoxAppbar,
  VoxAppbarApp,
  VoxAppbarAppTitle,
  VoxAppbarMenu,
  VoxAppbarUserMenu,
  VoxAvatar,
  VoxIcon,
  VoxItem,
} from '../../../react/elements';

/**
 * The slot goes on the item itself, since a shadow root only takes direct children of its host.
 * The search results leave it out, because there the surrounding div has the slot.
 */
const Row = ({ text, slot }: { text: string; slot?: string }) => (
  <VoxItem activatedState slot={slot}>
    <span slot="primary-text">{text}</span>
  </VoxItem>
);

/**
 * The first application is the active one. The last has linkTarget "_blank" and so shows the extra
 * icon of an external link.
 */
const Bar = ({ sidebarOpen }: { sidebarOpen?: boolean }) => (
  <VoxAppbar
    appName="Woonruimteverdeling"
    appVersion="4.12.0"
    clientName="Woningcorporatie"
    dtap="acceptance"
    hasSearch
    sidebarOpen={sidebarOpen}
    style={{ width: '100%' }}
  >
    <div slot="search-dropdown">
      {['Dorpsstraat 12', 'Dorpsstraat 40'].map((text) => (
        <Row key={text} text={text} />
      ))}
    </div>
    <div slot="dtap-dropdown">Deze versie is om te proberen.</div>
    <VoxAppbarMenu slot="menu">
      <VoxIcon slot="button" name="notifications" size={5} alt="Meldingen" />
      <div slot="popout">Er is niets nieuws.</div>
    </VoxAppbarMenu>
    <VoxAppbarUserMenu slot="user-menu">
      <VoxAvatar slot="avatar">SB</VoxAvatar>
      <span slot="name">Sanne Bakker</span>
      <span slot="title">Verhuurconsulent</span>
      <Row slot="context-menu" text="Instellingen" />
      <Row slot="context-menu" text="Uitloggen" />
    </VoxAppbarUserMenu>
    <VoxAppbarApp slot="app" active iconLibrary="mui" iconName="home" link="#vox-appbar">
      Woonruimteverdeling
    </VoxAppbarApp>
    <VoxAppbarApp slot="app" iconLibrary="mui" iconName="euro" link="#vox-appbar">
      Huurbetalingen
    </VoxAppbarApp>
    <VoxAppbarAppTitle slot="app">Van anderen</VoxAppbarAppTitle>
    <VoxAppbarApp slot="app" iconLibrary="mui" iconName="map" link="#vox-appbar" linkTarget="_blank">
      Kaart van de gemeente
    </VoxAppbarApp>
  </VoxAppbar>
);

/**
 * The box is 600 high for the open sidebar, against 200 for the bar alone.
 */
export const stories: Stories = {
  Bar: () => (
    <div style={{ width: '100%', height: 200 }}>
      <Bar />
    </div>
  ),
  'With the applications': () => (
    <div style={{ width: '100%', height: 600 }}>
      <Bar sidebarOpen />
    </div>
  ),
};
