/*
 * Chooses the badge about reactions to an offer. `ReactionBadge` writes the number of reactions as
 * text, and hands it to `BadgeWithReactionBody` if the home seeker has reacted. Otherwise it shows
 * that number by itself, where the model and the kind of advert allow it.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxBadge } from 'vox-design-system/react';
import { capitalizer } from '@/app/text/capitalizer';
import { lowerCase } from '@/app/text/lowerCase';
import { useWordFor } from '@/translations/useWordFor';
import { ModelAantalReactiesTonen, ModelCategorieCode } from '../records/advertentie';
import type { Reactie } from '../records/reactie';

interface BadgeWithReactionBodyProps {
  reactie: Reactie;
  aantalReactiesTonenVolgensModel: ModelAantalReactiesTonen;
  modelCategorieCode: ModelCategorieCode;
  /** Empty when nobody knows how many there are. */
  aantalReactiesText: string;
}

/** What the home seeker's own reaction has come to so far. */
const BadgeWithReactionBody = ({
  reactie,
  aantalReactiesTonenVolgensModel,
  modelCategorieCode,
  aantalReactiesText,
}: BadgeWithReactionBodyProps) => {
  const { t } = useTranslation();
  const { positie, positieIsDefinitief, positieWordtBerekend, toewijzing } = reactie;
  // Blank if the model hides the number, which gives the same texts as a number that isn't known.
  const count = aantalReactiesTonenVolgensModel === ModelAantalReactiesTonen.NEE ? '' : aantalReactiesText;

  // Goes from the most telling to the least: a known position, one being determined, a raffle, and
  // last the mere fact of having reacted.
  const getText = () => {
    if (positie) {
      const label = t(positieIsDefinitief ? 'myposition-definitief' : 'myposition-voorlopig');
      // This total comes from the allocation, not from `count`, so it also shows when the model
      // hides the number of reactions.
      const total = toewijzing.aantalReacties ? ` ${t('of')} ${toewijzing.aantalReacties}` : '';
      // Position 3 of 12 becomes the capitalised label, then "3" with the translated 'th' right
      // behind it, then the translated 'of' and "12".
      return `${capitalizer(label)} ${positie}${t('th')}${total}`;
    }
    if (positieWordtBerekend) return t('determiningPosition');
    if (modelCategorieCode === ModelCategorieCode.RANDOM) {
      const raffled = t('sequenceRaffled');
      // Behind a count the text continues the sentence; by itself it opens one and gets a capital.
      return count ? `${count}, ${raffled}` : capitalizer(raffled);
    }
    const reacted = t('Reacted');
    return count ? `${count}, ${reacted.toLowerCase()}` : capitalizer(reacted);
  };

  return (
    <VoxBadge color="success">
      <span style={{ color: 'var(--vox-color-success-foreground)' }}>{getText()}</span>
    </VoxBadge>
  );
};

interface ReactionBadgeProps {
  reactie?: Reactie;
  aantalReacties?: number | null;
  modelCategorieCode?: ModelCategorieCode;
  isExternModelType?: boolean;
  reactieUrl?: string | null;
  advertentieSluitenNaEersteReactie?: boolean;
  aantalReactiesTonenVolgensModel: ModelAantalReactiesTonen;
}

export const ReactionBadge = memo(
  ({
    reactie,
    aantalReacties,
    modelCategorieCode,
    isExternModelType,
    reactieUrl,
    advertentieSluitenNaEersteReactie = false,
    aantalReactiesTonenVolgensModel,
  }: ReactionBadgeProps) => {
    // Called before the first return, because React needs the same hooks on each render.
    const wordFor = useWordFor();
    if (isExternModelType || !modelCategorieCode) return null;

    // Tests the type and not the value, so 0 is written as a count, while null and undefined give
    // an empty text.
    const countText =
      typeof aantalReacties === 'number'
        ? `${aantalReacties} ${lowerCase(wordFor(aantalReacties, 'reaction', 'reactions'))}`
        : '';
    // Comes before the checks below, so the home seeker's own reaction shows even if the bare
    // count would be hidden.
    if (reactie) {
      return (
        <BadgeWithReactionBody
          reactie={reactie}
          aantalReactiesTonenVolgensModel={aantalReactiesTonenVolgensModel}
          modelCategorieCode={modelCategorieCode}
          aantalReactiesText={countText}
        />
      );
    }
    const showsCount = aantalReactiesTonenVolgensModel !== ModelAantalReactiesTonen.NEE;
    // The bare count is left out when reacting goes through `reactieUrl`, when the first reaction
    // closes the advert, when the model hides it, or when it isn't known.
    if (reactieUrl || advertentieSluitenNaEersteReactie || !showsCount || !countText) return null;
    return (
      <VoxBadge color="grey-50">
        <span style={{ color: 'var(--vox-color-grey-700)' }}>{countText}</span>
      </VoxBadge>
    );
  },
);
