import { observer } from 'mobx-react-lite';
import { Chip, toast } from '#/kit';
import { ages } from '#/session';
import type { InterestTag } from '#wire';
import { S } from './texts';

const MOST = 3;

interface Props {
  tags: readonly InterestTag[];
  /** Some interests aren't for the youngest. */
  age: string;
  /** The ids of the chosen tags, in the order of the list. */
  chosen: readonly string[];
  onChange: (chosen: string[]) => void;
}

/** Interests to choose from, three at most. */
export const InterestTagsWidget = observer(({ tags, age, chosen, onChange }: Props) => {
  const offered = age === ages[0] ? tags.filter(tag => !tag.forAdults) : tags;
  const tap = (id: string) => {
    const wanted = offered.map(tag => tag.id).filter(other => chosen.includes(other) !== (other === id));
    if (wanted.length > MOST) toast(S.ChooseUpTo3);
    else onChange(wanted);
  };
  return (
    <div className="flex flex-wrap gap-12">
      {offered.map(({ id, name }) => (
        <Chip key={id} chosen={chosen.includes(id)} onTap={() => tap(id)}>
          {name}
        </Chip>
      ))}
    </div>
  );
});
