/*
 * Tells about the viewing in a way that depends on the portal and the clock. With
 * gebruikKomtNaarBezichtiging on, PlannedViewing shows the stored answer and the choices until the
 * date has passed, and PastViewing looks back after that. With it off, there is only a text about
 * the date. Without a date nothing is shown at all.
 */
import { useTranslation } from 'react-i18next';
import { useHasPassed } from '@/app/hooks/useClock';
import { useAanbiedingenActies } from '@/housing/hooks/useAanbiedingenActies';
import { usePortalConfiguration } from '@/housing/hooks/usePortalConfiguration';
import { getStatusMeaning } from '@/housing/records/toewijzingStatus';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { Info, type InfoProps, useAanbiedingText } from './AanbiedingInfo';
import { BezichtigingActies } from './BezichtigingActies';

/**
 * No choice and a negative one are different texts: (false, null) gives
 * GeenKeusKomtNaarBezichtiging, while (true, false) gives KwamNaarBezichtigingKnopNegatief.
 */
const answerKey = (past: boolean, aanwezigheid: boolean | null) => {
  const verb = past ? 'Kwam' : 'Komt';
  if (aanwezigheid === null) return `GeenKeus${verb}NaarBezichtiging`;
  return `${verb}NaarBezichtigingKnop${aanwezigheid ? 'Positief' : 'Negatief'}`;
};

const PlannedViewing = ({ aanbieding, reactie }: InfoProps) => {
  const { t } = useTranslation();
  const write = useAanbiedingText({ aanbieding, reactie });
  const { aanwezigheidKanNietMeerDoorgegevenWorden } = useAanbiedingenActies();
  // While answers are open, both possible lines are rendered and only the one that matches the
  // stored answer is visible. Once closed, just the stored answer is listed, which for null is the
  // text for no choice.
  const isClosed = aanwezigheidKanNietMeerDoorgegevenWorden(aanbieding);
  // A missing value must become null: answerKey tests for null alone and would take undefined for
  // a negative answer.
  const aanwezigheid = aanbieding.bezichtiging?.aanwezigheid ?? null;
  return (
    <Info title={t('KomtNaarBezichtigingTitle')}>
      <SafeHtml html={write('KomtNaarBezichtigingContent')} />
      {/* Has its room before it is given, or the choices would move under the finger. */}
      <div className="viewing-answer">
        {(isClosed ? [aanwezigheid] : [true, false]).map((answer) => (
          <p key={String(answer)} style={{ visibility: answer === aanwezigheid ? 'visible' : 'hidden' }}>
            {t('aanbieding.mijnAntwoord')} {t(answerKey(false, answer))}
          </p>
        ))}
      </div>
      {!isClosed && <BezichtigingActies aanbieding={aanbieding} />}
      {isClosed && !aanwezigheid && aanbieding.reactie !== 1 && (
        <em>{t('KomtNaarBezichtigingNegativeClarification')}</em>
      )}
    </Info>
  );
};

const PastViewing = ({ aanbieding, reactie }: InfoProps) => {
  const { t } = useTranslation();
  const write = useAanbiedingText({ aanbieding, reactie });
  return (
    <Info title={t('KwamNaarBezichtigingTitle')}>
      <SafeHtml html={write('KwamNaarBezichtigingContent')} />
      <HtmlTranslation code={answerKey(true, aanbieding.bezichtiging?.aanwezigheid ?? null)} />
    </Info>
  );
};

/** When the dwelling can be seen, and whether the home seeker comes. */
export const Bezichtiging = ({ aanbieding, reactie }: InfoProps) => {
  const { t } = useTranslation();
  const text = useAanbiedingText({ aanbieding, reactie })('Bezichtigingsdatum-Uitleg');
  const { gebruikKomtNaarBezichtiging } = usePortalConfiguration();
  const { datum, uitersteReactiedatumAanwezigheid } = aanbieding.bezichtiging ?? {};
  // Called before the returns below, also without a date, to keep the order of hooks the same.
  const isOver = useHasPassed(datum);
  if (!datum) return null;
  if (gebruikKomtNaarBezichtiging) {
    // Without a deadline for answering nothing appears, not even the plain text that other portals
    // show.
    if (!uitersteReactiedatumAanwezigheid) return null;
    const Viewing = isOver ? PastViewing : PlannedViewing;
    return <Viewing aanbieding={aanbieding} reactie={reactie} />;
  }
  if (!text || !getStatusMeaning(aanbieding.toewijzing.status.code).isForSeveral) return null;
  return <Info title={t('Bezichtigingsdatum')} text={text} />;
};
