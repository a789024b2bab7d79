/** The address in its parts; nothing when it is none. `URL.canParse` is too new for the phones of some users. */
export const parseAddress = (address: string, base?: string): URL | undefined => {
  try {
    return new URL(address, base);
  } catch {
    return undefined;
  }
};
