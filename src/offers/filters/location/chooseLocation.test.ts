/*
 * Runs chooseLocation on the tree of the fixture and checks the selection it leaves, whether that
 * is a change, and whether only a part of the place was chosen before. Places are written as a
 * type and an id, which find turns into the objects of the tree.
 */
import { expect, it } from 'vitest';
import type { LocatieOption } from '@/housing/records/zoekprofiel';
import { places } from '../../testing/filterFixture';
import { LocationFilterModel } from '../locationFilterModel';
import { chooseLocation } from './chooseLocation';

const tree = new LocationFilterModel(places);
const find = (name: string) => {
  // Splits at the space, so "wijk 345" becomes type wijk and id 345. The results are compared by
  // naam, which must therefore have the same form in the fixture.
  const [type, id] = name.split(' ') as [LocatieOption['type'], string];
  return tree.find(Number(id), type)!;
};

// Dropping wijk 345 from regio 1 opens one level at a time: the region gives way to gemeente 12
// and 13, gemeente 12 to plaats 1 and 2, and plaats 1 to wijk 346.
it.each([
  ['nothing before', [], 'wijk 345', true, ['wijk 345'], false],
  ['the last part of a place', ['wijk 345'], 'wijk 346', true, ['plaats 1'], false],
  ['a place whose part was chosen', ['wijk 345'], 'plaats 1', true, ['plaats 1'], true],
  ['the region with chosen parts', ['wijk 345', 'gemeente 13'], 'regio 1', true, ['regio 1'], true],
  ['one of a place that stays', ['wijk 345', 'plaats 2'], 'wijk 345', false, ['plaats 2'], false],
  [
    'a district of a chosen region',
    ['regio 1'],
    'wijk 345',
    false,
    ['gemeente 13', 'plaats 2', 'wijk 346'],
    false,
  ],
  ['a place whose part was chosen', ['wijk 345', 'plaats 2'], 'plaats 1', false, ['plaats 2'], true],
  [
    'a place beside all around it',
    ['gemeente 12', 'plaats 1', 'plaats 2'],
    'plaats 1',
    false,
    ['plaats 2'],
    false,
  ],
])('%s: from %j, %s chosen: %s', (_, before, place, isChosen, after, wasPartly) => {
  const { selection, hasChanged, wasPartlyChosen } = chooseLocation(
    before.map(find),
    find(place),
    isChosen,
    tree,
  );
  // Only the result is sorted, so the expected names have to be written in sorted order.
  expect(selection.map(({ naam }) => naam).sort()).toEqual(after);
  expect([hasChanged, wasPartlyChosen]).toEqual([true, wasPartly]);
});

// Without a change the caller neither writes to the store nor shows a message.
it('changes nothing when a place is not chosen anyway', () => {
  expect(chooseLocation([find('plaats 2')], find('wijk 345'), false, tree).hasChanged).toBe(false);
});
