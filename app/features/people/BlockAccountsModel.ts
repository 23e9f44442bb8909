/*
 * Holds one list of blocked entries per kind and lifts a block once the user agrees. The kind is
 * the key throughout: it picks the target type of the request, the wording of the question and the
 * list to refresh.
 */
import { showCommonSimpleDialog } from '#/kit';
import { PageModel } from '#/nav';
import { type Somebody, type TargetKind, targetTypes } from '#wire';
import { unblock } from './block';
import { Networking } from './calls';
import { everybody } from './everybody';
import { S } from './texts';

const blocked = (kind: TargetKind) => everybody(() => Networking.getBlockUserList({ targetType: targetTypes[kind] }));

/** Whom and what the user blocked. */
export class BlockAccountsModel extends PageModel {
  readonly character = blocked('character');
  readonly creator = blocked('creator');
  readonly story = blocked('story');

  async unblock(who: Somebody, kind: TargetKind) {
    const message = { character: S.UnblockCharacter, creator: S.UnblockCreator, story: S.UnblockStory }[kind](
      who.name!,
    );
    if (!(await showCommonSimpleDialog({ message, confirmText: S.melvoUnblock }))) return;
    // A failure has already been shown by the imported unblock, so the list is just left as it is.
    if (await unblock(who)) await this[kind].refresh();
  }
}
