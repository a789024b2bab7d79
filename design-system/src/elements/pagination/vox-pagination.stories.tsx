/*
 * Shows the pagination in the catalogue with each shape of its row: without gaps, with one gap
 * after or before the current page, and with gaps on both sides.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxPagination } from '../../../react/elements';

const Pages = ({ page, pages }: { page: number; pages: number }) => (
  <div style={{ width: '100%', textAlign: 'center' }}>
    <VoxPagination page={page} pages={pages} />
  </div>
);

export const stories: Stories = {
  'All pages': () => <Pages page={2} pages={3} />,
  'Near the start': () => <Pages page={1} pages={10} />,
  'In the middle': () => <Pages page={5} pages={12} />,
  'Near the end': () => <Pages page={10} pages={10} />,
};
