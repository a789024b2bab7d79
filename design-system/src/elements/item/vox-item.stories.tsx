/*
 * Shows list rows, links, a pane and map markers as named stories, each a function that returns
 * React elements. Content reaches the elements through named slots or as plain children, and the
 * variants come from props alone. There are no handlers and no shared state, so a story can change
 * without touching the others.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxIcon, VoxItem, VoxLink, VoxLinkCta, VoxMapMarker, VoxPane } from '../../../react/elements';

export const stories: Stories = {
  Items: () => (
    <div style={{ width: '100%' }}>
      <VoxItem activatedState>
        <VoxIcon slot="content-start" name="home" />
        <span slot="label-text">Locatie</span>
        <span slot="primary-text">Lindeveld en Bruggen</span>
        <span slot="secondary-text">2 gekozen</span>
        <VoxIcon slot="content-end" name="chevron-right" library="fa-regular" />
      </VoxItem>
      <VoxItem disabled>
        <span slot="primary-text">Niet te kiezen</span>
      </VoxItem>
    </div>
  ),
  // The second link has no address and so becomes a button; the third opens a new tab, for which
  // vox-link adds rel="noopener".
  Links: () => (
    <>
      <VoxLink link="#a">Een link</VoxLink>
      <VoxLink loud>Tekstknop</VoxLink>
      <VoxLink link="https://example.org" linkTarget="_blank" iconPosition="end">
        Naar buiten
        <VoxIcon slot="icon" name="arrow-up-right-from-square" library="fa-solid" size={2} />
      </VoxLink>
      <VoxLinkCta link="#b">Bekijk de woning</VoxLinkCta>
    </>
  ),
  'Pane and markers': () => (
    <>
      <VoxPane fullWidth="sm-down">Uitleg in een kader</VoxPane>
      <VoxMapMarker>
        <VoxIcon name="home" size={3} />
      </VoxMapMarker>
      <VoxMapMarker selected>
        <VoxIcon name="home" size={3} />
      </VoxMapMarker>
      <VoxMapMarker cluster>128</VoxMapMarker>
    </>
  ),
};
