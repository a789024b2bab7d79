/*
 * Shows the pages below a content item as tabs and keeps the chosen one in the query, under a name
 * with the parent's id so that several sets of tabs do not clash. The start tab is read from the
 * query into state, together with the location's key. That key is also the React key of the tabs,
 * so a new start mounts them afresh.
 */
import { useState } from 'react';
import { useUnreadCount } from '@/app/chat/useUnreadCount';
import type { ContentItem } from '@/app/content/contentItem';
import { useContentItemById } from '@/app/content/useContentItem';
import { useAppLocation } from '@/app/navigation/pageLocation';
import { useQuery } from '@/app/navigation/useQuery';
import { Tabs } from '@/shell/pages/Tabs';
import { DynamicContent } from '../DynamicContent';
import './SubpageTabs.css';

/** Names the page whose tab is opened first. */
export const PREFERED_SLUG_PARAM = 'prefered-slug';

/**
 * A slug wins over the index. An unknown slug gives -1 and a missing number NaN; neither finds an
 * item, so the first tab opens, as it does for an index past the end.
 */
const getStartTab = (query: URLSearchParams, tabsParam: string, items: ContentItem[]) => {
  const slug = query.get(PREFERED_SLUG_PARAM);
  const index = slug
    ? items.findIndex((item) => item.slug === slug)
    : Number.parseInt(query.get(tabsParam) ?? '', 10);
  return items[index] ? index : 0;
};

/** The pages below a page, each as a tab. */
export const SubpageTabs = ({ id }: { id: number }) => {
  const { items } = useContentItemById(id);
  const unreadCount = useUnreadCount();
  const [query, setQuery] = useQuery();
  const tabsParam = `tabs${id}`;
  const { key } = useAppLocation();
  const getStart = () => ({ key, index: getStartTab(query, tabsParam, items) });
  // Setting this state during render makes React render again at once; the new start holds the
  // current key, so it happens once per location.
  const [start, setStart] = useState(getStart);
  // An address that names a page opens its tab, also where the tabs have been seen before.
  if (key !== start.key && query.has(PREFERED_SLUG_PARAM)) setStart(getStart);

  const showInAddress = (index: number) =>
    setQuery((current) => {
      // Left in place, the slug would win over the tab that the user has just chosen.
      current.delete(PREFERED_SLUG_PARAM);
      // The first tab is the default and needs no parameter.
      if (index === 0) current.delete(tabsParam);
      else current.set(tabsParam, String(index));
      return current;
    });

  return (
    <div className="subpage-tabs">
      <Tabs
        key={start.key}
        initialIndex={start.index}
        onChange={showInAddress}
        tabLabels={items.map((item) => ({
          id: String(item.id),
          element: (
            <Tabs.Label title={item.title} badgeValue={item.slug === 'chat' ? unreadCount : undefined} />
          ),
        }))}
        tabPanels={items.map((item) => ({
          id: String(item.id),
          element: <DynamicContent contentItem={item} />,
        }))}
      />
    </div>
  );
};
