/*
 * Shows the switch in its plain states, with a label, and refused by the page.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxSwitch } from '../../../react/elements';

/**
 * A listener answers by writing its verdict into the event's detail.
 */
const reject = (event: Event) => {
  (event as CustomEvent).detail.validationState = { valid: false, reason: 'no', message: 'Kan nu niet aan' };
};

export const stories: Stories = {
  States: () => (
    <>
      <VoxSwitch>Parkeerplaatsen</VoxSwitch>
      <VoxSwitch checked>Bergingen</VoxSwitch>
      <VoxSwitch disabled>Nog niet bekend</VoxSwitch>
      <VoxSwitch disabled checked>
        Altijd aan
      </VoxSwitch>
    </>
  ),
  'With a label': () => <VoxSwitch label="Meldingen bij nieuw aanbod" />,
  // Validating with true marks the switch as touched, so the message shows without a click. On
  // removal the ref gets null, hence the question mark.
  Refused: () => (
    <VoxSwitch onVoxValidate={reject} ref={(element) => void element?.validate(true)}>
      Bericht per sms
    </VoxSwitch>
  ),
};
