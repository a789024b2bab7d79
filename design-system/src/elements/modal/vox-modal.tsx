/*
 * Shows a dialog above a backdrop and manages what goes with it: scroll lock, focus, overflow
 * hints and events. It opens and closes by its methods, by its open property, by marked buttons
 * and by the backdrop; these paths meet in afterOpening and afterClosing, so work needed on each
 * path belongs there. Closing by property sends no voxModalHide, and voxModalShown and
 * voxModalHidden wait for the end of the opacity transition. Nothing is measured or focused before
 * the first load, because the inner elements do not exist until then.
 */
import {
  Component,
  Element,
  Event,
  type EventEmitter,
  forceUpdate,
  h,
  Method,
  Prop,
  State,
  Watch,
} from '@stencil/core';
import { isInComponentCatalogue } from '../../helpers/componentCatalogue';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { keepFocusInside, moveFocusInto } from '../../helpers/focusTrap';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { hasSlot } from '../../helpers/slotted';
import { takeEscape } from '../../helpers/takeEscape';
import { toggleScrollLock } from '../../helpers/toggleScrollLock';

export interface ModalHideDetail {
  /** Why the dialog closed. */
  action?: string;
}

/** A dialog in the middle of the window, or over all of it. */
@Component({ tag: 'vox-modal', styleUrl: 'vox-modal.scss', shadow: true })
export class VoxModal {
  private layer?: HTMLElement;
  private dialog?: HTMLElement;
  private body?: HTMLElement;
  private headerStart?: HTMLElement;
  private headerEnd?: HTMLElement;
  private observer?: MutationObserver;
  /**
   * Present only while the dialog holds the focus; it also serves as the sign that the focus has
   * been taken.
   */
  private giveFocusBack?: () => void;
  /**
   * Kept after closing, since voxModalHidden needs it when the transition ends.
   */
  private action?: string;
  /**
   * True while the component itself sets open, so that the watcher does not do the work of show or
   * close a second time.
   */
  private isOwnChange = false;
  /**
   * Stays true when the element is moved, as loading happens once.
   */
  private isLoaded = false;
  private isInCatalogue = false;

  @Element() host: HTMLVoxModalElement;

  @Prop({ mutable: true, reflect: true }) open: boolean;

  /** Fills the window: true, or up to a width such as "sm-down". */
  @Prop() fullscreen?: string | boolean;

  /** Of the title: "center", "start" or "end". */
  @Prop() headerAlign = 'center';

  /** A click beside the dialog and Escape only tell their event. */
  @Prop() noAutoClose = false;

  /** Looks as usual in the catalogue too. */
  @Prop() ignoreSB = false;

  /**
   * Prefix of the ids that the aria attributes refer to, such as the one ending in "-title".
   */
  @Prop({ reflect: true }) voxId = generateUniqueId('vox-modal');

  @Prop() zIndex?: string;

  @State() isContentScrolledToTop = true;
  @State() isContentScrolledToBottom = false;
  @State() isScrollable = false;
  /**
   * In pixels; zero or undefined sets no minimum.
   */
  @State() headerStartEndMinWidth?: number;

  @Event() voxModalShow: EventEmitter<void>;
  @Event() voxModalShown: EventEmitter<void>;
  @Event() voxModalHide: EventEmitter<ModalHideDetail>;
  @Event() voxModalHidden: EventEmitter<ModalHideDetail>;
  @Event() voxBackdropClick: EventEmitter<void>;

  @Method()
  async show(): Promise<void> {
    if (!this.isLoaded) await this.host.componentOnReady();
    // Comes before the check on open, so calling show on an open dialog still locks the page.
    toggleScrollLock(true);
    if (this.open) return;
    this.setOpen(true);
    this.afterOpening();
  }

  /** Closes the dialog; the action says why. */
  @Method()
  async hide(action?: string): Promise<void> {
    if (!this.isLoaded) await this.host.componentOnReady();
    toggleScrollLock(false);
    // A dialog that is already closed sends no event, though the lock above is released all the
    // same.
    if (this.open) this.close(action);
  }

  @Watch('open')
  onOpenChange(open: boolean, before: boolean) {
    // Stands before the early return, so that it happens for show as well. Instant, or a reader
    // could see the content scroll back.
    if (open && this.body?.scrollTop) this.body.scrollTo({ top: 0, behavior: 'instant' });
    // Going from undefined to false is no change. A dialog that is open before its first load is
    // handled by componentDidLoad.
    if (this.isOwnChange || Boolean(open) === Boolean(before) || !this.isLoaded) return;
    toggleScrollLock(Boolean(open));
    if (open) {
      this.afterOpening();
    } else {
      // The owner knows of this closing, so voxModalHide is left out; the reason still arrives
      // with voxModalHidden.
      this.action = 'property-changed';
      this.afterClosing();
    }
  }

  @Watch('headerAlign')
  balanceHeader() {
    // With side boxes of 40 and 96 pixels and a centred title both get 96, which keeps the title
    // in the true middle. A missing box counts as 0, and any other alignment needs no balance.
    const widths = [this.headerStart, this.headerEnd].map((box) => box?.offsetWidth ?? 0);
    this.headerStartEndMinWidth = this.headerAlign === 'center' ? Math.max(...widths) : 0;
  }

  connectedCallback() {
    this.isInCatalogue = !this.ignoreSB && isInComponentCatalogue();
    // Which parts are rendered depends on the filled slots, and those are read only during a
    // render.
    this.observer = createMutationObserver(this.host, () => forceUpdate(this.host), { childList: true });
    // After a move on the page componentDidLoad does not run again, while disconnectedCallback has
    // released the lock.
    if (this.isLoaded && this.open) toggleScrollLock(true);
  }

  disconnectedCallback() {
    this.observer?.disconnect();
    // At once: an overlay that opens next locks the page again.
    toggleScrollLock(false);
    // A move on the page is not the end of the dialog.
    setTimeout(() => {
      // After a move the host is connected again by the time this runs, and the dialog stays open.
      if (!this.host.isConnected && this.open) this.close('disconnected');
    });
  }

  componentDidLoad() {
    this.isLoaded = true;
    // Does for a dialog that starts open what afterOpening does later on, but without
    // voxModalShow.
    if (this.open && this.host.isConnected) {
      this.checkOverflow();
      toggleScrollLock(true);
      this.takeFocus();
    }
    if (this.headerStart) this.balanceHeader();
  }

  private get detail(): ModalHideDetail {
    return this.action ? { action: this.action } : {};
  }

  /**
   * The watcher runs during the assignment itself, which is why raising the flag just around it is
   * enough.
   */
  private setOpen(open: boolean) {
    this.isOwnChange = true;
    this.open = open;
    this.isOwnChange = false;
  }

  /**
   * The reason is stored first because the detail is built from it. The event goes last, so
   * listeners find open already false and the focus given back.
   */
  private close(action?: string) {
    this.action = action;
    this.setOpen(false);
    this.afterClosing();
    this.voxModalHide.emit(this.detail);
  }

  private takeFocus() {
    // A second call would take the dialog itself for the place to return to, so the first function
    // is kept until closing.
    if (this.dialog && !this.giveFocusBack) this.giveFocusBack = moveFocusInto(this.dialog, this.host);
  }

  private afterOpening() {
    // Otherwise the reason of the previous closing would linger.
    this.action = undefined;
    this.checkOverflow();
    this.readScrollPosition();
    this.takeFocus();
    this.voxModalShow.emit();
  }

  private afterClosing() {
    this.isScrollable = false;
    this.giveFocusBack?.();
    this.giveFocusBack = undefined;
  }

  /**
   * Only ever turns the mark on; afterClosing turns it off, so each opening measures afresh.
   */
  private checkOverflow() {
    if (this.body && this.body.scrollHeight > this.body.clientHeight) this.isScrollable = true;
  }

  private readScrollPosition = () => {
    if (!this.body) return;
    const { scrollTop, clientHeight, scrollHeight } = this.body;
    this.isContentScrolledToTop = scrollTop === 0;
    // Positions can be fractions: 200 visible plus 699.5 scrolled is 899.5, which rounded up
    // reaches a height of 900. Without rounding the end would seem not to be reached.
    this.isContentScrolledToBottom = Math.ceil(clientHeight + scrollTop) >= scrollHeight;
  };

  private onBackdropClosed = async (event: CustomEvent<Event>) => {
    event.stopPropagation();
    // With several dialogs open one Escape could reach more than one of them; takeEscape decides
    // whether this host may act on it.
    if (!this.open || !takeEscape(event.detail, this.host)) return;
    // Awaited, so that voxModalHide comes before voxBackdropClick.
    if (!this.noAutoClose) await this.hide('backdrop-closed');
    this.voxBackdropClick.emit();
  };

  /** Buttons of the dialog say by an attribute that they close it. */
  private onAction = (event: Event) => {
    const { target } = event;
    if (!this.open || !(target instanceof HTMLElement) || !this.host.contains(target)) return;
    const marked = target.closest('[vox-modal-action]');
    // Clicks from a dialog nested in this one bubble through here too; only a button whose nearest
    // dialog is this one may close it.
    if (marked?.closest('vox-modal') === this.host) {
      void this.hide(target.getAttribute('vox-modal-action') ?? undefined);
    }
  };

  private onTransitionEnd = (event: TransitionEvent) => {
    // Transitions of elements inside bubble up, and the layer may animate more than opacity; this
    // leaves one event for each completed opening or closing.
    if (event.propertyName !== 'opacity' || event.target !== this.layer) return;
    if (this.open) this.voxModalShown.emit();
    else this.voxModalHidden.emit(this.detail);
  };

  private renderHeader() {
    const [hasStart, hasTitle, hasEnd] = ['header-start', 'header', 'header-end'].map((name) =>
      hasSlot(this.host, name),
    );
    // Null also tells render to name the dialog after its body, as there is no title to refer to.
    if (!hasStart && !hasTitle && !hasEnd) return null;
    const isCentred = this.headerAlign === 'center';
    const minWidth = this.headerStartEndMinWidth ? `${this.headerStartEndMinWidth}px` : '';
    // A centred title gets both side boxes as soon as one is filled, the empty one as
    // counterweight; otherwise only filled sides are rendered.
    const hasSides = hasStart || hasEnd;
    return [
      <div class="vox-modal__header">
        {hasSides && (hasStart || isCentred) && (
          <div
            key="start"
            class="vox-modal__header-start"
            style={{ minWidth }}
            ref={(element) => {
              this.headerStart = element;
            }}
          >
            <slot name="header-start" />
          </div>
        )}
        <div key="title" class="vox-modal__header-wrapper">
          <h1
            id={`${this.voxId}-title`}
            class={generateCssClasses('vox-modal__title', { [this.headerAlign]: !isCentred })}
          >
            <slot name="header" />
          </h1>
        </div>
        {hasSides && (hasEnd || isCentred) && (
          <div
            key="end"
            class="vox-modal__header-end"
            style={{ minWidth }}
            ref={(element) => {
              this.headerEnd = element;
            }}
          >
            <slot name="header-end" />
          </div>
        )}
      </div>,
      <vox-divider class="vox-modal__divider" />,
    ];
  }

  render() {
    const { fullscreen } = this;
    const header = this.renderHeader();
    // The attribute arrives as text, so "true" counts like true and "false" like nothing. A value
    // such as "sm-down" switches on "fullscreen-sm-down" instead.
    const isAlwaysFull = fullscreen === true || fullscreen === 'true';
    const classes = generateCssClasses('vox-modal', {
      open: this.open,
      catalogue: this.isInCatalogue,
      fullscreen: isAlwaysFull,
      [`fullscreen-${fullscreen}`]: !isAlwaysFull && fullscreen && fullscreen !== 'false',
    });
    // The backdrop lies at 2000, one below the default layer of the dialog. A zIndex of its own
    // moves only the dialog, so a value below 2000 would put it behind its backdrop.
    return [
      <vox-backdrop show={this.open} zIndex={2000} onVoxBackdropClosed={this.onBackdropClosed} />,
      <div
        class={classes}
        style={{ zIndex: this.zIndex ?? '2001' }}
        ref={(element) => {
          this.layer = element;
        }}
        onTransitionEnd={this.onTransitionEnd}
        {...{ onVoxClick: this.onAction }}
      >
        <div
          class="vox-modal__wrapper"
          role="dialog"
          aria-modal="true"
          aria-labelledby={`${this.voxId}-${header ? 'title' : 'body'}`}
          aria-describedby={`${this.voxId}-body`}
          aria-hidden={this.open ? undefined : 'true'}
          tabIndex={-1}
          ref={(element) => {
            this.dialog = element;
          }}
          onKeyDown={keepFocusInside}
        >
          {header}
          <div
            id={`${this.voxId}-body`}
            class={`${generateCssClasses('vox-modal__body', {
              isScrolledToTop: this.isContentScrolledToTop,
              isScrolledToBottom: this.isContentScrolledToBottom,
            })}${this.isScrollable ? ' has-shadow' : ''}`}
            ref={(element) => {
              this.body = element;
            }}
            // To be scrolled by keyboard too.
            tabIndex={this.isScrollable ? 0 : undefined}
            onScroll={this.readScrollPosition}
          >
            <slot name="body" />
          </div>
          {hasSlot(this.host, 'footer') && [
            <vox-divider class="vox-modal__divider" />,
            <div class="vox-modal__footer">
              <slot name="footer" />
            </div>,
          ]}
        </div>
      </div>,
    ];
  }
}
