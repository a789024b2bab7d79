import { Component, Element, Event, type EventEmitter, h, Method, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { renderWithChildren } from '../../helpers/renderWithChildren';
import { safeLink } from '../../helpers/safeLink';
import { hasSlot } from '../../helpers/slotted';
import type { StepActivateDetail, StepLineType, StepState, StepStatus } from './stepState';

/** One step of a stepper, which sets most of its properties. */
@Component({ tag: 'vox-step', styleUrl: 'vox-step.scss', shadow: true })
export class VoxStep {
  @Element() host: HTMLVoxStepElement;

  @Prop({ mutable: true }) active: boolean;

  /** Can't be chosen. The page may lock a step by this attribute, whatever the stepper thinks. */
  @Prop({ mutable: true }) disabled: boolean;

  /** Its place in the stepper, from 0. */
  @Prop({ mutable: true }) index = 0;

  @Prop({ mutable: true }) lineType: StepLineType = 'none';

  /** An address to go to, instead of telling the stepper. */
  @Prop() link?: string;

  /** Set once it has been drawn: its first looks don't move. */
  @Prop({ mutable: true }) ready: boolean;

  @Prop({ mutable: true }) status: StepStatus = 'unvisited';

  /** "horizontal" or "vertical". */
  @Prop({ mutable: true }) stepperVariant = 'horizontal';

  @Event() voxActivate: EventEmitter<StepActivateDetail>;

  /** Takes over every value that is given. */
  @Method()
  async changeState(state: StepState): Promise<void> {
    this.active = state.active ?? this.active;
    this.disabled = state.disabled ?? this.disabled;
    this.lineType = state.lineType ?? this.lineType;
    this.index = state.index ?? this.index;
    this.status = state.status ?? this.status;
    this.stepperVariant = state.stepperVariant ?? this.stepperVariant;
  }

  componentWillLoad() {
    renderWithChildren(this.host);
  }

  componentDidLoad() {
    this.ready = true;
  }

  private renderIndicator() {
    const container = 'vox-step__indicator-container';
    return (
      <span class={generateCssClasses(container, { [`line-type-${this.lineType}`]: true })}>
        <span class="vox-step__indicator">
          {this.status === 'complete' && !this.active ? (
            <vox-icon name="check" library="fa-regular" />
          ) : (
            this.index + 1
          )}
        </span>
        <span class="vox-step__line vox-step__line--dotted" />
        <span class="vox-step__line vox-step__line--solid" />
      </span>
    );
  }

  render() {
    const { active, disabled, ready } = this;
    const address = disabled ? undefined : safeLink(this.link);
    const Step = this.link ? 'a' : 'button';
    return (
      <Step
        {...(this.link
          ? { href: address, role: address ? undefined : 'link' }
          : { type: 'button', disabled, onClick: () => this.voxActivate.emit({ index: this.index }) })}
        aria-disabled={String(Boolean(disabled))}
        aria-current={active ? 'step' : undefined}
        class={generateCssClasses('vox-step', {
          [active ? 'active' : this.status]: true,
          [this.stepperVariant]: true,
          disabled,
          ready,
        })}
      >
        {this.renderIndicator()}
        <span class="vox-step__title-container">
          <span class="vox-step__title">
            <slot />
          </span>
          {hasSlot(this.host, 'subtitle') && (
            <span class="vox-step__subtitle">
              <slot name="subtitle" />
            </span>
          )}
        </span>
      </Step>
    );
  }
}
