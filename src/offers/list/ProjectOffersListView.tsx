import { useProjectOffers } from '../offerQueries';
import type { OffersListViewProps } from './listView';
import { PAGE_LENGTH } from './OfferList';
import { PagedOfferList } from './PagedOfferList';

/** The building projects of the region. */
export const ProjectOffersListView = ({ isPhotoView }: Pick<OffersListViewProps, 'isPhotoView'>) => (
  <PagedOfferList
    type="project-offers"
    search={useProjectOffers({ limit: PAGE_LENGTH })}
    isPhotoView={isPhotoView}
    hideFilterButton
  />
);
