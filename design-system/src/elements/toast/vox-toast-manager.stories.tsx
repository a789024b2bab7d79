/*
 * Shows one toast that stays, and a button that adds toasts to a manager which starts by itself.
 * The first has a duration of 1e9 milliseconds, over eleven days, so it does not leave while
 * someone looks.
 */
import { useState } from 'react';
import type { Stories } from '../../../catalogue/stories';
import { VoxButton, VoxToast, VoxToastManager } from '../../../react/elements';

export const stories: Stories = {
  'A message': () => (
    <div style={{ height: 60 }}>
      <VoxToastManager autoStart>
        <VoxToast duration={1e9}>Je zoekopdracht is bewaard</VoxToast>
      </VoxToastManager>
    </div>
  ),
  'One after another': () => {
    // The count only goes up, so earlier toasts keep their index as key.
    const [count, setCount] = useState(0);
    return (
      <div style={{ height: 100 }}>
        <VoxButton onVoxClick={() => setCount(count + 1)}>Bewaar</VoxButton>
        <VoxToastManager autoStart>
          {Array.from({ length: count }, (_, index) => (
            <VoxToast key={index}>Bewaard, {index + 1}</VoxToast>
          ))}
        </VoxToastManager>
      </div>
    );
  },
};
