import { Component, Host, h, Prop, State, Watch } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { fetchIcon, getFetchedIcon, getIconAddress } from './fetchIcon';

/** Arrows back and forward, which point the other way on a page that reads from the right. */
const directional = /(^|[-_])(left|right|back|forward|before|next)([-_]|$)/;

/** A vector icon in the colour of the text around it. */
@Component({ tag: 'vox-icon', styleUrl: 'vox-icon.scss', shadow: true })
export class VoxIcon {
  /** Text for screen readers; without one the icon is decoration. */
  @Prop({ reflect: true }) alt?: string;

  @Prop({ reflect: true }) library = 'mui';

  @Prop({ reflect: true }) name = '';

  /** Size in steps of 4 px, or "inherit" to follow the text. */
  // biome-ignore lint/suspicious/noExplicitAny: the compiler reads "any" as: leave the attribute's text alone
  @Prop({ reflect: true }) size: any = 6;

  /** Which sides measure one size step; the image decides on the other. */
  @Prop({ reflect: true }) sizingType: 'square' | 'width' | 'height' = 'square';

  @State() svgContent?: string;

  // Not awaited: an icon that comes late must not hold up the element around it.
  componentWillLoad() {
    this.fetchContent();
  }

  /** Both often change at once: the name of one library means nothing in the other. */
  @Watch('name')
  @Watch('library')
  async onSourceChange() {
    await Promise.resolve();
    await this.fetchContent();
  }

  private async fetchContent() {
    const { name } = this;
    const address = getIconAddress(this.library, name);
    let content = name ? getFetchedIcon(address) : '';
    if (content === undefined) {
      // Its library may be set right after its name.
      await Promise.resolve();
      if (address !== getIconAddress(this.library, this.name)) return;
      content = await fetchIcon(address, () => console.error(`icon '${name}' was not resolved`));
    }
    // By now the element may be waiting for another icon.
    if (address === getIconAddress(this.library, this.name)) this.svgContent = content;
  }

  render() {
    const fontSize = Number(this.size) * 4;
    return (
      <Host
        role={this.alt ? 'img' : null}
        aria-hidden={this.alt ? 'false' : 'true'}
        aria-label={this.alt || null}
      >
        {/* A rule, not an inline style: the page may size the icon itself. */}
        {fontSize > 0 && <style>{`:host { font-size: ${fontSize}px; }`}</style>}
        <div
          class={generateCssClasses('vox-icon', {
            [`sizing-type-${this.sizingType}`]: true,
            directional: directional.test(this.name),
          })}
          innerHTML={this.svgContent ?? ''}
        />
      </Host>
    );
  }
}
