/*
 * Turns a translation key and a toast type into a toast message that the user can close, and
 * dispatches it to the store. With an offer, street and house number fill the address in the text;
 * without one, address is undefined.
 */
import { useTranslation } from 'react-i18next';
import { useAppDispatch } from '@/app/store/hooks';
import { type ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { getOfferHouseNumber } from '@/housing/dwelling-card/houseNumber';
import type { Offer } from '@/housing/records/advertentie';

const getOfferAddress = (offer: Offer) => `${offer.street} ${getOfferHouseNumber(offer)}`;

/** Says how an answer to an offer made went. */
export const useTellAanbieding = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (text: string, type: ToastType, offer?: Offer) =>
    dispatch(
      toastSetMessage({
        message: t(text, { address: offer && getOfferAddress(offer) }),
        type,
        includeClose: true,
      }),
    );
};
