/*
 * Makes a character in two steps on one page, both drawn from a single FastForm. The first takes a
 * name, a sex and tags; form.next then moves on and sets the picture and the voice going. The
 * second shows the picture and the words as they arrive and lets the user change picture, voice,
 * chat style and visibility. The last button saves through form.finish, and the page closes only
 * when the form says that it is done.
 */
import { RefreshCw, Upload } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { openChat, StyleChoice } from '#/features/chat';
import {
  Button,
  Chip,
  FieldTitle,
  MakingView,
  Page,
  Picture,
  Shimmer,
  Tap,
  TextField,
  toast,
  VisibilityChoice,
} from '#/kit';
import { type PageProps, useBack, useModel } from '#/nav';
import { SelectGenderWidget } from '../SelectGenderWidget';
import { S } from '../texts';
import { AddCharacterVoiceWidget } from '../voice/AddCharacterVoiceWidget';
import { FastForm } from './FastForm';

/** Two short steps to somebody new. */
const CreateCharacterFast = observer(({ close }: PageProps) => {
  const form = useModel(() => new FastForm());
  const isFirst = form.step === 1;
  // Back on the second step returns to the first with everything still in the form. Going on from
  // there runs form.next again, which asks for another picture with the name, sex and tags as they
  // are then.
  useBack(() => {
    if (!isFirst) form.step = 1;
    return !isFirst;
  });
  const finish = async () => {
    const character = await form.finish();
    // The answer alone can't tell success from failure, as it is undefined when the picture or the
    // words are missing or the save failed. isDone is set only after a save went through, so until
    // then the page stays open for another try.
    if (!form.isDone) return;
    close();
    // A save can succeed without a character in its answer. There is no chat to open then, so a
    // toast confirms it instead.
    if (character) await openChat(character);
    else toast(S.saveSuccess);
  };
  return (
    <Page
      title={S.melvoCreateCharacter}
      bottom={
        <div className="px-14 pt-12 pb-14">
          {isFirst ? (
            <Button className="w-full" disabled={!form.isReady} onClick={() => form.next()}>
              {S.melvoNext}
            </Button>
          ) : (
            <Button className="w-full" onClick={finish}>
              {S.CreateAndChat}
            </Button>
          )}
        </div>
      }
    >
      <div className="px-14 pt-6 pb-24">{isFirst ? <Idea form={form} /> : <Looks form={form} />}</div>
    </Page>
  );
});
export default CreateCharacterFast;

/**
 * Only the name holds the user back here: the form starts with a sex already set, and tags are
 * optional. Their section stays away until the list has loaded, and for good if that fails. Tags
 * are chosen by name rather than id, because names are what the form sends.
 */
const Idea = observer(({ form }: { form: FastForm }) => (
  <div className="flex flex-col gap-24">
    <div>
      <FieldTitle required>{S.melvoName}</FieldTitle>
      <TextField
        aria-label={S.melvoName}
        value={form.content.nickname}
        onChange={name => form.change('nickname', name)}
        placeholder={S.melvoEnterName}
        maxLength={25}
        counter
      />
    </div>
    <SelectGenderWidget sex={form.content.sex} onChange={sex => form.change('sex', sex)} />
    {form.tags.length > 0 && (
      <section aria-label={S.Tags}>
        <FieldTitle>{S.Tags}</FieldTitle>
        <div className="flex flex-wrap gap-10">
          {form.tags.map(({ tagId, tagName }) => (
            <Chip key={tagId} chosen={form.chosenTags.includes(tagName)} onTap={() => form.selectTag(tagName)}>
              {tagName}
            </Chip>
          ))}
        </div>
      </section>
    )}
  </div>
));

/**
 * Picture and words come from separate calls, the words after the picture. An empty introduce
 * therefore means that they aren't there yet, and a shimmer holds their place; a new picture
 * empties it again. While a picture is being made, the making view covers the old one and the
 * button for another is busy.
 */
const Looks = observer(({ form }: { form: FastForm }) => {
  const { content, portraits } = form;
  return (
    <>
      <div className="flex items-center justify-between">
        <h2 className="font-semibold text-16">{S.CharactersImage}</h2>
        <Tap className="flex h-44 items-center gap-6 text-14 text-ink-soft" onClick={() => portraits.upload()}>
          <Upload className="size-16" />
          {S.Upload}
        </Tap>
      </div>
      <div className="relative mx-auto h-257 w-200 overflow-clip rounded-16 bg-surface">
        {portraits.isMaking ? (
          <MakingView of={portraits.making} className="size-full" />
        ) : (
          <Picture src={content.bigAvatar} position="top" />
        )}
      </div>
      <Tap
        className="mx-auto flex h-44 items-center gap-6 px-16 text-14 text-ink-soft"
        busy={portraits.isMaking}
        onClick={() => form.requestImage()}
      >
        <RefreshCw className="size-16" />
        {S.Regenerate}
      </Tap>
      <section className="mb-20 min-h-64 text-center text-14 leading-20" aria-live="polite">
        <h3 className="as-written font-semibold text-16 leading-24">{content.nickname}</h3>
        {content.introduce ? (
          <p className="as-written text-ink-soft">{content.introduce}</p>
        ) : (
          <Shimmer className="mx-auto mt-6 h-14 w-240 rounded-4" />
        )}
      </section>
      {form.hasVoice && <AddCharacterVoiceWidget content={content} />}
      <StyleChoice title={S.ChatStyle} />
      <div className="pt-24">
        <VisibilityChoice
          isPrivate={content.roleType === '1'}
          onChange={isPrivate => form.change('roleType', isPrivate ? '1' : '0')}
        />
      </div>
    </>
  );
});
