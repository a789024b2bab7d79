import { date, list, mapBoolean, type Reader, record, whenPresent } from '@/app/request/conversion';

export enum VoorrangType {
  URGENTIE = 'urgentie',
  KERNBINDING = 'kernbinding',
}

export interface Voorwaarde {
  type: string;
  waarde: string;
  isLocatie: boolean;
  voorwaarden: Voorwaarde[];
}

/** A priority scheme for one home seeker. */
export interface Voorrang {
  type: VoorrangType;
  startdatum?: Date | null;
  einddatum?: Date | null;
  reden?: { naam: string } | null;
  herstructureringsproject?: { naam: string } | null;
  woonduurdatum?: Date | null;
  minVerdieping?: { naam: string } | null;
  voorwaarden: Voorwaarde[];
}

const readVoorwaarden: Reader<Voorwaarde[]> = list(
  record<Voorwaarde>({ isLocatie: mapBoolean, voorwaarden: (sent) => readVoorwaarden(sent) }),
);

const readVoorrangen = list(
  record<Voorrang>({
    startdatum: whenPresent(date),
    einddatum: whenPresent(date),
    woonduurdatum: whenPresent(date),
    voorwaarden: readVoorwaarden,
  }),
);

/** The back end lists the schemes of a type; a home seeker has at most one. */
export const mapVoorrangenResponse = (sent: unknown): Voorrang | null => readVoorrangen(sent)[0] ?? null;
