/*
 * Defines the sort options of the open and the past reactions and returns them with the sortings
 * in use. An effect stores the default for a list that has no sorting yet, so callers can meet
 * null on their first render and must allow for it.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import {
  changeSorting,
  type ReactionsSortingOption,
  ReactionsSortingType,
  selectActueelSorting,
  selectHistorischSorting,
} from './reactionsSlice';

/**
 * The order follows from direction alone; a sign at the end of a translationKey is just part of
 * that key.
 */
const option = (
  translationKey: string,
  property: string,
  direction: 'asc' | 'desc',
  isDefault = false,
): ReactionsSortingOption => ({ translationKey, property, direction, isDefault });

/**
 * One option in each list carries the default flag; here it puts the newest reaction first.
 */
const optionsActueel = [
  option('reactiedatum-', 'datum', 'desc', true),
  option('positie+', 'positie', 'asc'),
  option('kandidaatnummer-', 'persoonlijkeAanbiedinggegevens.aantalVoorgaandeKandidaten', 'asc'),
  option('sluitingsdatum+', 'toewijzing.sluitingsdatum', 'asc'),
  option('sluitingsdatum-', 'toewijzing.sluitingsdatum', 'desc'),
];

const optionsHistorisch = [
  option('verhuurdatum-', 'toewijzing.huidigeAanbieding.huurcontractGetekendDatum', 'desc', true),
  option('positieHistorisch+', 'positie', 'asc'),
  option('reactiedatum-', 'datum', 'desc'),
];

/**
 * The const assertion keeps each pair a tuple, so the type can index the active sortings in the
 * effect.
 */
const defaults = [
  [ReactionsSortingType.ACTUEEL, optionsActueel],
  [ReactionsSortingType.HISTORISCH, optionsHistorisch],
] as const;

/** The ways to sort the reactions, and those in use; at first these are the defaults. */
export const useReactionsSorting = () => {
  const dispatch = useAppDispatch();
  const actueelSorting = useAppSelector(selectActueelSorting);
  const historischSorting = useAppSelector(selectHistorischSorting);
  useEffect(() => {
    const active = { actueel: actueelSorting, historisch: historischSorting };
    for (const [sortingType, options] of defaults) {
      const first = options.find(({ isDefault }) => isDefault);
      // Only an empty sorting is filled, so a stored choice stays. The dispatch changes a
      // dependency and runs the effect again, which then finds both sortings set and does nothing.
      if (!active[sortingType] && first) dispatch(changeSorting({ sortingType, option: first }));
    }
  }, [dispatch, actueelSorting, historischSorting]);
  return { optionsActueel, optionsHistorisch, actueelSorting, historischSorting };
};
