import type { DwellingTypeCategorie } from '@/housing/records/advertentie';

/** What the offers page tells its list views. */
export interface OffersListViewProps {
  isPhotoView: boolean;
  selectedWoningTypeCategorie?: DwellingTypeCategorie;
}
