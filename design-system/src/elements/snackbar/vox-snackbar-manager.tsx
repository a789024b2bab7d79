/*
 * Keeps a list of messages by id and renders a card for each, passing the manager's own child
 * through to it. Adding appends an entry; removing first marks it as leaving and the older ones as
 * moving, and takes it out after a fixed time. The event for a removal waits until then, while the
 * one for an addition goes out at once.
 */
import { Component, Element, Event, type EventEmitter, h, Method, Prop, State } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';

/**
 * All but the id is spread onto the card as props; an entry with an id alone is at rest.
 */
interface Snackbar {
  id: string;
  entering?: boolean;
  moving?: boolean;
  exiting?: boolean;
  heightOfElementRemoved?: number;
}

/**
 * Milliseconds that a leaving card stays in the list.
 */
const LEAVE_TIME = 200;

/** A stack of messages in a corner of the screen. What a snackbar shows lies in here, in the slot of its id. */
@Component({ tag: 'vox-snackbar-manager', styleUrl: 'vox-snackbar-manager.scss', shadow: true })
export class VoxSnackbarManager {
  @Element() host: HTMLVoxSnackbarManagerElement;

  /** "right" or "left". */
  @Prop() position = 'right';

  @Prop() zIndex = '3001';

  /** Oldest first. */
  @State() snackbars: Snackbar[] = [];
  @State() heightOfElementRemoved?: number;

  @Event() voxSnackbarAdded: EventEmitter<string>;
  @Event() voxSnackbarRemoved: EventEmitter<string>;

  @Method()
  async addSnackbar(id: string): Promise<void> {
    if (!Array.from(this.host.children).some(({ slot }) => slot === id)) {
      console.error(`Snackbar with id ${id} not found!`);
    } else if (this.snackbars.some((snackbar) => snackbar.id === id)) {
      console.warn(`Snackbar with id ${id} already exists!`);
    } else {
      // A new array rather than a push, as Stencil renders again when the reference changes.
      this.snackbars = [...this.snackbars, { id, entering: true }];
      this.voxSnackbarAdded.emit(id);
    }
  }

  @Method()
  async removeSnackbar(id: string): Promise<void> {
    const place = this.snackbars.findIndex((snackbar) => snackbar.id === id);
    if (place < 0) {
      console.error(`Unable to find snackbar id: ${id}!`);
      return;
    }
    // Measured before the flags change, while the card still stands as it was.
    const heightOfElementRemoved = this.measure(id);
    this.heightOfElementRemoved = heightOfElementRemoved;
    this.snackbars = this.snackbars.map((snackbar, index) => {
      if (index === place) return { ...snackbar, exiting: true };
      // Of a, b and c, taking out b moves a, which comes before it, and leaves c as it is.
      return index < place ? { ...snackbar, moving: true, heightOfElementRemoved } : snackbar;
    });
    setTimeout(() => {
      // Goes by id and by the list as it is now, since others may have come or gone in the
      // meantime.
      this.snackbars = this.snackbars
        .filter((snackbar) => snackbar.id !== id)
        // One that is leaving meanwhile does not come back.
        .map((snackbar) => (snackbar.exiting ? snackbar : { id: snackbar.id }));
      this.voxSnackbarRemoved.emit(id);
    }, LEAVE_TIME);
  }

  private measure(id: string) {
    // Cards sit two shadow roots deep. One that is not rendered yet gives undefined as its height.
    const shown = Array.from(this.host.shadowRoot?.querySelectorAll('vox-snackbar') ?? []);
    const card = shown
      .find(({ snackbarId }) => snackbarId === id)
      ?.shadowRoot?.querySelector('.vox-snackbar');
    return card?.getBoundingClientRect().height;
  }

  render() {
    // A value other than "left" puts the container at the right.
    const side = this.position === 'left' ? 'left' : 'right';
    return (
      <div
        class={generateCssClasses('vox-snackbar-container', { [side]: true })}
        style={{ zIndex: this.zIndex }}
        aria-live="polite"
      >
        {this.snackbars.map(({ id, ...state }) => (
          <vox-snackbar key={id} position={this.position} snackbarId={id} {...state}>
            <slot name={id} />
          </vox-snackbar>
        ))}
      </div>
    );
  }
}
