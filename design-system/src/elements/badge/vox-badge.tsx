import { Component, Element, h, Prop, State } from '@stencil/core';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { getSlottedNodes, hasUnnamedContent } from '../../helpers/slotted';

/** A small coloured label that stands alone or on the corner of other content. */
@Component({ tag: 'vox-badge', styleUrl: 'vox-badge.scss', shadow: true })
export class VoxBadge {
  private observer?: MutationObserver;

  @Element() host: HTMLVoxBadgeElement;

  /** A palette name, or one of the text colours "base", "contrast", "danger" and "loud". */
  @Prop({ reflect: true }) color = 'primary';

  /** Moves a badge that sits on other content, in pixels to the right. */
  @Prop() offsetX?: number;

  /** Moves a badge that sits on other content, in pixels upwards. */
  @Prop() offsetY?: number;

  /** White, with a border in the badge's colour. */
  @Prop() outlined = false;

  /** Fully rounded ends. */
  @Prop({ reflect: true }) pill: boolean;

  @State() hasBadgeContent = false;
  @State() hasOverlayedContent = false;
  @State() isOverlayedContentIcon = false;

  connectedCallback() {
    this.observer = createMutationObserver(this.host, () => {
      this.readSlots();
      this.host.shadowRoot?.querySelector('vox-dynamic-rounding')?.update();
    });
  }

  disconnectedCallback() {
    this.observer?.disconnect();
  }

  componentWillLoad() {
    // An empty badge is a dot, into which its text would be squeezed at first.
    this.hasBadgeContent = hasUnnamedContent(this.host);
  }

  componentDidLoad() {
    this.readSlots();
  }

  private readSlots() {
    const badge = this.host.shadowRoot?.querySelector<HTMLSlotElement>('slot:not([name])');
    const overlayed = this.host.shadowRoot?.querySelector<HTMLSlotElement>('slot[name="overlayed"]');
    if (!badge || !overlayed) return;
    const nodes = getSlottedNodes(overlayed);
    this.hasBadgeContent = getSlottedNodes(badge).length > 0;
    this.hasOverlayedContent = nodes.length > 0;
    this.isOverlayedContentIcon = nodes.length === 1 && nodes[0]!.nodeName === 'VOX-ICON';
  }

  render() {
    const classes = generateCssClasses('vox-badge__badge', {
      [this.color]: this.color,
      empty: !this.hasBadgeContent,
      pill: this.pill,
      outlined: this.outlined,
      overlaying: this.hasOverlayedContent,
      overlayingIcon: this.isOverlayedContentIcon,
    });
    const offset = (pixels?: number) => (this.hasOverlayedContent && pixels ? `${pixels}px` : undefined);
    const style = { marginInlineStart: offset(this.offsetX), marginBottom: offset(this.offsetY) };

    return (
      <div class="vox-badge">
        <div class="vox-badge__overlayed-content">
          <slot name="overlayed" />
        </div>
        {this.hasBadgeContent ? (
          <vox-dynamic-rounding key="filled" containerClasses={classes} containerStyle={style}>
            <slot />
          </vox-dynamic-rounding>
        ) : (
          <div key="empty" class={classes} style={style as Record<string, string>}>
            <slot />
          </div>
        )}
      </div>
    );
  }
}
