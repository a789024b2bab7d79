/*
 * Explains one priority scheme to the home seeker: it fetches the scheme for an id, a type and the
 * current language, and lays out its texts, dates, conditions and places. Most text keys are put
 * together from the type and a suffix, and lines whose text does not exist are left out.
 * Conditions and Locations each take their own part of the same list of voorwaarden, so that a
 * place is not listed among the other conditions. A new type therefore needs texts under the
 * matching keys more than it needs code.
 */
import { useTranslation } from 'react-i18next';
import { VoxSkeletonRectangle } from 'vox-design-system/react';
import { useAppSelector } from '@/app/store/hooks';
import { lowerCase } from '@/app/text/lowerCase';
import { PLAIN_DATE, useFormatDate } from '@/app/text/useFormatDate';
import { useGetVoorrangQuery } from '@/housing/client/zoekendeEndpoints';
import { keepFresh } from '@/housing/hooks/keepFresh';
import { type Voorrang, VoorrangType } from '@/housing/records/voorrang';
import { Answer } from '@/shell/ui/Answer';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { useOptionalText } from '@/translations/hasText';
import { getLocations, getMessageSuffix, groupConditions } from './priorityConditions';

interface VoorrangInfoProps {
  zoekendeId: number;
  type: VoorrangType;
}

/**
 * The language is one of the arguments of the query, so each language has its own cache entry and
 * a switch of language fetches the scheme again.
 */
const useVoorrang = (zoekendeId: number | undefined, type: VoorrangType) => {
  const language = useAppSelector((state) => state.language.language);
  // Without an id, or with id 0, the request is skipped. The 0 merely satisfies the type of the
  // argument and is not sent.
  return useGetVoorrangQuery(
    { zoekendeId: zoekendeId ?? 0, type, language },
    { skip: !zoekendeId, ...keepFresh },
  );
};

/** The key of a scheme's name. */
export const toTitleKey = (type: VoorrangType) =>
  type === VoorrangType.KERNBINDING ? 'KernbindingTitle' : type;

const BulletList = ({ values }: { values: string[] }) => (
  <ul>
    {values.map((value) => (
      <li key={value}>{value}</li>
    ))}
  </ul>
);

/** A line of a scheme's own texts; not every scheme has all of them. */
const Line = ({ code, values }: { code: string; values?: Record<string, string> }) => {
  // The hook returns a function, which is called at once with the key. An empty result leaves out
  // the whole paragraph instead of showing a bare key.
  const text = useOptionalText()(code, values);
  return text && <p>{text}</p>;
};

/**
 * Lists what the home must be like, by kind of condition, and ends with minVerdieping if there is
 * one. Its heading is looked up with two keys, that of the scheme itself and that of URGENTIE.
 */
const Conditions = ({ type, voorwaarden, minVerdieping }: Voorrang) => {
  const { t } = useTranslation();
  const optionalText = useOptionalText();
  const groups = groupConditions(voorwaarden);
  // Places are not among the groups, so a scheme with nothing but places stops here, and its
  // introductory line does not appear above an empty list.
  if (groups.length === 0 && !minVerdieping) return null;
  return (
    <>
      <Line code={`${type}VoorrangMessageVoorwaarden`} />
      {groups.map(([group, values]) => (
        <div key={group}>
          <strong>{lowerCase(t(group))}</strong>
          <BulletList values={values} />
        </div>
      ))}
      {minVerdieping && (
        <div>
          <strong>
            {optionalText([
              `${type}VoorrangMessageMinVerdieping`,
              `${VoorrangType.URGENTIE}VoorrangMessageMinVerdieping`,
            ])}
          </strong>
          <BulletList values={[minVerdieping.naam]} />
        </div>
      )}
    </>
  );
};

const Locations = ({ type, voorwaarden }: Voorrang) => {
  const locations = getLocations(voorwaarden);
  if (locations.length === 0) return null;
  // KERNBINDING has a key of its own for this line; the other types build it from their name.
  const isKernbinding = type === VoorrangType.KERNBINDING;
  return (
    <>
      <Line code={isKernbinding ? 'kernbindingVoorPlaatsen' : `${type}VoorrangMessageLocations`} />
      <BulletList values={locations} />
    </>
  );
};

/**
 * Puts the parts in a fixed order: reason, main text with the dates, project, date of woonduur,
 * conditions, places. The parts that depend on optional data drop out by themselves.
 */
const VoorrangDetails = (voorrang: Voorrang) => {
  const formatDate = useFormatDate();
  const { type, reden, startdatum, einddatum, herstructureringsproject, woonduurdatum } = voorrang;
  // Overrides only the month of the plain date, so that it is written as a word. The const
  // assertion keeps 'long' a literal type, where a plain string would not fit the date options.
  const withMonth = { ...PLAIN_DATE, month: 'long' } as const;
  // KERNBINDING has no main text here. For the others the suffix follows the dates: with a start
  // and no end the key is the type followed by VoorrangMessageGeenEinddatum, so the text need not
  // mention a date that is not there.
  return (
    <>
      {type === VoorrangType.URGENTIE && <p>{reden?.naam}</p>}
      {type !== VoorrangType.KERNBINDING && (
        <HtmlTranslation
          code={`${type}${getMessageSuffix(voorrang)}`}
          options={{
            voorrangstartdatum: formatDate(startdatum, withMonth),
            voorrangeinddatum: formatDate(einddatum, withMonth),
          }}
        />
      )}
      {herstructureringsproject && (
        <Line
          code={`${type}VoorrangMessageHerstructurering`}
          values={{ voorrangherstructureringsproject: herstructureringsproject.naam }}
        />
      )}
      {woonduurdatum && (
        <Line
          code={`${type}VoorrangMessageWoonduurdatum`}
          values={{ voorrangwoonduurdatum: formatDate(woonduurdatum, withMonth) }}
        />
      )}
      <Conditions {...voorrang} />
      <Locations {...voorrang} />
    </>
  );
};

/** What a priority scheme gives the home seeker, and where. */
export const VoorrangInfo = ({ zoekendeId, type }: VoorrangInfoProps) => {
  const { t } = useTranslation();
  const query = useVoorrang(zoekendeId, type);
  // Uses currentData, which is empty while a query with new arguments loads. With data, the text
  // of the former type or language would stay on screen under the new heading.
  return (
    <>
      <h2 className="vox-headline-sm">{t(toTitleKey(type))}</h2>
      <Answer
        query={{ ...query, data: query.currentData }}
        skeleton={<VoxSkeletonRectangle width="100%" height="120px" />}
      >
        {(voorrang) => voorrang && <VoorrangDetails {...voorrang} />}
      </Answer>
    </>
  );
};
