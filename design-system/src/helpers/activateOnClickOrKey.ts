type ActivationEvent = MouseEvent | KeyboardEvent;

interface Options {
  preventDefault?: boolean;
  stopPropagation?: boolean;
}

const isEnterOrSpace = (event: KeyboardEvent) =>
  event.key === 'Enter' || event.key === ' ' || [13, 32].includes(event.charCode || event.keyCode);

/** Lets a block behave as a button: calls back on a click, Enter or Space. */
export const activateOnClickOrKey = <T extends ActivationEvent>(
  event: T,
  callback: (event: T) => void,
  { preventDefault = true, stopPropagation = true }: Options = {},
) => {
  const activates =
    event.type === 'click' ||
    (['keypress', 'keydown'].includes(event.type) && isEnterOrSpace(event as KeyboardEvent));
  if (!activates) return;
  if (preventDefault) event.preventDefault();
  if (stopPropagation) event.stopPropagation();
  callback(event);
};
