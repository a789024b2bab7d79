/*
 * Chooses a frame by the current path. An exact match with a navigation item gives a main page
 * with that item's title; any other path gives a default page with a back button. Both hold an
 * empty `Paper`.
 */
import { useAppLocation } from '@/app/navigation/pageLocation';
import { useNavItems } from '@/housing/hooks/useNavItems';
import { GoBackButton } from '@/shell/kit/GoBackButton';
import { Paper } from '@/shell/kit/Paper';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { MainPage } from '@/shell/pages/MainPage';

/** Holds the place of a page that is still to come. */
export const EmptyPage = () => {
  const { pathname } = useAppLocation();
  const navItem = useNavItems().find(({ path }) => path === pathname);
  if (navItem) {
    return (
      <MainPage appbarProps={{ title: navItem.title }}>
        <Paper />
      </MainPage>
    );
  }
  return (
    <DefaultPage appbarProps={{ contentLeft: <GoBackButton /> }}>
      <Paper />
    </DefaultPage>
  );
};
