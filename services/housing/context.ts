import type { Context } from 'hono';
import { HTTPException } from 'hono/http-exception';

export interface HousingEnv {
  Variables: {
    /** The home seeker whose records the session may see. */
    zoekendeId: number;
  };
}

/** Ends a request with one of the codes that the app has a text for. */
export const refusal = (status: 403 | 422, code: string) =>
  new HTTPException(status, { res: Response.json({ errors: [{ code }] }, { status }) });

const message = (status: 401 | 403 | 404, text: string) =>
  new HTTPException(status, { res: Response.json({ message: text }, { status }) });

export const unauthorized = (text = 'Token expired.') => message(401, text);

/** Only a home seeker's own records, or those of the one looked along with. */
export const mustBeOwn = (c: Context<HousingEnv>, id: unknown) => {
  if (Number(id) !== c.get('zoekendeId')) throw message(403, 'Access denied.');
  return Number(id);
};

/** The record with the id in the path, which must be the home seeker's own. */
export const ownRecord = <T extends { zoekendeId: number }>(
  c: Context<HousingEnv>,
  table: Map<number, T>,
): T => {
  const record = table.get(Number(c.req.param('id')));
  if (!record) throw message(404, 'Not found.');
  mustBeOwn(c, record.zoekendeId);
  return record;
};

export const known = <T>(record: T | undefined): T => {
  if (record === undefined) throw message(404, 'Not found.');
  return record;
};
