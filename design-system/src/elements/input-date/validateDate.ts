/*
 * Turns a date value, the texts of its boxes and a set of rules into one validation state. The
 * checks run in a fixed order and the first failure wins: missing parts, no real date, too early
 * or late, not available, holiday, weekend.
 */
import { translateValidationMessage, type ValidationState, validState } from '../../helpers/validation';
import { localeService } from '../../locales/localeService';
import { CalendarDay, toValidDate } from '../calendar/calendarDay';
import { readDateList } from '../calendar/dayRules';

export interface DateRules {
  format: string;
  required?: boolean;
  /**
   * This limit and `maxdate` are written in `format` and are allowed dates themselves.
   */
  mindate?: string;
  maxdate?: string;
  enabledDates?: string;
  disabledDates?: string;
  disableHolidays?: boolean;
  disableWeekends?: boolean;
}

/** Judges the date that the texts of the boxes make. */
export const validateDate = (
  value: string | undefined,
  texts: string[],
  rules: DateRules,
): ValidationState => {
  const { format, mindate = '', maxdate = '', enabledDates, disabledDates } = rules;
  const failure = (reason: string, message: string) => ({ valid: false, reason, message });
  const text = (key: string, parameters?: Record<string, string>) =>
    localeService.t(`voxInputDate.${key}`, parameters);

  // One empty box is enough to fail here, even when the others are filled.
  if (rules.required && texts.includes('')) {
    return failure('valueMissing', translateValidationMessage('valueMissing'));
  }
  // Filled boxes without a value are no date, such as 31-02-2024. Without `required`, boxes that
  // are all empty pass.
  if (!value && texts.some(Boolean)) {
    return failure('badInputInvalid', text('invalidDate', { format: format.toLowerCase() }));
  }
  const date = toValidDate(value, format);
  if (!value || !date) return validState();

  const minimum = toValidDate(mindate, format);
  const maximum = toValidDate(maxdate, format);
  if (minimum && date < minimum) return failure('rangeUnderflow', text('dateTooEarly', { minDate: mindate }));
  if (maximum && date > maximum) return failure('rangeOverflow', text('dateTooLate', { maxDate: maxdate }));
  const day = new CalendarDay(date);
  // Gives undefined rather than false when there is no list, which is why `enabledDates` is
  // compared with `false` below: without that list no day is shut out.
  const isListed = (list?: string) => readDateList(list, format)?.some((entry) => day.isEqualTo(entry));
  if (isListed(disabledDates) || isListed(enabledDates) === false) {
    return failure('badInputDisabled', text('dateNotAvailable'));
  }
  const { isHoliday, isWeekend } = day;
  if (rules.disableHolidays && isHoliday) return failure('badInputHoliday', text('dateCannotBeHoliday'));
  if (rules.disableWeekends && isWeekend) return failure('badInputWeekend', text('dateCannotBeInWeekend'));
  return validState();
};
