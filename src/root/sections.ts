/** Every section of the store, before the store is built: a later one misses its saved state and its first reader. */
import '@/app/push/notificationApiSlice';
import '@/housing/client/api';
import '@/housing/client/configurationApiSlice';
import '@/offer-details/openSectionsSlice';
import '@/offers/filters/filtersSlice';
import '@/offers/offersSlice';
import '@/reactions/reactionsSlice';
