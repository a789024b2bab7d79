/**
 * Holds icons by the name they are asked for, either as finished SVG markup or as the name of
 * another icon. findIcon tells them apart by the first character: what starts with "<" is returned
 * as it is, and anything else is looked up in the material set. The markup is built here from the
 * width and height of the viewBox and one or more paths, in the colour of the text. Under the
 * even-odd rule a shape inside another in the same path becomes a hole, like the keyhole in the
 * shield.
 */
const draw = (size: string, ...paths: string[]) =>
  `<svg fill="currentColor" xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size}">${paths.map((d) => `<path fill-rule="evenodd" d="${d}"/>`).join('')}</svg>`;

/**
 * Used by both logos. It stays within the first 24 units, so the wide one has room for its bars
 * from 28 on.
 */
const house = 'M3 11 12 3l9 8-1.6 1.8L18 11.6V20a1 1 0 0 1-1 1h-3v-6h-4v6H7a1 1 0 0 1-1-1v-8.4l-1.4 1.2z';

/** Icons that no free set has: markup of our own, or the name of a material icon that says the same. */
export const drawnIcons: Record<string, string> = {
  'xmark-large': draw('24 24', 'm4 2 8 8 8-8 2 2-8 8 8 8-2 2-8-8-8 8-2-2 8-8-8-8z'),
  'angles-up-down': draw(
    '24 24',
    'm12 2 6 6-1.8 1.8L12 5.6 7.8 9.8 6 8zm0 20-6-6 1.8-1.8 4.2 4.2 4.2-4.2L18 16z',
  ),
  'shield-keyhole': draw(
    '24 24',
    'M12 1 3 4.6V11c0 5.6 3.8 10.2 9 12 5.2-1.8 9-6.4 9-12V4.6zm0 6.5a2.6 2.6 0 0 1 1.3 4.9l.8 4.1H9.9l.8-4.1A2.6 2.6 0 0 1 12 7.5z',
  ),
  'message-sms': draw(
    '24 24',
    'M4 2h16a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-6l-5 4v-4H4a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2zm3 6.5a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3zm5 0a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3zm5 0a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3z',
  ),
  'grid-dots': draw(
    '24 24',
    ...[4, 12, 20].flatMap((y) => [4, 12, 20].map((x) => `M${x - 2} ${y}a2 2 0 1 0 4 0 2 2 0 1 0-4 0z`)),
  ),
  'tavren-logo-small': draw('24 24', house),
  'tavren-logo': draw('72 24', house, 'M28 8h18v3H28zM28 14h32v3H28z'),
  track_trace_gereageerd: 'how_to_reg',
  track_trace_lijst_definitief: 'fact_check',
  track_trace_in_behandeling: 'pending_actions',
  track_trace_verhuurproces_gestart: 'real_estate_agent',
  track_trace_aangeboden: 'vpn_key',
  track_trace_nog_steeds_belangstelling: 'thumb_up',
  track_trace_geweigerd: 'thumb_down',
  track_trace_individuele_bezichtiging: 'person_search',
  track_trace_groepsbezichtiging: 'groups',
  track_trace_interessepeiling_loopt: 'poll',
  track_trace_geaccepteerd_door_kandidaat: 'check_circle',
  track_trace_geaccepteerd_door_corporatie: 'domain_verification',
  track_trace_contract_getekend: 'draw',
  track_trace_verkocht_onder_voorbehoud: 'gavel',
  track_trace_verkocht: 'sell',
};
