import { h } from '@stencil/core';
import { hasSlot } from './slotted';
import { parseSpecialBooleanProp } from './specialBooleanProp';

interface Label {
  label?: string;
  /** Id of the control that the label names. */
  htmlFor?: string;
  /** Further properties of the `vox-form-label`. */
  props?: Record<string, unknown>;
  required?: boolean;
  noAsterisk?: boolean | string;
  tag?: string;
  /** For an element without a shadow tree, which moves what it is given. */
  isSlotted?: boolean;
}

/** The label of an input: what the page put into its "label" slot, else its label text, else nothing. */
export const renderGenericLabel = (
  host: Element,
  { label, htmlFor, props, required, noAsterisk, tag, isSlotted = hasSlot(host, 'label') }: Label,
) => {
  if (!label && !isSlotted) return null;
  return (
    <vox-form-label htmlFor={htmlFor} {...(tag ? { tag } : {})} {...props}>
      <div class="wrapper">
        {required && !parseSpecialBooleanProp(noAsterisk) && <span class="vox-asterisk">*</span>}
        {isSlotted ? <slot name="label" /> : label}
      </div>
    </vox-form-label>
  );
};
