const isCode = ({ ok, headers }: Response) => ok && /javascript|css/.test(headers.get('content-type') ?? '');

/** Brings a script or a stylesheet into the browser's cache; fails when it can't be had whole. */
export const fetchCode = async (address: string) => {
  let answer = await fetch(address);
  // Some servers answer with the host page where a file is missing, and the browser may keep that for long.
  if (!isCode(answer)) answer = await fetch(address, { cache: 'reload' });
  if (!isCode(answer)) {
    throw new Error(`${address} came as ${answer.headers.get('content-type')}, with status ${answer.status}`);
  }
  await answer.arrayBuffer();
};
