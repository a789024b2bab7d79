import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ProgressArrows } from '@/housing/dwelling-card/ProgressArrows';
import { useAanbiedingenActies } from '@/housing/hooks/useAanbiedingenActies';
import { useShowTrackAndTrace } from '@/housing/hooks/usePortalConfiguration';
import type { Aanbieding } from '@/housing/records/aanbieding';
import type { Offer } from '@/housing/records/advertentie';
import { mapBoolean } from '@/housing/records/conversion';
import { type Reactie, ToewijzingStatusCode as Status } from '@/housing/records/reactie';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { SafeHtml } from '@/shell/ui/SafeHtml';
import { useHasTranslation, useOptionalText } from '@/translations/hasText';

export interface InfoProps {
  aanbieding: Aanbieding;
  reactie?: Reactie;
}

/** What the texts about an offer made can tell of it. */
export const getAanbiedingForTranslation = (aanbieding: Aanbieding, reactie?: Reactie) => ({
  lastReactionDate: aanbieding.uitersteReactiedatum ?? undefined,
  reactiepositieHuidigeAanbieding: reactie?.toewijzing.huidigeAanbieding?.reactie.positie,
  nrIPCandidates: aanbieding.peiling?.aantalKandidaten ?? undefined,
  position: aanbieding.positie ?? undefined,
  bezichtigingsdatum: aanbieding.bezichtiging?.datum ?? undefined,
  uitersteReactiedatumKomtNaarBezichtiging:
    aanbieding.bezichtiging?.uitersteReactiedatumAanwezigheid ?? undefined,
  intakedatum: aanbieding.intakeDatum ?? undefined,
});

const isExpired = ({ uitersteReactiedatum }: Aanbieding) =>
  !uitersteReactiedatum || uitersteReactiedatum < new Date();

export const Info = ({ title, children }: { title?: ReactNode; children?: ReactNode }) => (
  <div>
    {title && <div className="vox-bold">{title}</div>}
    {children}
  </div>
);

/** In what state the offer is, and what that means. */
export const AanbiedingInfo = ({ aanbieding, reactie }: InfoProps) => {
  const optionalText = useOptionalText();
  const hasTranslation = useHasTranslation();
  const showsProgress = useShowTrackAndTrace();
  const { magAccepteren } = useAanbiedingenActies();
  const { type, toewijzing, bezichtiging } = aanbieding;
  const { categorie } = toewijzing.woning.type;
  const values = getAanbiedingForTranslation(aanbieding, reactie);
  const end = `${type.naam}-${toewijzing.status.code}-${categorie}`;

  const contentKey = (part: string) => {
    const key = `AreYouInterested-${part}-Content-${end}`;
    return isExpired(aanbieding) && hasTranslation(`${key}-expired`) ? `${key}-expired` : key;
  };
  const viewing = ['Titel', 'Content'].map((part) => {
    const key = `AreYouInterested-Bezichtiging-${part}-${bezichtiging?.bezichtigingsTypeCode}`;
    return hasTranslation(key) ? key : undefined;
  });
  return (
    <>
      <Info title={optionalText(`AreYouInterested-Info1-Titel-${end}`, values)}>
        {showsProgress && (
          <ProgressArrows statusCode={toewijzing.status.code} woningTypeCategorie={categorie} showLabel />
        )}
        <SafeHtml html={optionalText(contentKey('Info1'), values)} />
      </Info>
      {magAccepteren(aanbieding) && (
        <Info title={optionalText(`AreYouInterested-Info2-Titel-${end}`, values)}>
          <SafeHtml html={optionalText(contentKey('Info2'), values)} />
        </Info>
      )}
      {viewing.some(Boolean) && (
        <Info title={viewing[0] && <HtmlTranslation code={viewing[0]} />}>
          {viewing[1] && <HtmlTranslation code={viewing[1]} />}
        </Info>
      )}
    </>
  );
};

export const IntakeDatum = ({ aanbieding, reactie }: InfoProps) => {
  const { t } = useTranslation();
  const hasTranslation = useHasTranslation();
  const key = `Intakedatum-Uitleg-${aanbieding.toewijzing.status.code}`;
  if (!aanbieding.intakeDatum || !hasTranslation(key)) return null;
  return <Info title={t('Intakedatum')}>{t(key, getAanbiedingForTranslation(aanbieding, reactie))}</Info>;
};

/** With whom to arrange a visit while the tenant is still there. */
export const HuidigeHuurder = ({ aanbieding: { toewijzing } }: InfoProps) => {
  const { t } = useTranslation();
  const { huidigeHuurder: huurder, corporatie } = toewijzing.woning;
  if (!huurder || toewijzing.status.code !== Status.INTERESSE) return null;
  const hasLeft = !!huurder.vertrekdatum && huurder.vertrekdatum <= new Date();
  if (!huurder.naam || hasLeft) {
    return (
      <Info title={t('Contactgegevens')}>
        {t('HuidigeHuurderVertrekdatumVerstreken', { corporatie: corporatie?.naam })}
      </Info>
    );
  }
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
  const hasTranslation = useHasTranslation();
  const { magAccepteren } = useAanbiedingenActies();
  if (magAccepteren(aanbieding)) return null;
  const checked = 'ToewijzingGegevensGecontroleerdTekst';
  if (!aanbieding.gegevensGecontroleerd) {
    return <HtmlTranslation code="ToewijzingGegevensControlerenTekst" className="vox-bold" />;
  }
  return hasTranslation(checked) ? <HtmlTranslation code={checked} /> : null;
};

/** Some dwellings go by the priority queue. */
export const HaastrijInfo = ({ offer: { isHaastrijWoning, corporation } }: { offer: Offer }) =>
  mapBoolean(isHaastrijWoning) ? (
    <Info title={<HtmlTranslation code="kanNietReagerenHaastrijTitel" />}>
      <HtmlTranslation code="kanNietReagerenHaastrijTekst" options={{ corporatienaam: corporation.name }} />
    </Info>
  ) : null;
