import {
  type Aanbieding,
  AanbiedingTypeNaam,
  MogelijkeActieAanbieding as Actie,
} from '../records/aanbieding';

const has = ({ acties }: Aanbieding, ...asked: Actie[]) => asked.every((actie) => acties.includes(actie));

const isAccepterenActieVereist = (aanbieding: Aanbieding) =>
  has(aanbieding, Actie.WEIGEREN, Actie.ACCEPTEREN);

const isAanwezigheidActieVereist = (aanbieding: Aanbieding) =>
  aanbieding.bezichtiging?.aanwezigheid === null &&
  has(aanbieding, Actie.AANWEZIGHEID_BIJ_BEZICHTIGING_AANGEVEN, Actie.AFWEZIGHEID_BIJ_BEZICHTIGING_AANGEVEN);

const isInteresseActieVereist = (aanbieding: Aanbieding) =>
  has(aanbieding, Actie.DESINTERESSE_TONEN, Actie.INTERESSE_TONEN);

const kanPositiefReageren = (aanbieding: Aanbieding) =>
  has(aanbieding, Actie.INTERESSE_TONEN) || has(aanbieding, Actie.ACCEPTEREN);

const kanDesinteresseTonen = (aanbieding: Aanbieding) => has(aanbieding, Actie.DESINTERESSE_TONEN);

const aanbiedingenActies = {
  isAccepterenActieVereist,
  isAanwezigheidActieVereist,
  isInteresseActieVereist,
  kanPositiefReageren,
  kanDesinteresseTonen,
  kanNegatiefReageren: (aanbieding: Aanbieding) =>
    kanDesinteresseTonen(aanbieding) || has(aanbieding, Actie.WEIGEREN),
  magAccepteren: (aanbieding: Aanbieding) =>
    aanbieding.type.naam !== AanbiedingTypeNaam.AANBIEDING || kanPositiefReageren(aanbieding),
  isActieVereist: (aanbieding: Aanbieding) =>
    isAccepterenActieVereist(aanbieding) ||
    isAanwezigheidActieVereist(aanbieding) ||
    isInteresseActieVereist(aanbieding),
  aanwezigheidKanNietMeerDoorgegevenWorden: (aanbieding: Aanbieding) =>
    !has(aanbieding, Actie.AANWEZIGHEID_BIJ_BEZICHTIGING_AANGEVEN) &&
    !has(aanbieding, Actie.AFWEZIGHEID_BIJ_BEZICHTIGING_AANGEVEN),
  kanRekeningGegevensOpgeven: (aanbieding: Aanbieding) => has(aanbieding, Actie.REKENING_GEGEVENS_OPGEVEN),
};

/** What an offer made asks of the home seeker, and what it still allows. */
export const useAanbiedingenActies = () => aanbiedingenActies;
