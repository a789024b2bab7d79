/*
 * Shows the table element around a plain HTML table, once narrow and filling its place, once with
 * all columns and free to scroll. Both stories draw the same homes through one helper.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxTable } from '../../../react/elements';

/**
 * The values follow the order of titles. The address serves as the row's key, so it may occur only
 * once.
 */
const rows = [
  ['Lindeveld 12', 'Appartement', '€ 684,20', '3', '71 m²', '1 mei 2025'],
  ['Bruggenkade 4', 'Woonhuis', '€ 798,50', '5', '104 m²', '15 mei 2025'],
  ['Molenpad 27', 'Studio', '€ 512,75', '1', '32 m²', '1 juni 2025'],
];
const titles = ['Adres', 'Soort', 'Huur', 'Kamers', 'Oppervlakte', 'Beschikbaar'];

/**
 * Columns counts the address too, so a row takes one cell fewer from the rest: 2 gives the address
 * and "Soort".
 */
const Homes = ({ columns = titles.length }) => (
  <table>
    <thead>
      <tr>
        {titles.slice(0, columns).map((title) => (
          <th key={title} scope="col">
            {title}
          </th>
        ))}
      </tr>
    </thead>
    <tbody>
      {rows.map(([address, ...cells]) => (
        <tr key={address}>
          <th scope="row">{address}</th>
          {cells.slice(0, columns - 1).map((cell) => (
            <td key={cell}>{cell}</td>
          ))}
        </tr>
      ))}
    </tbody>
  </table>
);

export const stories: Stories = {
  'As wide as its place': () => (
    <VoxTable fullWidth highlightHover style={{ width: '100%' }}>
      <Homes columns={2} />
    </VoxTable>
  ),
  'Wider than a phone': () => (
    <VoxTable responsive style={{ maxWidth: '100%' }}>
      <Homes />
    </VoxTable>
  ),
};
