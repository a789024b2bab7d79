/*
 * Lays out prices as a table with a label, an amount and room for extra information in each row.
 * Callers compose the rows themselves as children of PriceTable.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Currency } from '@/shell/ui/Currency';
import './sections.css';

interface TableRowProps {
  label: string;
  currencyProps: Pick<ComponentProps<typeof Currency>, 'amount' | 'centsVariant'>;
  info?: ReactNode;
  /** A price that another one replaces, or the sum. */
  look?: 'former' | 'total';
}

/**
 * The amount is forced left to right, so the euro sign stays in front of it in right-to-left
 * languages. Without a look the row gets no class.
 */
const TableRow = ({ label, currencyProps, info, look }: TableRowProps) => (
  <tr className={look && `price-table__row--${look}`}>
    <th scope="row" className="price-table__label vox-truncate">
      {label}
    </th>
    <td className="price-table__amount">
      <div dir="ltr">
        <span>€</span>
        <Currency {...currencyProps} />
      </div>
    </td>
    <td className="price-table__info">
      <div>{info}</div>
    </td>
  </tr>
);

/** Amounts below each other. */
export const PriceTable = ({ children }: { children: ReactNode }) => (
  <table className="price-table">
    <tbody>{children}</tbody>
  </table>
);

// Lets callers write PriceTable.Row with a single import.
PriceTable.Row = TableRow;
