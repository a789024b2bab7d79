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
