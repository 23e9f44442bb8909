/*
 * Lays out the part of the form that is put in words, plus the sex. Values come from form.content
 * and go back through form.change, so nothing is held here. Errors wait for form.isChecked and
 * then follow form.missing, which is computed from the content, so a mark goes away as soon as its
 * field is good enough.
 */
import { observer } from 'mobx-react-lite';
import { FieldTitle, TextField } from '#/kit';
import type { CharacterForm } from '../CharacterForm';
import { SelectGenderWidget } from '../SelectGenderWidget';
import { S } from '../texts';

/**
 * An upper limit in characters. The lower one for the description, 25 or 100 by language, is kept
 * by missing in CharacterForm.
 */
const LONG = 100_000;

/** Who they are, in the user's words. */
export const CharacterProfileWidget = observer(({ form }: { form: CharacterForm }) => (
  <section aria-label={S.CharactersProfile} className="pt-24">
    <h2 className="pb-12 font-semibold text-16 leading-24">{S.CharactersProfile}</h2>
    <div className="flex flex-col gap-20 rounded-12 bg-surface p-14">
      <Words form={form} name="nickname" title={S.melvoName} hint={S.melvoEnterName} most={25} />
      <SelectGenderWidget
        sex={form.content.sex}
        error={form.isChecked ? form.missing.sex : undefined}
        onChange={sex => form.change('sex', sex)}
      />
      <Words
        form={form}
        name="introduce"
        title={S.melvoIntroduction}
        hint={S.melvoShortIntroductionAbout}
        note={S.ThisWillBeDisplayedInCharacterDetail}
        most={500}
        lines={[4, 8]}
      />
      <Words
        form={form}
        name="description"
        title={S.melvoDescription}
        hint={S.melvoHowWouldCharactersIntroduceThemselves}
        note={S.melvoWhereAreTheyFromWhat}
        most={LONG}
        lines={[6, 14]}
      />
      <Words
        form={form}
        name="initialMessage"
        title={S.melvoInitialMessage}
        hint={S.melvoFirstMessage}
        most={LONG}
        lines={[3, 8]}
      />
      <Words
        form={form}
        name="exampleDialogs"
        title={S.ExampleDialogs}
        hint={S.ProvideExampleConversations}
        note={`${S.ExampleChatBetweenYouAndTheCharacter}\n\n${S.BestPractiseExample}`}
        most={LONG}
        lines={[5, 12]}
        optional
      />
    </div>
  </section>
));

interface WordsProps {
  form: CharacterForm;
  /**
   * The one name picks the value, the error and the data-field by which CreateCharacterPage
   * scrolls to a missing field, so it must be a key of Content.
   */
  name: 'nickname' | 'introduce' | 'description' | 'initialMessage' | 'exampleDialogs';
  title: string;
  hint: string;
  note?: string;
  most: number;
  lines?: [least: number, most: number];
  /**
   * Only takes the required mark off the title. Whether a field may stay empty is decided by
   * missing, which has no entry for exampleDialogs.
   */
  optional?: boolean;
}

/**
 * Reads its own value as an observer. Until the form is checked, typing in one field therefore
 * rerenders its row and not the whole section.
 */
const Words = observer(({ form, name, title, hint, note, most, lines, optional }: WordsProps) => (
  <div data-field={name}>
    <FieldTitle required={!optional}>{title}</FieldTitle>
    <TextField
      aria-label={title}
      value={form.content[name]}
      onChange={value => form.change(name, value)}
      placeholder={hint}
      lines={lines}
      maxLength={most}
      counter
      error={form.isChecked ? form.missing[name] : undefined}
      className="scroll-mb-40"
    />
    {note && <p className="whitespace-pre-line px-4 pt-4 text-12 text-ink-soft leading-18">{note}</p>}
  </div>
));
