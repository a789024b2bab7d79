/*
 * Draws a button for each enabled view and writes the name of the clicked one into the query of
 * the address. It keeps no selection of its own: the parent passes the selected name in, and that
 * decides which button is pressed.
 */
import { VoxButton, VoxButtonGroup } from 'vox-design-system/react';
import { useQuery } from '@/app/navigation/useQuery';
import { getEnabledViews, type SwitchableView } from './switchableView';
import './views.css';

interface MultipleViewsGenericButtonsProps {
  queryParameter: string;
  /**
   * Without a name, or with one that isn't among the views, no button is pressed and all can be
   * clicked.
   */
  selectedViewName: string | null | undefined;
  views: SwitchableView[];
  className?: string;
}

/** The switch between the views of a part of a page. */
export const MultipleViewsGenericButtons = ({
  queryParameter,
  selectedViewName,
  views,
  className = '',
}: MultipleViewsGenericButtonsProps) => {
  const [, setQuery] = useQuery();
  const buttons = getEnabledViews(views);
  // With a single view there is nothing to choose.
  if (buttons.length <= 1) return null;
  return (
    <VoxButtonGroup className={`view-buttons ${className}`.trimEnd()}>
      {buttons.map(({ name, buttonTitle }) => {
        const isSelected = name === selectedViewName;
        return (
          <VoxButton
            key={name}
            size="sm"
            variant={isSelected ? 'contained' : 'outlined'}
            className={`view-buttons__button ${isSelected ? 'view-buttons__button--selected' : ''}`.trimEnd()}
            inputAria={{ pressed: String(isSelected) }}
            onVoxClick={() => {
              if (isSelected) return;
              setQuery((query) => {
                // Changes this one parameter and leaves the rest of the query.
                query.set(queryParameter, name);
                return query;
              });
            }}
          >
            {buttonTitle}
          </VoxButton>
        );
      })}
    </VoxButtonGroup>
  );
};
