import { Component, h, Prop } from '@stencil/core';
import { localeService } from '../../locales/localeService';

/** One page of the trail. */
@Component({ tag: 'vox-breadcrumb', styleUrl: 'vox-breadcrumb.scss', shadow: true })
export class VoxBreadcrumb {
  @Prop() link?: string;

  /** Can be pressed, though it leads to no address. */
  @Prop() clickable = false;

  /** Stands for the pages that are left out. */
  @Prop() ellipsis = false;

  render() {
    const text = (
      <span class="vox-breadcrumb__text">
        <slot />
      </span>
    );
    if (!this.link && !this.clickable) return text;
    return (
      <vox-link
        link={this.link}
        inputAria={this.ellipsis ? { label: localeService.t('voxBreadcrumbs.showAllLabel') } : undefined}
      >
        {text}
      </vox-link>
    );
  }
}
