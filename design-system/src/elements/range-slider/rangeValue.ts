import { readNumber } from '../../helpers/localeNumbers';

interface Range {
  min: number;
  max: number;
  multipleKnobs?: boolean;
}

/** Reads "1250", "[0, 2500]" or a list: at least one number, and two for a range. */
export const parseRangeValue = (value: unknown, { min, max, multipleKnobs }: Range): number[] => {
  const entries: unknown[] = Array.isArray(value)
    ? value
    : String(value ?? '')
        .replace(/[[\]"'\s]/g, '')
        .split(',');
  const numbers = entries.map((entry) => Number.parseFloat(String(entry))).filter(Number.isFinite);
  if (numbers.length === 0) numbers.push(min);
  if (multipleKnobs) return numbers.length === 1 ? [...numbers, max] : numbers;
  if (numbers.length > 1) {
    console.warn(
      `vox-range-slider received ${numbers.length} values ([${numbers}]), but property 'multiple-knobs' was false. Using just the first value.`,
    );
  }
  return numbers.slice(0, 1);
};

export const writeRangeValue = (numbers: number[], multipleKnobs?: boolean) =>
  multipleKnobs ? `[${numbers.join(', ')}]` : String(numbers[0]);

/** Reads what is typed above a knob. Where knobs stand on whole numbers, 1,500 is no fraction but a grouped number. */
export const parseTyped = (text: string, step: number) => {
  const isGrouped = Number.isInteger(step) && /^[1-9]\d{0,2}[.,]\d{3}$/.test(text);
  return Number(isGrouped ? text.replace(/\D/, '') : readNumber(text));
};

/** The nearest number that a knob can stand for. */
export const snapToStep = (number: number, { min, max, step }: { min: number; max: number; step: number }) =>
  withoutNoise(Math.round(Math.min(Math.max(number, min), max) / step) * step);

/** All knobs once one of them has moved: the others give way to it. */
export const moveKnob = (numbers: number[], moved: number, number: number) =>
  numbers.map((other, index) => {
    if (index === moved) return number;
    return index < moved ? Math.min(other, number) : Math.max(other, number);
  });

/** 0.1 + 0.2 is 0.3. */
export const withoutNoise = (number: number) => Number(number.toPrecision(12));
