import { Component, Element, h, Prop } from '@stencil/core';
import { tabbable } from 'tabbable';
import { createMutationObserver } from '../../helpers/createMutationObserver';

const INVISIBLE = 'vox-breadcrumbs__crumb--invisible';

/** The trail from the start page to this one. */
@Component({ tag: 'vox-breadcrumbs', styleUrl: 'vox-breadcrumbs.scss', shadow: true })
export class VoxBreadcrumbs {
  private observer?: MutationObserver;
  private isExpanded = false;

  @Element() host: HTMLVoxBreadcrumbsElement;

  /** From the library "fa-solid". */
  @Prop() separatorIcon = 'chevron-right';

  /** With more pages than this the middle of the trail is left out, until someone asks for it. */
  @Prop() maxItems?: number;

  connectedCallback() {
    this.observer = createMutationObserver(this.host, () => this.applyBreadcrumbVisibility(), {
      characterData: true,
      childList: true,
      subtree: true,
    });
    // The trail may have changed while it was off the page.
    this.applyBreadcrumbVisibility();
  }

  disconnectedCallback() {
    this.observer?.disconnect();
  }

  componentWillRender() {
    this.applyBreadcrumbVisibility();
  }

  private applyBreadcrumbVisibility() {
    for (const node of this.host.querySelectorAll('[data-internally-rendered]')) node.remove();
    const crumbs = [...this.host.querySelectorAll('vox-breadcrumb')];
    const kept = (!this.isExpanded && this.maxItems) || crumbs.length;
    crumbs.forEach((crumb, index) => {
      const isHidden = index > 0 && index <= crumbs.length - kept;
      crumb.classList.add('vox-breadcrumbs__crumb');
      crumb.classList.toggle(INVISIBLE, isHidden);
      // To be read in full where it is cut off.
      crumb.title = crumb.textContent?.trim() ?? '';
      if (isHidden && index > 1) return;
      const isLast = index === crumbs.length - 1;
      crumb.after(...(isHidden ? [this.createEllipsis()] : []), ...(isLast ? [] : [this.createSeparator()]));
    });
    // What was done here is no reason to begin again.
    this.observer?.takeRecords();
  }

  private createSeparator() {
    const icon = document.createElement('vox-icon');
    icon.className = 'vox-breadcrumbs__separator';
    icon.toggleAttribute('data-internally-rendered', true);
    return Object.assign(icon, { library: 'fa-solid', name: this.separatorIcon, size: 3 });
  }

  private createEllipsis() {
    const crumb = document.createElement('vox-breadcrumb');
    crumb.className = 'vox-breadcrumbs__crumb';
    crumb.textContent = '...';
    for (const name of ['data-internally-rendered', 'ellipsis', 'clickable'])
      crumb.toggleAttribute(name, true);
    crumb.addEventListener('voxClick', this.onEllipsisClick);
    return crumb;
  }

  private onEllipsisClick = () => {
    this.isExpanded = true;
    this.applyBreadcrumbVisibility();
    // What was pressed is gone: go on with what came in its place.
    const shown = this.host.querySelectorAll('vox-breadcrumb')[1];
    if (shown) tabbable(shown, { getShadowRoot: true })[0]?.focus();
  };

  render() {
    return (
      <nav aria-label="Breadcrumb">
        <div class="vox-breadcrumbs">
          <slot />
        </div>
      </nav>
    );
  }
}
