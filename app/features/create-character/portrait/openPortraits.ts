import { page } from '#/nav';
import type { Portraits } from './Portraits';

/** Where somebody gets a face. */
export const openPortraits = page<Portraits>(() => import('./PortraitsPage'));
