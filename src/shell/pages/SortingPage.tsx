/*
 * Shows the possible orders of a list as radio buttons on a modal page. A choice is passed on at
 * once through `onChoose`, so the button in the footer has nothing left to apply and just goes
 * back.
 */
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxRadio, VoxRadioGroup } from 'vox-design-system/react';
import { goBack } from '@/app/navigation/historyRef';
import { Paper } from '../ui/Paper';
import { ModalPage } from './ModalPage';

interface SortingPageProps {
  /** Of the texts: title, cancel and show. */
  texts: { titel: string; annuleren: string; tonen: string };
  /**
   * The caller keeps the choice: `onChoose` has to change it, and `isActive` brings it back as the
   * checked radio. `name` is both key and value, so no two options may share one.
   */
  options: { name: string; label: string; isActive: boolean; onChoose: () => void }[];
  onCancel: () => void;
}

/** Chooses the order of the list that lies behind it, which follows at once. */
export const SortingPage = ({ texts, options, onCancel }: SortingPageProps) => {
  const { t } = useTranslation();
  const title = t(texts.titel);
  return (
    <ModalPage
      title={title}
      navButton={
        <VoxButton
          variant="text"
          onVoxClick={() => {
            // Comes before `goBack`, so that the caller can undo a choice that was already passed
            // on before the page is left.
            onCancel();
            goBack();
          }}
        >
          {t(texts.annuleren)}
        </VoxButton>
      }
      footerContent={
        <VoxButton preset="success" className="vox-width-full" onVoxClick={goBack}>
          {t(texts.tonen)}
        </VoxButton>
      }
    >
      <Paper>
        <VoxRadioGroup aria-label={title}>
          {options.map(({ name, label, isActive, onChoose }) => (
            <VoxRadio
              key={name}
              className="vox-margin-bottom-6"
              name="sorting"
              value={name}
              checked={isActive}
              onVoxChange={onChoose}
            >
              {label}
            </VoxRadio>
          ))}
        </VoxRadioGroup>
      </Paper>
    </ModalPage>
  );
};
