/*
 * Plays out page visits by firing Ionic's life cycle events by hand, with rerenders between them
 * that change the order or the skip flag. The 2000px list sits in a 100px box, so that box is what
 * scrolls, and the spy on its `scrollTo` is the only thing checked.
 */
import { DefaultIonLifeCycleContext, IonLifeCycleContext } from '@ionic/react';
import { useRef } from 'react';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { useScrollUp } from './useScrollUp';

const List = ({ order, skip = false }: { order: string; skip?: boolean }) => {
  const list = useRef<HTMLDivElement>(null);
  useScrollUp(order, list, skip);
  return (
    <div data-testid="page" style={{ height: 100, overflow: 'auto' }}>
      <div ref={list} style={{ height: 2000 }} />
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
  // The skipped visit left "rent" as the remembered order, and leaving again does not overwrite
  // it. So "size" still counts as different on the next visit, which scrolls exactly once.
  events.ionViewWillLeave();
  await rerender(page('size'));
  events.ionViewDidEnter();
  expect(scrollUp).toHaveBeenCalledOnce();
});
