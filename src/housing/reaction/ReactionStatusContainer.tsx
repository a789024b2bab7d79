/*
 * Sets out the state of a reaction as columns of a label and a value. First comes the user's own
 * position, if there is one or if the model is a draw; what follows depends on the type of the
 * reaction. An active one shows its closing date, one in treatment shows who has the offer and how
 * many candidates go before, and the rest show how it ended. The blocks take the same reaction and
 * keep no state; several return null if their fact is missing, so the row can be shorter.
 */
import { memo, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useFormatDate } from '@/app/text/useFormatDate';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { RemainingTimeBadge } from '../dwelling-card/RemainingTimeBadge';
import { ModelCategorieCode } from '../records/advertentie';
import { type Reactie, ReactionType } from '../records/reactie';
import { ToewijzingStatusCode } from '../records/toewijzingStatus';
import { getAantalKandidatenVoorMij } from './getAantalKandidatenVoorMij';
import { isOwnAanbieding } from './reactieTexts';
import { useTranslationByReactie } from './useReactieStatusTexts';
import './ReactionStatusContainer.css';

interface BlockProps {
  reaction: Reactie;
}

const Column = ({ label, children }: { label: ReactNode; children?: ReactNode }) => (
  <div className="reaction-status__column">
    <div className="vox-caption reaction-status__label">{label}</div>
    {children}
  </div>
);

/**
 * A model without a category counts as not random.
 */
const isRandom = ({ toewijzing }: Reactie) => toewijzing.model.categorie?.code === ModelCategorieCode.RANDOM;

const MyPosition = ({ reaction }: BlockProps) => {
  const { t } = useTranslation();
  const { type, positie, positieIsDefinitief, toewijzing } = reaction;
  // For an active reaction in a draw a fixed text takes the place of the number, even if positie
  // is filled.
  if (type === ReactionType.ACTIVE && isRandom(reaction)) {
    return (
      <Column label={t('reactionPage.positieLabel.random')}>
        <div className="vox-caption">{t('reactionPage.positieValue.random')}</div>
      </Column>
    );
  }
  // With position 3 and 12 reactions this reads 3, the word for "of", and 12. A count of 0 drops
  // the second half. A random reaction that is no longer active can get here without a position;
  // the null then keeps a 0 from being printed.
  return (
    <Column label={t(positieIsDefinitief ? 'myposition-definitief' : 'myposition-voorlopig')}>
      <div>
        <strong>{positie || null}</strong>
        {!!toewijzing.aantalReacties && (
          <span className="vox-caption">
            {' '}
            {t('of')} {toewijzing.aantalReacties}
          </span>
        )}
      </div>
    </Column>
  );
};

const ClosingDate = ({ reaction: { toewijzing } }: BlockProps) => {
  const { t } = useTranslation();
  const formatDate = useFormatDate();
  const { sluitingsdatum } = toewijzing;
  // The whole column goes, so that its label does not stand there without a date.
  if (!sluitingsdatum) return null;
  return (
    <Column
      label={
        <span className="reaction-status__line">
          {t('reactie-item-label-sluitingsdatum')}
          <RemainingTimeBadge closingDate={sluitingsdatum} />
        </span>
      }
    >
      <div className="vox-caption">
        {formatDate(sluitingsdatum, {
          weekday: 'short',
          year: 'numeric',
          month: 'numeric',
          day: 'numeric',
          hour: 'numeric',
          minute: 'numeric',
        })}
      </div>
    </Column>
  );
};

/**
 * The first match wins: an interest poll goes before a group viewing, and both go before an offer
 * to the user alone. Only that last key has the allocation status in it, so each status can have
 * its own text; OfferedTo lists the general key after it.
 */
const getOfferedToKey = (reactie: Reactie) => {
  const own = reactie.persoonlijkeAanbiedinggegevens;
  if (own.neemtDeelAanHuidigeInteressepeiling) return 'kandidaat-in-interessepeiling';
  if (own.neemtDeelAanHuidigeGroepsaanbieding) return 'kandidaat-in-groepsbezichtiging';
  return isOwnAanbieding(reactie)
    ? `kandidaat-in-1op1aanbieding-${reactie.toewijzing.status}`
    : 'kandidaat-positie';
};

const OfferedTo = ({ reaction }: BlockProps) => {
  const { t } = useTranslation();
  const translate = useTranslationByReactie(reaction);
  // Looks at the position of the candidate who has the current offer, not at the user's own.
  if (!reaction.toewijzing.huidigeAanbieding?.reactie.positie) return null;
  return (
    <Column label={t('reactie-item-label-aangeboden-aan')}>
      <SafeHtml html={translate([getOfferedToKey(reaction), 'kandidaat-positie'])} className="vox-bold" />
    </Column>
  );
};

const PrecedingCandidates = ({ reaction }: BlockProps) => {
  const { t } = useTranslation();
  const candidates = getAantalKandidatenVoorMij(reaction);
  return candidates && <Column label={t('reactie-item-label-kandidaten-voor-mij')}>{candidates}</Column>;
};

const RentedTo = ({ reaction: { toewijzing } }: BlockProps) => {
  const { t } = useTranslation();
  const position = toewijzing.huidigeAanbieding?.reactie.positie;
  if (!position) return null;
  return (
    <Column label={t('reactie-item-label-verhuurd-aan')}>
      <strong>{t('kandidaat-positie', { reactiepositieHuidigeAanbieding: position })}</strong>
    </Column>
  );
};

const Cancellation = ({ reaction: { toewijzing } }: BlockProps) => {
  const { t } = useTranslation();
  return (
    <Column label={t('reactie-item-label-reden-annulering')}>
      <div className="vox-caption">{String(toewijzing.annuleerReden)}</div>
    </Column>
  );
};

/**
 * Chooses by how far the allocation got after the user refused. A signed contract goes first,
 * since a current offer may still be filled then and would otherwise be shown as merely offered.
 * Without either, the text for the status is the label of a column that has no value, and an empty
 * text gives no column.
 */
const StatusNaWeigeren = ({ reaction }: BlockProps) => {
  const translate = useTranslationByReactie(reaction);
  const { status, huidigeAanbieding } = reaction.toewijzing;
  if (status === ToewijzingStatusCode.HUURCONTRACT_GETEKEND) return <RentedTo reaction={reaction} />;
  if (huidigeAanbieding?.reactie.positie) return <OfferedTo reaction={reaction} />;
  const text = translate(`reactiestatus-historisch-${status}`);
  return text && <Column label={<SafeHtml html={text} />} />;
};

const HistoricalBlock = ({ reaction }: BlockProps) => {
  // A refusal outranks a cancellation: with both reasons filled, the one for the cancellation is
  // not shown in this block.
  if (reaction.persoonlijkeAanbiedinggegevens.weigeringsReden)
    return <StatusNaWeigeren reaction={reaction} />;
  return reaction.toewijzing.annuleerReden ? (
    <Cancellation reaction={reaction} />
  ) : (
    <RentedTo reaction={reaction} />
  );
};

const ReactionStatusContent = ({ reaction }: BlockProps) => {
  switch (reaction.type) {
    case ReactionType.ACTIVE:
      return <ClosingDate reaction={reaction} />;
    case ReactionType.IN_TREATMENT:
      return (
        <>
          <OfferedTo reaction={reaction} />
          <PrecedingCandidates reaction={reaction} />
        </>
      );
    // Takes every type but the two above, so a type added to ReactionType later would be shown as
    // historical until it gets its own case.
    default:
      return <HistoricalBlock reaction={reaction} />;
  }
};

/** Where a reaction stands, in a row of facts. */
export const ReactionStatusContainer = memo(({ reaction }: BlockProps) => (
  <div className="reaction-status">
    {(!!reaction.positie || isRandom(reaction)) && <MyPosition reaction={reaction} />}
    <ReactionStatusContent reaction={reaction} />
  </div>
));
