import { Component, Element, Event, type EventEmitter, h, Listen, Method, Prop, State } from '@stencil/core';
import { createMutationObserver } from '../../helpers/createMutationObserver';

/** Shows the toasts inside it, one after another. */
@Component({ tag: 'vox-toast-manager', styleUrl: 'vox-toast-manager.scss', shadow: true })
export class VoxToastManager {
  private observer?: MutationObserver;
  private shown?: Element;

  @Element() host: HTMLVoxToastManagerElement;

  /** Begins by itself, also with toasts that come later. */
  @Prop() autoStart: boolean;

  @Prop() zIndex = '4001';

  @State() queuing = false;

  /** All toasts have been seen. */
  @Event() voxQueueEmpty: EventEmitter<void>;

  @Method()
  async showToasts(): Promise<void> {
    if (!this.queuing) this.showNext();
  }

  connectedCallback() {
    this.observer = createMutationObserver(this.host, this.followChildren, { childList: true });
  }

  disconnectedCallback() {
    this.observer?.disconnect();
  }

  componentDidLoad() {
    if (this.autoStart) void this.showToasts();
  }

  @Listen('voxToastShown')
  onToastShown({ target }: Event) {
    // A toast that the page showed itself does not cut another one short.
    if (!this.queuing || target === this.shown) this.goOn();
  }

  private followChildren = (records: MutationRecord[]) => {
    // A toast that was taken away reports nothing any more.
    if (this.queuing && !this.host.contains(this.shown ?? null)) this.goOn();
    else if (this.autoStart && records.some(({ addedNodes }) => addedNodes.length > 0)) {
      void this.showToasts();
    }
  };

  private goOn() {
    if (!this.showNext()) this.voxQueueEmpty.emit();
  }

  private showNext() {
    this.shown = this.host.querySelector('vox-toast:not([visible])') ?? undefined;
    this.queuing = this.shown !== undefined;
    this.shown?.setAttribute('visible', 'true');
    return this.queuing;
  }

  render() {
    return (
      <div class="vox-toast-manager" style={{ zIndex: this.zIndex }} aria-live="polite">
        <slot />
      </div>
    );
  }
}
