/*
 * Turns a set of slotted checkboxes into one answer with one verdict. The boxes hold the ticked
 * state; the group reads it from them whenever a box reports a change and again at the start of
 * each validation. It then judges the collected values and hands the verdict back to the boxes, so
 * that they can mark themselves. Listeners outside hear of the name and values through
 * voxInputDidUpdate, and the page can have its say through voxValidate.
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

/** Checkboxes that answer one question. */
@Component({ tag: 'vox-checkbox-group', styleUrl: 'vox-checkbox-group.scss', shadow: true })
export class VoxCheckboxGroup {
  private isLoaded = false;
  private validationMessages: ValidationMessages = {};

  @Element() host: HTMLVoxCheckboxGroupElement;

  @Prop() disabled: boolean;
  @Prop() label?: string;
  @Prop() noAsterisk: boolean | string = false;

  /** At least one has to be ticked. */
  @Prop({ mutable: true }) required: boolean;

  @Prop({ reflect: true }) voxId = generateUniqueId('vox-checkbox-group');

  @State() name?: string;
  @State() touched = false;
  @State() validationState: ValidationState = initialState();
  @State() values: string[] = [];

  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string[]>>;

  @Method()
  async reset(): Promise<void> {
    // The boxes go first: validate reads the ticks from them, so judging earlier would still see
    // the old answer.
    await Promise.all(this.checkboxes.map((checkbox) => checkbox.reset()));
    this.touched = false;
    await this.validate();
  }

  @Method()
  async validate(touched?: boolean): Promise<boolean> {
    // Without an argument the former touched state stays, so a check made by code does not bring
    // up an error the user has not yet earned.
    if (touched !== undefined) this.touched = touched;
    // The page may have ticked boxes, of which they do not tell.
    this.collectValues();
    const messages = this.validationMessages;
    // A disabled group is never missing a value. With required set and no box ticked, values is []
    // and valueMissing is true; one tick makes it false.
    const valueMissing = Boolean(!this.disabled && this.required && this.values.length === 0);
    const state = runValidation({
      validators: [() => validationStateFromValidity({ valid: !valueMissing, valueMissing })],
      messages,
      value: this.values,
      disabled: this.disabled,
    });
    this.validationState = this.disabled
      ? state
      : askPageToValidate(state, this.voxValidate, { value: this.values }, messages);
    const { valid } = this.validationState;
    // The verdict has to go along as second argument, because a grouped box returns early from
    // validate without it and would keep its old marking.
    await Promise.all(this.checkboxes.map((checkbox) => checkbox.validate(this.touched, valid)));
    return valid;
  }

  @Watch('disabled')
  passOnDisabled() {
    // Overwrites whatever disabled state a box had of its own.
    for (const checkbox of this.checkboxes) checkbox.disabled = Boolean(this.disabled);
  }

  @Watch('required')
  onRequiredChange() {
    // componentDidLoad may set required itself; isLoaded is still false then, so that does not
    // start a validation.
    if (this.isLoaded) void this.validate();
  }

  connectedCallback() {
    // No name is known on the first connection. A named group that is taken out and put back
    // registers again here.
    if (this.name) this.register();
  }

  componentWillLoad() {
    this.validationMessages = getSlottedValidationMessages(this.host);
  }

  componentDidLoad() {
    // One box with the required attribute makes the whole group required.
    if (this.checkboxes.some((checkbox) => checkbox.hasAttribute('required'))) this.required = true;
    // Done only for a disabled group, since an enabled one would clear the disabled state of
    // single boxes on loading.
    if (this.disabled) this.passOnDisabled();
    this.collectValues();
    this.name = this.checkboxes[0]?.name;
    this.register();
    this.isLoaded = true;
  }

  @Listen('voxChange')
  onChange(event: Event) {
    const checkbox = this.checkboxes.find((element) => element === event.target);
    // Other inputs may stand among the boxes.
    if (!checkbox) return;
    this.name = checkbox.name;
    // Has to come before register, which sends out the stored values.
    this.collectValues();
    this.register();
    void this.validate(true);
  }

  @Listen('voxBlur')
  onBlur(event: Event) {
    if (this.checkboxes.some((element) => element === event.target)) void this.validate(true);
  }

  private get checkboxes() {
    return [...this.host.querySelectorAll('vox-checkbox')];
  }

  private collectValues() {
    // A ticked box without a value counts as 'on': ticked boxes with value "a" and with none give
    // ['a', 'on'].
    this.values = this.checkboxes.filter(({ checked }) => checked).map(({ value }) => value ?? 'on');
  }

  private register() {
    const { voxId: id, name, values: value } = this;
    this.voxInputDidUpdate.emit({ id, name, value, includeInForm: false });
  }

  render() {
    // An untouched group may be invalid already, but shows it only once touched.
    const isInvalid = this.touched && !this.validationState.valid;
    const feedbackId = `${this.voxId}-feedback`;
    const labelId = `${this.voxId}-label`;
    const legend = renderGenericLabel(this.host, {
      label: this.label,
      props: { id: labelId },
      required: this.required,
      noAsterisk: this.noAsterisk,
      tag: 'legend',
    });
    return (
      <Host role={getGroupRole(this.host)}>
        <div class="vox-checkbox-group">
          {isInvalid && renderFieldError(feedbackId, this.validationState.message)}
          <fieldset
            id={`${this.voxId}-fieldset`}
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
