import { md5 } from 'js-md5';
import { settings } from './settings';

/** Mixed into every signature and never sent. App and service are built with the same one. */
const salt = settings.VITE_SIGNING_SALT || '6d1c0f4be27a4e0c9a5b83d2f7e61a94';

/** The proof that a request comes from the app: `seed` is its time and travels beside it. */
export const signatureOf = (key: string, seed: string) => md5(key + seed + salt).toUpperCase();
