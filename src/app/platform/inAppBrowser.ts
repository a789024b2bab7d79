interface InAppBrowserEvents {
  /** The user closed the window. */
  exit: object;
  /** Sent only when the options ask for it; the page waits until the second argument is called. */
  beforeload: { url: string };
  loadstop: { url: string };
  loaderror: { url: string; code?: number; message?: string };
  /** A record that the page posted. */
  message: { data: unknown };
}

export interface InAppBrowserWindow {
  show(): void;
  hide(): void;
  close(): void;
  addEventListener<Name extends keyof InAppBrowserEvents>(
    event: Name,
    listener: (event: InAppBrowserEvents[Name], load: (url: string) => void) => void,
  ): void;
}

interface InAppBrowserPlugin {
  open(url: string, target: '_blank' | '_system', options?: string): InAppBrowserWindow;
}

/** The shell puts this plugin into the page itself. */
const plugin = () =>
  (globalThis as unknown as { cordova: { InAppBrowser: InAppBrowserPlugin } }).cordova.InAppBrowser;

/** For the phone only. */
export const inAppBrowser = {
  /** Lays a window over the app; `options` are "key=value" pairs joined by commas. */
  open: (url: string, options: string) => plugin().open(url, '_blank', options),
  /** Leaves the link to the phone's own browser. */
  openInSystemBrowser: (url: string) => {
    plugin().open(url, '_system');
  },
};
