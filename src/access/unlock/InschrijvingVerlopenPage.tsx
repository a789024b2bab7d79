import { useContentItemBySlug } from '@/app/content/useContentItem';
import { BackButtonPriority, useHardwareBackButton } from '@/app/navigation/hardwareBackButton';
import { userLogout } from '@/app/session/userSlice';
import { useAppDispatch } from '@/app/store/hooks';
import { DynamicContent } from '@/shell/content/DynamicContent';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { GoBackButton } from '@/shell/ui/GoBackButton';

/** For a home seeker whose registration has ended. The only way on is out. */
export const InschrijvingVerlopenPage = () => {
  const dispatch = useAppDispatch();
  const contentItem = useContentItemBySlug('inschrijving-verlopen');
  const leave = () => dispatch(userLogout());
  useHardwareBackButton(BackButtonPriority.PAGE, leave);

  return (
    <DefaultPage appbarProps={{ title: '', contentLeft: <GoBackButton onVoxClick={leave} /> }}>
      <DynamicContent contentItem={contentItem} showPaper />
    </DefaultPage>
  );
};
