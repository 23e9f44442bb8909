// What a search leads to.
import { leadsTo, openLink } from '#/features/links';
import { type SearchResultListBean, type Somebody, somebodyOn } from '#wire';
import { SensorsUtil } from '../reports';

type Found = SearchResultListBean;

const STORY = 0;
export const CHARACTER = 1;
const NOVEL = 4;

function linkOn({ type, url, ...found }: Found): [kind: string, target: Somebody, content: string] {
  if (url) return ['innerUrl', { id: url }, '活动/剧本'];
  if (type === STORY) return ['story', somebodyOn(found), '活动/剧本'];
  if (type === NOVEL) return ['book', { ...somebodyOn(found), id: found.indexId }, '书'];
  return ['character', somebodyOn(found), '角色'];
}

/** Authors have no type of their own: whoever has a work to show is one. */
const isAuthor = ({ type }: Found) => type === undefined;

export const opens = (found: Found) => {
  if (isAuthor(found)) return true;
  const [kind, target] = linkOn(found);
  return leadsTo(kind, target);
};

/** `where` says whether it was found or suggested. */
export function openFound(found: Found, where: '搜索结果' | '默认' = '搜索结果') {
  const [kind, target, content] = linkOn(found);
  SensorsUtil.reportSearchClick(found.title, kind === 'book' && where === '默认' ? '小说' : content, where);
  return openLink(kind, target);
}

/** Without a page of their own, authors are met through what they made. */
export function openAuthor(author: Found) {
  SensorsUtil.reportSearchClick(author.title, '用户', '搜索结果');
  const who = { id: author.objectId, name: author.title, picture: author.coverImage };
  if (leadsTo('creator', who)) return openLink('creator', who);
  return author.relate && openLink('character', somebodyOn(author.relate));
}
