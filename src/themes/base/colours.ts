/**
 * Calculates with colours of six hexadecimal digits: scales them in HSL, mixes them with white and
 * measures their contrast. Parsing goes through toRgb, which throws on any other notation, such as
 * "#fff". The function legible joins the parts, darkening with shade until contrast is high
 * enough.
 */
type Rgb = [red: number, green: number, blue: number];

const toRgb = (hex: string): Rgb => {
  const digits = /^#([0-9a-f]{6})$/i.exec(hex)?.[1];
  if (!digits) throw new Error(`"${hex}" is not a colour of six hexadecimal digits`);
  const value = Number.parseInt(digits, 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};

/**
 * Rounds but does not clamp, so parts must lie within 0 to 255. The padding keeps 11 as "0b".
 */
const toHex = (rgb: number[]) =>
  `#${rgb.map((part) => Math.round(part).toString(16).padStart(2, '0')).join('')}`;

/** Scales lightness and saturation (HSL), each up to its full value. */
export const shade = (hex: string, lightness: number, saturation: number) => {
  const [red, green, blue] = toRgb(hex).map((part) => part / 255) as Rgb;
  const max = Math.max(red, green, blue);
  const min = Math.min(red, green, blue);
  const range = max - min;
  const light = (max + min) / 2;
  // Greys have no range; without this case black and white would divide zero by zero.
  const saturated = range === 0 ? 0 : range / (1 - Math.abs(2 * light - 1));
  // The hue in sixths of the circle. Adding 6 before the remainder keeps reds that lean to blue
  // positive: #e3000b gives 5.95 instead of -0.05.
  const sector =
    range === 0
      ? 0
      : max === red
        ? ((green - blue) / range + 6) % 6
        : max === green
          ? (blue - red) / range + 2
          : (red - green) / range + 4;

  const newLight = Math.min(1, light * lightness);
  // The distance of the highest and lowest channel from the lightness. For shade('#e3000b', 0.7,
  // 0.55) it is 0.171 around 0.312, so the channels run from 0.140 to 0.483, or 24 to 7b.
  const reach = Math.min(1, saturated * saturation) * Math.min(newLight, 1 - newLight);
  const part = (offset: number) => {
    const k = (offset + sector * 2) % 12;
    return 255 * (newLight - reach * Math.max(-1, Math.min(k - 3, 9 - k, 1)));
  };
  return toHex([part(0), part(8), part(4)]);
};

/** The colour laid over white. */
export const tint = (hex: string, opacity: number) =>
  toHex(toRgb(hex).map((part) => 255 - (255 - part) * opacity));

export const translucent = (hex: string, opacity: number) => `rgba(${toRgb(hex).join(', ')}, ${opacity})`;

const luminance = (hex: string) => {
  const [red, green, blue] = toRgb(hex).map((part) => {
    const value = part / 255;
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
  }) as Rgb;
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
};

/** Contrast ratio by WCAG, 1 to 21. */
export const contrast = (one: string, other: string) => {
  // Sorting puts the darker one first, so the order of the arguments does not matter.
  const [dark, light] = [luminance(one), luminance(other)].sort((a, b) => a - b) as [number, number];
  return (light + 0.05) / (dark + 0.05);
};

/** The colour itself, or as much darker as text on this background needs. */
export const legible = (hex: string, background: string) => {
  let result = hex;
  // Each step shades the original colour, so neither factors nor rounding pile up. It can only
  // darken, which suits light backgrounds.
  for (let factor = 0.95; contrast(result, background) < 4.5 && factor > 0; factor -= 0.05) {
    result = shade(hex, factor, 1);
  }
  return result;
};
