/** `crypto.randomUUID` exists on secure origins only; a page on a phone may be served without one. */
const randomUuid = () =>
  '10000000-1000-4000-8000-100000000000'.replace(/[018]/g, (digit) => {
    const [byte = 0] = crypto.getRandomValues(new Uint8Array(1));
    return (Number(digit) ^ (byte & (15 >> (Number(digit) / 4)))).toString(16);
  });

export const generateUniqueId = (prefix?: string) => (prefix ? `${prefix}-${randomUuid()}` : randomUuid());
