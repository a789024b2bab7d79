/*
 * Derives the history of a reaction from its current state; no steps are stored. An active
 * reaction, or one without a closing date, has just its placing; otherwise the steps follow from
 * the refusal or the status and get dates counted from the closing date.
 */
import type { Reactie } from '../data/types';

interface Step {
  code: string;
  datum: string;
  /** The texts of later steps name the candidate concerned, or how many were asked. */
  positieAangebodenKandidaat?: number;
  aantalPeilingKandidaten?: number;
}

/**
 * A status that is missing here adds no steps after "Gereed voor toewijzing".
 */
const stepsTo: Record<string, string[]> = {
  Aangeboden: ['Aangeboden'],
  Interessepeiling: ['Interessepeiling gestart'],
  Groepsaanbieding: ['Groepsbezichtiging gestart'],
  Kandidaatvoorstel: ['Kandidaatvoorstel'],
  Geaccepteerd: ['Aangeboden', 'Kandidaat geïnteresseerd', 'Geaccepteerd'],
  'Huurcontract getekend': ['Aangeboden', 'Geaccepteerd', 'Geaccepteerd corporatie', 'Contract getekend'],
};

const DAY = 24 * 3600_000;

/** What happened since the reaction, oldest first. */
export const timelineOf = ({ datum, type, toewijzing, persoonlijkeAanbiedinggegevens }: Reactie): Step[] => {
  const placed = { code: 'Reactie geplaatst', datum };
  if (type === 'actief' || !toewijzing.sluitingsdatum) return [placed];

  const closed = Date.parse(toewijzing.sluitingsdatum);
  const codes = persoonlijkeAanbiedinggegevens.weigeringsReden
    ? ['Aangeboden', 'Geweigerd']
    : (stepsTo[toewijzing.status] ?? []);
  // The steps fall 1, 5, 9 and 13 days after closing: for "Geaccepteerd", "Aangeboden" comes on
  // day 5 and "Geaccepteerd" on day 13.
  return [
    placed,
    { code: 'Reactietermijn gesloten', datum: toewijzing.sluitingsdatum },
    ...['Gereed voor toewijzing', ...codes].map((code, index) => ({
      code,
      datum: new Date(closed + (index * 4 + 1) * DAY).toISOString(),
      positieAangebodenKandidaat: toewijzing.huidigeAanbieding?.reactie.positie ?? 1,
      aantalPeilingKandidaten: 5,
    })),
  ];
};
