/*
 * Catalogue examples of the time field: plain and filled, its disabled, plaintext and invalid
 * states, and its suggestions held open.
 */
import type { Stories } from '../../../catalogue/stories';
import { VoxInputTime } from '../../../react/elements';

export const stories: Stories = {
  Times: () => (
    <>
      <VoxInputTime label="Begin van de bezichtiging" required />
      <VoxInputTime label="Einde" value="16:30" clearable interval={30} />
    </>
  ),
  States: () => (
    <>
      <VoxInputTime label="Uitgeschakeld" value="09:00" disabled interval={30} />
      <VoxInputTime label="Als tekst" value="09:00" plaintext />
      <VoxInputTime label="Verplicht" required ref={(input) => void input?.validate?.(true)} />
    </>
  ),
  // The popout opens only on focus, so once the element is ready a voxClick is sent to its clock
  // button. Of the 13 times from 09:00 to 12:00, three can be picked.
  Suggestions: () => (
    <div style={{ height: 400 }}>
      <VoxInputTime
        label="Bezichtiging om"
        interval={15}
        startInterval="09:00"
        endInterval="12:00"
        allowedIntervals="09:15,09:30,10:00"
        ref={(input) =>
          void input
            ?.componentOnReady?.()
            .then(() => input.shadowRoot?.querySelector('vox-button')?.dispatchEvent(new Event('voxClick')))
        }
      />
    </div>
  ),
};
