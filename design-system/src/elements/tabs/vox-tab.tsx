/*
 * Draws a tab and switches it on, taking over from the others in its list. A click or a change of
 * the property goes through the watcher to activate, while a key calls activate directly. That
 * marks the tab at once, slides its indicator in from the previous tab, and a frame later
 * deactivates the others and sends the events. Loading as active takes a shorter path, without the
 * slide.
 */
import { Component, Element, Event, type EventEmitter, Host, h, Method, Prop, Watch } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { isKeyOfControl } from '../../helpers/isKeyOfControl';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { safeLink } from '../../helpers/safeLink';
import { hasSlot } from '../../helpers/slotted';
import { localeService } from '../../locales/localeService';

/** One tab; what belongs to it is shown by the page. */
@Component({ tag: 'vox-tab', styleUrl: 'vox-tab.scss', shadow: true })
export class VoxTab {
  private part?: HTMLElement;
  private indicator?: HTMLElement;
  /**
   * True while the tab sets active itself, so the watcher can tell that from a change by the page.
   */
  private isOwnChange = false;

  @Element() host: HTMLVoxTabElement;

  @Prop({ mutable: true, reflect: true }) active: boolean;

  /** In the colours of the surroundings. */
  @Prop({ reflect: true }) inherit: boolean;

  @Prop() deletable: boolean;

  /** Set by the list, for a tab that does not fit. */
  @Prop({ reflect: true }) hidden: boolean;

  @Prop() link?: string;

  @Prop() linkTarget = '_self';

  /** The tab's text in the menu of tabs that do not fit. */
  @Prop() moreTabsLabel?: string;

  @Prop() moreTabsIconName?: string;
  @Prop() moreTabsIconLibrary?: string;

  /** A palette name. */
  @Prop() moreTabsIconColor?: string;

  /** The icon above the text. */
  @Prop() stacked: boolean;

  @Event({ bubbles: false }) voxTabActivate: EventEmitter<void>;
  /**
   * Unlike the two events around it this one bubbles, so an ancestor can hear it. Its emit flag is
   * false for the state at loading and true for a later activation.
   */
  @Event() voxTabActivateInternal: EventEmitter<{ emit: boolean }>;
  @Event({ bubbles: false }) voxTabDelete: EventEmitter<void>;

  /**
   * Until the next frame the old and the new tab are both active, as the others are released
   * there. Calling it on a tab that is already active sends the events again.
   */
  @Method()
  async activate(): Promise<void> {
    const others = this.findOtherActiveTabs();
    this.setActive(true);
    // Should several others be active, the last in document order is where the slide begins.
    this.slideIndicatorFrom(others.at(-1));
    requestAnimationFrame(() => {
      // Another tab may have been chosen meanwhile.
      if (!this.active) return;
      for (const tab of others) void tab.deactivate();
      this.voxTabActivate.emit();
      this.voxTabActivateInternal.emit({ emit: true });
    });
  }

  @Method()
  async deactivate(): Promise<void> {
    this.indicator?.classList.remove('vox-tab__indicator--visible');
    this.setActive(false);
  }

  @Watch('active')
  onActiveChange(active: boolean, before: boolean) {
    // Going from undefined to false is no change. Without an indicator the tab has not been drawn,
    // and componentWillLoad deals with a tab that starts active.
    if (this.isOwnChange || Boolean(active) === Boolean(before) || !this.indicator) return;
    if (active) void this.activate();
    else void this.deactivate();
  }

  componentWillLoad() {
    renderWithChildren(this.host);
    // A tab that starts active reports itself, but leaves the other tabs alone.
    if (!this.active) return;
    this.voxTabActivate.emit();
    this.voxTabActivateInternal.emit({ emit: false });
  }

  componentDidLoad() {
    // Waits for the first render, which creates the indicator; it appears in place, without a
    // slide.
    if (this.active) this.indicator?.classList.add('vox-tab__indicator--visible');
  }

  /**
   * The watcher runs during the assignment, so the flag covers just that. Without it, activate
   * would start a second time from the watcher and send its events twice.
   */
  private setActive(active: boolean) {
    this.isOwnChange = true;
    this.active = active;
    this.isOwnChange = false;
  }

  private findOtherActiveTabs(): HTMLVoxTabElement[] {
    // A tab outside a list finds no others, so it never deactivates any.
    const tabs = this.host.closest('vox-tabs')?.querySelectorAll('vox-tab') ?? [];
    return [...tabs].filter((tab) => tab !== this.host && tab.active);
  }

  private slideIndicatorFrom(previous?: HTMLElement) {
    const { indicator } = this;
    if (!indicator) return;
    if (previous) {
      // Puts the indicator where the previous tab is, measured from this one: with tabs of 80 px
      // at 0 and 80, it starts at -80px, 80px wide. Both offsets must have the same offset parent
      // for this to hold.
      indicator.style.left = `${previous.offsetLeft - this.host.offsetLeft}px`;
      indicator.style.width = `${previous.offsetWidth}px`;
    }
    // The start position has to be in place before the end position is set; set together, only the
    // end would ever take effect and nothing could slide.
    requestAnimationFrame(() => {
      if (!this.active) return;
      indicator.classList.add('vox-tab__indicator--visible');
      Object.assign(indicator.style, { left: '0px', width: '100%' });
    });
  }

  private onKeyDown = (event: KeyboardEvent) => {
    // Other keys, and those for which isKeyOfControl answers yes, keep their normal effect.
    if (!['Enter', ' '].includes(event.key) || isKeyOfControl(event, this.host)) return;
    // Space would otherwise scroll the page.
    event.preventDefault();
    void this.activate();
    // The focus is on the host, not on the link, so Enter has to click the link itself. Active is
    // already true by then, so the click handler does not activate a second time. Space only
    // activates.
    if (this.link && event.key === 'Enter') this.part?.click();
  };

  render() {
    // Without a usable address the tab is a div and only activates. With one, the link gets
    // tabIndex -1, so that the host alone takes the focus.
    const address = safeLink(this.link);
    const Part = address ? 'a' : 'div';
    return (
      <Host
        role="tab"
        aria-selected={String(Boolean(this.active))}
        // A list chooses which of its tabs the Tab key reaches.
        {...(!this.host.closest('vox-tabs') && { tabIndex: 0 })}
        onKeyDown={this.onKeyDown}
      >
        <Part
          {...(address ? { href: address, target: this.linkTarget, tabIndex: -1 } : {})}
          class={generateCssClasses('vox-tab', {
            active: this.active,
            hidden: this.hidden,
            stacked: this.stacked,
          })}
          ref={(element?: HTMLElement) => {
            this.part = element;
          }}
          onClick={() => {
            // Goes through the watcher, so a click on the tab that is already active sends no
            // events.
            this.active = true;
          }}
        >
          <div class="vox-tab__content">
            {hasSlot(this.host, 'icon') && (
              <div class="vox-tab__icon" aria-hidden="true">
                <slot name="icon" />
              </div>
            )}
            <div class="vox-tab__label">
              <slot />
            </div>
            {this.deletable && (
              <vox-button
                class="vox-tab__delete-button"
                variant="text"
                preset="muted"
                size="sm"
                aspectSquare
                pill
                overhang="right"
                inputAria={{ label: localeService.t('voxTab.labels.closeTab') }}
                onVoxClick={() => this.voxTabDelete.emit()}
              >
                <vox-icon class="vox-tab__delete-button-icon" name="xmark-large" library="fa-solid" />
              </vox-button>
            )}
          </div>
          <div
            class="vox-tab__indicator"
            ref={(element) => {
              this.indicator = element;
            }}
          />
        </Part>
      </Host>
    );
  }
}
