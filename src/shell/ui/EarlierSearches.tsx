/*
 * Shows a titled list of search terms that can be run again. The parent owns the terms and the
 * handler, and a click on a row passes that row's term back through the handler. Nothing is stored
 * here.
 */
import { Fragment, memo, type ReactNode } from 'react';
import { VoxDivider, VoxIcon, VoxItem } from 'vox-design-system/react';

type OnClickEarlierSearch = (searchTerm: string) => void;

interface EarlierSearchItemProps {
  searchTerm: string;
  onClickEarlierSearch: OnClickEarlierSearch;
}

/**
 * Wraps the handler so that it gets the term and not the click event.
 */
export const EarlierSearchItem = ({ searchTerm, onClickEarlierSearch }: EarlierSearchItemProps) => (
  <VoxItem activatedState onVoxClick={() => onClickEarlierSearch(searchTerm)}>
    <VoxIcon slot="content-start" name="history" size={6} className="vox-color-grey-600" />
    <span slot="primary-text">{searchTerm}</span>
  </VoxItem>
);

interface EarlierSearchesProps {
  title?: ReactNode;
  searches?: string[];
  onClickEarlierSearch: OnClickEarlierSearch;
}

/**
 * `memo` compares props by identity, so it spares a rendering only while the parent passes the
 * same array and handler.
 */
export const EarlierSearches = memo(({ title, searches, onClickEarlierSearch }: EarlierSearchesProps) => {
  // Without terms the title goes too. The terms serve as keys below, so they have to be unique.
  if (!searches?.length) return null;
  return (
    <div className="vox-padding-3">
      <div className="vox-headline-xs vox-margin-y-6">{title}</div>
      {searches.map((searchTerm, index) => (
        <Fragment key={searchTerm}>
          <EarlierSearchItem searchTerm={searchTerm} onClickEarlierSearch={onClickEarlierSearch} />
          {index < searches.length - 1 && <VoxDivider className="vox-margin-y-1" />}
        </Fragment>
      ))}
    </div>
  );
});
