import { autorun, computed, untracked } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useRef, useState } from 'react';
import { Paragraph } from './Paragraph';
import { fillsBubble, segments } from './segments';

class Growth {
  constructor(
    private readonly line: { readonly content: string },
    private readonly keepBreaks: boolean,
  ) {}
  @computed get paragraphs() {
    return segments(this.line.content, { keepBreaks: this.keepBreaks, growing: true });
  }
  /** Stays the same until another paragraph begins. */
  @computed get kinds() {
    return this.paragraphs.map(({ kind }) => kind).join(' ');
  }
  @computed get isFull() {
    return fillsBubble(this.line.content);
  }
}

interface GrowingTextProps {
  /** Its content is observable. */
  line: { readonly content: string };
  keepBreaks?: boolean;
}

/** What is being said while it is written: each piece goes straight into the last paragraph, and nothing else is drawn for it. */
export const GrowingText = observer(({ line, keepBreaks = false }: GrowingTextProps) => {
  const [growth] = useState(() => new Growth(line, keepBreaks));
  const last = useRef<HTMLParagraphElement>(null);
  const { kinds, isFull } = growth;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another paragraph is the last one now
  useLayoutEffect(
    () =>
      autorun(() => {
        if (last.current) last.current.textContent = growth.paragraphs.at(-1)?.text ?? '';
      }),
    [growth, kinds],
  );

  const before = untracked(() => growth.paragraphs.slice(0, -1));
  return (
    <div className={isFull ? 'w-310 max-w-full' : ''}>
      {kinds.split(' ').map((kind, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a message only grows at its end.
        <Paragraph key={i} kind={kind} text={before[i]?.text} ref={before[i] ? undefined : last} />
      ))}
    </div>
  );
});
