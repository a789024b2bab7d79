/*
 * Puts an introduction and a tip above the check boxes of the given filter, and leaves the options
 * and their storage to CheckboxFilter.
 */
import { useTranslation } from 'react-i18next';
import { CheckboxFilter, type ListFilterKey } from './CheckboxFilter';

/** The ways in which a list of candidates is ordered. */
export const ModelFilter = ({ filterName }: { filterName: ListFilterKey }) => {
  const { t } = useTranslation();
  return (
    <>
      <p className="vox-bold">{t('filterPage.model.intro')}</p>
      <div className="model-filter__tip vox-caption">
        <strong>{t('Tip')}</strong>
        <div>{t('filterPage.model.tip')}</div>
      </div>
      <CheckboxFilter filterName={filterName} />
    </>
  );
};
