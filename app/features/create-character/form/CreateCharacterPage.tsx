/*
 * Puts the full form on a page, for somebody new, a draft, or a character already made; form.isNew
 * tells the last from the others. Both buttons pass isComplete first. Then one saves at once, and
 * the other opens a preview from which the same save can follow. The page closes once form.isDone
 * is set, by a save, a kept draft or a discard, and leaving with changes goes through leave, which
 * asks first.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { openChat, openChatPreview, StyleChoice } from '#/features/chat';
import { AppBar, Avatar, Button, CommonCautionDialog, toast, useScrolledPast, VisibilityChoice } from '#/kit';
import { type PageProps, useBack, useModel } from '#/nav';
import { CharacterForm, type FormParam } from '../CharacterForm';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import { AddCharacterVoiceWidget } from '../voice/AddCharacterVoiceWidget';
import { CharacterProfileWidget } from './CharacterProfileWidget';
import './create-character.css';
import { SetAppearance } from './SetAppearance';
import { WaysToStart } from './WaysToStart';

/** Where somebody is made up, gone on with, or changed. */
const CreateCharacterPage = observer(({ param, close }: PageProps<FormParam>) => {
  const form = useModel(() => new CharacterForm(param));
  const { content, isNew } = form;
  const title = isNew ? S.melvoCreateCharacter : S.Edit;
  const scrolled = useRef<HTMLElement>(null);
  const [isPast, watch] = useScrolledPast(200);

  /** Shows the first thing that is missing. */
  const isComplete = () => {
    const missing = form.check();
    // The key doubles as the data-field of its widget, so "bigAvatar" finds the picture in
    // SetAppearance. With nothing missing the selector asks for "undefined", matches nothing, and
    // the page doesn't move.
    scrolled.current?.querySelector(`[data-field=${missing}]`)?.scrollIntoView({ block: 'center', behavior: 'smooth' });
    return !missing;
  };
  const save = async () => {
    const character = await form.save();
    // A failed save has already shown its message. The page stays, with all that was entered.
    if (!form.isDone) return;
    close();
    // Somebody new leads straight into their chat, also when they came from a draft. An edit only
    // gets the toast.
    if (isNew && character) await openChat(character);
    else toast(S.saveSuccess);
  };
  const create = async () => {
    if (!isComplete()) return;
    if (isNew) SensorsUtil.reportCreateCharacterBtnClick('Create Agent');
    await save();
  };
  const preview = async () => {
    if (!isComplete()) return;
    SensorsUtil.reportCreateCharacterBtnClick('Preview');
    // The preview has its own names for four fields: nickname becomes name, avatar becomes
    // picture, bigAvatar becomes background and introduce becomes introduction. The others go
    // along under the names they have.
    const { nickname: name, avatar: picture, bigAvatar: background, introduce: introduction, ...told } = content;
    const draft = { ...told, name, picture, background, introduction };
    // Saves only if the preview ends with a yes. The form was checked before it opened, so it
    // isn't checked again.
    if (await openChatPreview({ ...draft, doneText: isNew ? undefined : S.melvoSave })) await save();
  };
  useBack(() => {
    // isChanged compares with how the form was opened, so edits restored from the phone count even
    // if nothing was typed this time. After a save the content still differs from that, which is
    // why isDone is needed as well.
    const isUnsaved = form.isChanged && !form.isDone;
    if (isUnsaved) void leave(form, close);
    return isUnsaved;
  });

  return (
    <div className="character-form flex h-full flex-col">
      <AppBar
        title={
          isPast && content.bigAvatar ? (
            <span className="flex items-center gap-8">
              <Avatar src={content.avatar} className="size-28 rounded-14" />
              <span className="truncate">{content.nickname || title}</span>
            </span>
          ) : (
            title
          )
        }
      />
      <main ref={scrolled} onScroll={watch} className="min-h-0 flex-1 overflow-y-auto overscroll-contain px-14 pt-6">
        <SetAppearance form={form} />
        {isNew && form.isUntold && <WaysToStart form={form} />}
        {form.hasVoice && (
          <AddCharacterVoiceWidget content={content} error={form.isChecked ? form.missing.roleVoice : undefined} />
        )}
        {isNew && <StyleChoice title={S.ChatStyle} />}
        <CharacterProfileWidget form={form} />
        <div className="pt-24 pb-20">
          <VisibilityChoice
            isPrivate={content.roleType === '1'}
            onChange={isPrivate => form.change('roleType', isPrivate ? '1' : '0')}
          />
        </div>
      </main>
      <footer className="character-form-bar safe-bottom shrink-0 bg-page">
        <div className="flex h-72 items-center gap-12 px-14">
          <Button kind="outline" className="min-w-110 px-16" onClick={preview}>
            {S.Preview}
          </Button>
          <Button className="flex-1 px-12" onClick={create}>
            {isNew ? S.CreateAgent : S.melvoSave}
          </Button>
        </div>
      </footer>
    </div>
  );
});
export default CreateCharacterPage;

/** Nothing is lost unasked. Somebody new can be kept as a draft. */
async function leave(form: CharacterForm, close: () => void) {
  const { isNew } = form;
  const answer = await CommonCautionDialog.show(
    isNew
      ? { message: S.melvoIfYouExitNow, cancelText: S.melvoDiscard, confirmText: S.melvoSaveDraft }
      : { message: S.UnsavedChanges, confirmText: S.Quit },
  );
  // For somebody new, true keeps a draft and false discards. For an edit, true quits and discards.
  // Any other answer, such as undefined, matches neither branch, so the form stays open with its
  // edits.
  if (isNew && answer) await form.saveDraft();
  else if (answer === !isNew) form.forget();
  // Not done means that the user stayed or the draft couldn't be saved; closing then would hide
  // the form with its edits unsettled.
  if (form.isDone) close();
}
