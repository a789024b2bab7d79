import type { LocatieOption } from '@/housing/records/zoekprofiel';
import type { LocationFilterModel } from '../locationFilterModel';

interface Choice {
  selection: LocatieOption[];
  hasChanged: boolean;
  /** Whether only a part of the place was chosen before: the change says more than the user did. */
  wasPartlyChosen: boolean;
}

/**
 * Chooses a place with all that lies in it, or drops it. A place whose every part is chosen stands for its parts;
 * dropping one part of a chosen place leaves the others.
 */
export const chooseLocation = (
  selected: LocatieOption[],
  place: LocatieOption,
  isChosen: boolean,
  tree: LocationFilterModel,
): Choice => {
  const isSame = (other: LocatieOption) => (one: LocatieOption) => tree.doLocatiesMatch(one, other);
  const isWithin = (area: LocatieOption) => (one: LocatieOption) =>
    tree.getAllParentsOfLocatie(one).some(isSame(area));
  const around = [...tree.getAllParentsOfLocatie(place)].reverse();

  let selection = [...selected];
  let hasChanged = false;
  const remove = (isGone: (one: LocatieOption) => boolean) => {
    const rest = selection.filter((one) => !isGone(one));
    if (rest.length < selection.length) hasChanged = true;
    selection = rest;
  };

  if (isChosen) {
    if (!tree.isActive(place, selection)) {
      selection.push(place);
      hasChanged = true;
    }
    for (const area of around) {
      if (selection.some(isSame(area)) || !area.children.every((part) => tree.isActive(part, selection)))
        continue;
      selection.push(area);
      remove(isWithin(area));
    }
  } else {
    // A saved profile can hold a place beside the one that it lies in.
    remove(isSame(place));
    for (const area of around) {
      if (!tree.isActive(area, selection)) continue;
      remove(isSame(area));
      const present = [place, ...selection];
      selection.push(...area.children.filter((part) => !present.some(isSame(part))));
    }
  }
  remove(isWithin(place));
  return {
    selection,
    hasChanged,
    wasPartlyChosen:
      !tree.isActive(place, selected) &&
      tree.hasActiveSubitems(place, selected) &&
      !tree.getLocatiesOfParent(place, true).every((part) => tree.isActive(part, selected)),
  };
};
