export { openNovel, openNovels } from './openNovel';
