/*
 * Keeps the page number and the extent of a list of reactions, and draws the page between two
 * paginations. The hook is apart from the component so that a caller can hold the list and use its
 * total elsewhere. Picking a page changes the query, whose answer in turn may correct the page.
 */
import { type ReactNode, useRef, useState } from 'react';
import { VoxDivider, VoxPagination } from 'vox-design-system/react';
import type { ReactiesResponse, ReactionType } from '@/housing/records/reactie';
import { useScrollIntoView } from '@/shell/scroll/useScrollIntoView';
import { Answer } from '@/shell/ui/Answer';
import type { ReactionsSortingOption } from '../reactionsSlice';
import { useReactiesOfPage } from '../useReactiesOfPage';
import './lists.css';
import { ReactionCardSkeletons } from './ReactionCardSkeletons';

const PAGE_LENGTH = 50;

/** Reactions of some types, a page at a time. */
export const usePagedReacties = (types: ReactionType[], sorting: ReactionsSortingOption | null) => {
  const [page, setPage] = useState(1);
  // Pages count from 1 on screen and from 0 in the query: page 1 asks for 0.
  const query = useReactiesOfPage(types, PAGE_LENGTH, page - 1, sorting);
  // Still known while another page is on its way.
  const [extent, setExtent] = useState<ReactiesResponse['_metadata']['page']>();
  const latest = query.data?._metadata.page;
  // Set during the render, so the comparison is needed: without it each render would cause the
  // next.
  if (latest && latest !== extent) setExtent(latest);
  // At least 1, also for an empty list; otherwise the page would fall to 0 and the query would ask
  // for -1. With page 3 open and 2 pages left, page 2 is opened.
  const pageCount = Math.max(1, extent?.pageCount ?? 1);
  // The last reaction of the last page was withdrawn.
  if (page > pageCount) setPage(pageCount);
  return { query, page, setPage, pageCount, totalCount: extent?.totalCount };
};

interface ReactionPagesProps {
  list: ReturnType<typeof usePagedReacties>;
  children: (answer: ReactiesResponse) => ReactNode;
}

/** The page in force, between the ways to the others. */
export const ReactionPages = ({ list, children }: ReactionPagesProps) => {
  const { query, page, setPage, pageCount } = list;
  const top = useRef<HTMLDivElement>(null);
  useScrollIntoView(page, top);
  const pagination = pageCount > 1 && (
    <div className="reactions-pagination">
      <VoxPagination page={page} pages={pageCount} onVoxPageChange={({ detail }) => setPage(detail.page)} />
    </div>
  );
  return (
    <div ref={top} className="reactions-pages">
      {pagination}
      <Answer query={query} skeleton={<ReactionCardSkeletons />}>
        {children}
      </Answer>
      {pagination && <VoxDivider className="vox-margin-0" />}
      {pagination}
    </div>
  );
};
