/*
 * Collects addresses as chips before a text input, and keeps them in `value` as one string with
 * commas. What is typed lives only in the native input until a key, a pasted list, leaving the
 * field or `validate(true)` takes it over; adding and removing go through `setRecipients`, which
 * also sends the change event. The page follows `voxInputRecipientSearchChange`, fills the slot
 * `results` and calls `appendRecipient`. A refused text is remembered as the reason
 * 'invalidEmail', which keeps `validate` at false until the text is emptied. Dragging between
 * fields runs through the shared `globalDragState`.
 */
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
  State,
  Watch,
} from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { globalDragState } from '../../helpers/globalDragState';
import { renderFieldError } from '../../helpers/renderFieldError';
import { renderGenericLabel } from '../../helpers/renderGenericLabel';
import {
  askPageToValidate,
  type ForceInvalidType,
  getSlottedValidationMessages,
  getValidationDisplayState,
  type InputDidUpdateDetail,
  runValidation,
  type ValidateEventDetail,
  type ValidationMessages,
  type ValidationState,
  validState,
} from '../../helpers/validation';
import { localeService } from '../../locales/localeService';

const BLOCK = 'vox-input-recipient';
/** Time for the page to use what was typed before the field does. */
const LEAVING_TIME = 100;

const isEmailAddress = (text: string) => /^[\w.!#$%&'*+/=?^`{|}~-]+@([a-z\d-]+\.)+[a-z\d-]{2,}$/i.test(text);
const split = (text: string, separator: string | RegExp) => text.split(separator).filter(Boolean);
/** Lists of addresses are copied with any of these between them. */
const SEPARATORS = /[\s,;]+/;

/** Collects e-mail addresses. The page looks for people and shows them in the slot `results`. */
@Component({ tag: 'vox-input-recipient', styleUrl: 'vox-input-recipient.scss', shadow: true })
export class VoxInputRecipient {
  private input?: HTMLInputElement;
  private resultsPopout?: HTMLVoxPopoutElement;
  private validationMessages: ValidationMessages = {};
  private leavingTimer?: ReturnType<typeof setTimeout>;
  /**
   * True only while `setRecipients` assigns `value`, so that `onValueChange` can tell a change by
   * the page, which empties the text, from adding or removing a chip, which leaves it.
   */
  private isOwnChange = false;
  /**
   * Set by a press on a chip and used up when the same click reaches the body, which would
   * otherwise close the card just opened.
   */
  private isChipClicked = false;
  private isDragSource = false;

  @Element() host: HTMLVoxInputRecipientElement;

  /** Labels of the actions at the end of the field, with commas between them. */
  @Prop() actions = '';

  /** Looks invalid whatever the value. */
  @Prop() forceInvalid: ForceInvalidType = 'None';

  @Prop() label = '';
  @Prop() name?: string;
  @Prop() noAsterisk: boolean | string = false;
  @Prop() placeholder = '';

  /** Shows the slot `results`. */
  @Prop({ mutable: true, reflect: true }) popoutOpen = false;

  /** Shows the recipients alone, to be read. */
  @Prop() print = false;

  @Prop() required: boolean;

  /** The addresses, with commas between them. */
  @Prop({ mutable: true }) value = '';

  @Prop() voxId = generateUniqueId();

  /** The address that is dragged from here, or is here for as long as it is dragged over the field. */
  @State() dragged?: string;
  @State() focused = false;
  /** The address whose card is open. */
  @State() previewed?: string;
  @State() touched = false;
  @State() validationState: ValidationState = validState();

  @Event() voxInputRecipientSearchChange: EventEmitter<string>;
  @Event() voxInputRecipientFocus: EventEmitter<string>;
  @Event() voxInputRecipientBlur: EventEmitter<string>;
  @Event() voxInputRecipientChange: EventEmitter<string>;
  @Event() voxInputRecipientAction: EventEmitter<string>;
  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string>>;

  /** Adds an address; without one, what is typed in the field. */
  @Method()
  async appendRecipient(address?: string, validate = true): Promise<void> {
    // Read before `empty`, which clears it. A given address is neither tested nor split here, so
    // the caller passes a single one without commas.
    const added = (address ?? this.text).trim();
    this.empty();
    // Someone was chosen by keyboard from results that are about to go.
    if (this.host.querySelector(':focus-within')) this.input?.focus();
    if (!added || this.recipients.includes(added)) return;
    this.setRecipients([...this.recipients, added]);
    this.validationState = validState();
    if (validate) await this.validate();
  }

  /** Back to the recipients it began with. */
  @Method()
  async reset(): Promise<void> {
    // `value` is not reflected, so the attribute still has what the page wrote; without the
    // attribute the field ends up empty.
    this.value = this.host.getAttribute('value') ?? '';
    // The watcher runs only when `value` really changes, so the text is emptied here as well.
    this.empty();
    this.touched = false;
    this.validationState = validState();
    await this.validate();
  }

  @Method()
  async validate(touched?: boolean): Promise<boolean> {
    // Only a given argument can start `takeText`. That method calls `validate` without one, so the
    // two do not go round in circles, and it has put its addresses into `value` by the time the
    // list is read below.
    if (touched !== undefined) this.touched = touched;
    // Whoever sends the form right after typing means that address too.
    if (touched && this.text.trim()) this.takeText();
    // What was typed is still wrong, whoever else is in the field.
    if (this.validationState.reason === 'invalidEmail') return false;
    const { required, validationMessages: messages } = this;
    const value = this.recipients.join(',');
    const state = runValidation({ validators: [], messages, value, required });
    this.validationState = askPageToValidate(state, this.voxValidate, { value, viewValue: null }, messages);
    return this.validationState.valid;
  }

  @Watch('value')
  onValueChange() {
    if (!this.isOwnChange) this.empty();
    this.register();
  }

  connectedCallback() {
    this.register();
  }

  disconnectedCallback() {
    // A field taken off the page within the waiting time no longer takes over its text.
    clearTimeout(this.leavingTimer);
  }

  componentWillLoad() {
    this.validationMessages = getSlottedValidationMessages(this.host);
  }

  componentDidRender() {
    // A new chip can make the field higher, so the results are placed again after each render. By
    // the next frame the popout may be gone, hence the optional call.
    if (this.popoutOpen) requestAnimationFrame(() => void this.resultsPopout?.updatePosition());
  }

  @Listen('voxLocaleChange', { target: 'window' })
  relabel() {
    forceUpdate(this.host);
  }

  @Listen('voxInputRecipientAdd')
  async onAdd() {
    await this.appendRecipient();
  }

  @Listen('click', { target: 'body' })
  @Listen('voxClick', { target: 'body' })
  onBodyClick({ target }: Event) {
    if (!this.isChipClicked) this.previewed = undefined;
    this.isChipClicked = false;
    // Seen from the body, a press in the shadow root has the host as its target. Presses
    // elsewhere, on slotted results too, send `voxInputRecipientBlur`; losing the focus alone does
    // not.
    if (target !== this.host) this.voxInputRecipientBlur.emit(this.text);
  }

  private get text() {
    return this.input?.value ?? '';
  }

  private get pieces() {
    return split(this.text, SEPARATORS);
  }

  private get hasAddressesOnly() {
    // `every` is true for an empty list, so without the first test Tab would be caught in an empty
    // field.
    return this.pieces.length > 0 && this.pieces.every(isEmailAddress);
  }

  private get recipients() {
    return split(this.value ?? '', ',');
  }

  private register() {
    this.voxInputDidUpdate.emit({ id: this.voxId ?? this.name });
  }

  /** Empties the text field, and forgets what was wrong with its text. */
  private empty() {
    if (this.input) this.input.value = '';
    if (this.validationState.reason === 'invalidEmail') this.validationState = validState();
  }

  private setRecipients(recipients: string[]) {
    // The watcher runs during the assignment, so the flag has to be around exactly that line.
    // Listeners are told afterwards, when `value` is complete.
    this.isOwnChange = true;
    this.value = recipients.join(',');
    this.isOwnChange = false;
    this.voxInputRecipientChange.emit(this.value);
  }

  private remove(address: string) {
    this.setRecipients(this.recipients.filter((other) => other !== address));
    void this.validate();
  }

  private refuse(text: string) {
    const message = localeService.t('voxInputRecipient.invalidEmail', { value: text });
    // A validator that cannot pass sends the refusal through the same helper as other errors, with
    // the page's messages. `validate` and `empty` look for this reason by name.
    this.validationState = runValidation({
      validators: [() => ({ message, reason: 'invalidEmail', valid: false })],
      messages: this.validationMessages,
      value: text,
    });
  }

  /** Makes chips of what is typed. */
  private complete() {
    const text = this.text.trim();
    if (!text) return;
    if (this.hasAddressesOnly) {
      this.takeText();
      this.popoutOpen = false;
    } else {
      this.touched = true;
      this.refuse(text);
    }
  }

  private onKeyDown = (event: KeyboardEvent) => {
    const { key } = event;
    if (key === 'Backspace' && !this.text && this.recipients.length > 0) {
      this.setRecipients(this.recipients.slice(0, -1));
    }
    // Whoever has nothing to add moves on by Tab.
    if (key !== ' ' && key !== 'Enter' && (key !== 'Tab' || !this.hasAddressesOnly)) return;
    // The space is not typed and Tab does not move the focus, so the next address can follow at
    // once.
    event.stopPropagation();
    event.preventDefault();
    this.complete();
  };

  private onInput = ({ inputType }: InputEvent) => {
    // Sent before the text may be turned into chips; emptying the input afterwards sends no second
    // search event.
    this.voxInputRecipientSearchChange.emit(this.text);
    const isPastedList = inputType === 'insertFromPaste' && this.pieces.length > 1 && this.hasAddressesOnly;
    // Keyboards on the screen do not name the key.
    if (isPastedList || this.text.endsWith(' ')) this.complete();
  };

  private onFocus = () => {
    clearTimeout(this.leavingTimer);
    this.focused = true;
    this.voxInputRecipientFocus.emit(this.text);
  };

  private onBlur = (event: FocusEvent) => {
    this.focused = false;
    this.touched = true;
    this.onLeave(event);
  };

  /** Leaving the text for the results is not leaving the field. */
  private onLeave = ({ relatedTarget }: FocusEvent) => {
    // `contains` sees the slotted children but not the shadow root, so the input needs a test of
    // its own. Without a new target `relatedTarget` is null, which `contains` answers with false,
    // and the timer starts.
    if (relatedTarget === this.input || this.host.contains(relatedTarget as Node | null)) return;
    clearTimeout(this.leavingTimer);
    this.leavingTimer = setTimeout(() => this.takeText(), LEAVING_TIME);
  };

  /** Adds every address that was typed. What is none stays, to be mended. */
  private takeText() {
    const { pieces } = this;
    const wrong = pieces.filter((piece) => !isEmailAddress(piece));
    this.empty();
    for (const address of pieces.filter(isEmailAddress)) void this.appendRecipient(address);
    if (wrong.length === 0) void this.validate();
    else {
      if (this.input) this.input.value = wrong.join(' ');
      this.refuse(wrong.at(-1)!);
    }
  }

  private onFrameClick = (event: CustomEvent<MouseEvent>) => {
    // The click itself is still on its way to the page.
    event.stopPropagation();
    if (!(event.detail.target as HTMLElement).closest(`.${BLOCK}__chip`)) this.input?.focus();
  };

  private onChipClick(address: string) {
    this.isChipClicked = true;
    this.previewed = this.previewed === address ? undefined : address;
  }

  private onDragStart({ dataTransfer }: DragEvent, address: string) {
    if (dataTransfer) {
      dataTransfer.clearData();
      dataTransfer.setData('text', address);
      dataTransfer.effectAllowed = 'move';
    }
    this.isDragSource = true;
    this.dragged = address;
    // The tag name is the same for all these fields, so it tells that a field took the drop, not
    // which one; `isDragSource` tells the source from the others.
    const dragNode = this.host.tagName;
    globalDragState.setState({ status: 'dragging', dropNode: '', dragItem: address, dragNode });
  }

  private onDragOver = (event: DragEvent) => {
    // Without this the browser allows no drop here.
    event.preventDefault();
    const { dragItem } = globalDragState.getState();
    if (!dragItem || this.recipients.includes(dragItem)) return;
    this.dragged = dragItem;
    // The chip is really added while it hovers, change event included, and `onDragLeave` takes it
    // back if the drag moves on.
    this.setRecipients([...this.recipients, dragItem]);
  };

  /** A recipient that was here before the drag stays. */
  private onDragLeave = ({ currentTarget, relatedTarget }: DragEvent) => {
    const isStillInside = (currentTarget as HTMLElement).contains(relatedTarget as Node | null);
    // In the source `dragged` is set as well, but the recipient must stay there until another
    // field has taken it.
    if (!this.dragged || this.isDragSource || isStillInside) return;
    this.remove(this.dragged);
    this.dragged = undefined;
  };

  private onDrop = (event: DragEvent) => {
    // The browser would open what it is given.
    event.preventDefault();
    if (!globalDragState.getState().dragItem) return;
    if (this.isDragSource) {
      globalDragState.setState('status', 'aborted');
      return;
    }
    globalDragState.setState({ dropNode: this.host.tagName, status: 'dropped' });
    // Forgetting the address turns the chip that was added on the way into a lasting one.
    this.dragged = undefined;
    void this.validate();
  };

  private onDragEnd(address: string) {
    const { dropNode, status } = globalDragState.getState();
    if (status === 'dropped' && dropNode === this.host.tagName) this.remove(address);
    this.isDragSource = false;
    this.dragged = undefined;
    globalDragState.resetState();
  }

  /** What the page tells about a recipient. */
  private findDetails(address: string) {
    return [...this.host.children].find(({ slot }) => slot === address);
  }

  private renderChip(address: string) {
    const name = this.findDetails(address)?.getAttribute('name') || address;
    const isOpen = this.previewed === address;
    return (
      <span
        class={generateCssClasses(`${BLOCK}__chip`, {
          dragged: this.dragged === address,
          open: isOpen,
        })}
        draggable={!this.print}
        id={address}
        onDragStart={(event) => this.onDragStart(event, address)}
        onDragEnd={() => this.onDragEnd(address)}
      >
        <button
          type="button"
          class={`${BLOCK}__name`}
          aria-expanded={String(isOpen)}
          onClick={() => this.onChipClick(address)}
        >
          {name}
        </button>
        {!this.print && (
          <button
            type="button"
            class={`${BLOCK}__remove`}
            aria-label={`${localeService.t('voxInputRecipient.removeChipLabel')}: ${name}`}
            onClick={(event) => {
              this.remove(address);
              // By keyboard: the button with the focus is about to go.
              if (event.detail === 0) this.input?.focus();
            }}
          >
            <vox-icon name="close" size={4} />
          </button>
        )}
      </span>
    );
  }

  private renderPreview(address: string) {
    const [name = ''] = address.split('@');
    return (
      <vox-popout
        key={address}
        arrow
        open
        position="center"
        strategy="fixed"
        target={this.host.shadowRoot?.getElementById(address) ?? undefined}
      >
        {this.findDetails(address) ? (
          <slot name={address} />
        ) : (
          <vox-input-recipient-preview
            avatarInitials={name.charAt(0).toUpperCase()}
            email={address}
            name={name}
          />
        )}
      </vox-popout>
    );
  }

  private renderField(feedbackId: string | undefined) {
    const isInvalid = getValidationDisplayState(this) === 'InvalidUnfocused';
    const ownType = isInvalid ? 'WithStatusIcon' : 'None';
    return (
      <vox-input-content-container
        focused={this.focused}
        hasValue={Boolean(this.value)}
        invalidType={this.forceInvalid === 'None' ? ownType : this.forceInvalid}
        onVoxClick={this.onFrameClick}
      >
        <div slot="input" class={`${BLOCK}__content`}>
          {this.recipients.map((address) => this.renderChip(address))}
          <input
            aria-describedby={feedbackId}
            aria-invalid={feedbackId ? 'true' : undefined}
            aria-label={this.label || this.placeholder}
            autocomplete="off"
            class={`${BLOCK}__text`}
            id={this.voxId}
            inputMode="email"
            placeholder={this.placeholder}
            type="text"
            ref={(element) => {
              this.input = element;
            }}
            onBlur={this.onBlur}
            onFocus={this.onFocus}
            onInput={this.onInput}
            onKeyDown={this.onKeyDown}
          />
        </div>
        {this.actions && (
          <div slot="input-end" class={`${BLOCK}__actions`}>
            {split(this.actions, ',').map((action) => (
              <vox-link onVoxClick={() => this.voxInputRecipientAction.emit(action)}>{action}</vox-link>
            ))}
          </div>
        )}
      </vox-input-content-container>
    );
  }

  private renderResults() {
    return (
      <vox-popout
        alwaysComputePosition
        open
        strategy="fixed"
        target={this.host}
        ref={(element) => {
          this.resultsPopout = element;
        }}
        onFocusout={this.onLeave}
        // A press there leaves the focus, and with it the text, where it is.
        onMouseDown={(event) => event.preventDefault()}
      >
        <slot name="results" />
      </vox-popout>
    );
  }

  render() {
    // `previewed` may name a recipient that has since been removed, so a card is drawn only if its
    // address is still in the list.
    const { previewed, print, recipients, validationState } = this;
    if (print) {
      return (
        <div class={BLOCK}>
          {this.label && <div class={`${BLOCK}__print-label`}>{this.label}</div>}
          <div class={`${BLOCK}__content`}>{recipients.map((address) => this.renderChip(address))}</div>
          {previewed && recipients.includes(previewed) && this.renderPreview(previewed)}
        </div>
      );
    }
    // One value both decides whether an error is drawn and ties it to the input for screen
    // readers.
    const feedbackId = getValidationDisplayState(this) === 'Valid' ? undefined : `${this.voxId}-feedback`;
    return (
      <div class={BLOCK} onDragOver={this.onDragOver} onDragLeave={this.onDragLeave} onDrop={this.onDrop}>
        {this.label &&
          renderGenericLabel(this.host, {
            label: this.label,
            htmlFor: this.voxId,
            required: this.required,
            noAsterisk: this.noAsterisk,
          })}
        {/* A place of its own: with errors and results coming and going, the field would be made anew. */}
        <div>{feedbackId && renderFieldError(feedbackId, validationState.message)}</div>
        {this.renderField(feedbackId)}
        {this.popoutOpen && this.renderResults()}
        {previewed && recipients.includes(previewed) && this.renderPreview(previewed)}
      </div>
    );
  }
}
