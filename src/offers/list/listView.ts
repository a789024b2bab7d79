import type { DwellingTypeCategorie } from '@/housing/records/advertentie';

/** What the offers page and its list views agree on. */
export interface OffersListViewProps {
  isPhotoView: boolean;
  selectedWoningTypeCategorie?: DwellingTypeCategorie;
  /** From 0. */
  currentPage: number;
  setCurrentPage: (page: number) => void;
  setOffersCount: (count: number) => void;
}
