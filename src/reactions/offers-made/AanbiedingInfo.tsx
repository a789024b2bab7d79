/*
 * Writes the pieces of text that explain an offer: its state, the viewing, the intake, the present
 * tenant and the check of the details. Most keys are put together from the kind of offer, the
 * status and the category of the dwelling, so the translations decide which pieces exist. One hook
 * fills in the facts, and `Info` gives the pieces their common shape. A piece with nothing to say
 * is left out, heading included.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useHasPassed } from '@/app/hooks/useClock';
import { asMarkup } from '@/app/text/asMarkup';
import { writeOnlyKnown } from '@/app/text/writeOnlyKnown';
import { ProgressArrows } from '@/housing/dwelling-card/ProgressArrows';
import { useAanbiedingenActies } from '@/housing/hooks/useAanbiedingenActies';
import { useShowTrackAndTrace } from '@/housing/hooks/usePortalConfiguration';
import type { Aanbieding } from '@/housing/records/aanbieding';
import type { Offer } from '@/housing/records/advertentie';
import type { Reactie } from '@/housing/records/reactie';
import { ToewijzingStatusCode as Status } from '@/housing/records/toewijzingStatus';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { useOptionalText } from '@/translations/hasText';

/**
 * The reaction may be absent, for instance while it loads; only the position in the current offer
 * is taken from it.
 */
export interface InfoProps {
  aanbieding: Aanbieding;
  reactie?: Reactie;
}

/** Writes the texts about an offer made, as markup; a key without one gives nothing. */
export const useAanbiedingText = ({ aanbieding, reactie }: InfoProps) => {
  const optionalText = useOptionalText();
  const { bezichtiging } = aanbieding;
  // The names are those of the placeholders in the translations, so renaming one here would leave
  // its placeholder unfilled.
  const facts = {
    lastReactionDate: aanbieding.uitersteReactiedatum,
    reactiepositieHuidigeAanbieding: reactie?.toewijzing.huidigeAanbieding?.reactie.positie,
    nrIPCandidates: aanbieding.peiling?.aantalKandidaten,
    position: aanbieding.positie,
    bezichtigingsdatum: bezichtiging?.datum,
    uitersteReactiedatumKomtNaarBezichtiging: bezichtiging?.uitersteReactiedatumAanwezigheid,
    intakedatum: aanbieding.intakeDatum,
  };
  // Returns a function, so a component calls the hook once and can then write as many keys as it
  // likes, also in a loop or under a condition.
  return (key: string) => writeOnlyKnown((values) => optionalText(key, values), facts);
};

interface InfoBlockProps {
  /** Markup, as is the text. */
  title?: string;
  text?: string;
  /**
   * Plain React content, set between the title and the text. Strings in it are escaped, unlike the
   * other two.
   */
  children?: ReactNode;
}

export const Info = ({ title, text, children }: InfoBlockProps) => (
  <div>
    {title && <SafeHtml html={title} className="vox-bold" />}
    {children}
    {text && <SafeHtml html={text} />}
  </div>
);

/** In what state the offer is, and what that means. */
export const AanbiedingInfo = ({ aanbieding, reactie }: InfoProps) => {
  const write = useAanbiedingText({ aanbieding, reactie });
  const showsProgress = useShowTrackAndTrace();
  const { magAccepteren } = useAanbiedingenActies();
  const { type, toewijzing, bezichtiging } = aanbieding;
  const { categorie } = toewijzing.woning.type;
  // A hook, so it is called even without a deadline; the next step settles that case.
  const isPastDeadline = useHasPassed(aanbieding.uitersteReactiedatum);
  // One without a deadline counts as expired.
  const isExpired = !aanbieding.uitersteReactiedatum || isPastDeadline;
  // The common end of the keys: kind, status code and category, joined by hyphens.
  const end = `${type.naam}-${toewijzing.status.code}-${categorie}`;

  // After the deadline the key with `-expired` is tried first. If it gives no text, or the
  // deadline is still ahead, the ordinary key is used, so only texts that differ need an expired
  // form.
  const writeContent = (part: string) => {
    const key = `AreYouInterested-${part}-Content-${end}`;
    return (isExpired && write(`${key}-expired`)) || write(key);
  };
  // The title comes first and the content second, in the order of the array. Without a viewing the
  // key ends in "undefined"; as long as no text has that key, both stay empty and the block is not
  // drawn.
  const [viewingTitle, viewingText] = ['Titel', 'Content'].map((part) =>
    write(`AreYouInterested-Bezichtiging-${part}-${bezichtiging?.bezichtigingsTypeCode}`),
  );
  return (
    <>
      <Info title={write(`AreYouInterested-Info1-Titel-${end}`)} text={writeContent('Info1')}>
        {showsProgress && (
          <ProgressArrows statusCode={toewijzing.status.code} woningTypeCategorie={categorie} showLabel />
        )}
      </Info>
      {magAccepteren(aanbieding) && (
        <Info title={write(`AreYouInterested-Info2-Titel-${end}`)} text={writeContent('Info2')} />
      )}
      {(viewingTitle || viewingText) && <Info title={viewingTitle} text={viewingText} />}
    </>
  );
};

/**
 * Needs both a date and a text for the present status; with just one of them nothing appears.
 */
export const IntakeDatum = ({ aanbieding, reactie }: InfoProps) => {
  const { t } = useTranslation();
  const text = useAanbiedingText({ aanbieding, reactie })(
    `Intakedatum-Uitleg-${aanbieding.toewijzing.status.code}`,
  );
  return aanbieding.intakeDatum && text && <Info title={t('Intakedatum')} text={text} />;
};

/** With whom to arrange a visit while the tenant is still there. */
export const HuidigeHuurder = ({ aanbieding: { toewijzing } }: InfoProps) => {
  const { t } = useTranslation();
  const { huidigeHuurder: huurder, corporatie } = toewijzing.woning;
  // Asked before the returns below, because a hook may not be skipped. Without a tenant it gets
  // undefined.
  const hasLeft = useHasPassed(huurder?.vertrekdatum);
  // The tenant is shown in one status only, so the contact details vanish as soon as the offer
  // moves on.
  if (!huurder || toewijzing.status.code !== Status.INTERESSE) return null;
  // Without a name, or after the tenant has left, the text refers to the corporatie and none of
  // the tenant's details are shown.
  if (!huurder.naam || hasLeft) {
    return (
      <Info
        title={t('Contactgegevens')}
        text={t('HuidigeHuurderVertrekdatumVerstreken', { corporatie: corporatie?.naam, ...asMarkup })}
      />
    );
  }
  // Pairs of translation key and value, in the order on screen. An empty value drops its whole
  // line. The values go in as children, so they are written as text and not as markup, and `bdi`
  // keeps one in a right-to-left script from disturbing the label.
  const lines = [
    ['huurdernaam', huurder.naam],
    ['huurdertelefoon', huurder.telefoonnummer],
    ['huurderemail', huurder.emailadres],
    ['huurderopmerking', huurder.opmerking],
  ] as const;
  return (
    <Info title={t('Contactgegevens')}>
      {lines.map(
        ([key, value]) =>
          value && (
            <div key={key}>
              {t(key)}: <bdi>{value}</bdi>
            </div>
          ),
      )}
    </Info>
  );
};

/** Whether the landlord has checked what the home seeker told. */
export const GegevensControle = ({ aanbieding }: InfoProps) => {
  const { magAccepteren } = useAanbiedingenActies();
  // Once accepting is allowed, the state of the check is no longer mentioned. Until then a missing
  // value counts as not yet checked and gives the bold text.
  if (magAccepteren(aanbieding)) return null;
  return aanbieding.gegevensGecontroleerd ? (
    <HtmlTranslation code="ToewijzingGegevensGecontroleerdTekst" />
  ) : (
    <HtmlTranslation code="ToewijzingGegevensControlerenTekst" className="vox-bold" />
  );
};

/** Some dwellings go by the priority queue. */
export const HaastrijInfo = ({ offer: { isHaastrijWoning, corporation } }: { offer: Offer }) => {
  const { t } = useTranslation();
  // For other dwellings nothing is drawn, so a caller can place this without a test of its own.
  if (!isHaastrijWoning) return null;
  return (
    <Info
      title={t('kanNietReagerenHaastrijTitel')}
      text={t('kanNietReagerenHaastrijTekst', { corporatienaam: corporation.name, ...asMarkup })}
    />
  );
};
