import { useContentItemBySlug } from '@/app/content/useContentItem';
import { userLogout } from '@/app/session/userSlice';
import { useAppDispatch } from '@/app/store/hooks';
import { DynamicContent } from '@/shell/content/DynamicContent';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { GoBackButton } from '@/shell/ui/GoBackButton';
import { useLoginAfterLogout } from './useLoginAfterLogout';

/** For a home seeker whose registration has ended. The only way on is out. */
export const InschrijvingVerlopenPage = () => {
  const dispatch = useAppDispatch();
  const contentItem = useContentItemBySlug('inschrijving-verlopen');
  useLoginAfterLogout();

  return (
    <DefaultPage
      appbarProps={{ title: '', contentLeft: <GoBackButton onVoxClick={() => dispatch(userLogout())} /> }}
    >
      <DynamicContent contentItem={contentItem} showPaper />
    </DefaultPage>
  );
};
