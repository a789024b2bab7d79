/*
 * Shows one alert for each of the four types, and one without an icon whose explanation goes into
 * the body slot.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxAlert } from '../../../react/elements';

export const stories: Stories = {
  Types: () =>
    ['info', 'success', 'warning', 'error'].map((type) => (
      <VoxAlert key={type} type={type}>
        Uw inschrijving loopt bijna af
      </VoxAlert>
    )),
  'With an explanation': () => (
    <VoxAlert type="warning" hideIcon>
      U kunt niet reageren
      <span slot="body">Uw inkomen is te hoog voor deze woning.</span>
    </VoxAlert>
  ),
};
