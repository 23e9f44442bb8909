/*
 * Draws a required row of chips from genders and holds no state of its own: the chip whose value
 * equals the sex passed in is the chosen one, a tap hands its value to onChange, and an error
 * shows below when given.
 */
import { Chip, FieldTitle } from '#/kit';
import { genders } from './genders';
import { S } from './texts';

interface SelectGenderWidgetProps {
  sex: string;
  error?: string;
  onChange: (sex: string) => void;
}

export const SelectGenderWidget = ({ sex, error, onChange }: SelectGenderWidgetProps) => (
  <section aria-label={S.Gender} data-field="sex">
    <FieldTitle required>{S.Gender}</FieldTitle>
    <div className="flex flex-wrap gap-10">
      {genders.map(({ value, label }) => (
        <Chip key={value} chosen={value === sex} onTap={() => onChange(value)}>
          {label()}
        </Chip>
      ))}
    </div>
    {error && (
      <p role="alert" className="px-4 pt-6 text-12 text-danger leading-18">
        {error}
      </p>
    )}
  </section>
);
