/*
 * Gives the shapes of portal pages and small builders for the elements on them, so that pages can
 * be written without repeating the wrapping the app expects. Text, button, menu and top tasks all
 * go through html, which makes a change there reach them all; functionality and plugin build their
 * own form.
 */
import { type ContentItemType, ElementType, type ImageOrient } from '../../src/app/content/contentTypes';

/** Chooses the text of the language that is being written. */
export type Write = (nl: string, en: string, de: string) => string;

export interface Page {
  /**
   * Must be unique in the whole tree, because the content is keyed by it and a later page with the
   * same id would replace the earlier one.
   */
  id: number;
  title: string;
  type?: ContentItemType;
  /** Pages with a slug can be found by it; the others only through the page that holds them. */
  slug?: string;
  params?: { showPaper?: boolean; iconName?: string; iconLibrary?: string };
  media?: string[];
  elements?: object[];
  /**
   * Taken out of the fields sent per language; the nesting travels separately as a tree of ids.
   */
  pages?: Page[];
  shortcut?: number;
  url?: string;
  isSatelliteLink?: boolean;
  loginRequired?: boolean;
}

export interface Link {
  text: string;
  url: string;
  type: 'internal' | 'external' | 'inAppBrowser' | 'app' | 'video';
  iconName?: string;
  iconLibrary?: string;
  loginRequired?: boolean;
}

export const functionality = (key: string, options: object = {}) => ({
  type: ElementType.FUNCTIONALITY,
  data: { key, options },
});

/**
 * Without a listType the member is undefined and disappears once the element is written as JSON.
 */
export const plugin = (contentType: string, settings: object, listType?: string) => ({
  type: ElementType.PLUGIN,
  contentType,
  listType,
  data: { settings },
});

export const html = (
  contentType: string,
  fields: { imageorient?: ImageOrient; [field: string]: unknown },
  markup = '',
  showPaper = false,
) => ({ type: ElementType.HTML, contentType, html: markup, fields, params: { showPaper } });

/**
 * The body goes out twice, as a field and as the markup of the element.
 */
export const text = (header: string, bodytext: string, showPaper = false) =>
  html('text', { header, bodytext }, bodytext, showPaper);

export const button = (link: Link) => html('button', { pi_flexform: link });

export const menu = (header: string, menuItems: Link[], contentType = 'menu') =>
  html(contentType, { pi_flexform: { header, menuItems } });

export interface Task {
  title: string;
  description: string;
  icon: string;
  link: {
    type: ContentItemType;
    uid?: number;
    url?: string;
    isSatelliteLink?: boolean;
    loginRequired?: boolean;
  };
}

/**
 * Handed out in turn: the sixth task has index 5, and 5 % 5 = 0 gives it the first colour again.
 */
const taskColours = ['primary-subtle', 'success-subtle', 'warning-subtle', 'info-subtle', 'neutral-subtle'];

/** These customers' apps write their tasks in white, on a ground that the portal has to bring. */
const withWhiteTasks =
  /^(cadwin|fennick|galvor|kellith|ledric|lorrin|lunder|rendle|scolby|tibrel|tomlet|wimber)$/;
// Tests in a browser use these pages too.
const taskGround = withWhiteTasks.test(globalThis.process?.env.APP_CUSTOMER ?? '')
  ? 'vox-bg-primary'
  : 'vox-bg-white';

/**
 * Only variants 1 and 2 bring the ground chosen for the customer. Tasks are keyed from task1 on,
 * in the order given. The icon is set after the task is spread, so its object replaces the plain
 * name; the picture still uses that name, as in "taak-home.svg" for "home".
 */
export const topTasks = (variant: 1 | 2 | 3 | 4 | 5, title: string, tasks: Task[], pictures: string) =>
  html('top-tasks', {
    bkg_class: variant < 3 ? taskGround : '',
    pi_flexform: {
      settings: {
        variant: String(variant),
        title,
        tasks: Object.fromEntries(
          tasks.map((task, index) => [
            `task${index + 1}`,
            {
              container_tasks: {
                ...task,
                icon: { iconName: task.icon, iconLibrary: 'mui' },
                image: `${pictures}/portal/uploads/taak-${task.icon}.svg`,
                bkgcolor: taskColours[index % taskColours.length],
                radius: 'md',
              },
            },
          ]),
        ),
      },
    },
  });
