/*
 * Shows the calendar in the catalogue, under a title for each example: with a chosen day, without
 * holidays and weekends, with a time to apply, and with nothing chosen.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxCalendar } from '../../../react/elements';

const wide = { width: '100%' };

export const stories: Stories = {
  'A day': () => <VoxCalendar style={wide} date="14-05-2024" mindate="03-05-2024" />,
  'Working days only': () => <VoxCalendar style={wide} date="23-12-2024" disableHolidays disableWeekends />,
  'A day and a time': () => (
    <VoxCalendar
      style={wide}
      date="14-05-2024 10:30"
      format="dd-MM-yyyy HH:mm"
      showTime
      timeInterval={30}
      displayCalendarButtons
    />
  ),
  Today: () => <VoxCalendar style={wide} />,
};
