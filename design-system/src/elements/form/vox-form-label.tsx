import { Component, h, Prop } from '@stencil/core';

/** The label of an input, in the tree of the input itself: a label names only a control of its own tree. */
@Component({ tag: 'vox-form-label', styleUrl: 'vox-form-label.scss' })
export class VoxFormLabel {
  /** Id of the control that the label names. */
  @Prop() htmlFor?: string;

  /** The element that carries the label: "legend" for groups. */
  @Prop() tag = 'label';

  render() {
    const Tag = this.tag;
    return (
      <Tag class="vox-form-label" htmlFor={this.htmlFor}>
        <slot />
      </Tag>
    );
  }
}
