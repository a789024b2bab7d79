/*
 * Shows the tasks as a sliding panel of round buttons in at most two rows, with a skeleton while
 * they load. Label colour and text case come from the theme and are set on the wrapper.
 */
import { textColourOn } from '@/app/theme/colours';
import { useAppTheme } from '@/app/theme/themeContext';
import { HorizontalSlidePanel, HorizontalSlidePanelSkeleton } from './HorizontalSlidePanel';
import { LoadingReveal } from './LoadingReveal';
import type { TopTaskVariantProps } from './topTask';

/** Tasks as round buttons. */
export const DynamicFrameTopTasks = ({ isLoading, tasks }: TopTaskVariantProps) => {
  const theme = useAppTheme();
  const { buttonLabelColor, background, textTransform } = theme.components.topTaskMenu;
  // The theme's label colour wins; without one, it is derived from the menu's background, or from
  // grey 25 if that is missing too.
  const color = buttonLabelColor || textColourOn(background || theme.palette.grey[25], theme);
  return (
    <LoadingReveal isLoading={isLoading} skeleton={<HorizontalSlidePanelSkeleton />}>
      <div style={{ color, textTransform: textTransform as 'none' }}>
        <HorizontalSlidePanel items={tasks} maxRows={2} />
      </div>
    </LoadingReveal>
  );
};
