/*
 * Lets the user fix ethnicity, hair style, body type and hair colour, behind a button that unfolds
 * them. The lists come from the choices loaded for the gender, and each tap writes straight into
 * the shared content. Portraits reads those four fields when it draws: one that is filled is
 * enough to send the detailed request instead of the plain one.
 */
import { ChevronDown } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { FieldTitle, Tap } from '#/kit';
import type { Content } from '../content';
import { S } from '../texts';
import { PictureTiles } from './PictureTiles';
import type { Portraits } from './Portraits';

/** For whoever knows exactly how they look. What is chosen can be taken back by a second tap. */
export const DetailedSettings = observer(({ portraits: { content, choices } }: { portraits: Portraits }) => {
  const { ethnicity, hairStyle, hairColor, bodyType } = content;
  // Read at the first render alone: whoever chose something earlier finds the section open, and
  // taking back the last choice doesn't fold it.
  const [isOpen, setOpen] = useState(!!(ethnicity || hairStyle || hairColor || bodyType));
  const choose = (key: keyof Content) => (name: string) => {
    // The empty string counts as nothing chosen. With hairStyle 'Bob', a tap on 'Bob' gives '' and
    // a tap on 'Long' gives 'Long'.
    content[key] = content[key] === name ? '' : name;
  };
  if (!isOpen)
    return (
      <Tap
        className="mx-14 flex h-44 items-center justify-center gap-6 rounded-22 border border-line text-14"
        onClick={() => setOpen(true)}
      >
        {S.DetailedSettings}
        <ChevronDown className="size-16 text-main" />
      </Tap>
    );
  // An empty list is left out below, since PictureTiles would show shimmers for it that nothing
  // ends.
  const lists = [
    { title: S.Ethnicity, key: 'ethnicity', items: choices.ethnicity },
    { title: S.HairStyle, key: 'hairStyle', items: choices.hairStyle },
    { title: S.BodyType, key: 'bodyType', items: choices.bodyType },
  ] as const;
  return (
    <>
      {lists.map(
        ({ title, key, items }) =>
          items.length > 0 && (
            <PictureTiles
              key={key}
              title={title}
              size="small"
              items={items}
              chosen={content[key]}
              onChoose={choose(key)}
            />
          ),
      )}
      {choices.hairColor.length > 0 && (
        <section aria-label={S.HairColor} className="px-14">
          <FieldTitle>{S.HairColor}</FieldTitle>
          <div className="flex flex-wrap gap-10">
            {choices.hairColor.map(({ name, color, fontColor }) => (
              <Tap
                key={name}
                rapid
                aria-pressed={name === hairColor}
                className={`finger h-36 rounded-12 px-14 font-medium text-13 ${name === hairColor ? 'outline-2 outline-main outline-offset-2' : ''}`}
                style={{ background: inked(color), color: fontColor[0] ?? '#000' }}
                onClick={() => choose('hairColor')(name)}
              >
                {name}
              </Tap>
            ))}
          </div>
        </section>
      )}
    </>
  );
});

/**
 * Two colours, such as #a00 and #00a, become linear-gradient(to right, #a00,#00a). A single one is
 * used as it is, and an empty list gives undefined, so no background is set.
 */
const inked = (colours: readonly string[]) =>
  colours.length > 1 ? `linear-gradient(to right, ${colours.join()})` : colours[0];
