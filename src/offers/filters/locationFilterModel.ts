import type { LocatieOption } from '@/housing/records/zoekprofiel';

type Place = Pick<LocatieOption, 'id' | 'type'>;

export const getLocationKey = ({ type, id }: Place) => `${type}-${id}`;

/** The tree of places that one can search in. */
export class LocationFilterModel {
  constructor(readonly options: LocatieOption[]) {}

  getLocatiesForFirstLevel() {
    return this.options;
  }

  /** With `deep`, each child is followed by all that lies in it. */
  getLocatiesOfParent(parent: LocatieOption, deep = false): LocatieOption[] {
    if (!deep) return parent.children;
    return parent.children.flatMap((child) => [child, ...this.getLocatiesOfParent(child, true)]);
  }

  getParentOfLocatie(locatie: Place): LocatieOption | null {
    return this.getAllParentsOfLocatie(locatie)[0] ?? null;
  }

  /** The nearest first. */
  getAllParentsOfLocatie(locatie: Place): LocatieOption[] {
    const search = (places: LocatieOption[], parents: LocatieOption[]): LocatieOption[] | undefined => {
      for (const place of places) {
        if (this.doLocatiesMatch(place, locatie)) return parents;
        const found = search(place.children, [place, ...parents]);
        if (found) return found;
      }
      return undefined;
    };
    return search(this.options, []) ?? [];
  }

  doLocatiesMatch(a: Place, b: Place) {
    return a.id === b.id && a.type === b.type;
  }

  /** Whether the place is chosen, or one that it lies in. */
  isActive(locatie: Place, selected: Place[]) {
    const covering = [locatie, ...this.getAllParentsOfLocatie(locatie)];
    return selected.some((place) => covering.some((other) => this.doLocatiesMatch(place, other)));
  }

  /** Whether a place within this one is chosen. */
  hasActiveSubitems(locatie: LocatieOption, selected: Place[]) {
    const within = this.getLocatiesOfParent(locatie, true);
    return selected.some((place) => within.some((other) => this.doLocatiesMatch(place, other)));
  }

  find(id: number, type: LocatieOption['type'], places = this.options): LocatieOption | null {
    for (const place of places) {
      const found = this.doLocatiesMatch(place, { id, type }) ? place : this.find(id, type, place.children);
      if (found) return found;
    }
    return null;
  }
}
