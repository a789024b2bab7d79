/*
 * Shows a fixed warning under the usual offers title. It runs no search and reads no state, so
 * OffersPage can render it without starting anything that the offers need.
 */
import { useTranslation } from 'react-i18next';
import { VoxIcon } from 'vox-design-system/react';
import { MainPage } from '@/shell/pages/MainPage';
import { EmptyState } from '@/shell/ui/EmptyState';
import { Paper } from '@/shell/ui/Paper';

/** In place of the offers for those who can no longer react. */
export const InschrijvingVerlopenOffersBody = () => {
  const { t } = useTranslation();
  return (
    <MainPage appbarProps={{ title: t('footerMenu.offers') }}>
      <Paper>
        <EmptyState
          label={t('inschrijvingVerlopen.titel')}
          secondaryLabel={t('inschrijvingVerlopen.kanNietMeerReageren')}
          icon={<VoxIcon name="warning" />}
          iconClasses="vox-color-white vox-bg-danger"
        />
      </Paper>
    </MainPage>
  );
};
