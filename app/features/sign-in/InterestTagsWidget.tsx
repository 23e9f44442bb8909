import { observer } from 'mobx-react-lite';
import { Chip, toast } from '#/kit';
import type { InterestTag } from '#wire';
import { S } from './texts';

const MOST = 3;

interface Props {
  tags: readonly InterestTag[];
  /** The ids of the chosen tags, in the order of the list. */
  chosen: readonly string[];
  onChange: (chosen: string[]) => void;
}

/** Interests to choose from, three at most. */
export const InterestTagsWidget = observer(({ tags, chosen, onChange }: Props) => {
  const tap = (id: string) => {
    const wanted = chosen.includes(id) ? chosen.filter(other => other !== id) : [...chosen, id];
    if (wanted.length > MOST) toast(S.ChooseUpTo3);
    else onChange(tags.map(tag => tag.id).filter(other => wanted.includes(other)));
  };
  return (
    <div className="flex flex-wrap gap-12">
      {tags.map(({ id, name }) => (
        <Chip key={id} chosen={chosen.includes(id)} onTap={() => tap(id)}>
          {name}
        </Chip>
      ))}
    </div>
  );
});
