import { dateWhenPresent, readFlags, type Sent } from './conversion';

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
  woonduurdatum?: string | null;
  minVerdieping?: { naam: string } | null;
  voorwaarden?: Voorwaarde[] | null;
}

const mapVoorwaarde = (voorwaarde: Sent<Voorwaarde>): Voorwaarde => ({
  ...readFlags(voorwaarde, 'isLocatie'),
  voorwaarden: voorwaarde.voorwaarden?.map(mapVoorwaarde),
});

/** The back end lists the schemes of a type; a home seeker has at most one. */
export const mapVoorrangenResponse = ([voorrang]: Sent<Voorrang>[]): Voorrang | null =>
  voorrang
    ? {
        ...voorrang,
        startdatum: dateWhenPresent(voorrang.startdatum),
        einddatum: dateWhenPresent(voorrang.einddatum),
        voorwaarden: voorrang.voorwaarden?.map(mapVoorwaarde),
      }
    : null;
