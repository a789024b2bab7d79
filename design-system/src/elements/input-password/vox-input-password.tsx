/*
 * Wraps a `vox-input-text` as a password field with a button to show the text and, once rules have
 * been added, a checklist with a strength bar. The inner input owns the native control; its
 * `voxValidate` event comes to `onValidate`, which puts the verdict of the rules in place of its
 * own. Typing comes back through `commit`, which copies the inner value into `value` before the
 * field sends its own event. A change to `rules`, `touched` or `value` draws the checklist anew.
 */
import {
  Component,
  Element,
  Event,
  type EventEmitter,
  forceUpdate,
  h,
  Method,
  Prop,
  State,
} from '@stencil/core';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import type { AriaObject } from '../../helpers/parseAriaObject';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';
import { emitSubInputBlur, emitSubInputFocus } from '../../helpers/subInputEvents';
import {
  addValidator,
  type InputDidUpdateDetail,
  removeValidator,
  translateValidationMessage,
  type ValidateEventDetail,
  type ValidationMessages,
  type ValidationState,
  type Validator,
  validState,
} from '../../helpers/validation';
import { localeService } from '../../locales/localeService';

/** What a password must have, with the text for the checklist. */
export type PasswordRule = Validator;

/**
 * The upper edge of a band belongs to it. With four rules, one met gives 0.25 and 'danger-subtle',
 * two give 'warning-subtle', three give 'success-subtle' and all four 'success'. With three rules,
 * one met is 0.33 and so already 'warning-subtle'.
 */
const getStrengthColor = (share: number) => {
  if (share <= 0.25) return 'danger-subtle';
  if (share <= 0.5) return 'warning-subtle';
  return share <= 0.75 ? 'success-subtle' : 'success';
};

/** A password that can be looked at, with a checklist of what it must have. */
@Component({ tag: 'vox-input-password', styleUrl: 'vox-input-password.scss', shadow: true })
export class VoxInputPassword {
  private input?: HTMLVoxInputTextElement;

  @Element() host: HTMLVoxInputPasswordElement;

  @Prop() autocomplete?: string;
  @Prop() componentTabIndex = 0;

  /** Accessibility attributes of the inner control. */
  @Prop() inputAria?: AriaObject;

  @Prop() label?: string;
  @Prop() name?: string;
  @Prop() noAsterisk: boolean | string = false;
  @Prop() placeholder?: string;
  @Prop() required: boolean;
  @Prop({ mutable: true }) value = '';
  @Prop({ reflect: true }) voxId = generateUniqueId('vox-input-password');

  @State() focused = false;
  @State() isPasswordVisible = false;
  @State() rules: PasswordRule[] = [];
  @State() touched = false;

  @Event() voxInput: EventEmitter<void>;
  @Event() voxChange: EventEmitter<void>;
  @Event() voxFocus: EventEmitter<void>;
  @Event() voxBlur: EventEmitter<void>;

  // The inner input sends these; they are named here for whoever listens.
  @Event() voxFormDoSubmit: EventEmitter<void>;
  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string>>;

  /** Adds a rule to the checklist. */
  @Method()
  async addValidation(rule: PasswordRule): Promise<void> {
    this.rules = addValidator(this.rules, rule);
  }

  @Method()
  async removeValidation(rule: PasswordRule): Promise<void> {
    this.rules = removeValidator(this.rules, rule);
    await this.validate();
  }

  /** Own texts by the name of the rule that failed. */
  @Method()
  async addValidationMessages(messages: ValidationMessages): Promise<void> {
    await (await this.getInput()).addValidationMessages(messages);
    // The texts go to the inner input and change no state here, so the render has to be asked for.
    forceUpdate(this.host);
  }

  @Method()
  async focusComponent(): Promise<void> {
    await (await this.getInput()).focusComponent();
  }

  @Method()
  async reset(): Promise<void> {
    // Waited for first, so that the two fields below change together and the inner input is there
    // to be reset last.
    const input = await this.getInput();
    this.touched = false;
    this.value = '';
    await input.reset();
  }

  @Method()
  async validate(touched?: boolean): Promise<boolean> {
    // Left out, `touched` stays as it was; `removeValidation` counts on this to ask again without
    // marking unmet rules as failed.
    if (touched !== undefined) this.touched = touched;
    return (await this.getInput()).validate(touched);
  }

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  async componentDidLoad() {
    const field = await this.input?.getInputElement();
    // A shown password is still no text to correct.
    if (field) Object.assign(field, { autocapitalize: 'off', spellcheck: false });
  }

  private async getInput(): Promise<HTMLVoxInputTextElement> {
    // The reference is set by the first render, so a call that comes earlier has to wait for that;
    // afterwards the assertion below holds.
    if (!this.input) await this.host.componentOnReady();
    return this.input!;
  }

  private judge(value: string): ValidationState[] {
    // A rule takes two values, and both are the same text here. The results keep the order of
    // `rules`, which is also the order of the checklist.
    return this.rules.map((rule) => rule(value, value));
  }

  private onValidate = ({ detail }: CustomEvent<ValidateEventDetail<string>>) => {
    // Left alone, `detail` keeps what the inner input found by itself.
    if (this.rules.length === 0) return;
    // The value itself follows once the inner input tells of it.
    if (!detail.value) {
      const message = translateValidationMessage('valueMissing');
      detail.validationState = { valid: false, reason: 'valueMissing', message };
      return;
    }
    // The first failure in the order of `rules` gives the reason: if the first of three passes and
    // the others fail, the second one's state is sent on. It is marked hidden, as the checklist
    // already shows its message.
    const failed = this.judge(detail.value).find(({ valid }) => !valid);
    detail.validationState = failed ? { ...failed, hidden: true } : validState();
  };

  private commit(event: Event, own: EventEmitter<void>) {
    // The inner event would otherwise leave the shadow root too, and a listener on the host would
    // hear one keystroke twice.
    event.stopPropagation();
    // Set before sending, so that a listener who reads `value` finds the new text.
    this.value = this.input?.value ?? '';
    own.emit();
  }

  private onBlur = (event: Event) => {
    void this.validate(true);
    emitSubInputBlur(this, event);
  };

  private renderToggle() {
    const name = this.isPasswordVisible ? 'hide' : 'show';
    return (
      <vox-button
        slot="input-end"
        aspectSquare
        inputAria={{ label: localeService.t(`voxInputPassword.${name}PasswordLabel`) }}
        preset="muted"
        size="sm"
        variant="text"
        onVoxClick={(event) => {
          event.stopPropagation();
          this.isPasswordVisible = !this.isPasswordVisible;
        }}
      >
        <vox-icon name={this.isPasswordVisible ? 'eye-slash' : 'eye'} library="fa-solid" size={4} />
      </vox-button>
    );
  }

  private renderRule({ message, valid }: ValidationState) {
    // An unmet rule counts as failed only after the field was touched, which `onBlur` sees to;
    // until then it is shown as open.
    const look = valid ? 'met' : this.touched ? 'failed' : 'open';
    // The signs are read out in the language of the user.
    const [icon, sign] = { met: ['check', '✓'], failed: ['xmark', '✗'], open: ['circle', ''] }[look];
    return (
      <li class={`vox-input-password__rule vox-input-password__rule--${look}`}>
        <span class="vox-input-password__rule-icon">
          <vox-icon alt={sign} name={icon} library="fa-solid" size={look === 'open' ? 1.75 : 5} />
        </span>
        {message}
      </li>
    );
  }

  private renderChecklist() {
    const states = this.judge(this.value ?? '');
    // Called only when there is at least one rule, so this never divides by zero. Three of four
    // rules met give 0.75 for the bar and its colour.
    const share = states.filter(({ valid }) => valid).length / states.length;
    return (
      <div class="vox-input-password__checklist">
        <div class="vox-input-password__strength" aria-hidden="true">
          <vox-progress-bar
            progress={share}
            style={{ '--vox-progress-bar-color': `var(--vox-color-${getStrengthColor(share)})` }}
          />
        </div>
        {hasSlot(this.host, 'validation-header') && <slot name="validation-header" />}
        <ul class="vox-input-password__rules">{states.map((state) => this.renderRule(state))}</ul>
      </div>
    );
  }

  render() {
    // With rules and some text, the checklist tells what is wrong and the inner input is told to
    // keep silent; while the field is empty, it is not.
    const hasRules = this.rules.length > 0;
    return (
      <div class="vox-input-password">
        <vox-input-text
          autocomplete={this.autocomplete}
          componentTabIndex={this.componentTabIndex}
          inputAria={this.inputAria}
          label={this.label}
          name={this.name}
          noAsterisk={this.noAsterisk}
          placeholder={this.placeholder}
          required={this.required}
          silentErrors={hasRules && Boolean(this.value)}
          type={this.isPasswordVisible ? 'text' : 'password'}
          value={this.value ?? ''}
          voxId={this.voxId}
          ref={(element) => {
            this.input = element;
          }}
          onVoxBlur={this.onBlur}
          onVoxChange={(event) => this.commit(event, this.voxChange)}
          onVoxFocus={(event) => emitSubInputFocus(this, event)}
          onVoxInput={(event) => this.commit(event, this.voxInput)}
          onVoxValidate={this.onValidate}
        >
          <vox-icon
            slot="content-start"
            class="vox-input-password__lock"
            name="lock"
            library="fa-regular"
            size={4}
          />
          {this.renderToggle()}
          {['label', 'validation-message'].map(
            (name) => hasSlot(this.host, name) && <slot key={name} name={name} slot={name} />,
          )}
        </vox-input-text>
        {hasRules && this.renderChecklist()}
      </div>
    );
  }
}
