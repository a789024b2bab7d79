import { type ReactNode, useEffect, useRef } from 'react';
import { VoxTab, VoxTabs } from 'vox-design-system/react';

interface PaperHeaderProps {
  children?: ReactNode;
  disableBorder?: boolean;
  /** Spans the side margins of the paper, too. */
  breakout?: boolean;
  sticky?: boolean;
  hasMarginBottom?: boolean;
  className?: string;
}

export const PaperHeader = ({
  children,
  disableBorder = false,
  breakout = false,
  sticky = false,
  hasMarginBottom = true,
  className = '',
}: PaperHeaderProps) => {
  const modifiers = {
    border: !disableBorder,
    breakout,
    sticky,
    margin: hasMarginBottom,
  };
  const classes = Object.entries(modifiers).map(([name, isSet]) => isSet && `app-paper__header--${name}`);
  return (
    <div className={['app-paper__header', ...classes, className].filter(Boolean).join(' ')}>{children}</div>
  );
};

const PaperHeaderMedia = ({ src }: { src: string }) => (
  <PaperHeader breakout className="breakout--hor">
    <div className="app-paper__media" style={{ backgroundImage: `url(${JSON.stringify(src)})` }} />
  </PaperHeader>
);

interface PaperHeaderTabsProps {
  /** Index of the selected tab. */
  value: number;
  onChange: (index: number) => void;
  labels: { id: string; element: ReactNode }[];
  className?: string;
}

export const PaperHeaderTabs = ({ value, onChange, labels, className }: PaperHeaderTabsProps) => {
  const tabs = useRef<HTMLVoxTabsElement>(null);
  const told = useRef(value);
  useEffect(() => {
    // The first one is marked as such. Told as well, late elements would come back to it after a swipe.
    if (told.current === value) return;
    told.current = value;
    tabs.current?.activate?.(value);
  }, [value]);
  return (
    <PaperHeader breakout disableBorder className={className}>
      <VoxTabs ref={tabs} overflow-type="scroll" className="app-paper__tabs">
        {labels.map(({ id, element }, index) => (
          <VoxTab
            key={id}
            active={index === value}
            // The element also tells of a tab that it was told to activate.
            onVoxTabActivate={() => index !== value && onChange(index)}
          >
            {element}
          </VoxTab>
        ))}
      </VoxTabs>
    </PaperHeader>
  );
};

PaperHeader.Media = PaperHeaderMedia;
PaperHeader.Tabs = PaperHeaderTabs;
