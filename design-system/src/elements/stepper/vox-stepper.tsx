/*
 * Keeps a row of steps in line with one number, the active index. A step reports a click by
 * voxActivate, which sets that number; its watcher then updates locks and lines at once, and
 * activates the new step and tells the page after a delay. The steps hold their own status, which
 * the stepper reads back to decide which of them are locked. Changes that the observer reports
 * lead to the same update.
 */
import { Component, Element, Event, type EventEmitter, h, Listen, Method, Prop, Watch } from '@stencil/core';
import { createMutationObserver } from '../../helpers/createMutationObserver';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import type { StepActivateDetail, StepLineType, StepperNavigateDetail, StepStatus } from './stepState';

/**
 * Milliseconds between releasing the old step and activating the new one.
 */
const ACTIVATION_DELAY = 300;

/** The numbered steps of a process, one of them active. */
@Component({ tag: 'vox-stepper', styleUrl: 'vox-stepper.scss', shadow: true })
export class VoxStepper {
  private activationTimer?: ReturnType<typeof setTimeout>;
  private observer?: MutationObserver;

  @Element() host: HTMLVoxStepperElement;

  /** From 0. */
  @Prop({ mutable: true }) activeStep = 0;

  /** Lets the user choose steps that come later. */
  @Prop() nonLinear: boolean;

  /** "horizontal" or "vertical". */
  @Prop() variant = 'horizontal';

  /**
   * Sent only from the timer, so the step that is active at the start is not announced.
   */
  @Event() voxStepperNavigate: EventEmitter<StepperNavigateDetail>;

  @Method()
  async activateStep(index: number): Promise<void> {
    if (this.steps[index]) {
      this.activeStep = index;
      return;
    }
    console.error(
      `vox-stepper: trying to navigate to an out-of-bounds step index: ${index} (registered steps: 0 - ${this.steps.length - 1})`,
    );
  }

  @Method()
  async setStepStatus(index: number, status: StepStatus): Promise<void> {
    const step = this.steps[index];
    if (step) {
      // Must be awaited: the locks are worked out from the step's status, which would otherwise
      // still be the old one.
      await step.changeState({ status });
      this.syncStepAttributes();
      return;
    }
    console.error(
      `vox-stepper: step index ${index} not round (registered steps: 0 - ${this.steps.length - 1})`,
    );
  }

  /**
   * The old step is released at once, the new one marked when the timer ends. A further change
   * within that time clears the timer, so only the last step asked for becomes active and is
   * announced.
   */
  @Watch('activeStep')
  onActiveStepChange(index: number, before: number) {
    this.syncStepAttributes();
    void this.steps[before]?.changeState({ active: false });
    clearTimeout(this.activationTimer);
    this.activationTimer = setTimeout(() => {
      // Looked up again, as the steps may have changed during the delay.
      const step = this.steps[index];
      if (!step) return;
      void step.changeState({ active: true });
      this.voxStepperNavigate.emit({ step: index });
    }, ACTIVATION_DELAY);
  }

  @Watch('nonLinear')
  @Watch('variant')
  onKindChange() {
    this.syncStepAttributes();
  }

  connectedCallback() {
    this.observer = createMutationObserver(this.host, () => this.syncStepAttributes(true));
  }

  disconnectedCallback() {
    this.observer?.disconnect();
  }

  /**
   * Marks the first active step directly, without delay or event.
   */
  componentWillLoad() {
    this.syncStepAttributes(true);
  }

  @Listen('voxActivate')
  onActivate({ detail }: CustomEvent<StepActivateDetail>) {
    // Choosing the step that is already active changes nothing, so the watcher doesn't run and no
    // event follows.
    this.activeStep = detail.index;
  }

  private get steps() {
    return [...this.host.querySelectorAll('vox-step')];
  }

  private isLocked(step: HTMLVoxStepElement, index: number) {
    // Reads the attribute, since the property is overwritten by the stepper's own locks and would
    // keep a step locked for good.
    const isLockedByPage = (step.getAttribute('disabled') ?? 'false') !== 'false';
    // A step that has not loaded yet has no status of its own.
    const isUnvisited = (step.status ?? 'unvisited') === 'unvisited';
    // With activeStep 1 and three unvisited steps, step 0 is open and steps 1 and 2 are locked.
    // Any other status opens a later step too.
    return isLockedByPage || (!this.nonLinear && index >= this.activeStep && isUnvisited);
  }

  private lineAfter(index: number, count: number): StepLineType {
    if (index === count - 1) return 'none';
    return index < this.activeStep ? 'solid' : 'dotted';
  }

  /**
   * Without setsActive, active is passed as undefined, which changeState takes as "keep". That way
   * a mere refresh can't activate a step before the timer does.
   */
  private syncStepAttributes(setsActive = false) {
    this.steps.forEach((step, index, { length }) => {
      void step.changeState({
        active: setsActive ? index === this.activeStep : undefined,
        disabled: this.isLocked(step, index),
        lineType: this.lineAfter(index, length),
        index,
        stepperVariant: this.variant,
      });
    });
  }

  render() {
    return (
      <div class={generateCssClasses('vox-stepper', { [this.variant]: true })}>
        <slot />
      </div>
    );
  }
}
