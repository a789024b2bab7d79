/** Every section of the store, before the store is built: saved state finds only those that are there. */
import '@/app/push/notificationApiSlice';
import '@/housing/client/api';
import '@/offers/offersSlice';
import '@/reactions/reactionsSlice';
