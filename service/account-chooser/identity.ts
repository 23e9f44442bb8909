/*
 * Signs a person's identity into a short-lived JWT and reads it back. Both directions use the same
 * secret from the database and the same issuer and audience, so changing any of these makes tokens
 * already handed out unreadable.
 */
import { createHash } from 'node:crypto';
import { sign, verify } from 'hono/jwt';
import { refuse } from '../core/refusal';
import type { Database } from '../store/Database';
import { secretOf } from '../store/secrets';
import { say } from './texts';

/** Somebody as their sign-in provider knows them. */
export interface Identity {
  /**
   * Travels as the token's `sub` claim; the other fields keep their names.
   */
  googleId: string;
  name: string;
  email: string;
  picture: string;
}

const AUDIENCE = 'melvo-app';
const ISSUER = 'melvo-accounts';
const MINUTES = 60;

const key = (db: Database) => secretOf(db, 'identity');

/** The same e-mail is always the same person. */
export const googleIdOf = (email: string) =>
  BigInt(`0x${createHash('sha256').update(email.trim().toLowerCase()).digest('hex').slice(0, 17)}`).toString();

/** The provider's word for who signed in, good for ten minutes. */
export function signIdentity(db: Database, { googleId, name, email, picture }: Identity) {
  // JWT times count seconds, not milliseconds; a token issued at 1000 expires at 1600.
  const now = Math.floor(Date.now() / 1000);
  const claims = { iss: ISSUER, aud: AUDIENCE, sub: googleId, name, email, picture, iat: now, exp: now + 10 * MINUTES };
  return sign(claims, key(db), 'HS256');
}

/**
 * A wrong signature, issuer or audience and an expired token all make `verify` throw, and all end
 * in the same refusal.
 */
export async function readIdentity(db: Database, token: string): Promise<Identity> {
  try {
    const claims = await verify(token, key(db), { alg: 'HS256', aud: AUDIENCE, iss: ISSUER });
    const { sub, name, email, picture } = claims as Record<string, string>;
    return { googleId: sub, name, email, picture };
  } catch {
    return refuse(say('This sign-in has expired. Please choose your account again'));
  }
}
