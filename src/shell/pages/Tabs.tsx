import { type ReactNode, useState } from 'react';
import { VoxBadge } from 'vox-design-system/react';
import { Paper } from '../ui/Paper';
import { SwipeableViews } from './SwipeableViews';

interface TabLabelProps {
  title: ReactNode;
  badgeValue?: ReactNode;
}

const TabLabel = ({ title, badgeValue }: TabLabelProps) => (
  <>
    {title}
    {!!badgeValue && (
      <VoxBadge color="secondary" pill className="vox-margin-left-3">
        {badgeValue}
      </VoxBadge>
    )}
  </>
);

interface TabsProps {
  tabLabels: { id: string; element: ReactNode }[];
  tabPanels: { id: string; element: ReactNode }[];
  /** Called with the index of a tab chosen in the header, not with one that was swiped to. */
  onChange?: (index: number) => void;
  initialIndex?: number;
}

/** A card with panels under a header of tabs; the panels can also be swiped. */
export const Tabs = ({ tabLabels, tabPanels, onChange, initialIndex = 0 }: TabsProps) => {
  const [index, setIndex] = useState(initialIndex);
  if (tabLabels.length !== tabPanels.length) throw new Error('Number of tabs and tabPanels do not match.');
  return (
    <Paper
      className="tabs-paper"
      header={
        <Paper.Header.Tabs
          value={index}
          labels={tabLabels}
          onChange={(chosen) => {
            onChange?.(chosen);
            setIndex(chosen);
          }}
        />
      }
    >
      <SwipeableViews views={tabPanels} index={index} onSwipe={setIndex} />
    </Paper>
  );
};

Tabs.Label = TabLabel;
