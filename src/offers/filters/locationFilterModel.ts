import { weakMapMemoize } from '@reduxjs/toolkit';
import type { LocatieOption } from '@/housing/records/zoekprofiel';

/** An id is unique among places of its type only. */
type Place = Pick<LocatieOption, 'id' | 'type'>;

const keyOf = ({ id, type }: Place) => `${type}-${id}`;

/** The places to search in, as a tree. Choosing a place covers everything in it. */
export class LocationFilterModel {
  private readonly nodes = new Map<string, { locatie: LocatieOption; parent: LocatieOption | null }>();

  constructor(readonly options: LocatieOption[]) {
    this.add(options, null);
  }

  private add(locaties: LocatieOption[], parent: LocatieOption | null) {
    for (const locatie of locaties) {
      const key = keyOf(locatie);
      if (!this.nodes.has(key)) this.nodes.set(key, { locatie, parent });
      this.add(locatie.children, locatie);
    }
  }

  find(id: number, type: LocatieOption['type']) {
    return this.nodes.get(keyOf({ id, type }))?.locatie ?? null;
  }

  getLocatiesForFirstLevel() {
    return this.options;
  }

  /** What lies directly in a place or, when `deep`, everything in it: each place before those in it. */
  getLocatiesOfParent(locatie: LocatieOption, deep = false): LocatieOption[] {
    return deep
      ? locatie.children.flatMap((child) => [child, ...this.getLocatiesOfParent(child, true)])
      : locatie.children;
  }

  getParentOfLocatie(locatie: Place) {
    return this.nodes.get(keyOf(locatie))?.parent ?? null;
  }

  /** What a place lies in, from near to far. */
  getAllParentsOfLocatie(locatie: Place): LocatieOption[] {
    const parent = this.getParentOfLocatie(locatie);
    return parent ? [parent, ...this.getAllParentsOfLocatie(parent)] : [];
  }

  doLocatiesMatch(a: Place, b: Place) {
    return a.id === b.id && a.type === b.type;
  }

  /** Whether a place is chosen, by itself or with all around it. */
  isActive(locatie: Place, selected: Place[]) {
    return [locatie, ...this.getAllParentsOfLocatie(locatie)].some((covering) =>
      selected.some((chosen) => this.doLocatiesMatch(chosen, covering)),
    );
  }

  /** Whether something inside a place is chosen. */
  hasActiveSubitems(locatie: Place, selected: Place[]) {
    return selected.some((chosen) =>
      this.getAllParentsOfLocatie(chosen).some((around) => this.doLocatiesMatch(around, locatie)),
    );
  }
}

/** One model serves all who read the same tree. */
export const getLocationFilterModel = weakMapMemoize(
  (options: LocatieOption[]) => new LocationFilterModel(options),
);
