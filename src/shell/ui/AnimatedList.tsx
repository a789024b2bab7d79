import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { focusPart, focusTitle } from '../routing/pageFocus';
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

/** Who pressed something in a row that goes is led on to the next one. */
const passFocusOn = (list: Element) => {
  const rows = [...list.children];
  const left = rows.findIndex((row) => row.matches('.animated-row--leaving:focus-within'));
  if (left < 0) return;
  const others = [...rows.slice(left), ...rows.slice(0, left).reverse()];
  const next = others.find((row) => !row.matches('.animated-row--leaving'));
  if (next) focusPart(next);
  else focusTitle(list.closest('.ion-page') ?? document.body);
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

  const list = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a row may have begun to leave
  useLayoutEffect(() => passFocusOn(list.current!), [rows]);

  return (
    <div ref={list} className={className}>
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
