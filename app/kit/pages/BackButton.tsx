import { ChevronLeft } from 'lucide-react';
import { nav } from '#/nav';
import { S } from '#/texts';
import { IconButton } from '../buttons/Button';

/** The arrow at a page's top, for pages that draw their own bar; `Page` and `AppBar` bring it. */
export const BackButton = () => (
  <IconButton label={S.Back} onClick={() => nav.back()}>
    <ChevronLeft className="size-26 rtl:-scale-x-100" />
  </IconButton>
);
