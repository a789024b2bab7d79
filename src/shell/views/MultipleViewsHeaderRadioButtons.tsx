/*
 * Shows the enabled views as segments and writes the chosen one into the query of the address. The
 * panel knows positions and the page knows names, so the selected name becomes an index on the way
 * in, and the reported index a name on the way out.
 */
import { VoxRadioPanel, VoxRadioPanelItem } from 'vox-design-system/react';
import { useQuery } from '@/app/navigation/useQuery';
import { useAppTheme } from '@/app/theme/themeContext';
import { getEnabledViews, type SwitchableView } from './switchableView';
import './views.css';

interface MultipleViewsHeaderRadioButtonsProps {
  queryParameter: string;
  selectedViewName: string | null | undefined;
  views: SwitchableView[];
}

/** The switch between the views of a page, in its app bar. */
export const MultipleViewsHeaderRadioButtons = ({
  queryParameter,
  selectedViewName,
  views,
}: MultipleViewsHeaderRadioButtonsProps) => {
  const [, setQuery] = useQuery();
  const { palette } = useAppTheme();
  const items = getEnabledViews(views);
  if (!selectedViewName || items.length <= 1) return null;
  // A name that isn't among the enabled views gives -1, which becomes 0: the first segment is
  // marked.
  const active = Math.max(
    0,
    items.findIndex(({ name }) => name === selectedViewName),
  );
  return (
    <VoxRadioPanel
      // Another number of segments needs another measure.
      key={items.length}
      pill
      activeItem={active}
      className="header-view-switch"
      style={{ '--vox-radio-panel-color': palette.appBackgroundContrast }}
      onVoxRadioPanelChange={({ detail }) => {
        const name = items[detail.index]?.name;
        // Stops an index without an item, and a report of the view that is already shown.
        if (!name || name === selectedViewName) return;
        setQuery((query) => {
          query.set(queryParameter, name);
          return query;
        });
      }}
    >
      {items.map(({ name, buttonTitle }) => (
        <VoxRadioPanelItem key={name}>
          <span slot="primary-text">{buttonTitle}</span>
        </VoxRadioPanelItem>
      ))}
    </VoxRadioPanel>
  );
};
