import { useTranslation } from 'react-i18next';
import type { Offer } from '../records/advertentie';

/** What placing a reaction is called under the model of the allocation. */
export const useReactieToevoegenButtonTitle = ({ model }: Pick<Offer, 'model'>) => {
  const { t } = useTranslation();
  return t([`AddReaction_${model.code}`, 'AddReaction']);
};
