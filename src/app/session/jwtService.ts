import { jwtDecode } from 'jwt-decode';

export interface JwtPayload {
  sub?: string;
  iss?: string;
  exp?: number;
  [claim: string]: unknown;
}

export const JwtService = {
  /** The token's claims; nothing when it is absent or unreadable. */
  decode<Payload extends JwtPayload = JwtPayload>(token: string | null | undefined): Payload | undefined {
    if (!token) return undefined;
    try {
      return jwtDecode<Payload>(token);
    } catch {
      return undefined;
    }
  },
};
