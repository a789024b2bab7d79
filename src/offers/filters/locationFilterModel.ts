import type { LocatieOption } from '@/housing/records/zoekprofiel';

type Place = Pick<LocatieOption, 'id' | 'type'>;

export const getLocationKey = ({ type, id }: Place) => `${type}-${id}`;

interface Known {
  place: LocatieOption;
  /** The nearest first. */
  parents: readonly LocatieOption[];
}

const createIndex = (options: LocatieOption[]) => {
  const index = new Map<string, Known>();
  const add = (places: LocatieOption[], parents: readonly LocatieOption[]) => {
    for (const place of places) {
      const key = getLocationKey(place);
      if (!index.has(key)) index.set(key, { place, parents });
      add(place.children, [place, ...parents]);
    }
  };
  add(options, []);
  return index;
};

/** A region has thousands of places, and many ask about them: each tree is gone through once. */
const indexes = new WeakMap<LocatieOption[], ReturnType<typeof createIndex>>();

/** The tree of places that one can search in. */
export class LocationFilterModel {
  constructor(readonly options: LocatieOption[]) {}

  private get index() {
    const index = indexes.get(this.options) ?? createIndex(this.options);
    indexes.set(this.options, index);
    return index;
  }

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
  getAllParentsOfLocatie(locatie: Place): readonly LocatieOption[] {
    return this.index.get(getLocationKey(locatie))?.parents ?? [];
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
    return selected.some((place) =>
      this.getAllParentsOfLocatie(place).some((other) => this.doLocatiesMatch(locatie, other)),
    );
  }

  find(id: number, type: LocatieOption['type']): LocatieOption | null {
    return this.index.get(getLocationKey({ id, type }))?.place ?? null;
  }
}
