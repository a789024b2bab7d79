import type { ReactNode } from 'react';
import { useAppSelector } from '@/app/store/hooks';
import { CentredSpinner } from '../ui/CentredSpinner';
import { GoBackButton } from '../ui/GoBackButton';
import { Paper } from '../ui/Paper';
import { WhenLate } from '../ui/WhenLate';
import { DefaultPage } from './DefaultPage';

/** In place of a page that has yet to load. Who has to wait longer sees so, and can go back. */
export const AwaitedPage = ({ backButton = <GoBackButton /> }: { backButton?: ReactNode }) => {
  const hasMenu = useAppSelector(({ footerMenu }) => footerMenu.open);
  return (
    <WhenLate>
      <DefaultPage appbarProps={{ contentLeft: !hasMenu && backButton }}>
        <Paper>
          <CentredSpinner />
        </Paper>
      </DefaultPage>
    </WhenLate>
  );
};
