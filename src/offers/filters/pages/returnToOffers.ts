import { leavePages } from '@/app/navigation/leavePages';

/** Closes the filters, however many of their pages are open. */
export const returnToOffers = () => leavePages('/offers/filters', '/offers');
