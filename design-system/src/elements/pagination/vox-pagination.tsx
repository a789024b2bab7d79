/*
 * Renders a row of page links with arrows at its ends, and holds the current page itself. A click
 * on a link runs through `goTo`, which sets `page`, so that the row is drawn anew around it, and
 * then tells the outside with an event. `getPageEntries` decides which numbers and gaps are shown.
 */
import { Component, Element, Event, type EventEmitter, forceUpdate, h, Listen, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { localeService } from '../../locales/localeService';
import { getPageEntries } from './pageEntries';

/** Links to the pages of a long list. */
@Component({ tag: 'vox-pagination', styleUrl: 'vox-pagination.scss', shadow: true })
export class VoxPagination {
  @Element() host: HTMLVoxPaginationElement;

  /** The current page, from 1. */
  @Prop({ mutable: true, reflect: true }) page = 1;

  @Prop() pages = 1;

  @Event() voxPageChange: EventEmitter<{ page: number }>;

  /**
   * The labels are looked up while rendering, so a new locale shows after a forced update.
   */
  @Listen('voxLocaleChange', { target: 'window' })
  relabel() {
    forceUpdate(this.host);
  }

  /**
   * The links have "#" as their address, so without `preventDefault` a click would change the
   * page's address and scroll it. The click itself stops here; listeners outside get
   * `voxPageChange`, after `page` has its new value.
   */
  private goTo(event: Event, page: number) {
    event.preventDefault();
    event.stopPropagation();
    this.page = page;
    this.voxPageChange.emit({ page });
  }

  /**
   * `content` also decides `aria-current`: a page link passes its number, which can equal `page`,
   * while an arrow passes an icon, which can't.
   */
  private renderLink(page: number, label: string, classes: string, content: unknown) {
    return (
      // biome-ignore lint/a11y/useValidAnchor: a place in the list, read out as a link among links
      <a
        class={classes}
        href="#"
        aria-label={label}
        aria-current={content === this.page ? 'page' : undefined}
        onClick={(event) => this.goTo(event, page)}
      >
        {content}
      </a>
    );
  }

  private renderArrow(direction: 'previous' | 'next', page: number) {
    const isNext = direction === 'next';
    const label = localeService.t(`voxPagination.aria${isNext ? 'Next' : 'Previous'}Label`);
    const icon = <vox-icon name={isNext ? 'arrow-right' : 'arrow-left'} library="fa-solid" size={4} />;
    const classes = `vox-pagination__link vox-pagination__link-${direction}`;
    return <li key={direction}>{this.renderLink(page, label, classes, icon)}</li>;
  }

  private renderPage(page: number) {
    const label = localeService.t('voxPagination.ariaPagePrefix', { pageIndex: page });
    const classes = generateCssClasses('vox-pagination__link', { active: page === this.page });
    return <li key={page}>{this.renderLink(page, label, classes, page)}</li>;
  }

  /**
   * On page 1 there is no previous arrow, and on the last page no next one. Page 5 of 12 gives 1,
   * gap, 4, 5, 6, gap, 12; the gaps get their keys from their positions, 1 and 5, since two equal
   * keys would clash.
   */
  render() {
    const { page, pages } = this;
    return (
      <nav class="vox-pagination" aria-label={localeService.t('voxPagination.ariaLabel')}>
        <ul class="vox-pagination__link-list">
          {page > 1 && this.renderArrow('previous', page - 1)}
          {getPageEntries(page, pages).map((entry, index) =>
            entry === 'gap' ? (
              <li key={`gap-${index}`}>
                <div class="vox-pagination__ellipsis">...</div>
              </li>
            ) : (
              this.renderPage(entry)
            ),
          )}
          {page < pages && this.renderArrow('next', page + 1)}
        </ul>
      </nav>
    );
  }
}
