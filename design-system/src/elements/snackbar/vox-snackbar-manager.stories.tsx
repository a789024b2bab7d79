/*
 * Shows a stack of three messages at either side. Their contents are children of the manager from
 * the start, but appear only once an effect has added them by id.
 */
import { useEffect, useRef } from 'react';
import type { Stories } from '../../../catalogue/stories';
import { VoxSnackbarManager } from '../../../react/elements';

/**
 * Id to colour and text. With undefined, React leaves the data-vertical-bar attribute out.
 */
const messages = {
  saved: ['success', 'Je zoekopdracht is bewaard'],
  offline: ['warning', 'Je hebt geen verbinding. We proberen het zo weer.'],
  plain: [undefined, 'Zonder kleur'],
} as const;

const Stack = ({ position = 'right' }) => {
  const manager = useRef<HTMLVoxSnackbarManagerElement>(null);
  const isFilled = useRef(false);
  useEffect(() => {
    // React's strict mode runs effects twice in development, and a second round would only log
    // warnings about ids that are already there.
    if (isFilled.current) return;
    isFilled.current = true;
    // These ids must equal the slot names of the children below, or the manager logs an error and
    // adds nothing.
    for (const id of Object.keys(messages)) void manager.current?.addSnackbar(`${position}-${id}`);
  }, [position]);
  return (
    <div style={{ height: 230 }}>
      <VoxSnackbarManager ref={manager} position={position}>
        {Object.entries(messages).map(([id, [color, text]]) => (
          <div key={id} slot={`${position}-${id}`} data-vertical-bar={color}>
            {text}
          </div>
        ))}
      </VoxSnackbarManager>
    </div>
  );
};

export const stories: Stories = {
  'At the right': () => <Stack />,
  'At the left': () => <Stack position="left" />,
};
