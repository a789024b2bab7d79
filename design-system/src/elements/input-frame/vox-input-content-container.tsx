/*
 * Draws the frame around a slotted control: side boxes, the field with its icons and clear button,
 * and the accept and reject buttons of instant save. It keeps no value itself; state comes in
 * through props, and clicks, clearing, accepting and rejecting go out as events for the parent to
 * act on. After the first render updateStyles measures the two referenced boxes and turns their
 * corner radii into paddings, which leads to another render. Until that has succeeded once
 * isStyleReady stays false, and the observer tries again.
 */
import { Component, Element, Event, type EventEmitter, h, Method, Prop, State, Watch } from '@stencil/core';
import { getComputedBorderRadius, getRoundingInsets } from '../../helpers/borderRadius';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';
import type { ForceInvalidType } from '../../helpers/validation';
import { localeService } from '../../locales/localeService';
import { type InstantSave, parseInstantSave } from './parseInstantSave';

const BLOCK = 'vox-input-content-container';

/** The box around the control of a text-like input. */
@Component({
  tag: 'vox-input-content-container',
  styleUrl: 'vox-input-content-container.scss',
  shadow: true,
})
export class VoxInputContentContainer {
  /**
   * Both boxes are set by refs in render, so they are undefined before the first render and
   * updateStyles has to allow for that.
   */
  private outerBox?: HTMLElement;
  private fieldBox?: HTMLElement;
  private observer?: IntersectionObserver;

  @Element() host: HTMLVoxInputContentContainerElement;

  @Prop() clearable = false;
  @Prop() disabled = false;
  @Prop() fitHeight = false;
  @Prop() focused = false;
  @Prop() hasValue = false;

  /** Changes are accepted or rejected one by one: true, or "no-border". */
  @Prop({ mutable: true }) instantSave: InstantSave = false;

  @Prop() invalidType: ForceInvalidType = 'None';
  @Prop() noPointerEvents = false;
  @Prop() type?: string;
  @Prop() plaintext = false;
  @Prop() readonly = false;
  @Prop() silentErrors = false;

  /**
   * Pixel lengths such as "16px", which render hands to the styles as custom properties on the
   * outer box.
   */
  @State() contentStartPaddingLeft?: string;
  @State() contentEndPaddingRight?: string;
  @State() inputWrapperStyle: Record<string, string> = {};
  /**
   * Goes to true once and is not set back, so the observer measures no more after that; a later
   * change of shape needs a call of updateStyles.
   */
  @State() isStyleReady = false;

  @Event() voxClick: EventEmitter<MouseEvent>;
  @Event() voxShouldFocus: EventEmitter<void>;
  @Event() voxClear: EventEmitter<void>;
  @Event() voxAccept: EventEmitter<void>;
  @Event() voxReject: EventEmitter<void>;

  /** Keeps the content clear of round corners. */
  @Method()
  async updateStyles(): Promise<void> {
    const { outerBox, fieldBox } = this;
    const outer = outerBox && getComputedBorderRadius(outerBox);
    const field = fieldBox && getComputedBorderRadius(fieldBox);
    // Without both radii no state is written, so isStyleReady stays false and the next report of
    // the observer measures again.
    if (!outer || !field) return;
    // The property has to be in pixels, as parseInt drops the unit: "12px" gives 12. When it is
    // not set, parsing gives NaN and the inset becomes 0.
    const inset =
      Number.parseInt(getComputedStyle(this.host).getPropertyValue('--vox-input-inset-x'), 10) || 0;
    const outerInsets = getRoundingInsets(outer);
    const fieldInsets = getRoundingInsets(field);
    // The side boxes follow the corners of the outer box, the field those of its own. An inset of
    // 12 with a left rounding of 4 gives "16px".
    this.contentStartPaddingLeft = `${inset + outerInsets.left}px`;
    this.contentEndPaddingRight = `${inset + outerInsets.right}px`;
    // Plaintext is read at the moment of measuring; the empty object also takes away paddings set
    // by an earlier call.
    this.inputWrapperStyle = this.plaintext
      ? {}
      : {
          paddingLeft: `${inset + fieldInsets.left}px`,
          paddingRight: `${inset + fieldInsets.right}px`,
        };
    this.isStyleReady = true;
  }

  /**
   * Assigning the prop in its own watcher runs the watcher again when the value differs. That ends
   * because parsing an already parsed value has to give the same value; a parser that kept
   * changing its result would loop.
   */
  @Watch('instantSave')
  normaliseInstantSave() {
    this.instantSave = parseInstantSave(this.instantSave);
  }

  connectedCallback() {
    // An observer reports soon after observe and again when visibility changes, so a host without
    // usable measures at load gets another chance once it comes into view.
    this.observer = new IntersectionObserver(() => {
      if (!this.isStyleReady) void this.updateStyles();
    });
    this.observer.observe(this.host);
  }

  disconnectedCallback() {
    // Connecting again creates a new observer, so the old one must let go of the host here.
    this.observer?.disconnect();
  }

  componentWillLoad() {
    renderWithChildren(this.host);
    // Watchers do not run for the initial value, so it is parsed here, before the first render
    // uses it.
    this.normaliseInstantSave();
  }

  componentDidLoad() {
    // The refs are filled by now. The call is not awaited, since the state it sets brings its own
    // render.
    void this.updateStyles();
  }

  private get isEditable() {
    return !this.disabled && !this.readonly && !this.plaintext;
  }

  private get isInstantSaveActive() {
    // Compared with false because "no-border" is active too. Losing editability switches instant
    // save off whatever the prop says.
    return this.instantSave !== false && this.isEditable;
  }

  private get hasClearButton() {
    // With instant save the clear button waits for the focus; without it, a value in an editable
    // field is enough.
    return this.clearable && this.hasValue && this.isEditable && (!this.isInstantSaveActive || this.focused);
  }

  private onFieldClick = (event: MouseEvent) => {
    // An arrow function, as it is passed on as a bare handler and needs its own this. The parent
    // hears of the click first and is then asked to move the focus.
    this.voxClick.emit(event);
    this.voxShouldFocus.emit();
  };

  private isButtonIn(slotName: string) {
    // Direct children only, so that a slot of the same name deeper inside the content is not
    // mistaken for this one.
    let node: HTMLElement | null | undefined = this.host.querySelector<HTMLElement>(
      `:scope > [slot="${slotName}"]`,
    );
    // A wrapping component may pass its own slot element on, as the number field does for the text
    // input. The loop follows the first assigned element through each such level until it meets a
    // real element or nothing.
    while (node instanceof HTMLSlotElement) node = node.assignedElements()[0] as HTMLElement | undefined;
    return node?.localName === 'vox-button';
  }

  private renderSideBox(side: 'start' | 'end') {
    const name = `content-${side}`;
    // No content means no box at all, so an empty one cannot take up room.
    if (!hasSlot(this.host, name)) return null;
    return (
      <div class={generateCssClasses(`${BLOCK}__${name}`, { button: this.isButtonIn(name) })}>
        <slot name={name} />
      </div>
    );
  }

  private renderInputEnd() {
    return (
      <div class={`${BLOCK}__input-end`}>
        {this.isInstantSaveActive && (
          <vox-icon class={`${BLOCK}__instant-save-icon`} name="pen" library="fa-solid" size={4} />
        )}
        {this.hasClearButton && (
          <vox-button
            variant="text"
            preset="muted"
            size="sm"
            aspectSquare
            pill
            overhang="right"
            inputAria={{ label: localeService.t('voxInputContentContainer.clearLabel') }}
            onVoxClick={(event) => {
              // The button's event has the same name as the one this component sends for the
              // field, so if it bubbled on, a listener could take clearing for a click on the
              // field.
              event.stopPropagation();
              this.voxClear.emit();
            }}
          >
            <vox-icon name="circle-xmark" library="fa-solid" size={4} />
          </vox-button>
        )}
        {hasSlot(this.host, 'input-end') && <slot name="input-end" />}
        {this.invalidType === 'WithStatusIcon' && !this.silentErrors && (
          <vox-icon class={`${BLOCK}__status-icon`} name="circle-xmark" library="fa-solid" size={5} />
        )}
      </div>
    );
  }

  private renderInstantSaveButtons() {
    // Rejecting comes before the control loses its focus, which would accept.
    const reject = (event: Event) => {
      // Keeps the press from moving the focus. After a touch it also holds back the mouse events
      // that would follow, which would send voxReject a second time.
      event.preventDefault();
      this.voxReject.emit();
    };
    // Reject acts on the press, accept on the finished click, so letting go of the pointer
    // elsewhere accepts nothing.
    return (
      <div class={`${BLOCK}__instant-save-buttons`}>
        <button
          type="button"
          // For pointers: keys accept and reject in the control itself, and the Tab key leaves it.
          tabIndex={-1}
          class={`${BLOCK}__reject`}
          aria-label={localeService.t('voxInputContentContainer.rejectLabel')}
          onMouseDown={reject}
          onTouchStart={reject}
        >
          <vox-icon name="xmark" library="fa-solid" size={4} />
        </button>
        <button
          type="button"
          tabIndex={-1}
          class={`${BLOCK}__accept`}
          aria-label={localeService.t('voxInputContentContainer.acceptLabel')}
          // Some browsers give a pressed button no focus: the field would lose its own, and this button with it.
          onMouseDown={(event) => event.preventDefault()}
          onClick={() => this.voxAccept.emit()}
        >
          <vox-icon name="check" library="fa-solid" size={4} />
        </button>
      </div>
    );
  }

  render() {
    const hasContentStart = hasSlot(this.host, 'content-start');
    const hasContentEnd = hasSlot(this.host, 'content-end');
    return (
      <div
        class={generateCssClasses(BLOCK, {
          disabled: this.disabled,
          fitHeight: this.fitHeight,
          focused: this.focused,
          invalid: this.invalidType !== 'None',
          plaintext: this.plaintext,
          ready: this.isStyleReady,
        })}
        style={
          {
            '--vox-input-content-start-inset-left': this.contentStartPaddingLeft,
            '--vox-input-content-end-inset-right': this.contentEndPaddingRight,
          } as Record<string, string>
        }
        ref={(element) => {
          this.outerBox = element;
        }}
      >
        {this.renderSideBox('start')}
        <div
          class={generateCssClasses(`${BLOCK}__input-wrapper`, {
            disabled: this.disabled,
            focused: this.focused,
            hasContentStart,
            hasContentEnd,
            instantSave: this.isInstantSaveActive,
            instantSaveNoBorder: this.isInstantSaveActive && this.instantSave === 'no-border',
            hidden: this.type === 'hidden',
            plaintext: this.plaintext,
            readonly: this.readonly,
          })}
          style={this.inputWrapperStyle}
          ref={(element) => {
            this.fieldBox = element;
          }}
          onClick={this.onFieldClick}
        >
          {hasSlot(this.host, 'input-start') && (
            <div class={`${BLOCK}__input-start`}>
              <slot name="input-start" />
            </div>
          )}
          <div class={generateCssClasses(`${BLOCK}__input`, { noEvents: this.noPointerEvents })}>
            <slot name="input" />
          </div>
          {this.renderInputEnd()}
        </div>
        {this.renderSideBox('end')}
        {this.isInstantSaveActive && this.renderInstantSaveButtons()}
      </div>
    );
  }
}
