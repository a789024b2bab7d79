/*
 * Builds the reactions of home seekers to dwellings, and the offers made to one of them. Three
 * builders, for running, treated and past reactions, each start from the same basic reaction and
 * lay their own stage over it; createReacties joins their results and then adjusts two of them.
 * The offers are built separately from the same dwellings, so dates that both mention have to be
 * kept equal by hand. Each dwelling is looked up by a fixed id that must be present in the offers
 * passed in.
 */
import type { Calendar } from './calendar';
import { toewijzingOf } from './dwellings';
import type { Aanbieding, Offer, Reactie } from './types';

/**
 * Spread into a new object at each use, so that reactions do not share one set of personal
 * details.
 */
const noPersonalOffer = {
  neemtDeelAanHuidigeGroepsaanbieding: false,
  neemtDeelAanHuidigeInteressepeiling: false,
  peilingUitersteReactieDatum: null,
  peilingBezichtigingsdatum: null,
  weigeringsReden: null,
  aantalVoorgaandeKandidaten: null,
};

/**
 * Gives an active reaction that can still be withdrawn. inTreatment and past spread the result and
 * replace what differs for their stage.
 */
export const createReactie = (
  offer: Offer,
  portal: string,
  fields: Pick<Reactie, 'id' | 'zoekendeId' | 'datum' | 'positie' | 'motivatie'>,
): Reactie => {
  // The count below is raised on this very object, so the change shows wherever else the object is
  // held.
  const toewijzing = toewijzingOf(offer, portal);
  // Nobody comes after the last.
  if (toewijzing.aantalReacties !== null) {
    // A count of 5 with position 7 becomes 7, while a count of 12 stays 12. A count of null is
    // left alone, since it stands for no known number and not for zero.
    toewijzing.aantalReacties = Math.max(toewijzing.aantalReacties, fields.positie);
  }
  return {
    type: 'actief',
    positieIsDefinitief: false,
    positieWordtBerekend: false,
    kanVerwijderdWorden: true,
    toewijzing,
    persoonlijkeAanbiedinggegevens: { ...noPersonalOffer },
    ...fields,
  };
};

/**
 * What the builders share. The offers go by dwelling id, and the portal is the prefix that turns
 * the path of a picture into a full address.
 */
interface Sources {
  offers: Map<number, Offer>;
  calendar: Calendar;
  portal: string;
}

/** The offer made to the first candidate, or to the home seeker when `own`. */
const currentOffer = ({ day }: Calendar, own: boolean, positie: number, deadline: string | null) => ({
  reactie: { positie, datum: day(-24, '09:00'), meetdatum: day(-24, '09:00') },
  zoekende: { zoekendeVanReactie: own, inschrijfdatum: day(-3600) },
  uitersteReactieDatum: deadline,
  aantalKandidatenInPeiling: 5,
  huurcontractGetekendDatum: null as string | null,
  verantwoording: 'inschrijftijd',
});

/**
 * The index becomes the second digit of the hour, giving 10:15, 11:15 and so on, so a list can
 * hold at most ten dwellings. Positions run 3, 7, 11 and up, with 0 where the model is of the
 * random category.
 */
const active = (
  { offers, calendar, portal }: Sources,
  zoekendeId: number,
  firstId: number,
  woningIds: number[],
) =>
  woningIds.map((woningId, index) => {
    const offer = offers.get(woningId)!;
    return createReactie(offer, portal, {
      id: firstId + index,
      zoekendeId,
      datum: calendar.day(-1, `1${index}:15`),
      positie: offer.model.categorie.code === 'random' ? 0 : 3 + index * 4,
      motivatie: null,
    });
  });

/**
 * Gives six reactions, one for each stage of allocation, with ids from firstId up to firstId + 5.
 * With hasOffers false the dwellings and stages are the same, but the home seeker takes no part in
 * the poll or group offer and the current offer is somebody else's.
 */
const inTreatment = (
  { offers, calendar, portal }: Sources,
  zoekendeId: number,
  firstId: number,
  hasOffers: boolean,
) => {
  const { day } = calendar;
  // createAanbieding uses the same day and time as its default for dwellings 603, 604 and 605, so
  // change both together.
  const deadline = day(5, '17:00');
  // The order counts: the index sets the id, the minute of the date, the position and whether the
  // reaction can be withdrawn.
  const stages = [
    { woningId: 601, status: 'In toewijzing' },
    { woningId: 603, status: 'Aangeboden', own: hasOffers },
    {
      woningId: 605,
      status: 'Interessepeiling',
      personal: {
        neemtDeelAanHuidigeInteressepeiling: hasOffers,
        peilingUitersteReactieDatum: deadline,
        aantalVoorgaandeKandidaten: 0,
      },
    },
    {
      woningId: 604,
      status: 'Groepsaanbieding',
      personal: {
        neemtDeelAanHuidigeGroepsaanbieding: hasOffers,
        peilingUitersteReactieDatum: deadline,
        peilingBezichtigingsdatum: day(3, '14:00'),
        aantalVoorgaandeKandidaten: 0,
      },
    },
    { woningId: 602, status: 'Geaccepteerd' },
    { woningId: 606, status: 'Kandidaatvoorstel' },
  ];
  return stages.map(({ woningId, status, own = false, personal }, index): Reactie => {
    // An own offer puts the home seeker first; otherwise the positions run from 2 for the first
    // stage to 7 for the sixth.
    const reactie = createReactie(offers.get(woningId)!, portal, {
      id: firstId + index,
      zoekendeId,
      datum: day(-25, `10:${10 + index}`),
      positie: own ? 1 : 2 + index,
      motivatie: null,
    });
    // Spreading the allocation keeps the count raised by createReactie. The personal details of a
    // stage come last, so that their values win: the poll at index 2 would have 3 candidates
    // ahead, but its own 0 replaces that.
    return {
      ...reactie,
      type: 'inbehandeling',
      positieIsDefinitief: true,
      kanVerwijderdWorden: index === 0,
      toewijzing: {
        ...reactie.toewijzing,
        status,
        volgordeBepaaldOp: day(-20, '06:00'),
        huidigeAanbieding:
          status === 'In toewijzing' ? null : currentOffer(calendar, own, own ? 1 : 2, deadline),
      },
      persoonlijkeAanbiedinggegevens: {
        ...noPersonalOffer,
        aantalVoorgaandeKandidaten: own ? 0 : 1 + index,
        ...personal,
      },
    };
  });
};

/**
 * Needs dwellings 701 up to and including 760, and takes sixty ids in a row from firstId.
 */
const past = ({ offers, calendar, portal }: Sources, zoekendeId: number, firstId: number) =>
  Array.from({ length: 60 }, (_, index): Reactie => {
    const offer = offers.get(701 + index)!;
    // A negative offset: -50 for the first, then 12 days further back each time. The other dates
    // are counted from it, and even the latest, a contract 30 days after closing, falls at day -20
    // for the first.
    const closed = -(50 + index * 12);
    const isCancelled = index === 2;
    const isRefused = index === 4;
    // True for indexes 6, 19, 32, 45 and 58, so it never coincides with the cancelled or the
    // refused one.
    const isPassedOver = index % 13 === 6;
    // As 7 and 40 have no common factor, the first forty reactions get each position from 1 to 40
    // once, after which the series repeats. Index 6 gives 42, remainder 2, position 3.
    const reactie = createReactie(offer, portal, {
      id: firstId + index,
      zoekendeId,
      datum: calendar.day(closed - 5, '19:30'),
      positie: 1 + ((index * 7) % 40),
      motivatie: null,
    });
    // Cancelled and passed-over dwellings have no current offer. In the others, including the
    // refused one, the contract went to another candidate, hence own is false.
    return {
      ...reactie,
      type: 'historisch',
      positieIsDefinitief: true,
      kanVerwijderdWorden: false,
      toewijzing: {
        ...reactie.toewijzing,
        status: isCancelled ? 'Geannuleerd' : isPassedOver ? 'In toewijzing' : 'Huurcontract getekend',
        volgordeBepaaldOp: calendar.day(closed + 1, '06:00'),
        annuleerDatum: isCancelled ? calendar.day(closed + 9, '11:00') : null,
        annuleerReden: isCancelled ? 'De woning wordt gerenoveerd' : null,
        huidigeAanbieding:
          isCancelled || isPassedOver
            ? null
            : {
                ...currentOffer(calendar, false, 1 + (index % 5), null),
                huurcontractGetekendDatum: calendar.day(closed + 30, '10:00'),
              },
      },
      persoonlijkeAanbiedinggegevens: {
        ...noPersonalOffer,
        weigeringsReden: isRefused ? 'De woning is te klein' : null,
      },
    };
  });

export const createReacties = (sources: Sources): Reactie[] => {
  // The id blocks must not overlap, because byId keeps only the last record with a given id. The
  // longest, from past, run from 5021 to 5080 and from 5221 to 5280.
  const reacties = [
    ...active(sources, 7, 5001, [120, 121, 122]),
    ...inTreatment(sources, 7, 5011, true),
    ...past(sources, 7, 5021),
    ...active(sources, 10, 5101, [123, 124, 125, 126, 127]),
    ...active(sources, 11, 5111, [128, 129]),
    ...active(sources, 17, 5201, [120, 121, 122]),
    ...inTreatment(sources, 17, 5211, false),
    ...past(sources, 17, 5221),
  ];
  // Merges into the reaction in the list itself, one level deep: a new toewijzing would replace
  // the old one whole. An id that is not in the list throws.
  const change = (id: number, fields: Partial<Reactie>) =>
    Object.assign(reacties.find((reactie) => reactie.id === id)!, fields);
  // Still open, but it can no longer be withdrawn.
  change(5003, { kanVerwijderdWorden: false });
  // Dwelling 121 for home seeker 17. The count of reactions keeps the value it got from the
  // earlier position.
  change(5202, { positie: 0, positieWordtBerekend: true });
  return reacties;
};

export const createAanbiedingen = ({ offers, calendar, portal }: Sources): Aanbieding[] => {
  const { day } = calendar;
  // The particulars replace whole members at the top level. The current tenant is a parameter of
  // its own because it lies deeper, inside the dwelling of the allocation.
  const createAanbieding = (
    id: number,
    woningId: number,
    typeNaam: string,
    status: string,
    acties: string[],
    particulars: Partial<Aanbieding> = {},
    huidigeHuurder: object | null = null,
  ): Aanbieding => {
    const offer = offers.get(woningId)!;
    // Status is not taken from here: the offer shows the code passed by the caller.
    const {
      id: toewijzingId,
      nummer,
      model,
      procesUitleg,
      contactgegevens,
      woning,
    } = toewijzingOf(offer, portal);
    return {
      id,
      zoekendeId: 7,
      geweigerd: false,
      type: { naam: typeNaam },
      acties,
      reactie: 0,
      positie: 1,
      uitersteReactiedatum: day(5, '17:00'),
      intakeDatum: null,
      gegevensGecontroleerd: true,
      peiling: { aantalKandidaten: 5 },
      bezichtiging: null,
      toewijzing: {
        id: toewijzingId,
        nummer,
        status: { code: status },
        model,
        procesUitleg,
        contactgegevens,
        woning: {
          id: woningId,
          type: woning.type,
          adres: woning.adres,
          plaats: { naam: offer.city.name },
          wijk: { naam: offer.quarter.name },
          afbeeldingen: offer.pictures.map(({ uri, label }) => ({
            label,
            type: 'foto',
            locatie: `${portal}${uri}`,
          })),
          verhuurder: { naam: offer.corporation.name },
          corporatie: { naam: offer.corporation.name },
          beschikbaarPerDatum: offer.availableFromDate,
          huidigeHuurder,
        },
      },
      ...particulars,
    };
  };

  // Between them these show a plain offer, a group offer with a viewing still to be answered, a
  // poll, and an offer that has been answered and leaves no actions. Their dates fit together:
  // presence must be confirmed at day 2, before the viewing at day 3 and the deadline at day 5.
  return [
    createAanbieding(
      801,
      603,
      'aanbieding',
      'Aangeboden',
      ['weigeren', 'accepteren', 'rekeningGegevensOpgeven'],
      { intakeDatum: day(8, '10:30') },
    ),
    createAanbieding(
      802,
      604,
      'groepsaanbieding',
      'Groepsaanbieding',
      [
        'desinteresseTonen',
        'interesseTonen',
        'aanwezigheidBijBezichtigingAangeven',
        'afwezigheidBijBezichtigingAangeven',
      ],
      {
        bezichtiging: {
          datum: day(3, '14:00'),
          uitersteReactiedatumAanwezigheid: day(2, '12:00'),
          aanwezigheid: null,
          bezichtigingsTypeCode: 'bezichtigingMetHuidigeHuurder',
        },
      },
    ),
    createAanbieding(803, 605, 'interessepeiling', 'Interessepeiling', [
      'desinteresseTonen',
      'interesseTonen',
    ]),
    createAanbieding(
      804,
      607,
      'aanbieding',
      'Interesse',
      [],
      {
        uitersteReactiedatum: day(-1, '17:00'),
        reactie: 1,
        gegevensGecontroleerd: false,
        bezichtiging: {
          datum: day(-3, '14:00'),
          uitersteReactiedatumAanwezigheid: day(-4, '12:00'),
          aanwezigheid: '1',
          bezichtigingsTypeCode: 'bezichtigingMetHuidigeHuurder',
        },
      },
      {
        naam: 'Familie De Boer',
        telefoonnummer: '0611111111',
        emailadres: 'huurder@example.org',
        opmerking: 'Bel liever na zes uur.',
        vertrekdatum: day(25),
      },
    ),
  ];
};
