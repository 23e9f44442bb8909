/*
 * Gathers the whole createCharacter group and a few calls picked from chat, me and writeStory into
 * one object.
 */
import { callsOf } from '#/net';
import { chat, createCharacter, me, writeStory } from '#wire';

const { getRoleInfo } = chat;
const { getWorkList } = me;
const { getDraftList, postDeleteDraft, postDeleteWork } = writeStory;

export const Networking = callsOf({
  ...createCharacter,
  getRoleInfo,
  getWorkList,
  getDraftList,
  postDeleteDraft,
  postDeleteWork,
});
