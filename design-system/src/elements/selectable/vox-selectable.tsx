import {
  Component,
  Element,
  Event,
  type EventEmitter,
  h,
  Listen,
  Method,
  Prop,
  State,
  Watch,
} from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { isKeyOfControl } from '../../helpers/isKeyOfControl';

export interface SelectableClickDetail {
  id: string;
  selected: boolean;
  value?: string;
}

/** A text belongs to a control of its own: the browser sends that one a second click. */
const isForwarded = (event: Event) => {
  const path = event.composedPath();
  const label = path.find((target) => target instanceof HTMLLabelElement);
  const control = label?.control as HTMLInputElement | null | undefined;
  return Boolean(control && !control.disabled && !event.defaultPrevented && !path.includes(control));
};

/** A card to choose. */
@Component({ tag: 'vox-selectable', styleUrl: 'vox-selectable.scss', shadow: true })
export class VoxSelectable {
  /** The checkbox or radio that shows the state of a manual card. */
  private mark?: HTMLVoxCheckboxElement | HTMLVoxRadioElement | null;
  private isValid = true;

  @Element() host: HTMLVoxSelectableElement;

  @Prop() disabled = false;

  /** Can't be deselected; the group says so of the last choice that it needs. */
  @Prop() forcedSelected = false;

  /** "fill", "subtle", or "manual" for a card with a checkbox or radio inside. */
  @Prop() preset = 'fill';

  @Prop({ mutable: true, reflect: true }) selected: boolean;
  @Prop() value?: string;
  @Prop() voxId = generateUniqueId('vox-selectable');

  @State() hasInvalidLook = false;

  @Event() voxClick: EventEmitter<SelectableClickDetail>;

  /** A group judges its cards together and tells them the outcome. */
  @Method()
  async validate(valid = this.isValid): Promise<boolean> {
    this.isValid = valid;
    const box = this.mark?.shadowRoot?.querySelector<HTMLElement>('.choice-input__input-graphic');
    if (box) box.style.borderColor = valid ? '' : 'var(--vox-color-danger)';
    this.hasInvalidLook = !valid && !box;
    return valid;
  }

  @Watch('selected')
  updateMark() {
    if (this.mark) this.mark.checked = Boolean(this.selected);
  }

  componentDidLoad() {
    if (!this.value) console.error('A value must be provided for the vox-selectable.');
    else if (this.preset === 'manual') this.findMark(this.value);
  }

  @Listen('keydown')
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== ' ' || this.disabled || !this.value) return;
    if (isKeyOfControl(event, this.host) && !(this.mark && event.composedPath().includes(this.mark))) return;
    event.preventDefault();
    this.toggle();
  }

  private findMark(value: string) {
    this.mark = this.host.querySelector('vox-checkbox') ?? this.host.querySelector('vox-radio');
    if (!this.mark) {
      console.warn('A vox-checkbox or a vox-radio needs to be provided when using the manual preset.');
      return;
    }
    this.mark.setAttribute('force-hover', 'true');
    this.mark.setAttribute('value', value);
  }

  private onClick = (event: MouseEvent) => {
    if (!this.disabled && !isForwarded(event)) this.toggle();
  };

  private toggle() {
    if (!this.selected || !this.forcedSelected) {
      this.selected = !this.selected;
      this.voxClick.emit({ id: this.voxId, selected: this.selected, value: this.value });
    }
    // The mark may have answered the same click by itself.
    this.updateMark();
  }

  /** In a manual card the mark speaks. */
  private getRole() {
    if (this.preset === 'manual') return {};
    return {
      role: this.host.closest('vox-selectable-group')?.exclusive ? 'radio' : 'checkbox',
      'aria-checked': String(Boolean(this.selected)),
      'aria-disabled': this.disabled ? 'true' : undefined,
    };
  }

  render() {
    const { disabled, forcedSelected, hasInvalidLook, preset, selected } = this;
    return (
      <div
        id={this.voxId}
        class={generateCssClasses('vox-selectable', {
          [preset]: preset,
          active: selected,
          disabled,
          invalid: hasInvalidLook,
          hoverable: !selected || !forcedSelected,
        })}
        tabIndex={0}
        {...this.getRole()}
        onClick={this.onClick}
      >
        <slot />
      </div>
    );
  }
}
