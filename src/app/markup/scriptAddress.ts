/** Whether following the address would run a script. Browsers skip white space and control characters in it. */
export const isScriptAddress = (address: string) =>
  /^(javascript:|vbscript:|data:text)/i.test(address.replace(/[\0-\x20]/g, ''));
