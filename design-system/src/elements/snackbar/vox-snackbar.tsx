import { Component, Host, h, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';

/** One card of the stack; the manager sets all it needs. */
@Component({ tag: 'vox-snackbar', styleUrl: 'vox-snackbar.scss', shadow: true })
export class VoxSnackbar {
  @Prop() snackbarId?: string;

  /** The side it comes from: "left" or "right". */
  @Prop() position?: string;

  @Prop() entering: boolean;

  /** Drops, as one below it leaves. */
  @Prop() moving: boolean;

  @Prop() exiting: boolean;

  /** Pixels. */
  @Prop() heightOfElementRemoved?: number;

  render() {
    const { entering, exiting, heightOfElementRemoved, moving, snackbarId } = this;
    const verticalBarColor = this.findBarColor();
    return (
      <Host
        style={{
          '--snackbar-translate-x': this.position === 'left' ? '-100%' : '100%',
          '--snackbar-height':
            heightOfElementRemoved === undefined ? undefined : `${heightOfElementRemoved + 10}px`,
        }}
      >
        <div id={snackbarId} class={generateCssClasses('vox-snackbar', { exiting, moving, entering })}>
          {verticalBarColor && (
            <div
              class="vox-snackbar__vertical-bar"
              style={{ background: `var(--vox-color-${verticalBarColor})` }}
            />
          )}
          <div class="vox-snackbar__content">
            <slot />
          </div>
        </div>
      </Host>
    );
  }

  /** The page names the colour on what it puts into the card. */
  private findBarColor() {
    const contents = Array.from(document.querySelectorAll<HTMLElement>('div[slot]'));
    return contents.find(({ slot }) => slot === this.snackbarId)?.dataset.verticalBar;
  }
}
