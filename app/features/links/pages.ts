// What a tap can open, a row a page: cards, banners, pushes, tasks, pop-ups, campaigns and addresses all lead here.
// Whoever builds a page gives its row an `open`, and every entry for it shows.
import { openOutside, opensOutside, safeUrl } from '#/device';
import { type MainTab, TabbarEvent } from '#/events';
import { openChat } from '#/features/chat';
import { openTasks } from '#/features/coins';
import { openCharacterComments } from '#/features/comments';
import { openCreateCharacter, openCreateCharacterFast } from '#/features/create-character';
import { openCollection, openRankings } from '#/features/discover';
import { openDrama } from '#/features/dramas';
import { openNovel, openNovels } from '#/features/novels';
import { openCharacter, openCreator } from '#/features/people';
import { openDocument } from '#/features/settings';
import { openStory } from '#/features/stories';
import { nav } from '#/nav';
import type { Somebody } from '#wire';
import { openWebPage } from './web/openWebPage';

export interface Page {
  /** What others call it; a number does so on banners. "tab 1" is the kind "tab" with the target "1". */
  also?: readonly string[];
  /** Its address. The target follows: "/chat/1003". */
  path?: string;
  /** Which targets it opens; any that has an id, unless said otherwise. */
  needs?: (id: string) => unknown;
  /** Opens before anybody has signed in, too. */
  free?: boolean;
  /** A part of the main screen, which has to be there first. */
  isTab?: boolean;
  /** Missing while there is no such page. */
  open?: (target: Somebody) => unknown;
}

const nothing = () => true;

/** What lies above the tabs closes. */
const showing = (tab: MainTab) => () => {
  nav.closeAll();
  new TabbarEvent(tab).fire();
};

export const pages: Record<string, Page> = {
  // People
  character: {
    also: ['role', '3', 'daily_chat_role_round_10', 'daily_listen'],
    path: '/chat',
    open: who => openChat(who),
  },
  eventChat: {},
  call: {},
  /** Who they are, and the stories in which they are. */
  aboutCharacter: { also: ['daily_follow'], path: '/character', open: who => openCharacter(who) },
  /** What people say about a character. */
  comments: { also: ['daily_comment'], path: '/comments', open: who => openCharacterComments(who) },
  creator: { path: '/user', open: who => openCreator(who) },
  creatorRanking: { path: '/creator_ranking', needs: nothing, open: () => openRankings({}) },

  // To read and to watch. A book is a novel's own page, books is where they all stand.
  story: { also: ['4', 'daily_play_story'], path: '/story', open: story => openStory(story) },
  book: { also: ['long_story'], path: '/book', open: novel => openNovel(novel) },
  books: { also: ['daily_read_story_5_chapters'], path: '/books', needs: nothing, open: () => openNovels() },
  drama: { also: ['daily_watch_episode'], path: '/drama', open: drama => openDrama(drama) },
  post: {},

  // To make
  createCharacter: {
    also: ['5', 'tab -1', 'professionally_created', 'daily_create_role'],
    path: '/create_character',
    needs: nothing,
    open: openCreateCharacter,
  },
  createCharacterFast: { also: ['create_roles_quickly'], needs: nothing, open: () => openCreateCharacterFast() },
  createStory: { also: ['create_story'], needs: nothing },

  // To have
  tasks: { also: ['sign'], path: '/tasks', needs: nothing, open: () => openTasks() },
  box: { also: ['8', 'blind_box'], path: '/blind_box', needs: nothing },
  gallery: { needs: nothing },
  cardPool: { also: ['daily_gacha_5_times'], path: '/draw_cards', needs: nothing },
  collection: { path: '/collection', open: book => openCollection(book) },

  // The main screen's tabs
  home: { also: ['tab 0'], needs: nothing, open: showing('home') },
  messages: { also: ['tab 1'], needs: nothing, open: showing('messages') },
  discover: { also: ['tab 2'], path: '/activity', isTab: true, needs: nothing, open: showing('discover') },
  me: { also: ['tab 3'], needs: nothing, open: showing('me') },

  // The web
  innerUrl: { also: ['1', 'inner_chain', 'novel'], path: '/web', needs: safeUrl, open: ({ id }) => openWebPage(id) },
  url: { also: ['2', 'outer_chain'], needs: opensOutside, open: ({ id }) => openOutside(id) },

  protocol: { path: '/protocol', needs: nothing, free: true, open: () => openDocument('protocol') },
  policy: { path: '/policy', needs: nothing, free: true, open: () => openDocument('policy') },
  showcase: {
    path: '/showcase',
    needs: nothing,
    free: true,
    open:
      import.meta.env.MODE === 'production'
        ? undefined
        : async () => (await import('#/features/showcase')).openShowcase(),
  },
};
