import type { EventEmitter } from '@stencil/core';

interface Focusable {
  focused: boolean;
  touched: boolean;
  voxFocus: EventEmitter<void>;
  voxBlur: EventEmitter<void>;
}

// An input built from inner controls speaks for them: their events stop, its own go out.

export const emitSubInputFocus = (input: Pick<Focusable, 'focused' | 'voxFocus'>, event: Event) => {
  event.stopPropagation();
  input.focused = true;
  input.voxFocus.emit();
};

export const emitSubInputBlur = (input: Omit<Focusable, 'voxFocus'>, event: Event) => {
  event.stopPropagation();
  input.touched = true;
  input.focused = false;
  input.voxBlur.emit();
};

export const emitSubInputInput = <T>(input: { voxInput: EventEmitter<T> }, event: Event, detail?: T) => {
  event.stopPropagation();
  input.voxInput.emit(detail);
};

export const emitSubInputChange = <T>(input: { voxChange: EventEmitter<T> }, event: Event, detail?: T) => {
  event.stopPropagation();
  input.voxChange.emit(detail);
};

export const emitBareChange = (input: { voxChange: EventEmitter<void> }) => {
  input.voxChange.emit();
};

const stopOwn = (event: Event) => {
  const { currentTarget, target } = event;
  // What the page put into the element speaks to the page.
  if ((target as Node).getRootNode() === (currentTarget as Node).getRootNode()) event.stopPropagation();
};

/** For the box around inner controls that are no inputs of the form's, such as a search field in a list. */
export const muteSubInputs = {
  onVoxBlur: stopOwn,
  onVoxChange: stopOwn,
  onVoxFocus: stopOwn,
  onVoxFormDoSubmit: stopOwn,
  onVoxInput: stopOwn,
  onVoxInputDidUpdate: stopOwn,
  onVoxValidate: stopOwn,
};
