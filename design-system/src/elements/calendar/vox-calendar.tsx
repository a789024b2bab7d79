/*
 * Draws one month as a grid of day buttons and turns the text in `date` into a chosen day, then
 * into the text in `value`. A change of `date` or `format` runs `takeDate`, which parses the day,
 * opens its month, reads the time and writes `value`. A click on a day goes through `selectDay`,
 * which writes `date` and so runs that same path before it puts the typed time back. Without the
 * apply and cancel buttons a picked day is told at once with `voxChange`; with them that waits for
 * `apply`.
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
import { capitalize } from '../../helpers/capitalize';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { isMobileViewport } from '../../helpers/responsive';
import { timeoutAsync } from '../../helpers/timeoutAsync';
import { localeService } from '../../locales/localeService';
import { isClockTime, splitTime } from '../input-time/timeText';
import {
  CalendarDay,
  CalendarMonth,
  CalendarSelectType,
  formatDate,
  getMonthDaysGrid,
  getWeekdays,
  toValidDate,
} from './calendarDay';
import { type DateList, type DayRules, getDefaultDate, isEnabledDay, readDateList } from './dayRules';
import { toDate } from './dutchHolidays';

/**
 * Goes along when the calendar is applied or cancelled; a plain pick of a day sends the event
 * without it.
 */
export interface CalendarSelectDetail {
  type: CalendarSelectType;
  date?: string;
}

/** The days of a month, of which one can be chosen. */
@Component({ tag: 'vox-calendar', styleUrl: 'vox-calendar.scss', shadow: true })
export class VoxCalendar {
  private previousButton?: HTMLVoxButtonElement;
  private timeInput?: HTMLVoxInputTimeElement;
  private isPointerPressed = false;
  private isKeyPressed = false;

  @Element() host: HTMLVoxCalendarElement;

  /** Times that can be picked from the suggestions; all of them when empty. */
  @Prop() allowedIntervals = '';

  /** The chosen day, written as `format` says. */
  @Prop({ mutable: true }) date?: string;

  /** Days that cannot be chosen, with commas between them. */
  @Prop() disabledDates?: DateList;

  @Prop() disableHolidays: boolean;
  @Prop() disableWeekends: boolean;

  /** A day waits until it is applied. */
  @Prop() displayCalendarButtons: boolean;

  /** The only days that can be chosen, with commas between them. */
  @Prop() enabledDates?: DateList;

  @Prop() endInterval = '';

  /** How all dates are written. */
  @Prop() format = 'dd-MM-yyyy';

  @Prop() maxdate?: string;
  @Prop() mindate?: string;

  /** Asks for a time too. */
  @Prop() showTime: boolean;

  @Prop() startInterval = '';

  /** Minutes between the suggested times, or "none". */
  @Prop() timeInterval?: number | string;

  /** The chosen day with the chosen time. */
  @Prop({ mutable: true }) value?: string;

  @State() day?: CalendarDay;
  @State() month: CalendarMonth;
  /**
   * Text as the time field gives it, so it may be unfinished; `encodeDate` uses it only once it is
   * a clock time.
   */
  @State() time = '';

  @Event() voxCalendarSelect: EventEmitter<CalendarSelectDetail | undefined>;
  @Event() voxChange: EventEmitter<string | undefined>;
  @Event() voxFocus: EventEmitter<void>;
  @Event() voxBlur: EventEmitter<void>;

  @Method()
  async focusComponent(): Promise<void> {
    await this.previousButton?.focusComponent();
  }

  /** Whether a press that began in the calendar still lasts. */
  @Method()
  async isMouseDown(): Promise<boolean> {
    return this.isPointerPressed;
  }

  @Method()
  async isKeyDown(): Promise<boolean> {
    return this.isKeyPressed;
  }

  /** Back to the day of its attribute. */
  @Method()
  async reset(): Promise<void> {
    // Picking a day changes the property and not the attribute, so the attribute still holds the
    // text the page gave it.
    this.date = this.host.getAttribute('date') ?? undefined;
    // Needed when the property already had this text: the watcher then stays silent, while the
    // month or the time may have moved on.
    this.takeDate();
  }

  @Watch('date')
  @Watch('format')
  takeDate() {
    this.updateDate();
    // Capital M is the month and does not match: "dd-MM-yyyy" leaves the time empty, while
    // "dd-MM-yyyy HH:mm" with 14:30 in it gives "14:30".
    this.time = this.day && /[Hhm]/.test(this.format) ? formatDate(this.day.dateObject, 'HH:mm') : '';
    this.encodeDate();
  }

  @Watch('disabledDates')
  @Watch('enabledDates')
  updateDate() {
    const date = toValidDate(this.date, this.format);
    this.day = date && new CalendarDay(date);
    this.month = new CalendarMonth(this.day?.dateObject ?? getDefaultDate(this.rules));
  }

  componentWillLoad() {
    if (this.enabledDates && this.disabledDates) {
      console.error('vox-calendar: setting enabled-dates and disabled-dates together is not possible');
    }
    // Stencil does not call watchers for the first values, so the first reading happens here.
    this.takeDate();
  }

  @Listen('voxLocaleChange', { target: 'window' })
  onLocaleChange() {
    // A new object for the same month makes Stencil render again, now with the texts of the new
    // language.
    this.showMonth(0);
  }

  /** A phone that is turned may be wide enough for a card. */
  @Listen('resize', { target: 'window', passive: true })
  onResize() {
    // `render` asks for the width itself and no state follows it, so a resize alone would not
    // bring a new render.
    forceUpdate(this.host);
  }

  @Listen('mouseup', { target: 'document' })
  onMouseUp() {
    // Heard on the document because the button may be released outside the calendar, which would
    // otherwise leave the flag set.
    this.isPointerPressed = false;
  }

  @Listen('keyup', { target: 'document' })
  onKeyUp() {
    this.isKeyPressed = false;
  }

  @Listen('mousedown')
  onMouseDown() {
    this.isPointerPressed = true;
  }

  @Listen('keydown')
  onKeyDown() {
    this.isKeyPressed = true;
  }

  /**
   * Parses the limits and lists anew at each reading, so `render` reads it once and hands the same
   * rules to all days.
   */
  private get rules(): DayRules {
    const { disableHolidays, disableWeekends, format } = this;
    return {
      minimum: toValidDate(this.mindate, format),
      maximum: toValidDate(this.maxdate, format),
      enabled: readDateList(this.enabledDates, format),
      disabled: readDateList(this.disabledDates, format),
      disableHolidays,
      disableWeekends,
    };
  }

  private showMonth(difference: number) {
    const { number, year } = this.month;
    this.month = new CalendarMonth(toDate(year, number + difference, 1));
  }

  /** Another day keeps the time of the chosen one. */
  private withTime(day: CalendarDay): CalendarDay {
    // Without this, picking another day would lose the time: with 14:30 chosen, each day in the
    // grid carries 14:30 and `selectDay` writes that day into `date`.
    if (!this.showTime || !this.day) return day;
    const date = new Date(day.dateObject);
    date.setHours(this.day.dateObject.getHours(), this.day.dateObject.getMinutes());
    return new CalendarDay(date);
  }

  private encodeDate() {
    // With no day there is nothing to combine the time with, and `value` stays as it was.
    if (!this.day) return;
    const date = new Date(this.day.dateObject);
    const { hour, minute } = splitTime(this.time);
    if (this.showTime && hour && isClockTime(this.time)) {
      date.setHours(Number(hour), minute ? Number(minute) : date.getMinutes());
    }
    this.value = formatDate(date, this.format);
  }

  private selectDay(event: Event, day: CalendarDay) {
    event.stopPropagation();
    // Enter on a day calls this on keydown and again through the click the browser makes of it;
    // the second call ends here.
    if (this.day?.isEqualTo(day)) return;
    // Writing `date` runs `takeDate` at once, which replaces the time by the one in the new text,
    // or empties it when `format` has no hours or minutes. The typed time is therefore kept aside,
    // put back and encoded again.
    const { time } = this;
    this.date = formatDate(day.dateObject, this.format);
    this.time = time;
    this.encodeDate();
    this.voxCalendarSelect.emit();
    if (!this.displayCalendarButtons) this.voxChange.emit(this.value);
  }

  private onTimeChange = ({ detail }: CustomEvent<string>) => {
    this.time = detail;
    this.encodeDate();
  };

  private apply = () => {
    if (this.showTime && !isClockTime(this.time)) {
      // Until the time is a clock time neither event goes out; the time field is asked to validate
      // itself instead.
      void this.timeInput?.validate(true);
      return;
    }
    this.encodeDate();
    this.voxCalendarSelect.emit({ type: CalendarSelectType.Apply, date: this.date || undefined });
    this.voxChange.emit(this.value);
  };

  private cancel = () => {
    // Returns to the month of `date` after browsing and drops a typed time that `date` does not
    // hold.
    this.takeDate();
    this.voxCalendarSelect.emit({ type: CalendarSelectType.Cancel });
  };

  private onFocusOut = async () => {
    // Focus leaves one element before it reaches the next, so the check waits; moving between two
    // days is then no blur.
    await timeoutAsync();
    if (!this.host.matches(':focus-within')) this.voxBlur.emit();
  };

  private renderNavigation(direction: 'previous' | 'next') {
    const isNext = direction === 'next';
    return (
      <vox-button
        aria-label={`${direction} month`}
        aspectSquare
        inputAria={{ label: localeService.t(`voxCalendar.${direction}MonthLabel`) }}
        overhang="vertical"
        preset="loud"
        size="sm"
        variant="text"
        ref={(element) => {
          if (!isNext) this.previousButton = element;
        }}
        onVoxClick={() => this.showMonth(isNext ? 1 : -1)}
      >
        <vox-icon name={isNext ? 'angle-right' : 'angle-left'} library="fa-regular" size={5} />
      </vox-button>
    );
  }

  private renderDay(day: CalendarDay, rules: DayRules) {
    const isEnabled = isEnabledDay(day, rules);
    const isSelected = Boolean(this.day?.isEqualTo(day));
    return (
      <button
        type="button"
        aria-current={day.isToday ? 'date' : undefined}
        aria-label={formatDate(day.dateObject, 'dd MMMM yyyy')}
        aria-pressed={String(isSelected)}
        class={generateCssClasses('vox-calendar__day', {
          disabled: !isEnabled,
          selected: isSelected,
          today: day.isToday,
        })}
        disabled={!isEnabled}
        onClick={(event) => this.selectDay(event, day)}
        // Around the calendar Enter means more than this day.
        onKeyDown={(event) => event.key === 'Enter' && this.selectDay(event, day)}
      >
        {day.date}
      </button>
    );
  }

  private renderTime() {
    // As a number "none" would become NaN, so the time field gets no interval then.
    const hasSuggestions = this.timeInterval !== undefined && this.timeInterval !== 'none';
    return (
      <div
        class="vox-calendar__time"
        onClick={(event) => event.stopPropagation()}
        onKeyDown={(event) => {
          // Enter in the time part applies only when there are buttons to apply with; other keys
          // pass on untouched.
          if (event.key !== 'Enter' || !this.displayCalendarButtons) return;
          event.stopPropagation();
          this.apply();
        }}
      >
        <vox-input-time
          allowedIntervals={this.allowedIntervals}
          endInterval={this.endInterval}
          interval={hasSuggestions ? Number(this.timeInterval) : undefined}
          label={localeService.t('voxCalendar.time')}
          startInterval={this.startInterval}
          value={this.time}
          ref={(element) => {
            this.timeInput = element;
          }}
          onVoxInputTimeChange={this.onTimeChange}
        />
      </div>
    );
  }

  /**
   * The key of each cell holds its month, so another month gets new cells instead of reusing the
   * buttons of the old one. Places in the grid without a day stay empty.
   */
  render() {
    const { month, rules } = this;
    const stop = (event: Event) => event.stopPropagation();
    return (
      <div
        class={generateCssClasses('vox-calendar', { mobile: isMobileViewport() })}
        onFocusin={() => this.voxFocus.emit()}
        onFocusout={this.onFocusOut}
        // Its buttons tell of themselves too; outside, the calendar speaks for them.
        {...{ onVoxFocus: stop, onVoxBlur: stop }}
      >
        <div class="vox-calendar__header">
          <h2
            aria-label={`current month ${month.name}, ${month.year}`}
            aria-live="polite"
            class="vox-calendar__title"
          >
            {`${capitalize(month.name)} ${month.year}`}
          </h2>
          {this.renderNavigation('previous')}
          {this.renderNavigation('next')}
        </div>
        <div class="vox-calendar__grid">
          {getWeekdays(month).map((name) => (
            <span key={name} class="vox-calendar__weekday">
              {capitalize(name)}
            </span>
          ))}
          {getMonthDaysGrid(month).map((day, index) => (
            <div key={`${month.year}-${month.number}-${index}`} class="vox-calendar__cell">
              {day && this.renderDay(this.withTime(day), rules)}
            </div>
          ))}
        </div>
        {this.showTime && this.renderTime()}
        {this.displayCalendarButtons && (
          <div class="vox-calendar__buttons">
            <vox-button variant="outlined" preset="neutral" onVoxClick={this.cancel}>
              {localeService.t('common.cancel')}
            </vox-button>
            <vox-button onVoxClick={this.apply}>{localeService.t('common.apply')}</vox-button>
          </div>
        )}
      </div>
    );
  }
}
