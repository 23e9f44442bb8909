import { catalogue, type Table } from './catalogue';
import { S } from './S';

/** The texts of a feature, and with them those that every page may need: `export const S = textsOf({ … })`. */
export const textsOf = <const T extends Table>(table: T) => catalogue(table, S);
