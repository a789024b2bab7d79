/*
 * Catalogue examples of the chip, as functions that return React elements. No handler is attached
 * to the chips, so the delete button removes none of them.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxChip, VoxIcon } from '../../../react/elements';

export const stories: Stories = {
  Deletable: () =>
    [
      ['Lindeveld', 'Wijk in Bruggen'],
      ['Bruggen', 'Plaats'],
    ].map(([place, kind]) => (
      <VoxChip key={place} deletable>
        <VoxIcon slot="content-start" name="location-dot" library="fa-solid" size={4} />
        <span slot="primary-text">{place}</span>
        <span slot="secondary-text">{kind}</span>
      </VoxChip>
    )),
  // Pressing the first three toggles them without any code here, because the chip changes its own
  // selected prop.
  Selectable: () => (
    <>
      <VoxChip selectable>
        <span slot="primary-text">Balkon</span>
      </VoxChip>
      <VoxChip selectable selected>
        <span slot="primary-text">Tuin</span>
      </VoxChip>
      <VoxChip selectable selected filledSelected pill>
        <span slot="primary-text">Lift</span>
      </VoxChip>
      <VoxChip selectable disabled>
        <span slot="primary-text">Berging</span>
      </VoxChip>
    </>
  ),
};
