import { useState } from 'react';
import { JwtService } from '@/app/session/jwtService';
import { useAppSelector } from '@/app/store/hooks';

/** The subject of a token reads "zoekende:7". */
const readId = (token: string) => {
  const id = JwtService.decode(token)?.sub?.split(':')[1];
  if (!id) console.error('The access token does not name a home seeker');
  return id;
};

/** The id of the home seeker who is logged in. An unreadable token leaves the last one. */
export const useZoekendeIdFromToken = () => {
  const token = useAppSelector(({ user }) => user.token) || undefined;
  const [known, setKnown] = useState<{ token?: string; id?: string }>({});
  if (token === known.token) return known.id;
  const id = token && (readId(token) ?? known.id);
  setKnown({ token, id });
  return id;
};
