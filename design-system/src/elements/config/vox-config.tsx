import { Component, Event, type EventEmitter, Host, h, Method, Prop, Watch } from '@stencil/core';
import { type LocaleService, localeService, type TranslationOverrides } from '../../locales/localeService';

/** Sets the language and texts of all elements on the page; shows its children as if it were not there. */
@Component({ tag: 'vox-config', styleUrl: 'vox-config.scss', shadow: true })
export class VoxConfig {
  /** Language of the elements' own texts; without one they follow the document. */
  @Prop() locale?: string;

  /** Tells the elements that their texts may have changed. */
  @Event() voxLocaleChange: EventEmitter<string>;

  /** Replaces any of the elements' texts; each call replaces all texts of the one before. */
  @Method()
  async setTranslationOverrides(overrides: TranslationOverrides): Promise<void> {
    localeService.setTranslationOverrides(overrides);
    this.voxLocaleChange.emit(localeService.locale);
  }

  /** Brings back the elements' own texts. */
  @Method()
  async resetTranslationOverrides(): Promise<void> {
    await this.setTranslationOverrides({});
  }

  @Method()
  async getInstance(): Promise<LocaleService> {
    return localeService;
  }

  componentDidLoad() {
    this.applyLocale();
  }

  @Watch('locale')
  applyLocale() {
    if (!this.locale || this.locale === localeService.locale) return;
    localeService.locale = this.locale;
    this.voxLocaleChange.emit(this.locale);
  }

  render() {
    return (
      <Host>
        <slot />
      </Host>
    );
  }
}
