/*
 * Ties the vox-radio elements inside the host into one form field with one value. The radios are
 * looked up when the group loads and again when its content changes, and the radio that is both
 * checked and has a value supplies the group's value. A blur or change that bubbles up from a
 * radio leads to a validation of the whole group, whose outcome is handed back to every radio,
 * while each render reports name and value through voxInputDidUpdate. Turning the other radios off
 * is left to the radios themselves.
 */
import {
  Component,
  Element,
  Event,
  type EventEmitter,
  Host,
  h,
  Listen,
  Method,
  Prop,
  State,
  Watch,
} from '@stencil/core';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { getGroupRole } from '../../helpers/getGroupRole';
import { renderFieldError } from '../../helpers/renderFieldError';
import { renderGenericLabel } from '../../helpers/renderGenericLabel';
import {
  askPageToValidate,
  getSlottedValidationMessages,
  type InputDidUpdateDetail,
  initialState,
  runValidation,
  type ValidateEventDetail,
  type ValidationMessages,
  type ValidationState,
  validationStateFromValidity,
} from '../../helpers/validation';

/** Radios of which one is chosen. */
@Component({ tag: 'vox-radio-group', styleUrl: 'vox-radio-group.scss', shadow: true })
export class VoxRadioGroup {
  private radios: HTMLVoxRadioElement[] = [];
  private validationMessages: ValidationMessages = {};
  private observer?: MutationObserver;

  @Element() host: HTMLVoxRadioGroupElement;

  @Prop() disabled: boolean;
  @Prop() label?: string;
  @Prop() noAsterisk: boolean | string = false;

  /** A choice has to be made; so too when one of the radios says so. */
  @Prop({ mutable: true }) required: boolean;

  @Prop({ reflect: true }) voxId = generateUniqueId('vox-radio-group');

  @State() touched = false;
  @State() validationState: ValidationState = initialState();

  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string | undefined>>;

  @Method()
  async reset(): Promise<void> {
    // The radios go first, so that the validation below finds no choice. Should that be invalid,
    // no error is drawn, as render also asks for touched.
    await Promise.all(this.radios.map((radio) => radio.reset()));
    this.touched = false;
    await this.validate();
  }

  @Method()
  async validate(touched?: boolean): Promise<boolean> {
    if (touched !== undefined) this.touched = touched;
    const { disabled, validationMessages: messages } = this;
    const value = this.choices[0]?.value;
    // A disabled group never lacks a value, even when it is required.
    const valueMissing = Boolean(!disabled && this.required && !value);
    const state = runValidation({
      validators: [() => validationStateFromValidity({ valid: !valueMissing, valueMissing })],
      messages,
      value,
      disabled,
    });
    // The page may answer voxValidate with a state of its own, so valid is read from what comes
    // back and not from the state computed above.
    this.validationState = askPageToValidate(state, this.voxValidate, { value, viewValue: null }, messages);
    const { valid } = this.validationState;
    // As forcedValidity the outcome overrules the native check of each radio, so they turn valid
    // or invalid together.
    await Promise.all(this.radios.map((radio) => radio.validate(this.touched, valid)));
    return valid;
  }

  @Watch('disabled')
  passOnDisabled() {
    for (const radio of this.radios) {
      if (this.disabled) radio.setAttribute('disabled', 'true');
      else radio.removeAttribute('disabled');
    }
    // Which radios can take focus has just changed, so the entry for the Tab key is chosen anew.
    this.updateTabOrder();
  }

  @Watch('required')
  onRequiredChange() {
    void this.validate();
  }

  connectedCallback() {
    this.observer = createMutationObserver(this.host, () => this.onContentChange());
    // On the first connect the list is still empty, and componentDidRender does the reporting. A
    // group that is moved or put back does not load again, so it has to report itself here.
    if (this.radios.length > 0) this.register();
  }

  disconnectedCallback() {
    this.observer?.disconnect();
  }

  componentWillLoad() {
    // Has to come first: settleChoice and passOnDisabled both work on this list.
    this.findRadios();
    this.validationMessages = getSlottedValidationMessages(this.host);
    this.settleChoice();
    if (this.disabled) this.passOnDisabled();
  }

  componentDidLoad() {
    // This only turns required on, so the group's own setting is never undone. The watcher then
    // validates again.
    if (this.radios.some((radio) => radio.hasAttribute('required'))) this.required = true;
  }

  componentDidRender() {
    this.register();
  }

  @Listen('voxBlur')
  @Listen('voxChange')
  onUse({ target }: Event) {
    if (this.getRadio(target)) void this.validate(true);
  }

  @Listen('voxKeyDown')
  onKeyDown({ target, detail }: CustomEvent<KeyboardEvent>) {
    const step = { ArrowUp: -1, ArrowDown: 1 }[detail.key];
    const sender = this.getRadio(target);
    if (!step || !sender) return;
    const { radios } = this;
    let index = radios.indexOf(sender);
    // Adding the length keeps the index from going below zero: up from the first of four gives (0
    // - 1 + 4) % 4 = 3. The walk also stops at the sender, so it ends when all other radios are
    // disabled.
    do index = (index + step + radios.length) % radios.length;
    while (radios[index]!.disabled && radios[index] !== sender);
    void radios[index]!.focusComponent();
  }

  private findRadios() {
    this.radios = [...this.host.querySelectorAll('vox-radio')];
  }

  /** Only one, once the radios have loaded and turn each other off. */
  private get choices() {
    return this.radios.filter(({ checked, value }) => checked && value);
  }

  /** A script may have chosen before the radios loaded: that has no attribute yet, and holds against the markup. */
  private settleChoice() {
    const { choices } = this;
    // If the markup checks one radio and a script another, the script's radio wins, being the one
    // without the attribute. Of several such radios the last in the document wins; without any,
    // the first in the markup does.
    const chosen = choices.filter((radio) => !radio.hasAttribute('checked')).at(-1) ?? choices[0];
    for (const radio of choices) radio.checked = radio === chosen;
  }

  private onContentChange() {
    this.findRadios();
    // Radios added to a disabled group still have to be disabled. The check skips the work when
    // they already are.
    if (this.disabled && this.radios.some(({ disabled }) => !disabled)) this.passOnDisabled();
    this.register();
  }

  /** Other inputs may stand among the radios. */
  private getRadio(target: EventTarget | null) {
    return this.radios.find((radio) => radio === target);
  }

  /** The Tab key enters at the choice, and never at a radio that takes no focus. */
  private updateTabOrder() {
    const enabled = this.radios.filter(({ disabled }) => !disabled);
    const entry = enabled.find(({ checked }) => checked) ?? enabled[0];
    // With -1 a radio is out of the tab order but can still be focused by script, which onKeyDown
    // needs.
    for (const radio of this.radios) radio.componentTabIndex = radio === entry ? 0 : -1;
  }

  private register() {
    this.updateTabOrder();
    // Without a choice the name comes from the first radio and value is undefined, so an empty
    // field is still reported by name.
    const { name, value } = this.choices[0] ?? { name: this.radios[0]?.name };
    this.voxInputDidUpdate.emit({ id: this.voxId, name, value });
  }

  render() {
    const isInvalid = this.touched && !this.validationState.valid;
    const fieldsetId = `${this.voxId}-fieldset`;
    const feedbackId = `${this.voxId}-feedback`;
    const labelId = `${this.voxId}-label`;
    const legend = renderGenericLabel(this.host, {
      label: this.label,
      htmlFor: fieldsetId,
      props: { id: labelId },
      required: this.required,
      noAsterisk: this.noAsterisk,
      tag: 'legend',
    });
    return (
      <Host role={getGroupRole(this.host)}>
        <div class="vox-radio-group">
          {isInvalid && renderFieldError(feedbackId, this.validationState.message)}
          <fieldset
            id={fieldsetId}
            class={isInvalid ? 'is-invalid' : ''}
            aria-labelledby={legend ? labelId : undefined}
            aria-describedby={isInvalid ? feedbackId : undefined}
          >
            {legend}
            <slot />
          </fieldset>
        </div>
      </Host>
    );
  }
}
