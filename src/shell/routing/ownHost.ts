/** Whether an address is the app's own. By parts: the scheme that the app has on some phones has no `origin`. */
export const isOwnHost = ({ protocol, host }: URL) =>
  protocol === window.location.protocol && host === window.location.host;
