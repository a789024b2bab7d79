/*
 * Shows the date field in the catalogue, in two groups: one with ways to enter and display a date,
 * one with its states. The entries are plain render functions, and the starting values are written
 * in the format of their field.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxInputDate } from '../../../react/elements';

const wide = { width: '100%', maxWidth: 400 };

export const stories: Stories = {
  Dates: () => (
    <>
      <VoxInputDate style={wide} label="Geboortedatum" required clearable />
      <VoxInputDate
        style={wide}
        label="Ingangsdatum"
        value="01-12-2024"
        visualFormatBlur="d MMMM yyyy"
        calendar="on-button"
        clearable
      />
      <VoxInputDate
        style={wide}
        label="Bezichtiging"
        value="14-05-2024 10:30"
        format="dd-MM-yyyy HH:mm"
        visualFormat="dd-MM-yyyy HH:mm"
        calendar="on-focus"
        interval={30}
      />
    </>
  ),
  // 01-12-2024 is a Sunday, so the field with `disableWeekends` fails. Its ref validates with
  // `true` to mark it as touched, so that the error can show without a visit first.
  States: () => (
    <>
      <VoxInputDate style={wide} label="Uitgeschakeld" value="01-12-2024" disabled calendar="on-button" />
      <VoxInputDate style={wide} label="Als tekst" value="01-12-2024" plaintext />
      <VoxInputDate
        style={wide}
        label="In het weekend"
        value="01-12-2024"
        disableWeekends
        ref={(input) => void input?.validate?.(true)}
      />
      <VoxInputDate style={wide} label="Direct bewaren" value="01-12-2024" instantSave />
    </>
  ),
};
