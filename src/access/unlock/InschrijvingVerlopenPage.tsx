import { useEffect } from 'react';
import { useContentItemBySlug } from '@/app/content/useContentItem';
import { historyRef } from '@/app/navigation/historyRef';
import { useAuthentication } from '@/app/session/authenticationProvider';
import { userLogout } from '@/app/session/userSlice';
import { useAppDispatch } from '@/app/store/hooks';
import { DynamicContent } from '@/shell/content/DynamicContent';
import { GoBackButton } from '@/shell/kit/GoBackButton';
import { DefaultPage } from '@/shell/pages/DefaultPage';

/** For a home seeker whose registration has ended. The only way on is out. */
export const InschrijvingVerlopenPage = () => {
  const dispatch = useAppDispatch();
  const { registerAfterLogoutCallback } = useAuthentication();
  const contentItem = useContentItemBySlug('inschrijving-verlopen');

  useEffect(() => {
    const { remove } = registerAfterLogoutCallback(() => historyRef.current.push('/login?restart=1'));
    return remove;
  }, [registerAfterLogoutCallback]);

  return (
    <DefaultPage
      appbarProps={{ title: '', contentLeft: <GoBackButton onVoxClick={() => dispatch(userLogout())} /> }}
    >
      <DynamicContent contentItem={contentItem} showPaper />
    </DefaultPage>
  );
};
