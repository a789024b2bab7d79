import { isOn } from '@/app/request/conversion';

/** Each is on or off, wherever it stands; the portal may write it as "1" and "0". */
const switches = new Set([
  'fullWidth',
  'isDefault',
  'isSatelliteLink',
  'loginRequired',
  'showPaper',
  'useMagicLink',
  'withIcons',
  'withSections',
]);

/**
 * An answer of the portal as it was meant. What an editor hid or emptied is null there, and a list that lost an entry
 * comes as a record with numbers for names.
 */
export const withoutGaps = <Value>(value: Value): Value => {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutGaps) as Value;
  // A loop, as this goes through all content at the start of the app.
  const record: Record<string, unknown> = {};
  let last = '';
  for (const name in value) {
    last = name;
    if (value[name] === null) continue;
    record[name] = switches.has(name) ? isOn(value[name]) : withoutGaps(value[name]);
  }
  // Numbers stand before all other names.
  return (/^\d+$/.test(last) ? Object.values(record) : record) as Value;
};
