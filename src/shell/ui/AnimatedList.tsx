import { type ReactNode, useEffect, useRef, useState } from 'react';
import './AnimatedList.css';

interface AnimatedListProps<Item> {
  items: Item[];
  getKey: (item: Item) => string;
  children: (item: Item) => ReactNode;
  className?: string;
}

/** As long as the animation in the styles. */
const DURATION = 200;

interface Row<Item> {
  key: string;
  item: Item;
  isLeaving: boolean;
}

/** Keeps the rows that left where they stood. */
const mergeRows = <Item,>(before: Row<Item>[], items: Item[], getKey: (item: Item) => string) => {
  const rows = items.map((item): Row<Item> => ({ key: getKey(item), item, isLeaving: false }));
  const present = new Set(rows.map(({ key }) => key));
  before.forEach((row, index) => {
    if (!present.has(row.key)) rows.splice(index, 0, { ...row, isLeaving: true });
  });
  return rows;
};

/** Rows that fade out before they go. */
export const AnimatedList = <Item,>({ items, getKey, children, className = '' }: AnimatedListProps<Item>) => {
  const [rows, setRows] = useState(() => mergeRows<Item>([], items, getKey));
  const [shown, setShown] = useState(items);
  if (shown !== items) {
    setShown(items);
    setRows(mergeRows(rows, items, getKey));
  }
  const hasLeaving = rows.some(({ isLeaving }) => isLeaving);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the rows starts the wait anew
  useEffect(() => {
    if (!hasLeaving) return;
    timer.current = setTimeout(
      () => setRows((current) => current.filter(({ isLeaving }) => !isLeaving)),
      DURATION,
    );
    return () => clearTimeout(timer.current);
  }, [rows, hasLeaving]);

  return (
    <div className={className}>
      {rows.map(({ key, item, isLeaving }) => (
        <div
          key={key}
          className={`animated-row ${isLeaving ? 'animated-row--leaving' : ''}`}
          inert={isLeaving}
        >
          {children(item)}
        </div>
      ))}
    </div>
  );
};
