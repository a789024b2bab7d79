import { localeService } from '../locales/localeService';
import { getSlottedNodes } from './slotted';

export interface ValidationState {
  /** The text shown to the user; empty when valid. */
  message: string;
  /** Name of the rule that failed: one of the `ValidityReason`s, or a name of the input's or the page's own. */
  reason: string;
  valid: boolean;
  /** In a rule's result: it failed, but says nothing about it. */
  hidden?: boolean;
}

export type ValidityReason =
  | 'badInput'
  | 'customError'
  | 'invalidEmail'
  | 'patternMismatch'
  | 'rangeOverflow'
  | 'rangeUnderflow'
  | 'stepMismatch'
  | 'tooLong'
  | 'tooShort'
  | 'typeMismatch'
  | 'valueMissing';

// Values differ per input: a text, a list, a number.
export type Validator = (value: unknown, viewValue?: unknown) => ValidationState;
export type ValidationMessages = Record<string, string>;

/** Detail of `voxInputDidUpdate`: how an input makes itself known to the form around it. */
export interface InputDidUpdateDetail {
  id: string;
  name?: string;
  value?: string | string[];
  /** Of the names in `value`, the files that the form has to send itself. */
  files?: File[];
  includeInForm?: boolean;
}

/** Detail of `voxValidate`: a listener may write a state of its own before it returns. */
export interface ValidateEventDetail<T = unknown> {
  value: T;
  /** The value as shown; null where nothing else is shown. */
  viewValue?: string | null;
  validationState?: ValidationState;
}

export type ForceInvalidType = 'None' | 'WithStatusIcon' | 'WithoutStatusIcon';
export type ValidationDisplayState = 'Valid' | 'InvalidUnfocused' | 'InvalidFocus';

export const validState = (): ValidationState => ({ message: '', reason: '', valid: true });
/** What an input starts with: not valid yet, and nothing to say about it. */
export const initialState = (): ValidationState => ({ message: '', reason: '', valid: false });

// Natively reported without a text of their own; to the user both mean a value of the wrong kind.
const reasonsWithoutText = ['badInput', 'customError'];

export const translateValidationMessage = (reason: ValidityReason) =>
  localeService.t(`validation.${reasonsWithoutText.includes(reason) ? 'typeMismatch' : reason}`);

const failure = (reason: ValidityReason): ValidationState => ({
  message: translateValidationMessage(reason),
  reason,
  valid: false,
});

export const requiredValidator: Validator = (value) =>
  typeof value === 'string' && value.trim() ? validState() : failure('valueMissing');

const lengthOf = (value: unknown) => (typeof value === 'string' ? value.length : 0);

export const minlengthValidator =
  (input: { minlength?: number }): Validator =>
  (value) =>
    input.minlength && lengthOf(value) > 0 && lengthOf(value) < input.minlength
      ? failure('tooShort')
      : validState();

export const maxlengthValidator =
  (input: { maxlength?: number }): Validator =>
  (value) =>
    input.maxlength !== undefined && lengthOf(value) > input.maxlength ? failure('tooLong') : validState();

export const addValidator = (validators: Validator[], validator: Validator) =>
  validators.includes(validator) ? validators : [...validators, validator];

export const removeValidator = (validators: Validator[], validator: Validator) =>
  validators.filter((other) => other !== validator);

const nativeReasons = [
  'valueMissing',
  'typeMismatch',
  'patternMismatch',
  'tooLong',
  'tooShort',
  'rangeUnderflow',
  'rangeOverflow',
  'stepMismatch',
  'badInput',
  'customError',
] as const;

export const validationStateFromValidity = (
  validity: Pick<ValidityState, 'valid'> & Partial<ValidityState>,
): ValidationState => {
  const reason = nativeReasons.find((name) => validity[name]);
  return reason ? { ...failure(reason), valid: validity.valid } : { ...validState(), valid: validity.valid };
};

const withOwnMessage = (state: ValidationState, messages: ValidationMessages): ValidationState =>
  !state.valid && messages[state.reason] ? { ...state, message: messages[state.reason]! } : state;

interface Validation {
  validators: Validator[];
  messages: ValidationMessages;
  value: unknown;
  viewValue?: unknown;
  disabled?: boolean;
  required?: boolean;
  requiredRule?: Validator;
}

/** The first rule that fails visibly decides; the required rule comes last. */
export const runValidation = ({
  validators,
  messages,
  value,
  viewValue = value,
  disabled = false,
  required = false,
  requiredRule = requiredValidator,
}: Validation): ValidationState => {
  if (disabled) return validState();
  let failedSilently = false;
  for (const validator of required ? [...validators, requiredRule] : validators) {
    const { hidden, ...state } = validator(value, viewValue);
    if (!state.valid && !hidden) return withOwnMessage(state, messages);
    failedSilently ||= !state.valid;
  }
  return { ...validState(), valid: !failedSilently };
};

interface ValidateEmitter<T> {
  emit: (detail: ValidateEventDetail<T>) => CustomEvent<ValidateEventDetail<T>>;
}

/** Lets the page judge a value that passed the input's own rules: sends `voxValidate` and reads the answer. */
export const askPageToValidate = <T>(
  state: ValidationState,
  voxValidate: ValidateEmitter<T>,
  detail: ValidateEventDetail<T>,
  messages: ValidationMessages,
): ValidationState => {
  if (!state.valid) return state;
  const answer = voxValidate.emit(detail).detail.validationState;
  return answer ? withOwnMessage(answer, messages) : state;
};

/** The page's own texts: elements slotted as `validation-message`, each for the rule in its `data-reason`. */
export const getSlottedValidationMessages = (host: Element): ValidationMessages => {
  const messages: ValidationMessages = {};
  for (const element of host.querySelectorAll('[slot="validation-message"]')) {
    // A wrapping element hands on its own message elements through a slot.
    const sources = element instanceof HTMLSlotElement ? getSlottedNodes(element) : [element];
    for (const source of sources) {
      if (source instanceof HTMLElement && source.dataset.reason) {
        messages[source.dataset.reason] = (source.textContent ?? '').trim();
      }
    }
  }
  return messages;
};

export const getValidationDisplayState = (input: {
  validationState: ValidationState;
  touched: boolean;
  focused?: boolean;
}): ValidationDisplayState => {
  if (input.validationState.valid || !input.touched) return 'Valid';
  return input.focused ? 'InvalidFocus' : 'InvalidUnfocused';
};

/** A threshold of the character counter: a number of characters, or a percentage of `maxlength`. */
export const getThresholdValue = (
  value: number | string | boolean | undefined,
  maxlength?: number,
  fallback = maxlength,
): number | undefined => {
  if (value === undefined || value === null) return fallback;
  if (maxlength !== undefined && Number.isNaN(Number(maxlength))) {
    console.warn('maxLength value is not a valid number');
  }
  if (typeof value === 'boolean') return maxlength;

  const isPercentage = typeof value === 'string' && value.includes('%') && Boolean(maxlength);
  const threshold = isPercentage
    ? Math.round((Number(value.slice(0, -1)) / 100) * maxlength!)
    : Number(value);
  if (Number.isNaN(threshold)) console.warn(`${value} is not a valid number or percentage`);
  else if (maxlength !== undefined && threshold > maxlength) {
    console.warn(`Threshold value ${threshold} is greater than maxlength ${maxlength}`);
  }
  return threshold;
};
