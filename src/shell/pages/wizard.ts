import type { ReactNode } from 'react';
import type { AppBarProps } from './PageAppBar';

/** What a step of a wizard receives from the `StepGroup` around it. */
export interface WizardStepProps {
  /** Whether it is the step shown. */
  isActive?: boolean;
  nextStep?: () => void;
  previousStep?: () => void;
  /** For the app bar of the step's frame. */
  appbarProps?: AppBarProps;
  /** A class name of the element that moves the step in; absent while nothing has moved yet. */
  transitions?: string;
}

/** Makes the footer of a step. */
export type FooterContent = (nextStep: () => void, isActive: boolean) => ReactNode;
