/*
 * Shows the kit's fields and choices with states that really change, so counters, clearing and
 * errors can be tried by typing. Each live control has its own state and doesn't touch the others.
 * Nothing is sent or kept.
 */
import { Search } from 'lucide-react';
import { useState } from 'react';
import { Chip, FieldTitle, TextField, VisibilityChoice } from '#/kit';
import { Entry } from './Entry';
import { S } from './texts';

/**
 * Replaces the wrapping row that Entry has by default. The entries further down pass "" for the
 * same reason: only an undefined className would bring that row back.
 */
const column = 'flex flex-col gap-12';

export function Fields() {
  const [name, setName] = useState('Melvo');
  const [found, setFound] = useState('');
  const [story, setStory] = useState('');
  // Has no dot, so the error shows from the start; a dot typed anywhere clears it.
  const [mail, setMail] = useState('someone@');
  // A tap makes a new array, as React wouldn't notice a change within the old one. From ["Drama"],
  // a tap on Mystery gives ["Drama", "Mystery"], and one on Drama then leaves ["Mystery"].
  const [kinds, setKinds] = useState(['Drama']);
  const [isPrivate, setPrivate] = useState(false);
  return (
    <>
      <Entry name="TextField" className={column}>
        <TextField value={name} onChange={setName} maxLength={20} counter clearable />
        <TextField
          value={found}
          onChange={setFound}
          clearable
          placeholder={S.homeHeaderSearch}
          icon={<Search className="size-18 text-ink-faint" />}
        />
        <TextField value="Not to be changed" onChange={() => {}} disabled />
        <TextField value={mail} onChange={setMail} error={mail.includes('.') ? '' : 'This address is not complete.'} />
      </Entry>
      <Entry name="TextField lines" note="Grows from 3 lines to 8, then scrolls." className={column}>
        <TextField
          value={story}
          onChange={setStory}
          lines={[3, 8]}
          maxLength={500}
          counter
          placeholder={S.melvoFirstMessage}
        />
      </Entry>
      <Entry name="FieldTitle, Chip" className="">
        <FieldTitle required>Kinds</FieldTitle>
        <div className="flex flex-wrap gap-10">
          {['Drama', 'Mystery', 'Slice of life'].map(kind => (
            <Chip
              key={kind}
              chosen={kinds.includes(kind)}
              onTap={() => setKinds(kinds.includes(kind) ? kinds.filter(other => other !== kind) : [...kinds, kind])}
            >
              {kind}
            </Chip>
          ))}
        </div>
      </Entry>
      <Entry name="VisibilityChoice" className="">
        <VisibilityChoice isPrivate={isPrivate} onChange={setPrivate} />
      </Entry>
    </>
  );
}
