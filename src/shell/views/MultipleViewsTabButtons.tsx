import { useEffect, useRef } from 'react';
import { VoxTab, VoxTabs } from 'vox-design-system/react';
import { useQuery } from '@/app/navigation/useQuery';
import { getEnabledViews, type SwitchableView } from './switchableView';
import './views.css';

/** The tab moves first; drawing the other view would make it stutter. */
const SWITCH_DELAY = 200;

interface MultipleViewsTabButtonsProps {
  queryParameter: string;
  selectedViewName: string | null | undefined;
  views: SwitchableView[];
  className?: string;
  /** The tabs take the colour of the text around them. */
  inherit?: boolean;
}

export const MultipleViewsTabButtons = ({
  queryParameter,
  selectedViewName,
  views,
  className = '',
  inherit = false,
}: MultipleViewsTabButtonsProps) => {
  const [, setQuery] = useQuery();
  const switching = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(switching.current), []);

  const tabs = getEnabledViews(views);
  if (tabs.length <= 1) return null;

  const switchTo = (name: string) => {
    clearTimeout(switching.current);
    if (name === selectedViewName) return;
    // The other choices on the page belong to the view that is left.
    switching.current = setTimeout(() => setQuery({ [queryParameter]: name }), SWITCH_DELAY);
  };
  return (
    <VoxTabs
      overflowType="scroll"
      distributeEvenly
      inherit={inherit}
      className={`view-tabs ${className}`.trimEnd()}
    >
      {tabs.map(({ name, buttonTitle }) => (
        <VoxTab
          key={name}
          active={name === selectedViewName}
          className="view-tabs__tab"
          onVoxTabActivate={() => switchTo(name)}
        >
          {buttonTitle}
        </VoxTab>
      ))}
    </VoxTabs>
  );
};
