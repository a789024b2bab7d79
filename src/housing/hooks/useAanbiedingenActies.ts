import {
  type Aanbieding,
  AanbiedingTypeNaam,
  MogelijkeActieAanbieding as Actie,
} from '../records/aanbieding';

/** Each right stands alone: who may accept need not be able to refuse. */
const may = ({ acties }: Aanbieding, actie: Actie) => acties.includes(actie);

const kanPositiefReageren = (aanbieding: Aanbieding) =>
  may(aanbieding, Actie.INTERESSE_TONEN) || may(aanbieding, Actie.ACCEPTEREN);

/** Whether a yes shows interest. Who may accept as well does that, unless interest is what can be denied. */
const isInteresseActieVereist = (aanbieding: Aanbieding) =>
  may(aanbieding, Actie.INTERESSE_TONEN) &&
  (may(aanbieding, Actie.DESINTERESSE_TONEN) || !may(aanbieding, Actie.ACCEPTEREN));

const kanAanwezigheidAangeven = (aanbieding: Aanbieding, isComing: boolean) =>
  may(
    aanbieding,
    isComing ? Actie.AANWEZIGHEID_BIJ_BEZICHTIGING_AANGEVEN : Actie.AFWEZIGHEID_BIJ_BEZICHTIGING_AANGEVEN,
  );

const aanwezigheidKanNietMeerDoorgegevenWorden = (aanbieding: Aanbieding) =>
  ![true, false].some((isComing) => kanAanwezigheidAangeven(aanbieding, isComing));

const aanbiedingenActies = {
  isInteresseActieVereist,
  kanPositiefReageren,
  kanNegatiefReageren: (aanbieding: Aanbieding) =>
    may(aanbieding, Actie.DESINTERESSE_TONEN) || may(aanbieding, Actie.WEIGEREN),
  magAccepteren: (aanbieding: Aanbieding) =>
    aanbieding.type.naam !== AanbiedingTypeNaam.AANBIEDING || kanPositiefReageren(aanbieding),
  isActieVereist: (aanbieding: Aanbieding) =>
    kanPositiefReageren(aanbieding) ||
    (aanbieding.bezichtiging?.aanwezigheid === null && kanAanwezigheidAangeven(aanbieding, true)),
  kanAanwezigheidAangeven,
  aanwezigheidKanNietMeerDoorgegevenWorden,
  kanRekeningGegevensOpgeven: (aanbieding: Aanbieding) => may(aanbieding, Actie.REKENING_GEGEVENS_OPGEVEN),
};

/** What an offer made asks of the home seeker, and what it still allows. */
export const useAanbiedingenActies = () => aanbiedingenActies;
