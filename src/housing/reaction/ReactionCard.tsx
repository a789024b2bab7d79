/*
 * Shows the summary of a reaction, linked to the page of that reaction, inside content that can be
 * swiped. A swipe ends in remove, which either opens the confirmation drawer by way of isAsking or
 * dispatches an error toast. The drawer gets the setter too, so it can end the question itself.
 */
import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxIcon } from 'vox-design-system/react';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { type Reactie, ReactionType } from '../records/reactie';
import { ConfirmRemoveDrawer } from './ConfirmRemoveDrawer';
import { ReactionSummary } from './ReactionSummary';
import { SwipeToReveal } from './SwipeToReveal';

/** A reaction in a list; swiped away, it asks whether it is to be withdrawn. */
export const ReactionCard = memo(({ reactie }: { reactie: Reactie }) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(false);
  const { id, type, kanVerwijderdWorden, toewijzing } = reactie;

  const remove = () => {
    // Turned down at once is only a reaction in treatment that may not be removed. An active one
    // opens the drawer even if kanVerwijderdWorden is false.
    if (kanVerwijderdWorden || type !== ReactionType.IN_TREATMENT) {
      setAsking(true);
      return;
    }
    dispatch(
      toastSetMessage({
        message: t('reactieVerwijderenError.nietMogelijk'),
        type: ToastType.ERROR,
        duration: 2000,
        includeClose: true,
      }),
    );
  };
  return (
    <>
      <SwipeToReveal
        action={<VoxIcon name="delete" />}
        disabled={type === ReactionType.HISTORICAL}
        onSwipe={remove}
      >
        <ReactionSummary reactie={reactie} link={`/reactions/${id}`} />
      </SwipeToReveal>
      <ConfirmRemoveDrawer
        reactie={reactie}
        offerId={toewijzing.woning.id}
        vraagBevestiging={isAsking}
        setVraagBevestiging={setAsking}
      />
    </>
  );
});
