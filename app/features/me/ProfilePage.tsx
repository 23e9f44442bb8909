/*
 * Lets users edit their picture, name, gender, age, interest tags and bio. The fields write
 * straight into one ProfileModel and show what it holds, since the page and Face observe it. The
 * model's profileHasChanged decides both whether the save button can be pressed and whether going
 * back asks first. The page closes after a successful save, or after the user agrees to drop the
 * edits.
 */
import { Camera } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { genders, InterestTagsWidget } from '#/features/sign-in';
import { Avatar, Button, Chip, CommonCautionDialog, FieldTitle, Page, pickPicture, Tap, TextField } from '#/kit';
import { type PageProps, useBack, useModel } from '#/nav';
import { ages, userInfoManager } from '#/session';
import type { MineBaseInfoModel } from '#wire';
import { ProfileModel } from './ProfileModel';
import { S } from './texts';

/** Where users say who they are. */
const ProfilePage = observer(({ param, close }: PageProps<MineBaseInfoModel>) => {
  // param goes into the model alone; the fields below read the model, so a new render does not
  // bring back old values.
  const profile = useModel(() => new ProfileModel(param));
  const save = async () => {
    // A save that fails leaves the page open with the edits still in it, ready for another try.
    if (await profile.save()) close();
  };
  const leave = async () => {
    // Without a yes, the page and its edits stay as they are.
    if (!(await CommonCautionDialog.show({ message: S.UnsavedChanges, confirmText: S.Quit }))) return;
    // The edits go before the page does, so that the model is not left holding changes the user
    // has given up.
    profile.forgetEdits();
    close();
  };
  // The handler has to answer at once and cannot wait for the dialog. With edits it starts
  // leave(), which closes the page itself later, and returns true; without edits it returns false
  // and starts nothing.
  useBack(() => {
    if (profile.profileHasChanged) void leave();
    return profile.profileHasChanged;
  });
  return (
    <Page
      title={S.Profile}
      end={
        <Button size="small" className="me-8 h-28" disabled={!profile.profileHasChanged} onClick={save}>
          {S.melvoSave}
        </Button>
      }
    >
      <Face profile={profile} />
      {/* Fields need another ground than the light page's. */}
      <div className="safe-bottom mt-16 px-14 pink:rounded-t-24 pink:bg-surface">
        <Part title={S.melvoName}>
          <TextField
            aria-label={S.melvoName}
            value={profile.alias}
            onChange={alias => {
              // The field shows profile.alias, so without this assignment typed letters would not
              // stay.
              profile.alias = alias;
            }}
            placeholder={S.melvoEnterNickName}
            maxLength={25}
            counter
          />
        </Part>
        <Part title={S.Gender}>
          <div className="flex flex-wrap gap-10">
            {genders.map(({ value, label }) => (
              <Chip
                key={value}
                chosen={value === profile.gender}
                onTap={() => {
                  // The value is stored, not the label: label() is called anew at each render.
                  profile.gender = value;
                }}
              >
                {label()}
              </Chip>
            ))}
          </div>
        </Part>
        <Part title={S.Age}>
          <div className="flex flex-wrap gap-10">
            {ages.map(age => (
              <Chip
                key={age}
                chosen={age === profile.age}
                onTap={() => {
                  // The tags' widget below gets the age too, so a tap here also reaches it.
                  profile.age = age;
                }}
              >
                {age}
              </Chip>
            ))}
          </div>
        </Part>
        {profile.tags.length > 0 && (
          <Part title={S.YourInterestTags}>
            <InterestTagsWidget
              tags={profile.tags}
              age={profile.age}
              chosen={profile.tagIds}
              onChange={tagIds => {
                // Replaces the whole selection, so the widget has to hand over all chosen ids, not
                // just the one tapped.
                profile.tagIds = tagIds;
              }}
            />
          </Part>
        )}
        <Part title={S.Bio}>
          <TextField
            aria-label={S.Bio}
            value={profile.introduction}
            onChange={introduction => {
              profile.introduction = introduction;
            }}
            placeholder={S.PleaseEnterYourPersonalInformation}
            lines={[6, 12]}
            maxLength={500}
            counter
          />
        </Part>
        <div className="h-24" />
      </div>
    </Page>
  );
});
export default ProfilePage;

/**
 * Declared after the page that uses it, which works because the page looks it up when it renders,
 * after the module has run.
 */
const Part = ({ title, children }: { title: string; children: ReactNode }) => (
  <section aria-label={title} className="pt-20">
    <FieldTitle>{title}</FieldTitle>
    {children}
  </section>
);

/**
 * Observes the model itself, as the page hands it on without reading the picture. Until one is
 * chosen, the avatar of the signed-in user is shown.
 */
const Face = observer(({ profile }: { profile: ProfileModel }) => {
  const pick = async () => {
    // Proportions of 1 ask for a square, the shape the avatar has here.
    const picture = await pickPicture({ proportions: 1 });
    // When nothing was picked, the picture stays as it was.
    if (picture) await profile.choosePicture(picture);
  };
  return (
    <Tap className="relative mx-auto mt-12 block" aria-label={S.ChangePicture} onClick={pick}>
      <Avatar src={profile.picture?.address ?? userInfoManager.userInfoModel.avatar} className="size-100 rounded-24" />
      <span className="absolute -end-8 -bottom-8 grid size-32 place-items-center rounded-16 border-2 border-page bg-main text-on-main">
        <Camera className="size-16" strokeWidth={2.2} />
      </span>
    </Tap>
  );
});
