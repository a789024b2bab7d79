/*
 * Offers up to two ways to undo the chosen filters, in a drawer: back to the saved profile, or
 * empty. The properties say which of them make sense; without either the button is disabled. A
 * choice closes the drawer and runs its action a moment later, through a timer that is cleared
 * when the component goes away.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxDivider, VoxIcon, VoxItem } from 'vox-design-system/react';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { Drawer } from '@/shell/ui/Drawer';
import { useZoekprofielOptions } from '../useFilterConfigurations';
import { applySavedZoekprofiel, useSavedZoekprofiel } from '../useSavedZoekprofiel';
import { useResetFilters } from './useResetFilters';
import '../list/filterList.css';

/** The drawer goes first. */
const DELAY = 200;

interface ResetAllFiltersButtonProps {
  canResetToSaved: boolean;
  canResetAll: boolean;
}

/** Clears the filters, or goes back to the saved ones. */
export const ResetAllFiltersButton = ({ canResetToSaved, canResetAll }: ResetAllFiltersButtonProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  const { data: saved } = useSavedZoekprofiel();
  const { data: options } = useZoekprofielOptions();
  const resetAll = useResetFilters();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving the page within the delay drops the chosen action, so that no filters change and no
  // toast appears after the button is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  // Returns a click handler and runs nothing by itself. The action is the one of the render in
  // which was pressed, so it works with the profile and options known then.
  const closeAnd = (action: () => void) => () => {
    setOpen(false);
    timer.current = setTimeout(action, DELAY);
  };
  // Needs both the profile and the options to turn one into filters. If either is missing nothing
  // changes, and no message claims that it did.
  const resetToSaved = () => {
    if (!options || !saved) return;
    dispatch(applySavedZoekprofiel(saved, options));
    dispatch(
      toastSetMessage({
        message: t('filterPage.savedFiltersLoaded'),
        type: ToastType.INFO,
        includeClose: true,
      }),
    );
  };
  // A choice that is not possible is false here and filtered out, so the length tells whether
  // there is anything to offer. The key is also part of the translation keys: "resetAll" gives
  // "filterPage.resetDrawer.resetAll.title" and its content, so renaming it needs new
  // translations.
  const choices = [
    canResetToSaved && {
      key: 'resetToSaved',
      icon: 'notifications',
      iconClass: 'filter-icon--highlight',
      onClick: closeAnd(resetToSaved),
    },
    canResetAll && { key: 'resetAll', icon: 'clear_all', iconClass: '', onClick: closeAnd(resetAll) },
  ].filter((choice) => choice !== false);

  return (
    <>
      <VoxButton variant="text" disabled={choices.length === 0} onVoxClick={() => setOpen(true)}>
        {t('offerList.filter.delete')}
      </VoxButton>
      <Drawer open={isOpen} onClose={() => setOpen(false)} aria-label={t('filterPage.resetDrawer.title')}>
        <h2 className="vox-headline-md">{t('filterPage.resetDrawer.title')}</h2>
        {choices.map(({ key, icon, iconClass, onClick }) => (
          <div key={key}>
            <VoxDivider className="vox-margin-0" />
            <VoxItem activatedState className="filter-item" onVoxClick={onClick}>
              <span slot="content-start" className={`filter-icon ${iconClass}`}>
                <VoxIcon name={icon} size={4} />
              </span>
              <span slot="primary-text">{t(`filterPage.resetDrawer.${key}.title`)}</span>
              <span slot="secondary-text">{t(`filterPage.resetDrawer.${key}.content`)}</span>
              <VoxIcon slot="content-end" name="navigate_next" />
            </VoxItem>
          </div>
        ))}
      </Drawer>
    </>
  );
};
