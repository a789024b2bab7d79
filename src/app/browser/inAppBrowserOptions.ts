/** The look and behaviour of an in-app browser window, in the plugin's own notation. */
export class InAppBrowserOptions {
  /**
   * Keyed by option name, so a later call replaces an earlier one: useLocation() followed by
   * ignoreLocation() leaves just location=no.
   */
  private readonly options = new Map<string, string>();

  /**
   * Returns the instance, which is what lets the public methods be chained.
   */
  private set(option: string, value: string) {
    this.options.set(option, value);
    return this;
  }

  useHidden = () => this.set('hidden', 'yes');
  useLocation = () => this.set('location', 'yes');
  ignoreLocation = () => this.set('location', 'no');
  /**
   * The plugin's option is phrased as hiding, so "yes" takes the buttons away and "no" brings them
   * back.
   */
  hideNavigationButtons = () => this.set('hidenavigationbuttons', 'yes');
  showNavigationButtons = () => this.set('hidenavigationbuttons', 'no');
  setCloseButtonColor = (color: string) => this.set('closebuttoncolor', color);
  setCloseButtonCaption = (caption: string) => this.set('closebuttoncaption', caption);
  setToolbarColor = (color: string) => this.set('toolbarcolor', color);
  useLeftToRight = () => this.set('lefttoright', 'yes');
  clearCache = () => this.set('clearcache', 'yes');
  useHardwareback = () => this.set('hardwareback', 'yes');
  hideUrlBar = () => this.set('hideurlbar', 'yes');
  showUrlBar = () => this.set('hideurlbar', 'no');
  hideZoomControls = () => this.set('zoom', 'no');
  setToolBarPositionToBottom = () => this.set('toolbarposition', 'bottom');
  setToolBarPositionToTop = () => this.set('toolbarposition', 'top');
  hideStatusbar = () => this.set('fullscreen', 'yes');
  showStatusbar = () => this.set('fullscreen', 'no');
  useBeforeLoadGetOnly = () => this.set('beforeload', 'get');

  /**
   * Pairs come out in the order in which their options were first set, as in
   * "hidden=yes,toolbarposition=top"; setting one again changes its value but not its place.
   */
  toString() {
    return Array.from(this.options, ([option, value]) => `${option}=${value}`).join(',');
  }
}
