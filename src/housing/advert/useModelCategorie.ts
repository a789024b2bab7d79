import { capitalizer } from '@/app/text/capitalizer';
import { useOptionalText } from '@/translations/hasText';
import type { Offer } from '../records/advertentie';

/** By what an offer's candidates are put in order. A customer's own category may have no texts: it stays away then. */
export const useModelCategorie = ({ model: { modelCategorie } }: Pick<Offer, 'model'>) => {
  const optionalText = useOptionalText();
  if (!modelCategorie?.toonOpWebsite) return undefined;
  const code = capitalizer(modelCategorie.code);
  const title = optionalText(`ModelCategorieTitle${code}`);
  if (!title) return undefined;
  return {
    title,
    explanation: optionalText(`ModelCategorieExplanation${code}`),
    icon: (modelCategorie.icon ?? '').toLowerCase(),
  };
};
