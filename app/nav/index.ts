export { type Close, nav } from './Nav';
export { PageModel, useModel } from './PageModel';
export { type Opener, type PageProps, page } from './page';
export { Stack, useBack, useLayer } from './Stack';
