import { DefaultIonLifeCycleContext, IonLifeCycleContext } from '@ionic/react';
import { useRef } from 'react';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { useKeptPlace } from './useKeptPlace';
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
