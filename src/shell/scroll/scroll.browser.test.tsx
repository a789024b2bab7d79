import { DefaultIonLifeCycleContext, IonLifeCycleContext } from '@ionic/react';
import { useRef } from 'react';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { useKeptPlace } from './useKeptPlace';
import { useNearbyRows } from './useNearbyRows';
import { useScrollUp } from './useScrollUp';

const List = ({
  order,
  skip = false,
  cards = ['first', 'second'],
}: {
  order: string;
  skip?: boolean;
  cards?: string[];
}) => {
  const list = useRef<HTMLDivElement>(null);
  useKeptPlace(list);
  useScrollUp(order, list, skip);
  return (
    <div data-testid="page" style={{ height: 100, overflow: 'auto' }}>
      <div ref={list}>
        {cards.map((card) => (
          <div key={card} style={{ height: 1000 }} />
        ))}
      </div>
    </div>
  );
};

test('a list goes to its top when its order changed while another page was in front, and only then', async () => {
  const events = new DefaultIonLifeCycleContext();
  const page = (order: string, skip?: boolean) => (
    <IonLifeCycleContext.Provider value={events}>
      <List order={order} skip={skip} />
    </IonLifeCycleContext.Provider>
  );
  const { rerender, getByTestId } = await render(page(''));
  const scrollUp = vi.spyOn(getByTestId('page').element(), 'scrollTo');
  events.ionViewDidEnter();
  // The saved order comes late.
  await rerender(page('rent'));
  events.ionViewWillLeave();
  events.ionViewDidEnter();
  expect(scrollUp).not.toHaveBeenCalled();

  events.ionViewWillLeave();
  // Sorted from another list, which this one heeds on a later visit.
  await rerender(page('size', true));
  events.ionViewDidEnter();
  expect(scrollUp).not.toHaveBeenCalled();
  events.ionViewWillLeave();
  await rerender(page('size'));
  events.ionViewDidEnter();
  expect(scrollUp).toHaveBeenCalledOnce();
});

test('a list sorted to and fro behind another page is where it was, whatever it showed meanwhile', async () => {
  const events = new DefaultIonLifeCycleContext();
  const page = (order: string, cards: string[]) => (
    <IonLifeCycleContext.Provider value={events}>
      <List order={order} cards={cards} />
    </IonLifeCycleContext.Provider>
  );
  const cards = ['first', 'second'];
  const { rerender, getByTestId } = await render(page('rent', cards));
  const scroller = getByTestId('page').element();
  const scrollTo = async (top: number) => {
    scroller.scrollTop = top;
    // The browser holds on to a card from the next frame on.
    await new Promise(requestAnimationFrame);
    await new Promise(requestAnimationFrame);
  };
  await scrollTo(1500);
  events.ionViewWillLeave();
  for (const other of [[], ['second', 'first'], cards]) {
    await rerender(page(other === cards ? 'rent' : 'size', other));
    await new Promise(requestAnimationFrame);
    expect(scroller.scrollTop).toBe(1500);
  }
  events.ionViewDidEnter();
  await rerender(page('rent', ['first']));
  expect(scroller.scrollHeight).toBe(1000);
});

const Rows = ({ height }: { height: number }) => {
  const ref = useNearbyRows(height);
  return (
    <ul data-testid="page" style={{ height: 100, overflow: 'auto' }}>
      {Array.from({ length: 30 }, (_, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows stay as they are
        <li key={row} ref={ref}>
          <input style={{ display: 'block', height }} />
        </li>
      ))}
    </ul>
  );
};

test('rows far from the screen leave the document and keep their room, and are there again in time', async () => {
  const { rerender, getByTestId } = await render(<Rows height={1000} />);
  const page = getByTestId('page').element() as HTMLElement;
  const isThere = (row: number) => page.children[row]!.childElementCount === 1;
  const height = page.scrollHeight;
  const first = page.querySelector('input')!;
  first.value = 'typed';
  await new Promise(requestAnimationFrame);
  await new Promise(requestAnimationFrame);

  page.scrollTop = height;
  await expect.poll(() => isThere(0)).toBe(false);
  expect(page.scrollHeight).toBe(height);

  // Behind another page all stay as they are.
  page.style.display = 'none';
  await new Promise(requestAnimationFrame);
  await new Promise(requestAnimationFrame);
  expect(isThere(29)).toBe(true);
  page.style.display = '';

  page.scrollTop = 0;
  await expect.poll(() => isThere(0)).toBe(true);
  expect(page.querySelector('input')).toBe(first);

  page.scrollTop = height;
  await expect.poll(() => isThere(0)).toBe(false);
  await rerender(<Rows height={1500} />);
  expect(page.scrollHeight).toBe(height + 30 * 500);
});
