import { type LucideIcon, Mars, NonBinary, Venus } from 'lucide-react';
import { S } from './texts';

/** What a user can call themselves, as the service knows it. */
export const genders: { value: string; label: () => string; Sign: LucideIcon }[] = [
  { value: '1', label: () => S.Man, Sign: Mars },
  { value: '2', label: () => S.Woman, Sign: Venus },
  { value: '3', label: () => S.Nonebinary, Sign: NonBinary },
];
