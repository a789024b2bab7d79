import { Component, Element, forceUpdate, h, Listen, Prop } from '@stencil/core';
import { generateCssClasses } from '../../helpers/generateCssClasses';
import { isTabletViewport } from '../../helpers/responsive';
import { safeLink } from '../../helpers/safeLink';
import { getHomePage } from './homePage';

/** The logo in the site's navigation bar, which leads home. */
@Component({ tag: 'vox-navigation-logo', styleUrl: 'vox-navigation-logo.scss', shadow: true })
export class VoxNavigationLogo {
  @Element() host: HTMLVoxNavigationLogoElement;

  @Prop() alt = 'Logo';

  @Prop() link = getHomePage();

  @Prop() src = '';

  /** Pixels on a wide screen. */
  @Prop() width = 100;

  /** Pixels on a narrow screen; without it the image decides. */
  @Prop() mobileWidth?: number;

  /** Hangs over the lower edge of the bar, on a wide screen. */
  @Prop() overlap = false;

  /** "full" begins at the top of all bars, "main-bar-only" at that of the main one. */
  @Prop() overlapBehaviour = 'full';

  /** Hangs over the lower edge of the bar, on a narrower screen. */
  @Prop() overlapMobile = false;

  /** "top-left" puts it into the corner of the bar. */
  @Prop() position = 'default';

  @Listen('resize', { target: 'window', passive: true })
  onResize() {
    forceUpdate(this.host);
  }

  render() {
    const width = isTabletViewport() ? this.mobileWidth : this.width;
    return (
      <div
        class={generateCssClasses('vox-navigation-logo', {
          overlap: this.overlap,
          overlapMobile: this.overlapMobile,
          [`overlap-behaviour-${this.overlapBehaviour}`]: true,
          [`position-${this.position}`]: true,
          hasMobileWidth: this.mobileWidth,
        })}
        style={{ width: width ? `${width}px` : '' }}
      >
        <div class="vox-navigation-logo__wrapper">
          <a class="vox-navigation-logo__link" href={safeLink(this.link)}>
            <img class="vox-navigation-logo__img" alt={this.alt} src={this.src || '/'} />
          </a>
        </div>
      </div>
    );
  }
}
