/*
 * Turns an element's settings into a block of tasks. The variant number picks a component and two
 * flags, the stored tasks are mapped to the one shape that these components take, each with its
 * click handler, and the result goes into a Paper.Section. Frame variants also get a title colour,
 * a skeleton colour and a section that breaks out.
 */
import { useIsLoadingWaitGroup } from '@/app/hooks/loadingWaitGroup';
import { useAppSelector } from '@/app/store/hooks';
import { useAppTheme } from '@/app/theme/themeContext';
import { Paper } from '@/shell/ui/Paper';
import type { ElementFields } from '../elements/DynamicHeader';
import { DynamicFrameTopTasks } from './DynamicFrameTopTasks';
import { DynamicTileTopTasks } from './DynamicTileTopTasks';
import { DynamicVoxCardTopTasks } from './DynamicVoxCardTopTasks';
import type { TopTask, TopTaskItem } from './topTask';
import { useGetTopTaskClickHandler } from './useGetTopTaskClickHandler';
import { useSkeletonColour } from './useSkeletonColour';

interface TopTaskSettings {
  variant?: string | number;
  title?: string;
  tasks?: Record<string, { container_tasks?: TopTask }>;
}

/**
 * The keys are the numbers that the settings store. 1 and 2 share a component and differ only in
 * the description, as do 3 and 4.
 */
const variants = {
  1: { Tasks: DynamicFrameTopTasks, isFrame: true, showsDescription: false },
  2: { Tasks: DynamicFrameTopTasks, isFrame: true, showsDescription: true },
  3: { Tasks: DynamicTileTopTasks, isFrame: false, showsDescription: false },
  4: { Tasks: DynamicTileTopTasks, isFrame: false, showsDescription: true },
  5: { Tasks: DynamicVoxCardTopTasks, isFrame: false, showsDescription: true },
};

/** The block of tasks that users come for most, in one of its looks. */
export const DynamicTopTasks = ({ fields }: { fields: ElementFields }) => {
  const isContentLoading = useAppSelector((state) => state.content.loading);
  const isPageLoading = useIsLoadingWaitGroup(isContentLoading);
  const getClickHandler = useGetTopTaskClickHandler();
  const skeletonColour = useSkeletonColour(fields.bkg_class);
  const { components, typography } = useAppTheme();

  const { settings = {} } = (fields.pi_flexform ?? {}) as { settings?: TopTaskSettings };
  const variant = variants[Number(settings.variant) as keyof typeof variants];
  // Has to stay below the hooks, which must run in the same order on each render. A variant of "3"
  // becomes 3 and gives tiles; a missing one becomes NaN, finds no entry and shows nothing.
  if (!variant) return null;

  const { Tasks, isFrame, showsDescription } = variant;
  // flatMap lets an entry without a task vanish, by giving an empty list for it.
  const tasks = Object.values(settings.tasks ?? {}).flatMap(({ container_tasks: task }): TopTaskItem[] => {
    if (!task) return [];
    // The stored icon has other field names than an icon descriptor, so it is rebuilt below;
    // without an iconName there is none.
    const { icon, description, ...rest } = task;
    return [
      {
        ...rest,
        description: showsDescription ? description : undefined,
        icon: icon?.iconName ? { type: 'vox', name: icon.iconName, library: icon.iconLibrary } : undefined,
        onClick: getClickHandler(task),
      },
    ];
  });
  // Either kind of loading is enough to keep the skeleton.
  const content = <Tasks isLoading={isContentLoading || isPageLoading} tasks={tasks} />;
  if (!isFrame) return <Paper.Section title={settings.title}>{content}</Paper.Section>;

  // The menu's own title colour goes before that of ordinary section headers.
  const titleColour = components.topTaskMenu.titleColor || typography.paperSectionHeader.color;
  return (
    <div style={{ '--vox-skeleton-background': skeletonColour }}>
      <Paper.Section
        title={settings.title && <span style={{ color: titleColour }}>{settings.title}</span>}
        breakout
      >
        {content}
      </Paper.Section>
    </div>
  );
};
