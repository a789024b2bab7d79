/**
 * Gives the table's elements shared types for row ids and sorting.
 */
export type RowId = string | number;

export interface ColumnSort {
  columnId: string;
  sort: 'asc' | 'desc' | 'none';
}
