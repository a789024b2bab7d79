/*
 * Draws the top bar: an apps button that opens a drawer, an optional search, an environment badge
 * and slots for menus. Two flags say what is open, `sidebarOpen` for the drawer and `searchOpen`
 * for the popout with results. Events of the search field go through private handlers, which set
 * the flags and emit the bar's own events in their place. Viewport and texts are looked up while
 * rendering, so a resize or a change of locale forces a new render.
 */
import {
  Component,
  Element,
  Event,
  type EventEmitter,
  forceUpdate,
  h,
  Listen,
  Prop,
  State,
} from '@stencil/core';
import { activateOnClickOrKey } from '../../helpers/activateOnClickOrKey';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { isMobileViewport, isTabletViewport } from '../../helpers/responsive';
import { hasSlot } from '../../helpers/slotted';
import { localeService } from '../../locales/localeService';

/** What tells one installation of an application from another. */
const environments: Record<string, { title: string; color: string }> = {
  dev: { title: 'DEV', color: 'highlight' },
  test: { title: 'TEST', color: 'info' },
  acceptance: { title: 'ACC', color: 'info' },
  production: { title: 'PROD', color: 'danger' },
};

/** The bar on top of an application of the platform, with the way to the other ones. */
@Component({ tag: 'vox-appbar', styleUrl: 'vox-appbar.scss', shadow: true })
export class VoxAppbar {
  /**
   * Set by the ref of whichever search layout is rendered. No render depends on it, so it needs no
   * state.
   */
  private searchSection?: HTMLElement;
  private searchPopout?: HTMLVoxPopoutElement;
  /**
   * True from Escape until the field gets focus or text again. A popout closed by a click outside
   * does not set it, so typing alone does not bring that one back.
   */
  private isSearchDismissed = false;

  @Element() host: HTMLVoxAppbarElement;

  /** The application the user is in. */
  @Prop() appName?: string;

  @Prop() appVersion?: string;

  /** The customer it runs for. */
  @Prop() clientName?: string;

  /** The kind of installation: "dev", "test", "acceptance" or "production". */
  @Prop() dtap?: string;

  @Prop() hasSearch = false;

  /** Shorter texts are not looked for. */
  @Prop() minSearchLength?: number;

  @Prop() searchPlaceholder?: string;

  /**
   * Mutable because the bar opens and closes its drawer itself, reflected so that the attribute on
   * the host follows.
   */
  @Prop({ mutable: true, reflect: true }) sidebarOpen = false;

  @State() searchOpen = false;
  /**
   * State and not a plain field: the popout needs this element as its target, but the ref only
   * delivers it with the first render. Setting it brings the second render, in which the popout
   * can appear.
   */
  @State() searchField?: HTMLElement;

  @Event() voxSearch: EventEmitter<string>;
  @Event() voxSearchFocus: EventEmitter<void>;
  @Event() voxSearchBlur: EventEmitter<void>;

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  @Listen('voxLocaleChange', { target: 'window' })
  onVoxLocaleChange() {
    // No prop or state changes along with the locale, so nothing else would make Stencil look up
    // the texts again.
    forceUpdate(this.host);
  }

  @Listen('resize', { target: 'window', passive: true })
  onDocumentResize() {
    // The choice between the compact and the wide layout is made in the render alone and would
    // otherwise stay as it was at the last one.
    forceUpdate(this.host);
    // A popout hides when the window changes, as it does when the keyboard of a tablet comes up.
    if (this.searchOpen) setTimeout(() => void this.searchPopout?.show());
  }

  @Listen('click', { target: 'document' })
  @Listen('voxClick', { target: 'document' })
  onDocumentClick(event: Event) {
    // A choice among the results closes them, a click between them does not.
    const stay = event.type === 'click' ? this.searchSection : this.searchField;
    // At the document an event from the shadow root has the host as its target, hence the look at
    // the whole path. Without a search there is no element to compare with, and the flag just
    // becomes false.
    if (!stay || !event.composedPath().includes(stay)) this.searchOpen = false;
  }

  /**
   * An empty `searchPlaceholder` is kept, as `??` replaces only null and undefined. The labels for
   * screen readers fall back with `||` instead, so that an empty placeholder still leaves them a
   * text.
   */
  private get placeholder() {
    return this.searchPlaceholder ?? localeService.t('voxAppbar.searchPlaceholder');
  }

  private keepSearchSection = (element?: HTMLElement) => {
    this.searchSection = element;
  };

  /**
   * Runs as a ref, and so may set state right after a render. The same element again is no change
   * of state, which keeps this from rendering in a loop.
   */
  private keepSearchField = (element?: HTMLElement) => {
    this.searchField = element;
  };

  /**
   * Only opens. Closing comes from the drawer, through `onSidebarHide`, or from an owner that sets
   * the prop.
   */
  private openSidebar = () => {
    this.sidebarOpen = true;
  };

  /**
   * A div gets no click from the keyboard, whatever its role. The click made here reaches
   * `openSidebar` through the `onClick` of the same element.
   */
  private onAppsKeyDown = (event: KeyboardEvent) =>
    // As a click, which also closes what else is open.
    activateOnClickOrKey(event, () => (event.currentTarget as HTMLElement).click());

  /** At once: a drawer that has hardly opened never tells that it is hidden. */
  private onSidebarHide = ({ currentTarget, target }: Event) => {
    // The user menu in it has a drawer of its own.
    if (target === currentTarget) this.sidebarOpen = false;
  };

  /**
   * The field's event bears the same name as the bar's own. It is stopped so that a listener on
   * the bar gets the text once, from the emit below. The length of the text is not checked here.
   */
  private onSearch = (event: CustomEvent<string>) => {
    event.stopPropagation();
    this.voxSearch.emit(event.detail);
  };

  private onSearchFocus = (event: Event) => {
    event.stopPropagation();
    this.isSearchDismissed = false;
    // When this is true already, the assignment causes no render and the popout would not hear of
    // it, hence the direct call below.
    this.searchOpen = true;
    // It may have hidden itself when the window changed.
    void this.searchPopout?.show();
    this.voxSearchFocus.emit();
    // Without the slot no popout is rendered and there is nothing to show. The owner has been told
    // of the focus by then, and the warning comes with each focus.
    if (hasSlot(this.host, 'search-dropdown')) return;
    console.warn(
      "vox-appbar: using the search functionality requires the 'search-dropdown' slot to be present",
    );
  };

  /**
   * Leaves `searchOpen` alone: the focus also goes when someone clicks among the results, which
   * have to stay open for that.
   */
  private onSearchBlur = (event: Event) => {
    event.stopPropagation();
    this.voxSearchBlur.emit();
  };

  /**
   * Bound to the whole section, so Escape counts in the results as well as in the field. Only the
   * wide layout binds it.
   */
  private onSearchKeyDown = ({ key }: KeyboardEvent) => {
    if (key !== 'Escape') return;
    this.searchOpen = false;
    this.isSearchDismissed = true;
  };

  /** Escape leaves the focus in the field, which therefore does not come again. */
  private onSearchInput = ({ currentTarget }: Event) => {
    // The same key empties the field in some browsers.
    if (!this.isSearchDismissed || !(currentTarget as HTMLVoxInputSearchElement).value) return;
    // With "abc" in the field Escape closes the results, and typing a "d" opens them again. If
    // Escape itself emptied the field, the return above has kept them closed.
    this.isSearchDismissed = false;
    this.searchOpen = true;
  };

  /**
   * Both layouts use this field, so they share its handlers and the `searchField` ref.
   * `minSearchLength` is handed on only when it is set, which otherwise leaves the field to its
   * own default.
   */
  private renderSearchField(isMobile: boolean) {
    const { minSearchLength, placeholder } = this;
    return (
      <vox-input-search
        {...(minSearchLength === undefined ? {} : { minSearchLength })}
        class={generateCssClasses('vox-appbar__search-input', { mobile: isMobile })}
        placeholder={placeholder}
        inputAria={{ label: placeholder || localeService.t('voxAppbar.searchPlaceholder') }}
        ref={this.keepSearchField}
        onVoxSearch={this.onSearch}
        {...{
          onVoxFocus: this.onSearchFocus,
          onVoxBlur: this.onSearchBlur,
          onVoxInput: this.onSearchInput,
        }}
      />
    );
  }

  private renderSearch() {
    return (
      <div
        key="search"
        class="vox-appbar__section vox-appbar__section--search"
        ref={this.keepSearchSection}
        onKeyDown={this.onSearchKeyDown}
      >
        {this.renderSearchField(false)}
        {this.searchField && hasSlot(this.host, 'search-dropdown') && (
          <vox-popout
            target={this.searchField}
            position="start"
            open={this.searchOpen}
            ref={(element) => {
              // Read by the resize handler and by `onSearchFocus`, both with `?.`, since there is
              // no popout in the first render or without the dropdown slot.
              this.searchPopout = element;
            }}
          >
            <slot name="search-dropdown" />
          </vox-popout>
        )}
      </div>
    );
  }

  /**
   * The results sit below the field in the body of the modal, so `searchOpen` has no part in
   * showing them. The environment menu beside it is the same kind of element; their different keys
   * keep Stencil from reusing one for the other when the search comes or goes.
   */
  private renderCompactSearch() {
    return (
      <vox-appbar-menu key="compact-search" ref={this.keepSearchSection}>
        <vox-icon
          slot="button"
          class="search-icon"
          name="magnifying-glass"
          library="fa-light"
          size="inherit"
          alt={this.placeholder || localeService.t('voxAppbar.searchPlaceholder')}
        />
        <span slot="internal--modal-header">{this.placeholder}</span>
        <vox-button
          slot="internal--modal-header-end"
          aspectSquare
          preset="muted"
          variant="text"
          inputAria={{ label: localeService.t('voxDrawer.closeLabel') }}
          {...{ 'vox-modal-action': 'hide' }}
        >
          <vox-icon name="xmark" library="fa-regular" />
        </vox-button>
        <div slot="internal--modal-body" class="vox-appbar__search-mobile-modal">
          {this.renderSearchField(true)}
          <slot name="search-dropdown" />
        </div>
      </vox-appbar-menu>
    );
  }

  private renderEnvironment(dtap: string) {
    const hasDropdown = hasSlot(this.host, 'dtap-dropdown');
    // An unknown name finds nothing: the badge then has no title and no colours set, but still
    // shows the version. For "acceptance" it reads ACC, on `--vox-color-info` with
    // `--vox-color-info-foreground` for the text.
    const environment = environments[dtap];
    const color = environment && `var(--vox-color-${environment.color})`;
    const textColor = environment && `var(--vox-color-${environment.color}-foreground)`;
    return (
      <vox-appbar-menu
        key="dtap"
        noButtonPadding
        class={generateCssClasses('vox-appbar__dtap', { hasDropdown })}
      >
        <div slot="button" class="vox-appbar__dtap-button">
          <vox-badge style={{ '--vox-badge-background': color ?? '' }}>
            <div class="vox-appbar__dtap-main" style={{ color: textColor ?? '' }}>
              <span class="vox-appbar__dtap-title">{environment?.title}</span>
              {this.appVersion && <span class="vox-appbar__dtap-version">{this.appVersion}</span>}
            </div>
          </vox-badge>
        </div>
        {hasDropdown && <slot name="dtap-dropdown" slot="popout" />}
      </vox-appbar-menu>
    );
  }

  /**
   * The user menu is placed here on a mobile viewport and in the bar on others. The two conditions
   * are opposites, so there is one slot of that name at a time; of two, the first would take all
   * the content.
   */
  private renderSidebar() {
    return (
      <vox-drawer
        class="vox-appbar__sidebar-drawer"
        origin="left"
        noCloseButton
        boxShadow="light-lg"
        closeButton="backdrop"
        open={this.sidebarOpen}
        onVoxDrawerHide={this.onSidebarHide}
      >
        <div class="vox-appbar__sidebar-content">
          <div class="vox-appbar__sidebar-logo-container">
            <vox-icon
              class="vox-appbar__sidebar-logo"
              name="tavren-logo"
              library="norvo"
              sizingType="height"
              size="inherit"
            />
          </div>
          <div class="vox-appbar__apps">
            <slot name="app" />
          </div>
          {isMobileViewport() && [
            <vox-divider class="vox-appbar__sidebar-divider" />,
            <div class="vox-appbar__mobile-user-menu">
              <slot name="user-menu" />
            </div>,
          ]}
        </div>
      </vox-drawer>
    );
  }

  /**
   * An empty or missing `appName`, `clientName` or `dtap` drops its part from the bar. The drawer
   * is rendered while closed too, so opening it takes no more than a change of its `open`.
   */
  render() {
    const section = 'vox-appbar__section';
    return (
      <div class="vox-appbar">
        <div class="vox-appbar__bar">
          <div class={generateCssClasses('vox-appbar__left', { besideSearch: this.hasSearch })}>
            <div
              class={`${section} ${section}--app-menu-button`}
              role="button"
              tabIndex={0}
              aria-expanded={String(this.sidebarOpen)}
              aria-label={localeService.t('voxAppbar.appsLabel')}
              onClick={this.openSidebar}
              onKeyDown={this.onAppsKeyDown}
            >
              <vox-icon name="grid-dots" library="norvo" size="inherit" />
            </div>
            <div class={`${section} ${section}--logo`}>
              <vox-icon name="tavren-logo-small" library="norvo" size={5} sizingType="height" />
            </div>
            {this.appName && <div class={`${section} ${section}--app-name`}>{this.appName}</div>}
            {this.clientName && <div class={`${section} ${section}--client-name`}>{this.clientName}</div>}
          </div>
          <div class="vox-appbar__right">
            {this.hasSearch && (isTabletViewport() ? this.renderCompactSearch() : this.renderSearch())}
            {this.dtap && this.renderEnvironment(this.dtap)}
            <div class={`${section} ${section}--menus`}>
              <slot name="menu" />
              {!isMobileViewport() && <slot name="user-menu" />}
            </div>
          </div>
        </div>
        {this.renderSidebar()}
      </div>
    );
  }
}
