import type { IonLifeCycleContext } from '@ionic/react';
import type { ContextType } from 'react';

type ViewEvents = ContextType<typeof IonLifeCycleContext>;
/** The framework's hooks mark each of their callbacks with an id that outlives a change of the callback. */
type Listener = (() => unknown) & { id?: number };

/** One view event of a page, with the undoing that its listeners may return. */
class ViewEvent {
  private readonly listeners = new Map<unknown, Listener>();
  private readonly undoings = new Map<unknown, unknown>();
  private readonly told = new Set<unknown>();
  private happened = false;

  constructor(private readonly late: boolean) {}

  /** Content may arrive after its page has entered: such a listener is told at once. */
  listen = (listener: Listener) => {
    const key = listener.id ?? listener;
    this.listeners.set(key, listener);
    if (this.late && this.happened && !this.told.has(key)) this.tell(key, listener);
  };

  forget = (listener: Listener) => {
    const key = listener.id ?? listener;
    this.undo(key);
    this.listeners.delete(key);
  };

  fire = () => {
    this.happened = true;
    for (const [key, listener] of [...this.listeners]) this.tell(key, listener);
  };

  reset = () => {
    this.happened = false;
    this.told.clear();
  };

  private tell(key: unknown, listener: Listener) {
    this.undo(key);
    this.told.add(key);
    this.undoings.set(key, listener());
  }

  private undo(key: unknown) {
    const undoing = this.undoings.get(key);
    this.undoings.delete(key);
    if (typeof undoing === 'function') undoing();
  }
}

/** What the framework's view hooks (`useIonViewWillEnter` and the like) register with, one for each page. */
export const createPageEvents = (): ViewEvents => {
  const willEnter = new ViewEvent(true);
  const didEnter = new ViewEvent(true);
  const willLeave = new ViewEvent(false);
  const didLeave = new ViewEvent(false);
  return {
    onIonViewWillEnter: willEnter.listen,
    cleanupIonViewWillEnter: willEnter.forget,
    ionViewWillEnter: willEnter.fire,
    onIonViewDidEnter: didEnter.listen,
    cleanupIonViewDidEnter: didEnter.forget,
    ionViewDidEnter: didEnter.fire,
    onIonViewWillLeave: willLeave.listen,
    cleanupIonViewWillLeave: willLeave.forget,
    ionViewWillLeave: () => {
      willEnter.reset();
      didEnter.reset();
      willLeave.fire();
    },
    onIonViewDidLeave: didLeave.listen,
    cleanupIonViewDidLeave: didLeave.forget,
    ionViewDidLeave: didLeave.fire,
  };
};
