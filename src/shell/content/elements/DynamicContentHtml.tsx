/*
 * Chooses a component for an element by its content type and puts it in a box of full width.
 * Several types share a component, and the two menus are loaded when first needed. A type without
 * a case shows its html as it came.
 */
import type { ContentElement } from '@/app/content/contentItem';
import { lazyPage } from '@/shell/routing/lazyPage';
import { DynamicButton } from './DynamicButton';
import { DynamicHeader, type ElementFields } from './DynamicHeader';
import { DynamicHtml } from './DynamicHtml';
import { DynamicImage } from './DynamicImage';
import { DynamicText } from './DynamicText';
import { DynamicVideo } from './DynamicVideo';

const DynamicKnowledgeBaseMenu = lazyPage<'DynamicKnowledgeBaseMenu', { fields: ElementFields }>(
  () => import('../menus/DynamicKnowledgeBaseMenu'),
  'DynamicKnowledgeBaseMenu',
);
const DynamicTopTasks = lazyPage(() => import('../menus/DynamicTopTasks'), 'DynamicTopTasks');

/**
 * Missing fields become an empty object, so the cases can read from them freely. A null is not
 * replaced.
 */
export const getDynamicContentHtmlElement = ({ contentType, html, fields = {} }: ContentElement) => {
  switch (contentType) {
    case 'youtube':
    case 'youtubevideo_pi1':
      return <DynamicVideo fields={fields} />;
    case 'header':
      return <DynamicHeader {...fields} />;
    case 'text':
    case 'textpic':
    case 'textmedia':
      // The html goes along beside the fields because DynamicText takes the pictures from it and
      // the text from bodytext.
      return <DynamicText {...fields} html={html} />;
    case 'image':
      return <DynamicImage html={html} imageorient={fields.imageorient} />;
    case 'dce_dceuid2':
    case 'menu':
      return <DynamicKnowledgeBaseMenu fields={fields} />;
    case 'dce_dceuid12':
    case 'dce_dceuid6':
    case 'button':
      return <DynamicButton fields={fields} />;
    case 'top-tasks':
      return <DynamicTopTasks fields={fields} />;
    default:
      return <DynamicHtml html={html} />;
  }
};

/** An element of the portal's own content management. */
export const DynamicContentHtml = ({ element }: { element: ContentElement }) => (
  <div className="vox-width-full">{getDynamicContentHtmlElement(element)}</div>
);
