/*
 * Opens a sheet that asks for gender, age and interests. The answers live in an
 * InterestSheetModel; the view reads them and sends changes back through choose, one field at a
 * time. There are two ways out: leaving tells the model and closes, while confirming closes only
 * after the model has allowed and saved the answers.
 */
import { Check } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Button, Chip, openSheet, Shimmer, Tap } from '#/kit';
import { useModel } from '#/nav';
import { SensorsUtil } from '#/reports';
import { ages } from '#/session';
import { genders } from './genders';
import { InterestSheetModel } from './InterestSheetModel';
import { InterestTagsWidget } from './InterestTagsWidget';
import { SheetPanel } from './SheetPanel';
import { S } from './texts';

export const InterestSheet = {
  /** At once: whoever waits for it would begin something else. */
  async show() {
    // Reported before the await, since what follows the await would run only once openSheet has
    // resolved.
    SensorsUtil.reportMelvoPageShow('UserInfoCollectionPage');
    await openSheet(close => <Questions close={close} />, { bare: true, fixed: true });
  },
};

const Questions = observer(({ close }: { close: () => void }) => {
  // The model is made in a function, so useModel decides when to build it rather than each render
  // making a new one.
  const model = useModel(() => new InterestSheetModel());
  // Used for closing the panel, so the model hears of it. confirm calls close directly and doesn't
  // pass through here.
  const leave = () => {
    model.leave();
    close();
  };
  const confirm = async () => {
    // save runs only if mayConfirm gave a truthy answer. On success save hands back a function for
    // the next step, which is why goOn is both tested and called.
    const goOn = (await model.mayConfirm()) && (await model.save());
    // Refused or not saved: the sheet stays open with the answers as they were.
    if (!goOn) return;
    // The sheet closes before goOn runs, so the next step doesn't begin underneath it.
    close();
    goOn();
  };
  // The tags have three states. While they are missing, `tags?.length` is undefined, which is not
  // 0, so the heading stands over a shimmer. An empty list gives 0 and hides heading and body.
  // Otherwise the widget shows them, with an empty choice until something has been selected.
  return (
    <SheetPanel onClose={leave}>
      <h2 className="-mt-32 font-semibold text-24">{S.hi}</h2>
      <p className="pt-4 text-16 text-ink-soft">{S.yourGenderIdentity}</p>
      <div className="flex gap-12 pt-20">
        {genders.map(({ value, label, Sign }) => {
          // Drives the border, the tick in the corner and aria-pressed together, so what is seen
          // and what a screen reader says agree.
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
      {model.tags?.length !== 0 && (
        <>
          <h3 className="pt-24 pb-12 font-medium text-16">{S.YourInterestTags}</h3>
          {model.tags ? (
            <InterestTagsWidget
              tags={model.tags}
              age={model.selectedAge}
              chosen={model.selectedTags ?? []}
              onChange={selectedTags => model.choose({ selectedTags })}
            />
          ) : (
            <Shimmer className="h-164 rounded-16" />
          )}
        </>
      )}
      <Button className="mt-32 mb-16 w-full" onClick={confirm}>
        {S.melvoConfirm}
      </Button>
    </SheetPanel>
  );
});
