import {
  type AnimationEvent,
  Children,
  cloneElement,
  isValidElement,
  type ReactNode,
  useId,
  useLayoutEffect,
  useState,
} from 'react';
import { holdTaps } from '../ui/heldTaps';
import type { WizardStepProps } from './wizard';
import './pages.css';

export interface StepGroupProps extends Omit<WizardStepProps, 'transitions'> {
  /** Absent steps are not counted. */
  children?: ReactNode;
  /** Counted from 1. */
  activeStep: number;
  onStepChange: (step: number) => void;
}

export const toSteps = (children: ReactNode) =>
  Children.toArray(children).filter((child) => isValidElement<WizardStepProps>(child));

/** What a step is about is read out when it has come in, unless it has a field that took the focus. */
const focusTitle = ({ target, currentTarget: step }: AnimationEvent<HTMLElement>) => {
  if (target !== step || step.contains(document.activeElement)) return;
  const titles = [...step.querySelectorAll<HTMLElement>('h1, h2, h3, h4')];
  const title = titles.find((heading) => !heading.closest('[hidden]') && heading.textContent);
  if (!title) return;
  title.tabIndex = -1;
  title.focus({ preventScroll: true });
};

/** Shows one of its steps and lets each of them move on; the last step moves the group around it on. */
export const StepGroup = ({
  children,
  activeStep,
  onStepChange,
  isActive = true,
  nextStep,
  appbarProps,
}: StepGroupProps) => {
  const id = useId().replace(/\W/g, '');
  const [shown, setShown] = useState<{ step: number; direction?: 'forward' | 'back' }>({ step: activeStep });
  if (shown.step !== activeStep) {
    setShown({ step: activeStep, direction: activeStep > shown.step ? 'forward' : 'back' });
  }
  const { direction } = shown;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each step comes up in the place of another
  useLayoutEffect(holdTaps, [activeStep]);

  const steps = toSteps(children);
  return steps.map((step, index) => {
    const number = index + 1;
    const isShown = number === activeStep;
    const name = `step-${id}-${number}`;
    return (
      <div
        key={step.key}
        className={`wizard-step ${name} ${direction ? `wizard-step--${direction}` : ''}`.trimEnd()}
        hidden={!isShown}
        onAnimationEnd={focusTitle}
      >
        {cloneElement(step, {
          isActive: isActive && isShown,
          nextStep: () => (number < steps.length ? onStepChange(number + 1) : nextStep?.()),
          previousStep: () => onStepChange(Math.max(1, number - 1)),
          transitions: direction && name,
          ...(appbarProps && { appbarProps }),
        })}
      </div>
    );
  });
};
