import { S } from './texts';

/** What a character can be, as the service knows it. */
export const genders = [
  { value: '1', label: () => S.melvoMale },
  { value: '2', label: () => S.melvoFemale },
  { value: '0', label: () => S.Nonebinary },
];
