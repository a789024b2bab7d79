import {
  Component,
  Element,
  Event,
  type EventEmitter,
  forceUpdate,
  h,
  Listen,
  Method,
  Prop,
} from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';
import { muteSubInputs } from '../../helpers/subInputEvents';
import { timeoutAsync } from '../../helpers/timeoutAsync';
import { localeService } from '../../locales/localeService';

const BLOCK = 'vox-advanced-select-item';

/** One option of a `vox-advanced-select`. The select writes most of its properties. */
@Component({ tag: 'vox-advanced-select-item', styleUrl: 'vox-advanced-select-item.scss', shadow: true })
export class VoxAdvancedSelectItem {
  private row?: HTMLElement;

  @Element() host: HTMLVoxAdvancedSelectItemElement;

  /** As a chip, has a button to remove it. */
  @Prop() clearable = false;

  @Prop() disabled = false;

  /** A chip in the input area instead of a row in the list. */
  @Prop() embedded = false;

  @Prop() hideHover = false;
  @Prop() itemId?: string;

  /** The select itself can't be changed. */
  @Prop() parentDisabled = false;

  /** Shows by a mark whether it is chosen. */
  @Prop() selectable = false;

  @Prop() selected = false;

  /** The mark: "off", "radio", "checkbox" or "check-end". */
  @Prop() selectionType = 'off';

  /** "single" for the first text alone, "multiline-horizontal" for both side by side, else one below the other. */
  @Prop() textType = 'single';

  @Event() voxDelete: EventEmitter<void>;

  @Method()
  async focusInput(): Promise<void> {
    await timeoutAsync();
    this.row?.focus();
  }

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  @Listen('voxLocaleChange', { target: 'window' })
  relabel() {
    forceUpdate(this.host);
  }

  /** A picture of the choice: the row is what one presses. */
  private renderStartMark() {
    const { selected, selectionType } = this;
    if (selectionType !== 'radio' && selectionType !== 'checkbox') return null;
    return (
      <span class={`${BLOCK}__start-mark`} inert>
        {selectionType === 'radio' ? <vox-radio checked={selected} /> : <vox-checkbox checked={selected} />}
      </span>
    );
  }

  private renderDeleteButton() {
    return (
      <vox-button
        class={`${BLOCK}__delete`}
        variant="text"
        preset="muted"
        size="sm"
        aspectSquare
        pill
        overhang="all"
        inputAria={{ label: localeService.t('voxAdvancedSelect.deleteItemLabel') }}
        onVoxClick={() => this.voxDelete.emit()}
      >
        <vox-icon name="circle-xmark" library="fa-solid" size={4} />
      </vox-button>
    );
  }

  render() {
    const { disabled, embedded, parentDisabled, selected, selectionType, textType } = this;
    const isMarked = this.selectable && !embedded;
    const isDisabled = disabled || parentDisabled;
    return (
      <div
        {...muteSubInputs}
        {...(!embedded && {
          role: 'option',
          tabIndex: -1,
          'aria-disabled': isDisabled ? 'true' : undefined,
          'aria-selected': String(selected),
        })}
        class={generateCssClasses(BLOCK, {
          disabled: isDisabled,
          embedded,
          hideHover: this.hideHover,
          [`text-${textType}`]: true,
        })}
        ref={(element) => {
          this.row = element;
        }}
      >
        {isMarked && this.renderStartMark()}
        {hasSlot(this.host, 'content-start') && <slot name="content-start" />}
        <span class={`${BLOCK}__text`}>
          <slot name="primary-text" />
          {textType !== 'single' && <slot name="secondary-text" />}
        </span>
        {!embedded && <slot name="list-content-end" />}
        {isMarked && selectionType === 'check-end' && (
          <vox-icon
            class={generateCssClasses(`${BLOCK}__end-check`, { visible: selected })}
            name="check"
            library="fa-solid"
            size={4}
          />
        )}
        {embedded && this.clearable && !isDisabled && this.renderDeleteButton()}
      </div>
    );
  }
}
