/*
 * Sends a search profile to the back end and reports the outcome in a toast. Both saving hooks
 * build what they send from the saved profile and the filters in the store, then hand it to one
 * shared change. That change can also read the profile back, to find out whether what was sent has
 * arrived. The first hook suits a plain save button; the second gives its caller a promise of
 * whether it worked.
 */
import { useTranslation } from 'react-i18next';
import { useChange } from '@/app/request/useChange';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { useUpdateZoekprofielMutation, zoekprofielEndpoints } from '@/housing/client/zoekprofielEndpoints';
import { useOutcomeMessage } from '@/housing/hooks/useErrorText';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import type { Zoekprofiel } from '@/housing/records/zoekprofiel';
import { selectFilters } from './filtersSlice';
import { useFilterConfigurations, useZoekprofielOptions } from './useFilterConfigurations';
import { useSavedZoekprofiel } from './useSavedZoekprofiel';
import { formatCurrentFilterToZoekprofiel, isStored, mapAppZoekprofielToApi } from './zoekprofielMapping';

/** What the back end holds by now. */
export const useReadZoekprofiel = () => {
  const dispatch = useAppDispatch();
  const { zoekendeId, language } = useZoekendeArguments();
  const { getZoekprofiel } = zoekprofielEndpoints.endpoints;
  // Goes past the cache, since a cached profile would say nothing about a save just sent, and
  // leaves no subscription behind. A failed request rejects the promise, because of unwrap.
  return () =>
    dispatch(
      getZoekprofiel.initiate({ zoekendeId, language }, { forceRefetch: true, subscribe: false }),
    ).unwrap();
};

interface Saving {
  /** Tells that it worked: a key of the translations. */
  doneText?: string;
  /** For who is still on the page. */
  onDone?: () => void;
}

const useSaveZoekprofiel = ({ doneText, onDone }: Saving) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const outcomeMessage = useOutcomeMessage();
  const read = useReadZoekprofiel();
  const configurations = useFilterConfigurations();
  const { data: options } = useZoekprofielOptions();
  const [updateZoekprofiel] = useUpdateZoekprofielMutation();
  return useChange<Zoekprofiel, void>({
    send: updateZoekprofiel,
    // Judges arrival by a fresh read, compared with the very profile that was sent.
    lookUp: async (sent) => ({
      hasArrived: isStored(sent, await read(), configurations!, options!),
    }),
    tell: (outcome, isHere) => {
      const isDone = outcome.state === 'done';
      // Success without a doneText yields no message, so the check below shows no toast. A failure
      // takes its text from the outcome.
      const message = isDone ? doneText && t(doneText) : outcomeMessage(outcome);
      const type = isDone ? ToastType.INFO : ToastType.ERROR;
      if (message) dispatch(toastSetMessage({ message, type, includeClose: true }));
      if (isDone && isHere) onDone?.();
    },
  });
};

/** Saves the filters in use as the search profile, and tells how that ended. */
export const useSaveFiltersToZoekprofiel = (saving: Saving) => {
  const { data: saved } = useSavedZoekprofiel();
  const filters = useAppSelector(selectFilters);
  const configurations = useFilterConfigurations();
  const { change, isBusy } = useSaveZoekprofiel(saving);
  const saveFilters = () => {
    // Until both the profile and the configurations are loaded, a call does nothing and shows no
    // message.
    if (saved && configurations) change(formatCurrentFilterToZoekprofiel(saved, filters, configurations));
  };
  return { saveFilters, isBusy };
};

/**
 * Tip messages follow a saved profile, and saving one asks for them. Without a profile the filters in use become
 * it. Gives whether it worked; of a failure the user hears.
 */
export const useSaveProfileForTipMessages = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { data: saved } = useSavedZoekprofiel();
  const filters = useAppSelector(selectFilters);
  const configurations = useFilterConfigurations();
  const { change } = useSaveZoekprofiel({});
  return async () => {
    if (!saved || !configurations) {
      dispatch(toastSetMessage({ message: t('error_sender'), type: ToastType.ERROR }));
      return false;
    }
    // Without an id the filters in use are written into the profile. With one, the profile goes
    // out with its own choices, so filters that differ from it stay unsaved.
    const profiel =
      saved.id === undefined
        ? formatCurrentFilterToZoekprofiel(saved, filters, configurations)
        : mapAppZoekprofielToApi(saved, saved, configurations);
    const { state } = await change(profiel);
    return state === 'done';
  };
};
