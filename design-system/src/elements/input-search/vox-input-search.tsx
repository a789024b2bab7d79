/*
 * Wraps a vox-input-text and turns its input and change events into one voxSearch after a pause.
 * Typed text is copied from the inner field into value, and a timer later decides by length
 * whether to report it. With collapsible set, collapsed switches between the lone button and the
 * open field.
 */
import { Component, Element, Event, type EventEmitter, h, Listen, Method, Prop, State } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import type { AriaObject } from '../../helpers/parseAriaObject';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { hasSlot } from '../../helpers/slotted';

/** Reports what is looked for once the typing pauses. */
@Component({ tag: 'vox-input-search', styleUrl: 'vox-input-search.scss', shadow: true })
export class VoxInputSearch {
  private input?: HTMLVoxInputTextElement;
  private button?: HTMLVoxButtonElement;
  private searchTimer?: ReturnType<typeof setTimeout>;

  @Element() host: HTMLVoxInputSearchElement;

  @Prop() componentTabIndex = 0;
  @Prop() clearable = true;

  /** Starts as a lone magnifier. */
  @Prop() collapsible = false;

  /** Milliseconds without typing before a search is reported. */
  @Prop() debounce = 300;

  @Prop() disabled: boolean;
  @Prop() inputAria?: AriaObject;
  @Prop() fitHeight = false;

  /** Shorter texts are not reported; an empty one is. */
  @Prop() minSearchLength = 3;

  @Prop() label?: string;
  @Prop() name?: string;
  @Prop() placeholder?: string;
  @Prop() readonly: boolean;
  @Prop({ mutable: true, reflect: true }) value?: string;

  @State() collapsed = true;
  @State() collapsedWidth?: number;

  @Event() voxSearch: EventEmitter<string>;

  @Method()
  async focusComponent(): Promise<void> {
    await this.input?.focusComponent();
  }

  @Method()
  async reset(): Promise<void> {
    await this.input?.reset();
  }

  componentWillLoad() {
    renderWithChildren(this.host);
    // A collapsible search that is given a value, such as linde, starts open so that the text
    // shows.
    this.collapsed = this.collapsible && !this.value;
  }

  componentDidLoad() {
    if (!this.collapsible) return;
    // The width can only be measured once the button is drawn; storing it as state brings a second
    // render that uses it.
    this.collapsedWidth = this.button?.offsetWidth;
    requestAnimationFrame(() => {
      this.host.style.setProperty(
        '--vox-internal-input-search-transition',
        'width 350ms var(--vox-transition-type-ease-shake), opacity 300ms linear',
      );
    });
  }

  @Listen('click', { target: 'body' })
  onBodyClick(event: MouseEvent) {
    if (!this.collapsible) return;
    // Seen from the body, a click inside a shadow root has the outer host as its target, so the
    // whole path is searched. An outside click folds an open, empty search; otherwise it only
    // takes the focus away.
    const isOutside = !event.composedPath().includes(this.host);
    if (isOutside && !this.value && !this.collapsed) this.collapsed = true;
    else if (isOutside) void this.input?.blurComponent();
  }

  private onInput = () => {
    // Read from the element because typing emits its events without a detail. The clear button
    // emits change and input in a row, and restarting the timer makes one report of the two.
    this.value = this.input?.value ?? '';
    clearTimeout(this.searchTimer);
    this.searchTimer = setTimeout(() => {
      // Read when the timer fires, so a value set during the pause counts. With a minimum of 3, li
      // is held back while lin and the empty text are reported.
      const value = this.value ?? '';
      if (!value || value.length >= this.minSearchLength) this.voxSearch.emit(value);
    }, this.debounce);
  };

  private onToggle = (event: Event) => {
    event.stopPropagation();
    this.collapsed = !this.collapsed;
    // A tabIndex of -1 bars the Tab key but not focus(), so the control can take the focus before
    // the opened state is drawn.
    void this.focusComponent();
  };

  render() {
    const { collapsible, fitHeight } = this;
    const collapsed = collapsible && this.collapsed;
    // The empty width removes the inline style, which hands the open field back to the stylesheet.
    // While folded, the control also leaves the Tab order, so that only the button is reached.
    return (
      <div class={generateCssClasses('vox-input-search', { collapsible, collapsed, fitHeight })}>
        <div
          class={generateCssClasses('vox-input-search__input-wrapper', { collapsed, fitHeight })}
          style={{ width: collapsed && this.collapsedWidth ? `${this.collapsedWidth}px` : '' }}
        >
          <vox-input-text
            type="search"
            clearable={this.clearable}
            componentTabIndex={collapsed ? -1 : this.componentTabIndex}
            disabled={this.disabled}
            inputAria={this.inputAria}
            fitHeight={fitHeight}
            label={this.label}
            name={this.name}
            placeholder={this.placeholder}
            readonly={this.readonly}
            value={this.value ?? ''}
            ref={(element) => {
              this.input = element;
            }}
            onVoxInput={this.onInput}
            onVoxChange={this.onInput}
          >
            <vox-icon slot="input-start" name="magnifying-glass" library="fa-regular" size={4} />
            {hasSlot(this.host, 'label') && <slot name="label" slot="label" />}
          </vox-input-text>
        </div>
        {collapsible && (
          <vox-button
            class={generateCssClasses('vox-input-search__icon', { collapsed })}
            variant="text"
            preset="muted"
            aspectSquare
            pill
            inputAria={this.inputAria ?? { label: this.label ?? this.placeholder ?? '' }}
            ref={(element) => {
              this.button = element;
            }}
            onVoxClick={this.onToggle}
          >
            <vox-icon name="magnifying-glass" library="fa-regular" size={4} />
          </vox-button>
        )}
      </div>
    );
  }
}
