export { draggable } from './drag';
export { type Close, nav } from './Nav';
export { PageModel, useModel } from './PageModel';
export { type Opener, type PageProps, page, part } from './page';
export { Stack, useBack, useLayer } from './Stack';
