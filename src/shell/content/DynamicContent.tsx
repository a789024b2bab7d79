/*
 * Draws a content item of the portal as a column of elements. DynamicContent picks the list and
 * decides on a paper around the whole, DynamicContentInner gives the elements a refresh area and a
 * boundary apiece, and Element sends them on by type to a functionality, a plugin or plain HTML.
 */
import { memo, type ReactNode } from 'react';
import { LinkService } from '@/app/browser/linkService';
import type { ContentElement, ContentItem } from '@/app/content/contentItem';
import { ElementType } from '@/app/content/contentTypes';
import { Paper } from '@/shell/ui/Paper';
import { PartBoundary } from '@/shell/ui/PartBoundary';
import { DynamicContentHtml } from './elements/DynamicContentHtml';
import { Functionality } from './functionalities/functionalityRegistry';
import { Plugin } from './plugins/pluginRegistry';
import { RefreshWrapper } from './refresh/RefreshWrapper';
import './DynamicContent.css';

interface ElementProps {
  content: ContentItem;
  element: ContentElement;
}

/**
 * A type that is neither functionality nor plugin falls through to HTML, so an unknown type still
 * shows its text.
 */
const Element = ({ content, element }: ElementProps) => {
  switch (element.type) {
    case ElementType.FUNCTIONALITY:
      return <Functionality functionality={element.data ?? {}} content={content} element={element} />;
    case ElementType.PLUGIN:
      return <Plugin content={content} element={element} />;
    default:
      return <DynamicContentHtml element={element} />;
  }
};

/**
 * A paper takes the background class itself. Without paper or class the children get no extra box.
 */
const ElementWrapper = ({ element, children }: { element: ContentElement; children: ReactNode }) => {
  const className = element.fields?.bkg_class ?? '';
  if (element.params?.showPaper) return <Paper className={className}>{children}</Paper>;
  return className ? <div className={className}>{children}</div> : children;
};

interface DynamicContentInnerProps {
  contentItem: ContentItem;
  elements: ContentElement[];
}

/**
 * Element data is read while ElementWrapper and Element render, inside the boundary. A null in the
 * list therefore costs its own place and not the page.
 */
export const DynamicContentInner = ({ contentItem, elements }: DynamicContentInnerProps) => (
  <RefreshWrapper>
    <div className="portal-content stack--md">
      {elements.map((element, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: elements have nothing but their place
        <PartBoundary key={index} name={`element ${index} of page ${contentItem.id}`}>
          <ElementWrapper element={element}>
            <Element content={contentItem} element={element} />
          </ElementWrapper>
        </PartBoundary>
      ))}
    </div>
  </RefreshWrapper>
);

interface DynamicContentProps {
  contentItem: ContentItem;
  /** In place of the item's own. */
  elements?: ContentElement[];
  showPaper?: boolean;
}

/** A page of the portal, as its editor put it together. */
export const DynamicContent = memo(
  ({ contentItem, elements = contentItem.elements ?? [], showPaper = false }: DynamicContentProps) => {
    // An empty list gives nothing at all, not even an empty paper with a picture.
    if (elements.length === 0) return null;
    const content = <DynamicContentInner contentItem={contentItem} elements={elements} />;
    // Either the caller or the item can ask for the paper. The picture sits in the paper's header,
    // so without paper it isn't shown.
    if (!showPaper && !contentItem.params?.showPaper) return content;
    const picture = LinkService.forceExternal(contentItem.media?.[0]);
    return <Paper header={picture && <Paper.Header.Media src={picture} />}>{content}</Paper>;
  },
);
