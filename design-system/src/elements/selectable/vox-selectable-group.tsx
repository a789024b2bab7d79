/*
 * Keeps the list of chosen values for the cards inside it. A card changes its own state and sends
 * voxClick; the group takes that into its value, validates, tells the cards the outcome, emits
 * voxChange and last works out which card may not be deselected. In the other direction it sets
 * properties and attributes on the cards, which send no voxClick in return. Cards are looked up
 * anew each time, so there is no list of them to maintain.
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
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { getGroupRole } from '../../helpers/getGroupRole';
import {
  askPageToValidate,
  getSlottedValidationMessages,
  type InputDidUpdateDetail,
  initialState,
  runValidation,
  type ValidateEventDetail,
  type ValidationMessages,
  type ValidationState,
} from '../../helpers/validation';
import type { SelectableClickDetail } from './vox-selectable';

/** Cards of which one or more are chosen. */
@Component({ tag: 'vox-selectable-group', styleUrl: 'vox-selectable-group.scss', shadow: true })
export class VoxSelectableGroup {
  private validationMessages: ValidationMessages = {};
  /**
   * Cards that this group disabled, so that enabling the group leaves alone those that were
   * disabled by themselves.
   */
  private readonly disabledByGroup = new Set<Element>();

  @Element() host: HTMLVoxSelectableGroupElement;

  @Prop() disabled: boolean;

  /** One card at a time. */
  @Prop() exclusive: boolean;

  /** In a row. */
  @Prop() inline: boolean;

  @Prop() name?: string;

  /** A choice has to be made; so too when one of the cards says so. */
  @Prop({ mutable: true }) required: boolean;

  @Prop({ reflect: true }) voxId = generateUniqueId('vox-selectable-group');

  /** In the order of choosing. */
  @State() value: string[] = [];
  @State() touched = false;
  @State() validationState: ValidationState = initialState();

  @Event() voxChange: EventEmitter<string[]>;
  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string>>;

  /** Takes back every choice. */
  @Method()
  async reset(): Promise<void> {
    this.value = [];
    // Setting the property sends no voxClick, so onCardClick doesn't run for these.
    for (const card of this.cards) card.selected = false;
    this.updateCards();
    await this.validate(false);
  }

  /**
   * The argument says whether the group was touched, unlike that of a card's validate, which takes
   * the outcome.
   */
  @Method()
  async validate(touched?: boolean): Promise<boolean> {
    if (touched !== undefined) this.touched = touched;
    const { disabled, required, validationMessages: messages } = this;
    const value = this.value.join(',');
    const state = runValidation({ validators: [], messages, value, disabled, required });
    this.validationState = askPageToValidate(state, this.voxValidate, { value, viewValue: null }, messages);
    const { valid } = this.validationState;
    await Promise.all(this.cards.map((card) => card.validate(valid)));
    return valid;
  }

  componentWillLoad() {
    // Read once, before the first render; messages that are added later are not picked up.
    this.validationMessages = getSlottedValidationMessages(this.host);
  }

  componentDidLoad() {
    // Comes before updateCards, which reads required to decide on the last choice.
    if (this.cards.some((card) => card.hasAttribute('required'))) this.required = true;
    this.updateCards();
  }

  connectedCallback() {
    // Connecting again, as after a move into a form, doesn't render by itself, so the group
    // announces itself here as well as after renders.
    this.register();
  }

  componentDidRender() {
    this.register();
  }

  private register() {
    const { name, value, voxId: id } = this;
    this.voxInputDidUpdate.emit({ id, name, value, includeInForm: true });
  }

  @Listen('voxClick')
  async onCardClick({ target, detail }: CustomEvent<SelectableClickDetail>) {
    // Cards may hold buttons, which send the same event.
    if (!this.cards.some((card) => card === target)) return;
    const { selected, value = '' } = detail;
    // When several may be chosen: with c chosen, a click on a gives c, a, and another click on c
    // leaves a.
    const others = this.value.filter((other) => other !== value);
    this.touched = true;
    if (!selected) this.value = others;
    else if (!this.exclusive) this.value = this.value.includes(value) ? this.value : [...this.value, value];
    else {
      // Cards don't know of each other, so the group deselects the rest.
      for (const card of this.cards) if (card !== target) card.selected = false;
      this.value = [value];
    }
    // Awaited before the event, so that its listeners find the cards already judged.
    await this.validate();
    this.voxChange.emit(this.value);
    this.updateCards();
  }

  /** Passes on what the group is, and holds on to the last choice that it needs. */
  @Watch('disabled')
  updateCards() {
    // With one choice left in a required group, that card is marked and ignores a click that would
    // deselect it. With two chosen, either may still go.
    const isLastChoice = this.required && this.value.length === 1;
    for (const card of this.cards) {
      if (this.disabled && !card.hasAttribute('disabled')) {
        card.setAttribute('disabled', 'true');
        this.disabledByGroup.add(card);
      } else if (!this.disabled && this.disabledByGroup.delete(card)) card.removeAttribute('disabled');

      if (isLastChoice && card.selected) card.setAttribute('forced-selected', 'true');
      else card.removeAttribute('forced-selected');
    }
  }

  private get cards() {
    return [...this.host.querySelectorAll('vox-selectable')];
  }

  render() {
    const isInvalid = this.touched && !this.validationState.valid;
    const feedbackId = `${this.voxId}-feedback`;
    // The hidden field holds the joined values, such as c,a, and says false to includeInForm,
    // while the group itself reports its value with true.
    return (
      <Host role={getGroupRole(this.host)}>
        {isInvalid && <vox-form-error id={feedbackId}>{this.validationState.message}</vox-form-error>}
        <fieldset
          id={`${this.voxId}-fieldset`}
          class={generateCssClasses('fieldset', { inline: this.inline })}
          aria-describedby={isInvalid ? feedbackId : undefined}
        >
          <vox-input-text type="hidden" includeInForm={false} value={this.value.join(',')} />
          <slot />
        </fieldset>
      </Host>
    );
  }
}
