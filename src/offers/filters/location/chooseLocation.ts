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
  const within = tree.getLocatiesOfParent(place, true);
  const covered = within.filter((part) => tree.isActive(part, selected));
  const around = [...tree.getAllParentsOfLocatie(place)].reverse();

  let selection = [...selected];
  let hasChanged = false;
  const remove = (places: LocatieOption[]) => {
    const rest = selection.filter((one) => !places.some(isSame(one)));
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
      remove(tree.getLocatiesOfParent(area, true));
    }
  } else {
    // A saved profile can hold a place beside the one that it lies in.
    remove([place]);
    for (const area of around) {
      if (!tree.isActive(area, selection)) continue;
      remove([area]);
      const others = area.children.filter((part) => ![place, ...selection].some(isSame(part)));
      selection.push(...others);
    }
  }
  remove(within);
  return {
    selection,
    hasChanged,
    wasPartlyChosen: covered.length > 0 && covered.length < within.length,
  };
};
