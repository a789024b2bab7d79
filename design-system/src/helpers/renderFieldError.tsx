import { h } from '@stencil/core';

/** Why an input is not accepted, read out as soon as it shows; the input refers to it by its id. */
export const renderFieldError = (id: string, message: string, props: Record<string, unknown> = {}) => (
  <vox-form-error id={id} role="alert" aria-live="assertive" {...props}>
    {message}
  </vox-form-error>
);
