/** How far the user is with a step. */
export type StepStatus = 'unvisited' | 'incomplete' | 'complete';

/** The line from a step to the next one. */
export type StepLineType = 'solid' | 'dotted' | 'none';

export interface StepState {
  active?: boolean;
  disabled?: boolean;
  lineType?: StepLineType;
  index?: number;
  status?: StepStatus;
  stepperVariant?: string;
}

export interface StepActivateDetail {
  index: number;
}

export interface StepperNavigateDetail {
  /** The step that has just become the active one. */
  step: number;
}
