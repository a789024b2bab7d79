/*
 * Draws a site's bar with a menu that opens below it, and keeps track of one open body and one
 * open panel. Requests from slotted elements, public methods, focus, clicks and resizing come
 * together in `changeBody` and `changePanel`, which record the new choice before they toggle the
 * old and new elements. Those elements report back with open and close events, on which the bar
 * sets the heights and locks or frees the page's scrolling. The panel is closed once a closing
 * body is done and no other body is open.
 */
import { Component, Element, forceUpdate, h, Listen, Method, Prop, State, Watch } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { isTabletViewport } from '../../helpers/responsive';
import { hasSlot } from '../../helpers/slotted';
import { parseFalseLikeProp } from '../../helpers/specialBooleanProp';
import { toggleScrollLock } from '../../helpers/toggleScrollLock';
import { localeService } from '../../locales/localeService';
import type { NavigationActivationDetail, NavigationBodyStateDetail } from './navigationTransition';

/**
 * Left out, `animate` counts as true where the heights are set, and `byKeyboard` counts as false.
 * The public methods don't set `byKeyboard`, so a body opened by them may activate a link as well.
 */
interface BodyChange {
  animate?: boolean;
  byKeyboard?: boolean;
}

/** The navigation bar of a site. It alone decides which body and which panel are open. */
@Component({ tag: 'vox-navigation', styleUrl: 'vox-navigation.scss', shadow: true })
export class VoxNavigation {
  private container?: HTMLElement;
  private background?: HTMLElement;
  private activePanel: string | null = null;

  /** Kept itself: the page may give it another name, or take it away, while it is open. */
  private openedBody?: HTMLVoxNavigationBodyElement;

  @Element() host: HTMLVoxNavigationElement;

  /** Takes the whole width of the window instead of a column in its middle. */
  @Prop() fullWidth = false;

  /** The id of the page's content, to which a first button leads whoever uses the keyboard. */
  @Prop({ mutable: true }) skipToContentId: string | false = false;

  @State() activeBody: string | null = null;

  /**
   * Asking for the body that is already open leaves it open, whereas `onActivateBody` would close
   * it. The promise doesn't wait for the transition, because `changeBody` starts that without
   * awaiting it.
   */
  @Method()
  async openBody(identifier: string, animate = true): Promise<void> {
    this.changeBody(identifier, { animate });
  }

  @Method()
  async closeBody(animate = true): Promise<void> {
    this.changeBody(null, { animate });
  }

  /**
   * Changes the panel alone: the body around it isn't opened along with it.
   */
  @Method()
  async openPanel(identifier: string): Promise<void> {
    this.changePanel(identifier);
  }

  @Method()
  async closePanel(): Promise<void> {
    this.changePanel(null);
  }

  /**
   * Also called by hand in `componentWillLoad`, because Stencil doesn't run watchers for the value
   * a property starts with.
   */
  @Watch('skipToContentId')
  onSkipToContentIdChange() {
    this.skipToContentId = parseFalseLikeProp(this.skipToContentId);
  }

  /**
   * Nothing is open on the first connection, so this matters when an open bar is moved:
   * `disconnectedCallback` has freed the page by then, and it must be locked again.
   */
  connectedCallback() {
    if (this.activeBody) toggleScrollLock(true);
  }

  disconnectedCallback() {
    // A bar that goes away while open must not leave the page locked.
    if (this.activeBody) toggleScrollLock(false);
  }

  componentWillLoad() {
    renderWithChildren(this.host);
    this.onSkipToContentIdChange();
    if (!this.skipToContentId) {
      console.warn(
        'vox-navigation: no `skip-to-content-id` set, so the skip to content button will not be shown!',
      );
    }
  }

  componentWillRender() {
    if (this.openedBody && !this.host.contains(this.openedBody)) this.changeBody(null);
  }

  @Listen('voxNavigationActivateBody')
  onActivateBody({ detail }: CustomEvent<NavigationActivationDetail>) {
    // The link of the open body closes it: with "a" open, "a" gives null and "b" gives "b".
    const identifier = detail.identifier === this.activeBody ? null : detail.identifier;
    this.changeBody(identifier, { byKeyboard: detail.isKeyboardActivated });
  }

  @Listen('voxNavigationActivatePanel')
  onActivatePanel({ detail }: CustomEvent<NavigationActivationDetail>) {
    // A pointer on the link of the open panel leaves it open, since `changePanel` ignores an
    // unchanged identifier. The keyboard closes it.
    const closes = detail.isKeyboardActivated && detail.identifier === this.activePanel;
    this.changePanel(closes ? null : detail.identifier);
  }

  @Listen('voxNavigationBodyOpen')
  @Listen('voxNavigationPanelOpen')
  onOpen() {
    this.updateBodyHeights();
    // A panel that opens on its own has no body whose end would free the page again.
    if (this.activeBody) toggleScrollLock(true);
  }

  @Listen('voxNavigationBodyClose')
  onBodyClose({ detail }: CustomEvent<NavigationBodyStateDetail>) {
    // With another body open the page stays covered.
    if (!this.activeBody) this.releasePage(detail.shouldAnimate);
  }

  /** A link may lead to a place on this page, which the menu covers. */
  @Listen('click', { capture: true })
  onClick(event: MouseEvent) {
    // Held, these keys open the link elsewhere.
    if (event.ctrlKey || event.metaKey || event.shiftKey) return;
    // The whole composed path is searched, because a click inside another element's shadow tree
    // has that element as its target, which would hide the link.
    const isLink = (node: EventTarget) =>
      node instanceof HTMLAnchorElement && node.href && node.target !== '_blank';
    if (event.composedPath().some(isLink)) this.changeBody(null);
  }

  @Listen('voxBackdropClosed')
  onBackdropClosed() {
    this.changeBody(null);
  }

  @Listen('voxLocaleChange', { target: 'window' })
  onVoxLocaleChange() {
    // The texts are fetched during `render` and aren't state, so a change of language has to ask
    // for a render itself.
    forceUpdate(this.host);
  }

  @Listen('resize', { target: 'window', passive: true })
  onResize() {
    const { openedBody } = this;
    // The page has other items at other widths.
    if (openedBody && getComputedStyle(openedBody).display === 'none') this.changeBody(null);
    else this.updateBodyHeights(false);
  }

  private get bodies() {
    return [...this.host.querySelectorAll<HTMLVoxNavigationBodyElement>('vox-navigation-body[slot="link"]')];
  }

  /**
   * Both fields are set before anything is toggled, since `hideBody` reads `activeBody` to tell a
   * full close from a switch. Going from "a" to "b" hides "a" while `activeBody` is already "b",
   * so the page stays locked; going from "a" to null lets it go.
   */
  private changeBody(identifier: string | null, change: BodyChange = {}) {
    if (identifier === this.activeBody) return;
    const before = this.openedBody;
    this.activeBody = identifier;
    this.openedBody = this.bodies.find((body) => body.identifier === identifier);
    // This runs up to its first `await` before `showBody` starts, so the old link is inactive and
    // focus has moved by the time the new body opens.
    if (before) void this.hideBody(before, change);
    if (this.openedBody) this.showBody(this.openedBody, change);
  }

  private async hideBody(body: HTMLVoxNavigationBodyElement, { animate }: BodyChange) {
    const link = body.querySelector<HTMLVoxNavigationLinkElement>(':scope > [slot="navigation-link"]');
    if (link) {
      link.active = false;
      // Whoever is in what closes goes on where it was opened.
      if (body.matches(':focus-within')) link.focus({ preventScroll: true });
    }
    // Taken away, it tells the bar nothing of its end.
    if (!this.activeBody && !this.host.contains(body)) this.releasePage(animate);
    await body.toggle(false, animate);
    // Read again after the wait: another body may have opened meanwhile, and its panel must be
    // left alone.
    if (!this.activeBody) this.changePanel(null);
  }

  private showBody(body: HTMLVoxNavigationBodyElement, { animate, byKeyboard }: BodyChange) {
    const link = body.querySelector<HTMLVoxNavigationLinkElement>(':scope > [slot="navigation-link"]');
    if (link) link.active = true;
    void body.toggle(true, animate);
    // By keyboard one goes through the links first; a narrow screen has room for either links or a panel.
    if (byKeyboard || isTabletViewport()) return;
    const links = [...body.querySelectorAll('vox-navigation-body-link')];
    // A link that is active already wins, then the first one inside a panel. With neither, nothing
    // is activated.
    const first =
      links.find(({ active }) => active) ?? links.find((item) => item.closest('vox-navigation-panel'));
    void first?.activate();
  }

  /**
   * All links turn inactive at once, and the new one is marked after its panel has opened. From
   * "x" to null, the second `togglePanel` has nothing to toggle and returns.
   */
  private changePanel(identifier: string | null) {
    const before = this.activePanel;
    if (identifier === before) return;
    this.activePanel = identifier;
    for (const link of this.host.querySelectorAll('vox-navigation-body-link')) link.active = false;
    void this.togglePanel(before, false);
    void this.togglePanel(identifier, true);
  }

  private async togglePanel(identifier: string | null, open: boolean) {
    const panels = [...this.host.querySelectorAll('vox-navigation-panel')];
    const panel = identifier && panels.find((one) => one.identifier === identifier);
    if (!panel) return;
    await panel.toggle(open);
    const link = panel.querySelector<HTMLVoxNavigationBodyLinkElement>(':scope > [slot="body-link"]');
    if (link) link.active = open;
  }

  private releasePage(animate?: boolean) {
    this.updateBodyHeights(animate);
    toggleScrollLock(false);
  }

  private updateBodyHeights(animate = true) {
    // The frame reads `activeBody` when it runs, so it sees the outcome of changes made after the
    // call too. In a window 800px high with the bar's lower edge at 80px, the height is 720px;
    // with that edge at 850px, -50 becomes 0.
    requestAnimationFrame(() => {
      const { background } = this;
      if (!background) return;
      const room = window.innerHeight - this.host.getBoundingClientRect().bottom;
      const height = this.activeBody ? Math.max(0, room) : 0;
      // Set before the height, so that a resize takes effect at once. The empty string gives the
      // stylesheet's own transition back.
      background.style.transition = animate ? '' : 'none';
      background.style.height = `${height}px`;
      for (const body of this.bodies) void body.setBodyHeight(height);
    });
  }

  /**
   * The host contains the slotted elements, the container what the bar renders in its shadow tree;
   * neither check covers the other. Without a related target, as when the window loses focus, the
   * menu stays open.
   */
  private onFocusOut = ({ relatedTarget }: FocusEvent) => {
    if (!(relatedTarget instanceof Node)) return;
    if (!this.host.contains(relatedTarget) && !this.container?.contains(relatedTarget)) this.changeBody(null);
  };

  private renderSuperBar() {
    return (
      <div class="vox-navigation__super-bar-wrapper">
        <div class="vox-navigation__super-bar">
          <div
            class={generateCssClasses('vox-navigation__super-bar-wrapper-content', {
              fullWidth: this.fullWidth,
            })}
          >
            <slot name="super-navigation" />
          </div>
        </div>
      </div>
    );
  }

  render() {
    const { fullWidth } = this;
    const opened = Boolean(this.activeBody);
    return [
      <vox-backdrop show={opened} />,
      <div
        class="vox-navigation"
        role="navigation"
        ref={(element) => {
          this.container = element;
        }}
        onFocusout={this.onFocusOut}
      >
        <div class="vox-navigation__bar">
          <div class="vox-navigation__main-bar-wrapper">
            <div class={generateCssClasses('vox-navigation__main-bar', { fullWidth })}>
              {this.skipToContentId && (
                <div class="vox-navigation__skip-button-wrapper">
                  <vox-button link={`#${this.skipToContentId}`} onVoxClick={() => this.changeBody(null)}>
                    {localeService.t('voxNavigation.skipToContent')}
                  </vox-button>
                </div>
              )}
              <div class="vox-navigation__main-bar-content">
                <slot name="logo" />
                <slot name="link" />
              </div>
            </div>
          </div>
          {hasSlot(this.host, 'super-navigation') && this.renderSuperBar()}
        </div>
        <div
          class={generateCssClasses('vox-navigation__body-background', { opened })}
          ref={(element) => {
            this.background = element;
          }}
        />
      </div>,
    ];
  }
}
