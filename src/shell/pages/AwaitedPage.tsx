import type { ReactNode } from 'react';
import { useIsLate } from '@/app/hooks/useIsLate';
import { useAppSelector } from '@/app/store/hooks';
import { CentredSpinner } from '../ui/CentredSpinner';
import { GoBackButton } from '../ui/GoBackButton';
import { Paper } from '../ui/Paper';
import { DefaultPage } from './DefaultPage';

/** In ms: for this long a page, or a part of one, waits for its content before it says so. */
export const PATIENCE = 250;

/** In place of a page that has yet to load. Who has to wait longer sees so, and can go back. */
export const AwaitedPage = ({ backButton = <GoBackButton /> }: { backButton?: ReactNode }) => {
  const hasMenu = useAppSelector(({ footerMenu }) => footerMenu.open);
  const isLate = useIsLate(PATIENCE);
  return (
    isLate && (
      <DefaultPage appbarProps={{ contentLeft: !hasMenu && backButton }}>
        <Paper>
          <CentredSpinner />
        </Paper>
      </DefaultPage>
    )
  );
};
