import { ElementType } from '@/app/content/contentTypes';
import { useContentItemBySlug, useFindContentItem } from '@/app/content/useContentItem';
import { BackButtonPriority, useHardwareBackButton } from '@/app/navigation/hardwareBackButton';
import { userLogout } from '@/app/session/userSlice';
import { useAppDispatch } from '@/app/store/hooks';
import { DynamicContent } from '@/shell/content/DynamicContent';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { GoBackButton } from '@/shell/ui/GoBackButton';

/** Says what has happened, on whichever page an editor has put it. */
const explanation = { type: ElementType.FUNCTIONALITY, data: { key: 'inschrijving-verlopen' } };

/** For a home seeker whose registration has ended. The only way on is out. */
export const InschrijvingVerlopenPage = () => {
  const dispatch = useAppDispatch();
  const contentItem = useContentItemBySlug('inschrijving-verlopen');
  const found = useFindContentItem(explanation);
  const leave = () => dispatch(userLogout());
  useHardwareBackButton(BackButtonPriority.PAGE, leave);

  return (
    <DefaultPage appbarProps={{ title: '', contentLeft: <GoBackButton onVoxClick={leave} /> }}>
      <DynamicContent
        contentItem={contentItem}
        elements={contentItem.elements?.length ? contentItem.elements : [found ?? explanation]}
        showPaper
      />
    </DefaultPage>
  );
};
