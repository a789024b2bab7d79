/*
 * Draws a chip whose body and optional delete button are pressed separately, each by click or key.
 * A press on the body goes through activate, which flips selected if the chip is selectable and
 * then emits voxClick. The watcher on selected does the rest, whether the chip or the page changed
 * it: it updates the attribute, picks the animation and emits voxSelect. Deleting emits voxDelete
 * and leaves it to the page to take the chip away.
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
  Watch,
} from '@stencil/core';
import { activateOnClickOrKey } from '../../helpers/activateOnClickOrKey';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { localeService } from '../../locales/localeService';

type Activation = MouseEvent | KeyboardEvent;

/** A short piece of information that can be pressed, chosen or removed. */
@Component({ tag: 'vox-chip', styleUrl: 'vox-chip.scss', shadow: true })
export class VoxChip {
  /**
   * Names the press button and describes the delete button, so that several delete buttons with
   * the same label can be told apart.
   */
  private readonly textId = generateUniqueId('vox-chip');

  @Element() host: HTMLVoxChipElement;

  /** Has a button to remove it. */
  @Prop() deletable: boolean;

  @Prop() disabled: boolean;

  /** In the main colour while selected. */
  @Prop() filledSelected: boolean;

  @Prop() pill: boolean;

  /** Pressing it selects and deselects. */
  @Prop() selectable: boolean;

  @Prop({ mutable: true }) selected: boolean;

  /** How the check mark comes or goes; a chip that starts selected shows it at once. */
  @State() animation?: 'animate' | 'deanimate';

  @Event() voxClick: EventEmitter<Activation>;
  @Event() voxSelect: EventEmitter<boolean>;
  @Event() voxDelete: EventEmitter<Activation>;

  @Watch('selected')
  onSelectedChange(selected?: boolean, before?: boolean) {
    // Going from undefined to false is no change, so it emits nothing.
    if (Boolean(selected) === Boolean(before)) return;
    // Written out as 'true' or 'false'. Stencil reads 'false' back as false, so this does not set
    // off another change.
    this.host.setAttribute('selected', String(Boolean(selected)));
    // After deselecting, 'deanimate' keeps the check mark's visible class although selected is
    // false; otherwise it would be gone before it could move out.
    this.animation = selected ? 'animate' : 'deanimate';
    this.voxSelect.emit(Boolean(selected));
  }

  @Listen('voxLocaleChange', { target: 'window' })
  relabel() {
    // The delete label comes from localeService, which is neither prop nor state, so a new
    // language alone would not render the chip again.
    forceUpdate(this.host);
  }

  private activate = (event: Activation) => {
    // The buttons are divs, which the browser does not disable, so the handlers have to check for
    // themselves.
    if (this.disabled) return;
    activateOnClickOrKey(event, () => {
      // The watcher runs during this assignment, so voxSelect comes before voxClick and a click
      // listener already reads the new selected.
      if (this.selectable) this.selected = !this.selected;
      this.voxClick.emit(event);
    });
  };

  private delete = (event: Activation) => {
    if (this.disabled) return;
    activateOnClickOrKey(event, () => this.voxDelete.emit(event));
  };

  private renderDeleteButton(tabIndex: number) {
    return (
      <div
        class="vox-chip__delete-button"
        role="button"
        tabIndex={tabIndex}
        aria-label={localeService.t('voxChip.deleteLabel')}
        aria-describedby={this.textId}
        onClick={this.delete}
        onKeyPress={this.delete}
      >
        <div class="vox-chip-wrapper__touch-target vox-chip-wrapper__touch-target--deletable" />
        <vox-icon library="fa-regular" name="xmark" size={4} />
      </div>
    );
  }

  /**
   * The touch target and the visible chip are siblings, so one click does not pass through both
   * and toggle twice.
   */
  render() {
    const { animation, deletable, disabled, filledSelected, pill, selectable, selected, textId } = this;
    const tabIndex = disabled ? -1 : 0;
    return (
      <div class={generateCssClasses('vox-chip-wrapper', { disabled })}>
        <div
          class="vox-chip-wrapper__touch-target"
          role="button"
          tabIndex={tabIndex}
          aria-labelledby={textId}
          aria-pressed={selectable ? String(Boolean(selected)) : undefined}
          aria-disabled={disabled ? 'true' : undefined}
          onClick={this.activate}
          onKeyPress={this.activate}
        />
        <div
          class={generateCssClasses('vox-chip', { deletable, disabled, filledSelected, pill, selected })}
          onClick={this.activate}
          onKeyPress={this.activate}
        >
          <slot name="content-start" />
          <vox-icon
            class={generateCssClasses('vox-chip__checkmark', {
              animate: selected && animation === 'animate',
              deanimate: !selected && animation === 'deanimate',
              filledSelected,
              visible: selected || animation === 'deanimate',
            })}
            library="fa-solid"
            name="check"
            size={4}
          />
          <div class="vox-chip__text" id={textId}>
            <slot name="primary-text" />
            <slot name="secondary-text" />
          </div>
          <slot name="content-end" />
          {deletable && this.renderDeleteButton(tabIndex)}
        </div>
      </div>
    );
  }
}
