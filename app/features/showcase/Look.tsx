/*
 * Lays out samples of the kit's look as a list of entries: colour fields, text marked by a search,
 * text styles, the app bar and two shapes. Two tables drive the repeated parts: each pair becomes
 * one figure or paragraph, in the order written, so a new colour or style needs just a line in its
 * table. The class name that styles a text sample is also printed beside it.
 */
import { AppBar, Coin, Marked } from '#/kit';
import { Entry } from './Entry';

/**
 * The class names stand here whole, because Tailwind finds classes by reading the source; one put
 * together as `bg-${name}` would get no CSS. The key is the caption under the field.
 */
const colours = {
  main: 'bg-main',
  page: 'bg-page',
  surface: 'bg-surface',
  raised: 'bg-raised',
  sheet: 'bg-sheet',
  fill: 'bg-fill',
  control: 'bg-control',
  inset: 'bg-inset',
  line: 'bg-line',
  badge: 'bg-badge',
  danger: 'bg-danger',
  coin: 'bg-coin',
};

/**
 * Here the key is the class string itself. It serves as React key, as styling and as the printed
 * label, so it must be unique.
 */
const styles = {
  'text-18 font-semibold': 'A page title',
  'text-16 font-medium': 'A name or a button',
  'text-14': 'What people read',
  'text-14 text-ink-soft': 'What stands beside it',
  'text-12 text-ink-faint': 'What may be missed',
  'text-14 text-said': 'Said by a character',
  'text-14 italic text-acted': 'Done by a character',
};

/** The colours by role and the styles of text. */
export function Look() {
  // The code label inside a text sample sets its own size, weight, slant and colour, or it would
  // inherit those of the style it names. In the Marked sample, "noe" meets both "Noé" and "Noëlle"
  // once accents and case are set aside.
  return (
    <>
      <Entry
        name="Colours"
        note="By role, in kit/look.css: bg-main, text-ink-soft …"
        className="grid grid-cols-4 gap-12"
      >
        {Object.entries(colours).map(([name, colour]) => (
          <figure key={name} className="text-center text-12 text-ink-soft">
            <div className={`mb-4 h-48 rounded-12 border border-line ${colour}`} />
            {name}
          </figure>
        ))}
      </Entry>
      <Entry name="Marked" note="What was searched for stands out, accents and case aside.">
        <p>
          <Marked text="Noé and his neighbour Noëlle" search="noe" />
        </p>
      </Entry>
      <Entry name="Texts" className="flex flex-col gap-10">
        {Object.entries(styles).map(([style, text]) => (
          <p key={style} className={`flex items-baseline justify-between gap-8 ${style}`}>
            {text}
            <code className="text-12 font-normal not-italic text-ink-faint">{style}</code>
          </p>
        ))}
      </Entry>
      <Entry name="Page, AppBar" note="The bar, and what scrolls below it" className="rounded-12 bg-surface">
        <AppBar title="In the middle, and cut off when it grows too long" end={<Coin className="me-8 size-20" />} />
        <AppBar title="At the start" align="start" />
      </Entry>
      <Entry name="Shapes">
        <span className="diamond h-40 w-100 bg-main" />
        <span className="trapezoid h-60 w-100 bg-main" />
      </Entry>
    </>
  );
}
