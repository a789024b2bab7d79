/*
 * Keeps one state, open, and ties to it the page lock, the focus, the events and the sheet's
 * position. Callers set the property or use show() and hide(); a change of the property is led to
 * those same methods, so both ways have the same effects. Touches go to a DrawerSwipe, which says
 * how far the panel follows and whether the release closes it. The panel exists only after the
 * first render, so opening waits for the load. Leaving the document while open releases the page,
 * and coming back takes hold of it again.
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
import { isInComponentCatalogueStory } from '../../helpers/componentCatalogue';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { keepFocusInside, moveFocusInto } from '../../helpers/focusTrap';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { hasSlot } from '../../helpers/slotted';
import { takeEscape } from '../../helpers/takeEscape';
import { toggleScrollLock } from '../../helpers/toggleScrollLock';
import { localeService } from '../../locales/localeService';
import { type DrawerOrigin, DrawerSwipe } from './drawerSwipe';

/** A sheet that slides in from an edge of the window. */
@Component({ tag: 'vox-drawer', styleUrl: 'vox-drawer.scss', shadow: true })
export class VoxDrawer {
  private panel?: HTMLElement;
  private body?: HTMLElement;
  private swipe?: DrawerSwipe;
  private observer?: MutationObserver;
  /**
   * Set from the moment the focus moves in until the page is released, so it also tells whether
   * the focus is already held.
   */
  private giveFocusBack?: () => void;
  /**
   * True while setOpen() writes the property, so that the watcher leaves that change alone.
   */
  private isOwnChange = false;
  private isLoaded = false;
  private isInStory = false;

  @Element() host: HTMLVoxDrawerElement;

  @Prop({ mutable: true, reflect: true }) open: boolean;

  /** The edge it comes from: "bottom", "left" or "right". */
  @Prop() origin: DrawerOrigin = 'bottom';

  @Prop() noCloseButton: boolean;

  /** "backdrop" puts a way to close in the corner of the window as well. */
  @Prop() closeButton = 'none';

  /** "light-lg" for a lighter shadow. */
  @Prop() boxShadow = 'default';

  /**
   * Pixels along the axis of the origin, negative towards the left. Undefined when no finger is
   * moving the panel.
   */
  @State() drawerTranslatePosition?: number;
  @State() isDraggingDrawer = false;

  @Event() voxDrawerShow: EventEmitter<void>;
  @Event() voxDrawerShown: EventEmitter<void>;
  @Event() voxDrawerHide: EventEmitter<void>;
  @Event() voxDrawerHidden: EventEmitter<void>;

  @Method()
  async show(): Promise<void> {
    // Before the load there is no panel to move the focus into.
    if (!this.isLoaded) await this.host.componentOnReady();
    this.setOpen(true);
    this.holdPage();
    this.voxDrawerShow.emit();
  }

  @Method()
  async hide(): Promise<void> {
    if (!this.isLoaded) await this.host.componentOnReady();
    this.setOpen(false);
    this.releasePage();
    this.voxDrawerHide.emit();
  }

  @Watch('open')
  onOpenChange(open: boolean, before: boolean) {
    // The property starts out undefined, so undefined to false is no change. Before the load
    // nothing happens here either: componentDidLoad shows a drawer that is open by then.
    if (this.isOwnChange || Boolean(open) === Boolean(before) || !this.isLoaded) return;
    if (open) void this.show();
    else void this.hide();
  }

  @Watch('origin')
  startSwipe() {
    // A DrawerSwipe keeps the origin it was made with, so a new origin needs a new one. Before the
    // load there is no panel, and componentDidLoad calls this again.
    if (this.panel) this.swipe = new DrawerSwipe(this.origin, this.panel);
  }

  connectedCallback() {
    this.isInStory = isInComponentCatalogueStory(this.host);
    // Which slots are filled is read from the children during a render, and a change of children
    // causes none by itself.
    this.observer = createMutationObserver(this.host, () => forceUpdate(this.host), { childList: true });
    // For a drawer moved within the document: componentDidLoad runs only once, so the page that
    // was released on leaving is taken again here, without a second show event.
    if (this.isLoaded && this.open) this.holdPage();
  }

  disconnectedCallback() {
    this.observer?.disconnect();
    // An overlay that goes away while open must not leave the page locked.
    if (this.open) this.releasePage();
  }

  componentDidLoad() {
    // Must come before show(), which would otherwise wait for the load that is still finishing.
    this.isLoaded = true;
    // It may be gone again by now.
    if (this.open && this.host.isConnected) void this.show();
    this.startSwipe();
  }

  componentDidRender() {
    this.letKeysScroll();
  }

  /** Content that does not fit can be scrolled by keyboard too, also when nothing in it takes the focus. */
  private letKeysScroll() {
    const { body } = this;
    // Content of 2000 pixels in a body of 500 gives 0, a stop for Tab; content that fits gives -1.
    if (body) body.tabIndex = body.scrollHeight > body.clientHeight ? 0 : -1;
  }

  private onKeyDown = (event: KeyboardEvent) => {
    // The content may have grown without a render of the drawer, so it is measured again before
    // the key is handled.
    this.letKeysScroll();
    keepFocusInside(event);
  };

  private holdPage() {
    toggleScrollLock(true);
    // Showing an open drawer again must not replace the way back, or the focus would return to
    // something inside the drawer.
    if (this.panel && !this.giveFocusBack) this.giveFocusBack = moveFocusInto(this.panel, this.host);
  }

  private releasePage() {
    toggleScrollLock(false);
    this.giveFocusBack?.();
    this.giveFocusBack = undefined;
  }

  private setOpen(open: boolean) {
    // The watcher runs during the assignment itself, so the flag need only stand around it.
    // Without it, show() would be called from within show() and tell of the opening twice.
    this.isOwnChange = true;
    this.open = open;
    this.isOwnChange = false;
  }

  private onTouchStart = (event: TouchEvent) => {
    // False when the touch starts in content that is scrolled down, so the panel isn't marked as
    // dragged.
    this.isDraggingDrawer = this.swipe?.begin(event) ?? false;
  };

  private onTouchMove = (event: TouchEvent) => {
    // Becomes undefined again as soon as the finger turns out to go across, which puts the panel
    // back in its place.
    this.drawerTranslatePosition = this.swipe?.move(event);
  };

  private endTouch(closes: boolean) {
    this.isDraggingDrawer = false;
    // The finger's offset is dropped whether or not the drawer closes, so that the classes alone
    // decide where the panel goes.
    this.drawerTranslatePosition = undefined;
    if (closes) void this.hide();
  }

  private onTouchEnd = (event: TouchEvent) => this.endTouch(this.swipe?.end(event.timeStamp) ?? false);

  /**
   * A touch the browser takes over never closes the drawer, however far it went. The next begin()
   * clears what the swipe still remembers.
   */
  private onTouchCancel = () => this.endTouch(false);

  private onTransitionEnd = (event: TransitionEvent) => {
    // The panel's slide counts once: its visibility changes along with it.
    if (event.target === this.panel && event.propertyName !== 'transform') return;
    if (this.open) this.voxDrawerShown.emit();
    else this.voxDrawerHidden.emit();
  };

  private renderHeader() {
    return (
      <div class="vox-drawer__header-container">
        <div id="header" class="vox-drawer__header">
          <slot name="header" />
        </div>
        {!this.noCloseButton && (
          <div class="vox-drawer__close">
            <vox-button
              preset="muted"
              variant="text"
              aspectSquare
              overhang="all"
              inputAria={{ label: localeService.t('voxDrawer.closeLabel') }}
              onVoxClick={() => this.hide()}
            >
              <vox-icon name="xmark" library="fa-regular" />
            </vox-button>
          </div>
        )}
      </div>
    );
  }

  render() {
    const hasTitle = hasSlot(this.host, 'header');
    // An untitled drawer still has a header as long as it has its close button.
    const hasHeader = hasTitle || !this.noCloseButton;
    const axis = this.origin === 'bottom' ? 'Y' : 'X';
    const offset = this.drawerTranslatePosition;
    return [
      <vox-backdrop
        show={this.open}
        zIndex={2000}
        onVoxBackdropClosed={(event) => {
          event.stopPropagation();
          // A closed drawer doesn't ask for the key at all, and an open one hides only if
          // takeEscape grants it, so one Escape doesn't close two overlays.
          if (this.open && takeEscape(event.detail, this.host)) void this.hide();
        }}
      >
        {this.closeButton === 'backdrop' && (
          <div slot="close" class="vox-drawer--close-button">
            <vox-icon name="xmark" library="fa-solid" />
            {localeService.t('voxDrawer.closeLabel').toUpperCase()}
          </div>
        )}
      </vox-backdrop>,
      <div
        role="dialog"
        aria-modal={this.open ? 'true' : undefined}
        aria-labelledby={hasTitle ? 'header' : 'body'}
        tabIndex={-1}
        class={`${generateCssClasses('vox-drawer', {
          [`origin-${this.origin}`]: true,
          open: this.open,
          dragging: this.isDraggingDrawer,
          story: this.isInStory,
        })} vox-drawer--${this.boxShadow}`}
        style={{ transform: offset ? `translate${axis}(${offset}px)` : '' }}
        ref={(element) => {
          this.panel = element;
        }}
        onKeyDown={this.onKeyDown}
        onTouchStart={this.onTouchStart}
        onTouchMove={this.onTouchMove}
        onTouchEnd={this.onTouchEnd}
        onTouchCancel={this.onTouchCancel}
        onTransitionEnd={this.onTransitionEnd}
      >
        <div class="vox-drawer__knob-container">
          <div class="vox-drawer__knob" />
        </div>
        {hasHeader && this.renderHeader()}
        <div
          id="body"
          class={generateCssClasses('vox-drawer__body', { hasHeader })}
          ref={(element) => {
            this.body = element;
          }}
        >
          <slot />
        </div>
      </div>,
    ];
  }
}
