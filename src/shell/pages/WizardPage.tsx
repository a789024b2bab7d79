/*
 * Puts a title block above the content of a `FocusPage` and focuses a chosen element once the step
 * has come in. `transitions` is the class name that `StepGroup` puts on the `div` around the step;
 * the focus waits for the animation of that `div`.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { Paper } from '../ui/Paper';
import { FocusPage, type FocusPageProps } from './FocusPage';
import type { WizardStepProps } from './wizard';

export interface WizardPageProps extends FocusPageProps, Pick<WizardStepProps, 'transitions'> {
  /** Hides the secondary title, to make room for the keyboard. */
  toggleSecondaryTitle?: boolean;
  /** Gets the focus when the step has moved in. */
  autofocusEl?: HTMLElement | null;
  secondaryTitle?: ReactNode;
  secondarySubTitle?: ReactNode;
}

const useFocusAfterTransition = (
  isActive: boolean,
  transitions: string | undefined,
  element: HTMLElement | null | undefined,
) => {
  // Lets the listener below read the latest `isActive` without being attached again. The effect
  // that updates it stands first, so a `focus()` called directly by the second effect sees the new
  // value too.
  const isActiveNow = useRef(isActive);
  useEffect(() => {
    isActiveNow.current = isActive;
  }, [isActive]);

  useEffect(() => {
    const focus = () => {
      if (isActiveNow.current) element?.focus();
    };
    // `StepGroup` passes no name before its first move, so the step it starts with has nothing to
    // wait for.
    const moving = transitions && document.getElementsByClassName(transitions)[0];
    if (!moving) {
      focus();
      return;
    }
    // `animationend` bubbles, so the end of an animation inside the step is passed over.
    const onEnd = (event: Event) => event.target === moving && focus();
    // Stays attached for each later time the step comes in. It runs before React's
    // `onAnimationEnd`, which listens at the root, so `focusTitle` finds the field focused and
    // leaves the title alone.
    moving.addEventListener('animationend', onEnd);
    return () => moving.removeEventListener('animationend', onEnd);
  }, [transitions, element]);
};

export const WizardPage = ({
  toggleSecondaryTitle = false,
  transitions,
  autofocusEl,
  secondaryTitle,
  secondarySubTitle,
  children,
  ...page
}: WizardPageProps) => {
  // Without `isActive` a step counts as active, as it does in `FocusPage`.
  useFocusAfterTransition(page.isActive ?? true, transitions, autofocusEl);
  // A page around the steps has its own app bar and title.
  const Heading = page.appbarProps ? 'h1' : 'h2';
  return (
    <FocusPage {...page}>
      <Paper
        color="transparent"
        grow={false}
        className={`wizard-title ${toggleSecondaryTitle ? 'wizard-title--hidden' : ''}`.trimEnd()}
      >
        {typeof secondaryTitle === 'string' ? (
          <Heading className="vox-headline-md">{secondaryTitle}</Heading>
        ) : (
          secondaryTitle
        )}
        {secondarySubTitle && <div className="wizard-title__sub">{secondarySubTitle}</div>}
      </Paper>
      {children}
    </FocusPage>
  );
};
