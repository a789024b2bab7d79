/*
 * Shows the table in three settings for the catalogue: sorting with selection, row actions with a
 * preview, and a search field in a column title. The small components build header, cells and
 * action button once, out of the React wrappers of the elements. Nothing here listens for events,
 * so a press on a title changes the state of that title but not the order of the rows.
 */
import type { Stories } from '../../../catalogue/stories';
import {
  VoxButton,
  VoxDataTable,
  VoxDataTableCell,
  VoxDataTableCore,
  VoxDataTableHeaderCell,
  VoxDataTableHeaderRow,
  VoxDataTableRow,
  VoxIcon,
  VoxInputSearch,
} from '../../../react/elements';

const homes = [
  { address: 'Lindeveld 12', rent: '684,20' },
  { address: 'Bruggenkade 4', rent: '798,50' },
  { address: 'Molenpad 27', rent: '512,75' },
  { address: 'Dorpsplein 1', rent: '1.012,00' },
];

/**
 * With sortable the address column starts as "asc" and rent as true; without it both are false,
 * which renders plain titles.
 */
const Header = ({ sortable = false }) => (
  <VoxDataTableHeaderRow slot="header">
    <VoxDataTableHeaderCell columnId="address" sortable={sortable && 'asc'}>
      Adres
    </VoxDataTableHeaderCell>
    <VoxDataTableHeaderCell columnId="rent" sortable={sortable} hAlign="end">
      Huur
    </VoxDataTableHeaderCell>
  </VoxDataTableHeaderRow>
);

/**
 * A fragment, so that the cells are direct children of the row.
 */
const Cells = ({ address, rent }: (typeof homes)[number]) => (
  <>
    <VoxDataTableCell>{address}</VoxDataTableCell>
    <VoxDataTableCell hAlign="end" uniwidth>
      {rent}
    </VoxDataTableCell>
  </>
);

const Edit = () => (
  <VoxButton slot="actions" variant="text" aspectSquare inputAria={{ label: 'Bewerk' }}>
    <VoxIcon name="edit" />
  </VoxButton>
);

/**
 * Matched to homes by index. Of the three rows that are not disabled two are selected, so the box
 * in the header starts as mixed.
 */
const rowStates = [{ selected: true }, { hasError: true, selected: true }, { disabled: true }, {}];

/**
 * In the second story the first row keeps its button in view and the second has it under the
 * mouse; the last two have none and get an empty cell instead.
 */
export const stories: Stories = {
  'To sort and to select': () => (
    <VoxDataTable style={{ width: '100%' }}>
      <b slot="header-start">Woningen</b>
      <VoxButton slot="header-end" size="sm">
        Nieuw
      </VoxButton>
      <VoxDataTableCore slot="core">
        <Header sortable />
        {homes.map((home, index) => (
          <VoxDataTableRow key={home.address} selectable hoverType="highlight" {...rowStates[index]}>
            <Cells {...home} />
          </VoxDataTableRow>
        ))}
      </VoxDataTableCore>
      <span slot="footer-end">4 woningen</span>
    </VoxDataTable>
  ),
  'Actions and a preview': () => (
    <VoxDataTable style={{ width: '100%' }}>
      <VoxDataTableCore slot="core">
        <Header />
        {homes.map((home, index) => (
          <VoxDataTableRow
            key={home.address}
            hoverType="clickable"
            actionsVisibility={index ? 'hover' : 'always'}
          >
            <Cells {...home} />
            {index < 2 && <Edit />}
            <div slot="preview">Meer over {home.address}</div>
          </VoxDataTableRow>
        ))}
      </VoxDataTableCore>
    </VoxDataTable>
  ),
  'Search in a column': () => (
    <VoxDataTableCore style={{ width: '100%' }}>
      <VoxDataTableHeaderRow slot="header">
        <VoxDataTableHeaderCell columnSearch>
          Adres
          <VoxInputSearch slot="search" inputAria={{ label: 'Zoek een adres' }} />
        </VoxDataTableHeaderCell>
        <VoxDataTableHeaderCell vAlign="start">Huur</VoxDataTableHeaderCell>
      </VoxDataTableHeaderRow>
      <VoxDataTableRow highlighted>
        <Cells {...homes[0]!} />
      </VoxDataTableRow>
    </VoxDataTableCore>
  ),
};
