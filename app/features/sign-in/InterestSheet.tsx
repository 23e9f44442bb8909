import { Check } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Button, Chip, openSheet, Tap } from '#/kit';
import { Networking } from '#/net';
import { SensorsUtil } from '#/reports';
import { ages } from '#/session';
import type { InterestTag } from '#wire';
import { genders } from './genders';
import { InterestSheetModel } from './InterestSheetModel';
import { InterestTagsWidget } from './InterestTagsWidget';
import { SheetPanel } from './SheetPanel';
import { S } from './texts';

export const InterestSheet = {
  async show() {
    SensorsUtil.reportMelvoPageShow('UserInfoCollectionPage');
    const { data } = await Networking.getInterestTags();
    await openSheet(close => <Questions tags={data.interestTags} close={close} />, { bare: true, fixed: true });
  },
};

const Questions = observer(({ tags, close }: { tags: InterestTag[]; close: () => void }) => {
  const [model] = useState(() => new InterestSheetModel());
  const leave = () => {
    model.leave();
    close();
  };
  const confirm = async () => {
    if ((await model.mayConfirm()) && (await model.save())) close();
  };
  return (
    <SheetPanel onClose={leave}>
      <h2 className="-mt-32 font-semibold text-24">{S.hi}</h2>
      <p className="pt-4 text-16 text-ink-soft">{S.yourGenderIdentity}</p>
      <div className="flex gap-12 pt-20">
        {genders.map(({ value, label, Sign }) => {
          const chosen = model.selectedGender === value;
          return (
            <Tap
              key={value}
              rapid
              aria-pressed={chosen}
              className={`relative flex h-104 min-w-0 flex-1 flex-col items-center justify-center gap-8 overflow-clip rounded-16 border bg-fill text-14 ${chosen ? 'border-main text-main' : 'border-transparent'}`}
              onClick={() => model.choose({ selectedGender: value })}
            >
              <Sign className="size-40" strokeWidth={1.6} />
              {label()}
              {chosen && (
                <span className="absolute end-0 bottom-0 grid h-20 w-24 place-items-center rounded-ss-[calc(16*var(--pt))] bg-main text-on-main">
                  <Check className="size-14" strokeWidth={3} />
                </span>
              )}
            </Tap>
          );
        })}
      </div>
      <h3 className="pt-24 pb-12 font-medium text-16">{S.Age}</h3>
      <div className="flex flex-wrap gap-12">
        {ages.map(age => (
          <Chip key={age} chosen={age === model.selectedAge} onTap={() => model.choose({ selectedAge: age })}>
            {age}
          </Chip>
        ))}
      </div>
      {tags.length > 0 && (
        <>
          <h3 className="pt-24 pb-12 font-medium text-16">{S.YourInterestTags}</h3>
          <InterestTagsWidget
            tags={tags}
            chosen={model.selectedTags ?? []}
            onChange={selectedTags => model.choose({ selectedTags })}
          />
        </>
      )}
      <Button className="mt-32 mb-16 w-full" onClick={confirm}>
        {S.melvoConfirm}
      </Button>
    </SheetPanel>
  );
});
