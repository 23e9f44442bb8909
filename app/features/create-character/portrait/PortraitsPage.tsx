/*
 * Puts together everything that goes into a portrait: gender, style, description and details, with
 * the results on top. The inputs write into the content that Portraits holds, and draw reads them
 * from there when the button is tapped. Choosing a picture writes to that content at once, so the
 * buttons that leave merely close the page. Portraits comes in as the param and is not made here,
 * so a drawing under way goes on after the page is closed.
 */
import { Download, Upload, WandSparkles } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { Button, Coin, FieldTitle, IconButton, loading, Page, Tap, TextField, toast } from '#/kit';
import { saveToGallery } from '#/media';
import type { PageProps } from '#/nav';
import { SelectGenderWidget } from '../SelectGenderWidget';
import { S } from '../texts';
import { DetailedSettings } from './DetailedSettings';
import { type Offered, PictureTiles } from './PictureTiles';
import { PortraitStrip } from './PortraitStrip';
import type { Portraits } from './Portraits';

/** Where somebody gets a face: drawn as described, two at a time, or brought along. */
const PortraitsPage = observer(({ param: portraits, close }: PageProps<Portraits>) => {
  const { content, choices, pictures, isMaking, coins } = portraits;
  const top = useRef<HTMLDivElement>(null);
  // The price is asked for on opening because the button shows it and draw pays by it; draw asks
  // again afterwards, as it may have changed. The void keeps the promise from being returned to
  // React, which expects a cleanup function or nothing.
  useEffect(() => void portraits.askPrice(), [portraits]);
  const draw = () => {
    // Stops before anything is paid or asked for, and tells the user what is still to be chosen.
    if (!content.sex) return toast(S.createCharacterToastGender);
    // The results stand at the top while the button is at the bottom, so a user who has scrolled
    // down would miss the placeholders.
    top.current?.scrollIntoView({ behavior: 'smooth' });
    return portraits.draw();
  };
  const save = async () => {
    // The nickname names the saved picture, so Mira gives Mira.webp; without one it is melvo.webp.
    const isSaved = await loading(saveToGallery(content.bigAvatar, `${content.nickname || 'melvo'}.webp`));
    toast(isSaved ? S.saveSuccess : S.NetworkConnectionFailure);
  };
  // Counts a drawing under way as well, so the strip appears with its placeholders before the
  // first picture exists.
  const hasPictures = isMaking || pictures.length > 0;
  // Leaves out what the strip already shows, so that no picture is offered twice. If the service
  // lists a, b and c and the strip has b, then a and c remain.
  const lately = choices.imageList.filter(({ bigAvatar }) => pictures.every(known => known.bigAvatar !== bigAvatar));

  return (
    <Page
      title={S.CharactersImage}
      end={
        content.bigAvatar && (
          <IconButton label={S.melvoSave} onClick={save}>
            <Download className="size-20" />
          </IconButton>
        )
      }
      bottom={
        <div className="flex flex-col items-center gap-6 px-14 pt-12 pb-8">
          <div className="flex w-full gap-12">
            {isMaking ? (
              // Not the button that waits for the pictures.
              <Button key="later" className="flex-1" onClick={() => close()}>
                {S.ChooseLater}
              </Button>
            ) : (
              <>
                <Button
                  kind={hasPictures ? 'outline' : 'main'}
                  className="flex-1 px-8 text-15"
                  icon={!coins && <WandSparkles className="size-18" />}
                  dimmed={!content.sex}
                  onClick={draw}
                >
                  {hasPictures ? S.Regenerate : S.AIGenerateImage}
                  {coins > 0 && (
                    <span className="ms-6 inline-flex items-center gap-2">
                      {coins}
                      <Coin className="size-14" />
                    </span>
                  )}
                </Button>
                {hasPictures && (
                  <Button className="flex-1 px-8" onClick={() => close()}>
                    {S.Choose}
                  </Button>
                )}
              </>
            )}
          </div>
          {!isMaking && (
            <Tap
              className="flex h-36 items-center gap-8 px-12 text-12 text-ink-soft"
              onClick={() => portraits.upload()}
            >
              {S.AlreadyHavePicture}
              <span className="flex h-28 items-center gap-4 rounded-14 bg-fill px-12 text-ink">
                <Upload className="size-14" />
                {S.Upload}
              </span>
            </Tap>
          )}
        </div>
      }
    >
      <div ref={top} className="flex flex-col gap-24 pt-6 pb-24">
        {hasPictures && <PortraitStrip portraits={portraits} />}
        <div className="px-14">
          <SelectGenderWidget
            sex={content.sex}
            onChange={sex => {
              // Portraits reacts to this field, so the assignment alone loads the styles and
              // details for the new gender.
              content.sex = sex;
            }}
          />
        </div>
        <PictureTiles
          title={S.AddStyle}
          size="large"
          items={choices.style}
          chosen={portraits.style}
          onChoose={style => {
            // Writes roleStyle, whereas the tile is marked by portraits.style, which falls back to
            // the first style offered. The first tile is thus marked, and used for drawing, while
            // roleStyle is still empty.
            content.roleStyle = style;
          }}
          onRetry={portraits.isMissing ? () => portraits.load() : undefined}
        />
        <div className="px-14">
          <FieldTitle>{S.melvoDescription}</FieldTitle>
          <TextField
            aria-label={S.melvoDescription}
            value={content.imagePrompt}
            onChange={words => {
              content.imagePrompt = words;
            }}
            placeholder={S.CreateCharacterImagePrompt}
            lines={[3, 8]}
            maxLength={1000}
            counter
          />
        </div>
        {choices.showDetailedSettings && <DetailedSettings portraits={portraits} />}
        {lately.length > 0 && (
          <PictureTiles
            title={S.DrawnLately}
            size="large"
            items={lately.map(
              (picture): Offered => ({ name: picture.bigAvatar, icon: picture.bigAvatar, isNameless: true }),
            )}
            chosen={content.bigAvatar}
            onChoose={address => portraits.choose(lately.find(({ bigAvatar }) => bigAvatar === address))}
          />
        )}
      </div>
    </Page>
  );
});
/**
 * openPortraits loads the page through a dynamic import of the whole module, hence the default
 * export.
 */
export default PortraitsPage;
