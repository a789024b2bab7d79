/*
 * Shows one trail of six pages in full and shortened by `maxItems`, and a shorter one whose last
 * title is too long for its width.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxBreadcrumb, VoxBreadcrumbs } from '../../../react/elements';

const names = ['Start', 'Aanbod', 'Noord-Brabant', 'Eindhoven', 'Appartementen', 'Dorpsstraat 12'];

/**
 * The last page, index 5 of 6, gets no link and is therefore rendered as plain text.
 */
const crumbs = names.map((name, index) => (
  <VoxBreadcrumb key={name} link={index < names.length - 1 ? '#vox-breadcrumbs' : undefined}>
    {name}
  </VoxBreadcrumb>
));

export const stories: Stories = {
  'The whole trail': () => <VoxBreadcrumbs>{crumbs}</VoxBreadcrumbs>,
  'Its middle left out': () => <VoxBreadcrumbs maxItems={3}>{crumbs}</VoxBreadcrumbs>,
  'With a long title': () => (
    <VoxBreadcrumbs separatorIcon="angle-right" style={{ maxWidth: '100%' }}>
      {crumbs.slice(0, 2)}
      <VoxBreadcrumb>
        Ruim appartement met balkon en uitzicht over het park in het centrum van de stad
      </VoxBreadcrumb>
    </VoxBreadcrumbs>
  ),
};
