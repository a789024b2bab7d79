import { Component, h } from '@stencil/core';

/** The error text of an input. */
@Component({ tag: 'vox-form-error', styleUrl: 'vox-form-error.scss', shadow: true })
export class VoxFormError {
  render() {
    return (
      <div class="vox-form-error">
        <slot />
      </div>
    );
  }
}
