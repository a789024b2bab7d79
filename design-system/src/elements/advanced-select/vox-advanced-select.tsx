/*
 * Turns a set of item elements into a field with a list to choose from, shown in a popout on a
 * wide window and in a full-screen modal on a narrow one. `value` holds the chosen ids; a change
 * of it runs `updateItems`, which marks the options, adds or removes chips and asks for a render.
 * What the user chooses ends in `confirm`, which tells the page, ends the search and validates;
 * what the page sets from code sends no `voxChange`. Opening notes the choice of that moment, so
 * that cancelling can bring it back.
 */
import {
  Component,
  Element,
  Event,
  type EventEmitter,
  forceUpdate,
  Host,
  h,
  Listen,
  Method,
  Prop,
  State,
  Watch,
} from '@stencil/core';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { generateUniqueId } from '../../helpers/generateUniqueId';
import { isKeyOfControl } from '../../helpers/isKeyOfControl';
import { renderFieldError } from '../../helpers/renderFieldError';
import { renderGenericLabel } from '../../helpers/renderGenericLabel';
import { hasSlot } from '../../helpers/slotted';
import { parseSpecialBooleanProp } from '../../helpers/specialBooleanProp';
import { emitSubInputBlur, emitSubInputFocus, muteSubInputs } from '../../helpers/subInputEvents';
import { timeoutAsync } from '../../helpers/timeoutAsync';
import {
  askPageToValidate,
  getSlottedValidationMessages,
  getValidationDisplayState,
  type InputDidUpdateDetail,
  runValidation,
  type ValidateEventDetail,
  type ValidationMessages,
  type ValidationState,
  validationStateFromValidity,
  validState,
} from '../../helpers/validation';
import { localeService } from '../../locales/localeService';
import type { InstantSave } from '../input-frame/parseInstantSave';
import type { ModalHideDetail } from '../modal/vox-modal';
import {
  CHIP_SLOT,
  findItem,
  getChips,
  getItemId,
  getOptions,
  isMarkedSelected,
  makeChip,
  type SelectItem,
  writeAttributes,
} from './items';

const BLOCK = 'vox-advanced-select';
const NARROW = '(max-width: 600px)';
/** The popout stands in its place by then. */
const OPENING_TIME = 128;
const listKeys = ['Enter', ' ', 'ArrowDown', 'ArrowUp', 'Escape'];

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

/**
 * Hidden by `display` an element has no rectangles; hidden by `visibility`, even through a parent,
 * it still has them, so both are asked.
 */
const isShown = (element?: HTMLElement) =>
  element !== undefined &&
  element.getClientRects().length > 0 &&
  getComputedStyle(element).visibility === 'visible';

/** One or more choices from a list that can be searched. The choices are the `vox-advanced-select-item`s inside it. */
@Component({ tag: 'vox-advanced-select', styleUrl: 'vox-advanced-select.scss', shadow: true })
export class VoxAdvancedSelect {
  private readonly id = generateUniqueId(BLOCK);
  /**
   * Has to stand above `isMobile`, whose first value is read from it.
   */
  private readonly media = window.matchMedia(NARROW);
  private inputArea?: HTMLElement;
  private list?: HTMLElement;
  private popout?: HTMLVoxPopoutElement;
  private searchField?: HTMLVoxInputSearchElement;
  private observer?: MutationObserver;
  private validationMessages: ValidationMessages = {};
  /**
   * What `cancel` goes back to; set each time the list opens.
   */
  private choiceAtOpening: string[] = [];
  /** Where the keys have moved to. */
  private currentOption?: SelectItem;
  /**
   * What `reset` goes back to: the choice at load, after the marks on the options have been read.
   */
  private firstChoice: string[] = [];
  /**
   * Holds `updateItems` back until the first choice is known, and lets `connectedCallback` tell a
   * return to the page from the first arrival.
   */
  private isReady = false;

  @Element() host: HTMLVoxAdvancedSelectElement;

  /** Choices can be taken away in the input area. */
  @Prop() clearable = false;

  /**
   * Locks the select as `readonly` does, and is also handed to the validation, where a disabled
   * select counts as valid.
   */
  @Prop() disabled = false;

  /** Shows the slot `filter-name` and a count instead of the choices. */
  @Prop() filterMode = false;

  @Prop() fitHeight = false;

  /** The list is as wide as the input area. */
  @Prop() fullWidth = false;

  /** Stands out while something is chosen. */
  @Prop() highlightActive = false;

  /** As wide as its content. */
  @Prop() huggedWidth = false;

  /** The text layout of the choices in the input area, as `text-type` of an item. */
  @Prop() inputTextType?: string = 'single';

  /** The look of a field that saves each change: true, or "no-border". */
  @Prop({ mutable: true }) instantSave: InstantSave = false;

  @Prop() label?: string;
  @Prop() loading = false;
  @Prop() multiple = false;
  @Prop() name?: string;
  @Prop() noAsterisk: boolean | string = false;
  @Prop() placeholder = '';
  @Prop() popoutStrategy: 'absolute' | 'fixed' = 'fixed';
  @Prop() readonly = false;
  @Prop() required = false;

  /** The page answers `voxInputChange` with other options. */
  @Prop() searchable = false;

  /** "auto" for the number of options left, or a text of the page's own. */
  @Prop() showItemCount = '';

  /** What is chosen stays in the list: "check-end" or "check-start" for a mark there, or "off". */
  @Prop() showSelected: string | boolean = 'off';

  /** "sm", "md" or "lg". */
  @Prop() size = 'md';

  /** The text layout of the options, as `text-type` of an item. */
  @Prop() textType = 'single';

  /** Ids of the chosen options, in the order of choosing. */
  @Prop({ mutable: true }) value?: string[];

  @Prop() voxId?: string;

  @State() availableItemsCount = 0;
  @State() focused = false;
  @State() isListEmpty = false;
  @State() isMobile = this.media.matches;
  @State() open = false;
  /**
   * A state because the input area exists only after the first render; setting it then brings the
   * tooltip in by a second one.
   */
  @State() tooltipTarget?: HTMLElement;
  @State() touched = false;
  @State() validationState: ValidationState = validState();

  @Event() voxFocus: EventEmitter<void>;
  @Event() voxBlur: EventEmitter<void>;
  @Event() voxChange: EventEmitter<SelectItem[]>;
  @Event() voxInputChange: EventEmitter<string>;
  @Event() voxInputDidUpdate: EventEmitter<InputDidUpdateDetail>;
  @Event() voxValidate: EventEmitter<ValidateEventDetail<string>>;

  @Method()
  async blurComponent(): Promise<void> {
    this.close();
  }

  /** As a click on the input area: opens the list, or closes it. */
  @Method()
  async focusComponent(): Promise<void> {
    this.toggleList();
  }

  /**
   * Works on a locked select too and sends no `voxChange`, as with the other methods that set the
   * value.
   */
  @Method()
  async clearValue(): Promise<void> {
    this.value = [];
  }

  /** The elements of what is chosen. */
  @Method()
  async getValue(): Promise<SelectItem[]> {
    return this.chosenElements;
  }

  /**
   * Has the ids for which no option was found as well, unlike `getValue`: with Oss unknown,
   * `['Oss', 'Best']` gives two ids here and one element there.
   */
  @Method()
  async getValueIds(): Promise<string[]> {
    return [...this.chosen];
  }

  @Method()
  async setValue(ids: string[]): Promise<void> {
    // The copy keeps later changes to the caller's array out, and as a new array it counts as a
    // change even when the ids are the same. Anything but an array leaves the value alone.
    if (Array.isArray(ids)) this.value = [...ids];
    else console.error('vox-advanced-select: setValues accepts only an array');
  }

  /** Looks at the options again, after some were removed. */
  @Method()
  async refresh(): Promise<void> {
    // The page's marks have to be read first, since `updateItems` overwrites them from `value`.
    this.readChoice();
    this.updateItems();
  }

  /** Back to the choice it began with. */
  @Method()
  async reset(): Promise<void> {
    this.value = this.firstChoice;
    this.touched = false;
    await this.validate();
  }

  /**
   * Checks whether a required select is empty, lets the page answer through `voxValidate`, and
   * stores the outcome. The page sees the ids as one text, such as `Best,Eersel`. `forcedValidity`
   * replaces the verdict alone, after the page has been asked; the other fields stay.
   */
  @Method()
  async validate(touched?: boolean, forcedValidity?: boolean): Promise<boolean> {
    if (touched !== undefined) this.touched = touched;
    const { disabled, validationMessages: messages } = this;
    const value = this.chosen.join(',');
    const valueMissing = this.required && this.chosen.length === 0;
    const state = runValidation({
      validators: [() => validationStateFromValidity({ valid: !valueMissing, valueMissing })],
      messages,
      value,
      disabled,
    });
    const answer = askPageToValidate(state, this.voxValidate, { value, viewValue: null }, messages);
    this.validationState = { ...answer, valid: forcedValidity ?? answer.valid };
    return this.validationState.valid;
  }

  /**
   * Brings options and chips in line with the props. Setting `value` runs this at once through the
   * watcher, so code after the assignment already finds the new chips.
   */
  @Watch('clearable')
  @Watch('disabled')
  @Watch('filterMode')
  @Watch('inputTextType')
  @Watch('readonly')
  @Watch('textType')
  @Watch('value')
  updateItems() {
    if (!this.isReady) return;
    this.markOptions();
    this.updateChips();
    // Slots are looked up while rendering and are no state, so a slot that the page adds would not
    // show without this.
    forceUpdate(this.host);
  }

  @Watch('multiple')
  @Watch('showSelected')
  changeMarks() {
    // `markOptions` writes this attribute while there is a mark and does not touch it otherwise,
    // so an old one has to go here.
    if (this.shownMark === 'off') {
      for (const option of getOptions(this.host)) option.removeAttribute('selection-type');
    }
    this.updateItems();
  }

  @Watch('instantSave')
  normaliseInstantSave() {
    this.instantSave = parseSpecialBooleanProp(this.instantSave);
  }

  connectedCallback() {
    this.media.addEventListener('change', this.onWidthChange);
    this.observer = createMutationObserver(this.host, this.onChildrenChange, {
      childList: true,
      subtree: true,
    });
    // The first time, `componentDidRender` registers. On a return no render need follow, and the
    // form would not hear of the select.
    if (this.isReady) this.register();
  }

  disconnectedCallback() {
    // Also ends the wait in `openList`, which would go on frame after frame for a list that is not
    // shown.
    this.close();
    this.media.removeEventListener('change', this.onWidthChange);
    this.observer?.disconnect();
  }

  componentWillLoad() {
    this.host.id = this.id;
    this.normaliseInstantSave();
    this.validationMessages = getSlottedValidationMessages(this.host);
    if (typeof parseSpecialBooleanProp(this.showSelected) === 'boolean') {
      console.warn(
        'show-selected prop will not support boolean values in the future, please use: "off", "check-end" or "check-start"',
      );
    }
    if (this.filterMode && !hasSlot(this.host, 'filter-name')) {
      console.warn('vox-advanced-select: filter mode requires the `filter-name` slot to be set');
    }
    // The order counts: the marks decide the first choice, that is kept for `reset`, and then
    // `isReady` lets `updateItems` through.
    this.readChoice();
    this.firstChoice = this.chosen;
    this.isReady = true;
    this.updateItems();
  }

  componentDidLoad() {
    this.tooltipTarget = this.inputArea;
  }

  /**
   * Each render registers the select again, and may have changed the height of the input area, so
   * an open list is placed anew.
   */
  componentDidRender() {
    this.register();
    this.placeList();
  }

  @Listen('voxLocaleChange', { target: 'window' })
  relabel() {
    // Texts are fetched while rendering, so a new render is enough to change the language.
    forceUpdate(this.host);
  }

  /** A popout hides when the window changes, which it also does for a keyboard on the screen. */
  @Listen('resize', { target: 'window' })
  onResize() {
    // Asked for a frame later, when the other listeners for this resize have had their turn.
    if (this.open) requestAnimationFrame(() => void this.popout?.show());
  }

  @Listen('click', { target: 'document' })
  @Listen('voxClick', { target: 'document' })
  onDocumentClick(event: Event) {
    // The path is fixed when the event is sent, so a chip or option that this very click took away
    // still counts as inside.
    if (!this.open || event.composedPath().includes(this.host)) return;
    // An element that answers for what lies in it says where the click was.
    const origin = (event as CustomEvent<Event | undefined>).detail?.target;
    if (origin instanceof Node && this.host.contains(origin)) return;
    this.close();
    void this.validate();
  }

  /** Whoever tabs on would else have the list lie over what comes next. */
  @Listen('focusout')
  onFocusOut({ relatedTarget }: FocusEvent) {
    // `relatedTarget` is null when the focus goes to no element, as when the user changes windows;
    // the list then stays. Focus within the shadow root appears as the host, which contains
    // itself.
    if (
      !this.open ||
      this.isMobile ||
      !(relatedTarget instanceof Node) ||
      this.host.contains(relatedTarget)
    ) {
      return;
    }
    this.close();
    void this.validate();
  }

  @Listen('keydown')
  onKeyDown(event: KeyboardEvent) {
    const { key } = event;
    const isInSearch = this.searchField && event.composedPath().includes(this.searchField);
    // In the search field, space and up belong to the text; enter and down lead to the options.
    if (!listKeys.includes(key) || (isInSearch && (key === ' ' || key === 'ArrowUp'))) return;
    if (key !== 'Escape' && !isInSearch && isKeyOfControl(event, this.host)) return;
    if (!this.open) {
      // The innermost element has to be the input area, so that keys pressed on a chip or a button
      // in it do not open the list.
      if (event.composedPath()[0] !== this.inputArea) return;
      event.preventDefault();
      if (key !== 'Escape') this.toggleList();
      return;
    }
    event.preventDefault();
    if (key === 'Escape') {
      // A dialog around the select stays.
      event.stopPropagation();
      this.cancel();
    } else if (key === 'ArrowDown' || isInSearch) this.move(1);
    else if (key === 'ArrowUp') this.move(-1);
    else if (this.currentOption && !this.currentOption.disabled) this.choose(this.currentOption, true);
  }

  private register() {
    this.voxInputDidUpdate.emit({ id: this.voxId ?? this.id });
  }

  /**
   * Gives a new array without duplicates, in order of first mention; a value that is no array
   * counts as empty. `['Best', 'Best']` gives `['Best']`.
   */
  private get chosen(): string[] {
    return Array.isArray(this.value) ? [...new Set(this.value)] : [];
  }

  /**
   * Filter mode makes no chips, so there the marked options themselves are given.
   */
  private get chosenElements(): SelectItem[] {
    return this.filterMode ? getOptions(this.host).filter(isMarkedSelected) : getChips(this.host);
  }

  private get isLocked() {
    return this.disabled || this.readonly;
  }

  /** How a choice is marked in the list; "off" hides it there. */
  private get shownMark() {
    // True stands for `check-end` and false for `off`; other texts pass as they are.
    const mark = parseSpecialBooleanProp(this.showSelected);
    if (typeof mark === 'boolean') return mark ? 'check-end' : 'off';
    return mark;
  }

  /** What the page calls the select. */
  private get title() {
    const textIn = (slot: string) =>
      this.host.querySelector(`:scope > [slot="${slot}"]`)?.textContent?.trim() ?? '';
    return this.label || textIn('label') || textIn('filter-name') || this.placeholder || 'Select';
  }

  /** Options marked by the page win over `value`. A choice whose option a search took away stays. */
  private readChoice() {
    // `selected="false"` counts as a mark as well and takes that option out of the choice; with no
    // marks at all `value` stands. Say a multiple select has Oss and Best as `value`, Best is
    // marked false and Eersel is marked: Oss stays as it has no option, Best goes, Eersel is
    // added.
    const options = getOptions(this.host);
    const marked = options.filter((option) => option.hasAttribute('selected'));
    let ids = this.chosen;
    if (marked.length > 0) {
      const selected = marked.filter(isMarkedSelected).map(getItemId);
      const present = new Set(options.map(getItemId));
      const kept = ids.filter((id) => selected.includes(id) || !present.has(id));
      ids = [...kept, ...selected.filter((id) => !kept.includes(id))];
    }
    // A single select keeps the last id that has an item: Best and Eersel become Eersel. When none
    // is found the ids stay as they are.
    const known = this.multiple ? [] : ids.filter((id) => findItem(this.host, id));
    this.value = known.length > 0 ? known.slice(-1) : ids;
  }

  private markOptions() {
    const chosen = new Set(this.chosen);
    // In filter mode a chosen option stays in the list, as no chip stands for it.
    const isShown = this.filterMode || this.shownMark !== 'off';
    const mark = this.shownMark === 'check-end' ? 'check-end' : this.multiple ? 'checkbox' : 'radio';
    const options = getOptions(this.host);
    for (const option of options) {
      const isChosen = chosen.has(getItemId(option));
      writeAttributes(option, {
        selected: isChosen && 'true',
        hidden: isChosen && !isShown && 'true',
        'parent-disabled': this.isLocked && 'true',
        ...(this.shownMark !== 'off' && { 'selection-type': mark }),
        'text-type': this.textType,
        selectable: String(isShown),
      });
    }
    // This line and the next read what the loop has just written, so they have to follow it.
    // Without options `every` gives true, so a list with nothing in it counts as empty too.
    this.availableItemsCount = options.filter((option) => !isMarkedSelected(option)).length;
    this.isListEmpty = options.every((option) => option.hidden);
  }

  private updateChips() {
    const { chosen, host, isLocked } = this;
    // Chips that are still chosen are kept and new ones go to the end, so choices made one by one
    // stand in that order.
    const chips = new Map(getChips(host).map((chip) => [getItemId(chip), chip]));
    for (const [id, chip] of chips) {
      if (chosen.includes(id)) writeAttributes(chip, { 'parent-disabled': isLocked && 'true' });
      else chip.remove();
    }
    if (this.filterMode) return;
    for (const id of chosen.filter((id) => !chips.has(id))) {
      const source = findItem(host, id);
      // The id stays in `value`, and each later update looks for it again. A choice whose option a
      // search removed does not get here, since its chip exists.
      if (!source) {
        console.error(`vox-advanced-select: cannot find item with item-id '${id}'`);
        continue;
      }
      const chip = makeChip(source, this.inputTextType);
      if (this.clearable) chip.setAttribute('clearable', 'true');
      chip.addEventListener('voxDelete', () => this.remove(id));
      host.append(chip);
    }
  }

  /**
   * Looks at additions alone; after removing options the page calls `refresh`. Nodes in an
   * `internal--` slot, and what is added directly to them, are left out.
   */
  private onChildrenChange = (records: MutationRecord[]) => {
    const isPagesOwn = (node: Node) => node instanceof HTMLElement && !node.slot.startsWith('internal--');
    const isAddition = ({ addedNodes, target }: MutationRecord) =>
      isPagesOwn(target) && [...addedNodes].some(isPagesOwn);
    if (records.some(isAddition)) this.updateItems();
  };

  /**
   * `open` is left as it is, so an open list goes on in the other container.
   */
  private onWidthChange = ({ matches }: MediaQueryListEvent) => {
    this.isMobile = matches;
    this.updateItems();
  };

  private placeList() {
    if (this.open) requestAnimationFrame(() => void this.popout?.updatePosition());
  }

  private toggleList = () => {
    // Click, key and `focusComponent` come through here, so the lock holds for each of them.
    if (this.isLocked) return;
    if (this.open) this.close();
    else void this.openList();
  };

  private async openList() {
    this.choiceAtOpening = this.chosen;
    this.currentOption = undefined;
    this.open = true;
    // During this wait `open` is already true, so keys work and the list can be closed again. Both
    // are checked afterwards: a closed list gets no focus, and an option reached by key keeps it.
    await timeoutAsync(OPENING_TIME);
    // What is hidden takes no focus.
    while (this.open && !isShown(this.list)) await nextFrame();
    if (!this.open || this.currentOption) return;
    if (this.searchable) await this.searchField?.focusComponent();
    else this.move(1);
  }

  private close() {
    this.open = false;
  }

  private move(step: 1 | -1) {
    const options = getOptions(this.host).filter((option) => !option.hidden);
    const index = this.currentOption ? options.indexOf(this.currentOption) : -1;
    // Starts at the first option, whichever the step, when none is current or the current one has
    // left the list. At the ends the index falls outside and nothing moves. Disabled options can
    // be reached, but `onKeyDown` does not choose them.
    const next = index === -1 ? options[0] : options[index + step];
    if (!next) return;
    this.currentOption = next;
    void next.focusInput();
  }

  /**
   * Chooses in a single select, toggles in a multiple one: with Best and Eersel chosen, Best again
   * leaves Eersel. The value is set before `confirm`, which reads the chips for its event.
   */
  private choose(option: SelectItem, isByKey = false) {
    const id = getItemId(option);
    if (!this.multiple) this.value = [id];
    else if (this.chosen.includes(id)) this.value = this.chosen.filter((other) => other !== id);
    else this.value = [...this.chosen, id];
    this.confirm();
    if (!this.multiple) this.close();
    requestAnimationFrame(() => this.takeFocusBack(isByKey));
  }

  /** The option may have left the list with the focus. */
  private takeFocusBack(isByKey: boolean) {
    // A press in the list must not bring up the keyboard of a phone.
    if (this.open && (!isByKey || (this.isMobile && !this.searchable))) {
      this.list?.focus({ preventScroll: true });
    } else if (this.open && this.searchable) void this.searchField?.focusComponent();
    else if (isByKey) this.inputArea?.focus();
  }

  /**
   * The one place that sends `voxChange`. Callers set the value first, so that the event carries
   * the new choice.
   */
  private confirm() {
    this.voxChange.emit(this.chosenElements);
    this.endSearch();
    void this.validate();
  }

  private endSearch() {
    this.currentOption = undefined;
    if (!this.searchField) return;
    this.searchField.value = '';
    // Lets the page bring back its full list, whether or not anything was searched for.
    this.voxInputChange.emit('');
  }

  private cancel = () => {
    // The modal may report its hiding after the select closed itself; the choices must then stand.
    if (!this.open) return;
    this.close();
    // Compared before the value goes back, so that the page is told only if the choice differs
    // from the one at opening.
    const isRestored = this.chosen.join() !== this.choiceAtOpening.join();
    this.value = this.choiceAtOpening;
    if (isRestored) this.confirm();
    else this.endSearch();
    this.inputArea?.focus();
  };

  private onModalHide = ({ detail }: CustomEvent<ModalHideDetail>) => {
    // A turned phone has room for a panel instead.
    if (detail.action !== 'disconnected') this.cancel();
  };

  /**
   * Each choice was already told when it was made; this sends the final list once more and
   * validates it before closing.
   */
  private apply = () => {
    this.confirm();
    this.close();
  };

  /**
   * Runs from the button in a chip. It closes without cancelling, so other choices made since
   * opening stay.
   */
  private remove(id: string) {
    this.close();
    this.value = this.chosen.filter((other) => other !== id);
    this.confirm();
    this.inputArea?.focus();
  }

  private removeAll = () => {
    this.value = [];
    this.confirm();
    this.inputArea?.focus();
  };

  private onListClick = ({ target }: Event) => {
    // One listener serves the options. The check on the parent leaves out items that do not belong
    // directly to this select.
    const option = (target as HTMLElement).closest<SelectItem>('vox-advanced-select-item');
    if (option?.parentElement === this.host && !option.disabled) this.choose(option);
  };

  private onFocus = (event: Event) => {
    if (!this.isLocked) emitSubInputFocus(this, event);
  };

  private onBlur = (event: Event) => {
    if (this.isLocked) return;
    // With the list open the user is still at it.
    if (!this.open) void this.validate();
    emitSubInputBlur(this, event);
  };

  private renderChoice() {
    if (this.filterMode) {
      return hasSlot(this.host, 'filter-name') ? (
        <slot name="filter-name" />
      ) : (
        <div class={`${BLOCK}__nameless`}>{'\u00a0'}</div>
      );
    }
    // Chips are children of the host and appear only while this slot is rendered.
    if (this.chosen.length > 0) return <slot name={CHIP_SLOT} />;
    return (
      <span class={`${BLOCK}__placeholder`}>
        <slot name="content-start-placeholder" />
        {this.placeholder || '\u00a0'}
      </span>
    );
  }

  private renderInputEnd() {
    // The count, or the page's own text in its place, goes away when there is nothing left to
    // choose.
    const { availableItemsCount, chosen, filterMode, isLocked, showItemCount } = this;
    const hasFilter = filterMode && chosen.length > 0;
    return (
      <span class={`${BLOCK}__end`}>
        {showItemCount && availableItemsCount > 0 && (
          <span class={`${BLOCK}__count`}>
            {showItemCount === 'auto' ? `+${availableItemsCount}` : showItemCount}
          </span>
        )}
        {hasFilter && this.multiple && <vox-badge pill>{chosen.length}</vox-badge>}
        {hasFilter && this.clearable && !isLocked && (
          <vox-button
            variant="text"
            preset="muted"
            size="sm"
            aspectSquare
            pill
            overhang="all"
            inputAria={{ label: localeService.t('voxAdvancedSelect.clearInputLabel') }}
            onVoxClick={this.removeAll}
          >
            <vox-icon name="circle-xmark" library="fa-solid" size={4} />
          </vox-button>
        )}
        {this.instantSave === false && !this.readonly && (
          <vox-icon
            class={generateCssClasses(`${BLOCK}__chevron`, { open: this.open })}
            name="angle-down"
            library="fa-regular"
            size={4}
          />
        )}
      </span>
    );
  }

  /**
   * `aria-controls` points to the listbox, which has the id ending in `-input`. `feedbackId` comes
   * in only with an error text, so its presence also sets `aria-invalid`.
   */
  private renderInput(feedbackId?: string) {
    const { instantSave, open } = this;
    return (
      <div
        aria-controls={`${this.id}-input`}
        aria-describedby={feedbackId}
        aria-disabled={this.disabled ? 'true' : undefined}
        aria-expanded={String(open)}
        aria-invalid={feedbackId ? 'true' : undefined}
        aria-label={this.title}
        aria-readonly={this.readonly ? 'true' : undefined}
        aria-required={this.required ? 'true' : undefined}
        class={generateCssClasses(`${BLOCK}__input`, {
          [this.size]: true,
          active: this.highlightActive && this.chosen.length > 0,
          disabled: this.disabled,
          focused: open || this.focused,
          instantSave: instantSave !== false,
          instantSaveNoBorder: instantSave === 'no-border',
          invalid: getValidationDisplayState(this) !== 'Valid',
          readonly: this.readonly,
        })}
        role="combobox"
        tabIndex={0}
        ref={(element) => {
          this.inputArea = element;
        }}
        onBlur={this.onBlur}
        onClick={this.toggleList}
        onFocus={this.onFocus}
      >
        <div class={`${BLOCK}__choice`}>{this.renderChoice()}</div>
        {this.renderInputEnd()}
      </div>
    );
  }

  private renderOptions() {
    // The slot stays rendered while hidden, and the status element stays while empty, so that a
    // screen reader can notice text appearing in it.
    const { isListEmpty, loading } = this;
    return [
      loading && <vox-spinner class={`${BLOCK}__spinner`} indeterminate />,
      <div role="status">
        {!loading && isListEmpty && (
          <div class={`${BLOCK}__empty`}>{localeService.t('voxAdvancedSelect.noResults')}</div>
        )}
      </div>,
      <div
        aria-label={this.title}
        aria-multiselectable={this.multiple ? 'true' : undefined}
        class={`${BLOCK}__options`}
        hidden={loading || isListEmpty}
        id={`${this.id}-input`}
        role="listbox"
        onClick={this.onListClick}
      >
        <slot />
      </div>,
    ];
  }

  /** The part of the list below its header: a field to search in, and the options. */
  private renderList() {
    return (
      <div
        class={`${BLOCK}__list`}
        tabIndex={-1}
        ref={(element) => {
          this.list = element;
        }}
      >
        {this.searchable && (
          <vox-input-search
            class={`${BLOCK}__search`}
            inputAria={{ label: this.title }}
            minSearchLength={0}
            ref={(element) => {
              this.searchField = element;
            }}
            onVoxSearch={(event) => {
              // The page gets `voxInputChange` in place of the field's own event.
              event.stopPropagation();
              this.voxInputChange.emit(event.detail);
            }}
          />
        )}
        {this.renderOptions()}
      </div>
    );
  }

  /**
   * Rendered while closed as well, with `open` telling the popout to show itself; `openList`
   * therefore waits until the list can be seen.
   */
  private renderPopout() {
    return (
      <vox-popout
        key="popout"
        alwaysComputePosition
        class={generateCssClasses(`${BLOCK}__popout`, { fullWidth: this.fullWidth })}
        dynamicWidth
        fallbackPlacements="top-start"
        // The list keeps its place in what it scrolls through.
        minHeight={200}
        offsetMain={0}
        open={this.open}
        position={this.fullWidth ? 'stretch' : 'start'}
        strategy={this.popoutStrategy}
        target={this.host}
        ref={(element) => {
          this.popout = element;
        }}
      >
        <div class={`${BLOCK}__column`}>
          {hasSlot(this.host, 'list-header') && [
            <div class={`${BLOCK}__list-header`}>
              <slot name="list-header" />
            </div>,
            <vox-divider />,
          ]}
          {this.renderList()}
          {hasSlot(this.host, 'list-footer') && [<vox-divider />, this.renderFooter()]}
        </div>
      </vox-popout>
    );
  }

  /**
   * Used by popout and modal, of which one is rendered at a time; slotted content can show in one
   * place only.
   */
  private renderFooter() {
    return (
      <div class={`${BLOCK}__list-footer`}>
        <slot name="list-footer" />
      </div>
    );
  }

  /**
   * A single select closes on a choice and needs no buttons; a multiple one gets cancel and apply.
   * A hide reported by the modal ends in `cancel`, save for a disconnect.
   */
  private renderModal() {
    const hasFooter = hasSlot(this.host, 'list-footer');
    return (
      <vox-modal
        key="modal"
        fullscreen
        headerAlign="start"
        ignoreSB
        open={this.open}
        onVoxModalHide={this.onModalHide}
      >
        <div slot="header">
          {this.title}
          {hasSlot(this.host, 'list-header') && (
            <div class={`${BLOCK}__list-header`}>
              <slot name="list-header" />
            </div>
          )}
        </div>
        <vox-button
          slot="header-end"
          aspectSquare
          inputAria={{ label: localeService.t('voxAdvancedSelect.closeSelectionLabel') }}
          preset="muted"
          variant="text"
          vox-modal-action="hide"
        >
          <vox-icon name="xmark" library="fa-regular" aria-label="close" />
        </vox-button>
        <div slot="body">{this.renderList()}</div>
        {(this.multiple || hasFooter) && (
          <div slot="footer" class={`${BLOCK}__modal-footer`}>
            {hasFooter && this.renderFooter()}
            {this.multiple && [
              <vox-button variant="outlined" preset="neutral" onVoxClick={this.cancel}>
                {localeService.t('common.cancel')}
              </vox-button>,
              <vox-button onVoxClick={this.apply}>{localeService.t('common.apply')}</vox-button>,
            ]}
          </div>
        )}
      </vox-modal>
    );
  }

  render() {
    const { fitHeight, validationState } = this;
    // A fault without a message still gives the input area its invalid look, but there is no error
    // text to point to.
    const hasFault = getValidationDisplayState(this) !== 'Valid' && Boolean(validationState.message);
    const feedbackId = this.voxId ?? this.id;
    return (
      <Host style={{ display: this.huggedWidth ? 'inline-block' : '', height: fitHeight ? '100%' : '' }}>
        <div {...muteSubInputs} class={generateCssClasses(BLOCK, { fitHeight })}>
          {renderGenericLabel(this.host, {
            label: this.label,
            props: { onClick: () => this.inputArea?.focus() },
            required: this.required,
            noAsterisk: this.noAsterisk,
          })}
          {hasFault && renderFieldError(feedbackId, validationState.message)}
          {this.renderInput(hasFault ? feedbackId : undefined)}
          {this.isMobile ? this.renderModal() : this.renderPopout()}
          {this.tooltipTarget && hasSlot(this.host, 'tooltip') && (
            <vox-tooltip target={this.tooltipTarget} placement="top" trigger="hover" hoverDelay={700}>
              <slot name="tooltip" />
            </vox-tooltip>
          )}
        </div>
      </Host>
    );
  }
}
