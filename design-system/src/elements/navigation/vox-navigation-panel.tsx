/*
 * Holds a group of links behind a body link and takes it through the same four states as a
 * navigation body. A call to toggle sets open or close and starts a timer, endTransition settles
 * the result, and the state's watcher emits the matching event. The two buttons in the header lead
 * out: one closes this panel, the other asks for the whole body to close. Both tell their
 * listeners with an identifier of null.
 */
import { Component, Element, Event, type EventEmitter, h, Method, Prop, State, Watch } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { hideNavigationPanelItems, showNavigationPanelItems } from '../../helpers/navigationAnimations';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';
import { localeService } from '../../locales/localeService';
import {
  displayAtOnce,
  isClosing,
  type NavigationActivationDetail,
  type NavigationBodyStateDetail,
  type NavigationTransitionState,
  TRANSITION_TIME,
} from './navigationTransition';

/** A group of links in the site's navigation: beside the others, or on a narrow screen over all of it. */
@Component({ tag: 'vox-navigation-panel', styleUrl: 'vox-navigation-panel.scss', shadow: true })
export class VoxNavigationPanel {
  private panel?: HTMLElement;
  private transitionTimer?: ReturnType<typeof setTimeout>;

  @Element() host: HTMLVoxNavigationPanelElement;

  /** The heading on a narrow screen. */
  @Prop() header?: string;

  /** The name by which the bar and its links know this panel. */
  @Prop() identifier = generateUniqueId('vox-navigation-panel');

  @State() state: NavigationTransitionState = 'closed';

  @Event() voxNavigationPanelOpen: EventEmitter<NavigationBodyStateDetail>;
  @Event() voxNavigationPanelOpened: EventEmitter<NavigationBodyStateDetail>;
  @Event() voxNavigationPanelClose: EventEmitter<NavigationBodyStateDetail>;
  @Event() voxNavigationPanelClosed: EventEmitter<NavigationBodyStateDetail>;
  @Event() voxNavigationActivatePanel: EventEmitter<NavigationActivationDetail>;
  @Event() voxNavigationActivateBody: EventEmitter<NavigationActivationDetail>;

  /**
   * Resolves as soon as the change has begun and does not wait for the transition; the opened and
   * closed events tell of its end.
   */
  @Method()
  async toggle(open = isClosing(this.state)): Promise<void> {
    // Without this, the timer of an earlier toggle could end the new transition before its time.
    clearTimeout(this.transitionTimer);
    this.state = open ? 'open' : 'close';
    this.transitionTimer = setTimeout(this.endTransition, TRANSITION_TIME);
    // Closing leaves the inline display in place until endTransition, so that the panel can still
    // be seen while it moves away.
    if (!open) return;
    displayAtOnce(this.panel);
    // Waits for the next frame, when the panel is already displayed, before its items are brought
    // in.
    requestAnimationFrame(() => showNavigationPanelItems(this.host));
  }

  /**
   * The keys of this table are the four states, so a new state needs an event here as well. None
   * of them carries shouldAnimate, as a panel has no way to skip its motion.
   */
  @Watch('state')
  onStateChange(state: NavigationTransitionState) {
    const events = {
      open: this.voxNavigationPanelOpen,
      opened: this.voxNavigationPanelOpened,
      close: this.voxNavigationPanelClose,
      closed: this.voxNavigationPanelClosed,
    };
    events[state].emit({ identifier: this.identifier });
  }

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  /**
   * The items start out hidden, ready to be shown by the first opening; a panel that is no longer
   * closed by now keeps them.
   */
  componentDidLoad() {
    if (this.state === 'closed') hideNavigationPanelItems(this.host);
  }

  /**
   * The state decides which way the transition went, not the timer: a panel that was reopened in
   * time ends as opened and keeps its display.
   */
  private endTransition = () => {
    if (this.state === 'open') {
      this.state = 'opened';
      return;
    }
    this.state = 'closed';
    this.panel?.style.removeProperty('display');
    hideNavigationPanelItems(this.host);
  };

  private onBack = async () => {
    // The button goes; whoever used it by keyboard goes on where the panel was opened.
    this.host.querySelector<HTMLElement>(':scope > [slot="body-link"]')?.focus();
    // This only waits for the close to begin, so the event below goes out while the state is still
    // close. A listener to that event must not take the panel for closed.
    await this.toggle(false);
    this.voxNavigationActivatePanel.emit({ identifier: null });
  };

  /**
   * Goes to the body's event instead of the panel's, which is why this button leaves the
   * navigation altogether. The panel does not toggle itself here.
   */
  private onClose = () => this.voxNavigationActivateBody.emit({ identifier: null });

  private renderButton(label: string, icon: string, onClick: () => void) {
    return (
      <button type="button" class="vox-navigation-panel__header__button" aria-label={label} onClick={onClick}>
        <vox-icon class="vox-navigation-panel__header__button-icon" name={icon} library="fa-solid" />
      </button>
    );
  }

  private renderText(name: 'title' | 'subtext') {
    return (
      hasSlot(this.host, name) && (
        <div class={`vox-navigation-panel__${name}`}>
          <slot name={name} />
        </div>
      )
    );
  }

  render() {
    return (
      <div class="vox-navigation-panel">
        <div class="vox-navigation-panel__body-link">
          <slot name="body-link" />
        </div>
        <div
          class={generateCssClasses('vox-navigation-panel__panel', { [this.state]: true })}
          ref={(element) => {
            // Kept for toggle and endTransition, which set and remove the display on the element
            // directly, ahead of or after the render.
            this.panel = element;
          }}
        >
          <div class="vox-navigation-panel__body">
            <div class="vox-navigation-panel__header">
              {this.renderButton(
                localeService.t('voxNavigationPanel.backLabel'),
                'chevron-left',
                this.onBack,
              )}
              {this.header}
              {this.renderButton(localeService.t('voxNavigationPanel.closeLabel'), 'xmark', this.onClose)}
            </div>
            {this.renderText('title')}
            {this.renderText('subtext')}
            <div class="vox-navigation-panel__panel-content">
              <slot />
            </div>
          </div>
        </div>
      </div>
    );
  }
}
