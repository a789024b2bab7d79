import { Component, Element, Event, type EventEmitter, h, Listen, Prop, Watch } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';

/** The navigation along the side of a page, which folds to its icons. */
@Component({ tag: 'vox-side-menu', styleUrl: 'vox-side-menu.scss', shadow: true })
export class VoxSideMenu {
  private told?: Promise<void>;

  @Element() host: HTMLVoxSideMenuElement;

  @Prop({ mutable: true, reflect: true }) collapsed: boolean;

  @Prop() collapsible = true;

  /** The side of the page: "left" or "right", the other one where the page reads from the right. */
  @Prop() position = 'left';

  /** The user has collapsed the menu. */
  @Event() voxSideMenuCollapse: EventEmitter<void>;

  /** The user has expanded the menu. */
  @Event() voxSideMenuExpand: EventEmitter<void>;

  @Watch('collapsed')
  onCollapsedChange() {
    this.told = this.tellSections();
  }

  componentWillLoad() {
    this.onCollapsedChange();
  }

  @Listen('voxSideSheetCollapse')
  @Listen('voxSideSheetExpand')
  async onSideSheetToggle(event: Event) {
    event.stopPropagation();
    const collapses = event.type === 'voxSideSheetCollapse';
    this.collapsed = collapses;
    await this.told;
    if (collapses) this.voxSideMenuCollapse.emit();
    else this.voxSideMenuExpand.emit();
  }

  private async tellSections() {
    const collapsed = Boolean(this.collapsed);
    for (const section of this.host.querySelectorAll('vox-side-menu-section')) await section.init(collapsed);
  }

  render() {
    return (
      <div class={generateCssClasses('vox-side-menu', { collapsed: this.collapsed })}>
        <vox-side-sheet collapsible={this.collapsible} collapsed={this.collapsed} position={this.position}>
          <div slot="body" class="vox-side-menu__body">
            <slot />
          </div>
        </vox-side-sheet>
      </div>
    );
  }
}
