/*
 * Leads through its child steps one at a time, with the number of the current step as its only
 * state. Moves from a step's own button, from the app bar, from the phone's back button and from
 * `refCallback` go through `goTo`, which tells `onStepChange`. `StepGroup` and the progress bar
 * both follow that number.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { BackButtonPriority, useHardwareBackButton } from '@/app/navigation/hardwareBackButton';
import { GoBackButton } from '../ui/GoBackButton';
import { InsideMainContext } from './ContentWrapper';
import type { AppBarProps } from './PageAppBar';
import { PageProgressBar } from './PageProgressBar';
import { StepGroup, toSteps } from './StepGroup';

/** Moves the steps of a stepper from outside. */
export interface StepWizard {
  nextStep(): void;
  previousStep(): void;
  firstStep(): void;
}

interface PageStepperProps {
  /** The steps. */
  children?: ReactNode;
  /** Goes over what the stepper itself puts into the app bar. */
  appbarProps?: AppBarProps;
  /** Steps are counted from 1. */
  backButtonVisible?: (step: number) => boolean;
  closeButtonVisible?: (step: number) => boolean;
  /** In place of going a step back. */
  onBackButtonPressed?: () => void;
  onClose?: () => void;
  /**
   * Not called for the step it starts with, nor for a move that ends where it began.
   */
  onStepChange?: (step: number) => void;
  refCallback?: Ref<StepWizard>;
}

/** Pages that follow each other, with one progress bar. */
export const PageStepper = ({
  children,
  appbarProps,
  backButtonVisible = (step) => step > 1,
  closeButtonVisible = () => true,
  onBackButtonPressed,
  onClose,
  onStepChange,
  refCallback,
}: PageStepperProps) => {
  const [step, setStep] = useState(1);
  // Counted with the function that `StepGroup` uses, so a `null` child counts in neither.
  const count = toSteps(children).length;

  const goTo = (target: number) => {
    // With 3 steps, 4 becomes 3 and 0 becomes 1, so a move past either end stops at the next line.
    const next = Math.min(Math.max(target, 1), count);
    if (next === step) return;
    setStep(next);
    onStepChange?.(next);
  };
  const close = () => onClose?.();
  const back = () => {
    // A given handler replaces all of this, also the closing from step 1.
    if (onBackButtonPressed) onBackButtonPressed();
    else if (step === 1) close();
    else goTo(step - 1);
  };

  useHardwareBackButton(BackButtonPriority.WINDOW, back);
  // Without a dependency list the handle is renewed at each render, so its methods start from the
  // current `step`. Two calls before a render start from the same one.
  useImperativeHandle(refCallback, () => ({
    nextStep: () => goTo(step + 1),
    previousStep: () => goTo(step - 1),
    firstStep: () => goTo(1),
  }));

  return (
    <main className="page-stepper">
      <InsideMainContext value={true}>
        <StepGroup
          activeStep={step}
          onStepChange={goTo}
          appbarProps={{
            contentLeft: backButtonVisible(step) ? <GoBackButton onVoxClick={back} /> : undefined,
            contentRight: closeButtonVisible(step) ? (
              <GoBackButton iconName="close" onVoxClick={close} />
            ) : undefined,
            ...appbarProps,
          }}
        >
          {children}
        </StepGroup>
      </InsideMainContext>
      <PageProgressBar numPages={count} activePage={step} />
    </main>
  );
};
