/*
 * Catalogue examples of the checkbox, alone in several states and as a group.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxCheckbox, VoxCheckboxGroup } from '../../../react/elements';

export const stories: Stories = {
  States: () => (
    <>
      <VoxCheckbox>Appartement</VoxCheckbox>
      <VoxCheckbox checked>Eengezinswoning</VoxCheckbox>
      <VoxCheckbox indeterminate>Lindeveld</VoxCheckbox>
      <VoxCheckbox disabled>Niet te kiezen</VoxCheckbox>
    </>
  ),
  // The boxes share a name and differ in value, "1" to "3". As the group is required, unticking
  // the last ticked one makes it invalid.
  Group: () => (
    <VoxCheckboxGroup label="Slaapkamers" required>
      {[1, 2, 3].map((count) => (
        <VoxCheckbox key={count} name="kamers" value={String(count)}>
          {count}
        </VoxCheckbox>
      ))}
    </VoxCheckboxGroup>
  ),
};
