/*
 * Groups side menu items under a label that folds away when the menu collapses. The menu hands its
 * state down through init, which passes it to the items before the label changes from a plain div
 * to a collapsible. A section that loads inside an already collapsed menu reads that state by
 * itself.
 */
import { Component, Element, h, Method, State } from '@stencil/core';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';

/** Items of a side menu that belong together. */
@Component({ tag: 'vox-side-menu-section', styleUrl: 'vox-side-menu-section.scss', shadow: true })
export class VoxSideMenuSection {
  @Element() host: HTMLVoxSideMenuSectionElement;

  @State() collapsed = false;

  /** Known since the menu told it: from then on the label folds. */
  @State() ready = false;

  /** For the menu, which tells its state. */
  @Method()
  async init(collapsed: boolean): Promise<void> {
    this.collapsed = collapsed;
    // One after another, so the promise resolves only once the items have taken the state; the
    // menu waits for it before it emits.
    for (const item of this.host.querySelectorAll('vox-side-menu-item')) await item.init(collapsed);
    this.ready = true;
  }

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  componentDidLoad() {
    // Makes up for a missed init call, as when a section is added later. In an expanded menu
    // nothing changes here, and the label stays a plain div until init is called.
    if (!this.host.closest('vox-side-menu')?.collapsed) return;
    this.collapsed = true;
    this.ready = true;
  }

  private renderLabel() {
    const label = (
      <div class="vox-side-menu-section__label">
        <slot name="label" />
      </div>
    );
    const className = 'vox-side-menu-section__label-collapsible';
    return this.ready ? (
      <vox-collapsible key="folding" class={className} open={!this.collapsed}>
        {label}
      </vox-collapsible>
    ) : (
      <div key="fixed" class={className}>
        {label}
      </div>
    );
  }

  render() {
    return (
      <div class="vox-side-menu-section">
        {hasSlot(this.host, 'label') && this.renderLabel()}
        <div class="vox-side-menu-section__items">
          <slot name="body" />
        </div>
      </div>
    );
  }
}
