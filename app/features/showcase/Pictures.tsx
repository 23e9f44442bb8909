/*
 * Shows the picture controls with generated landscapes, together with a path that is meant to
 * fail. One album feeds the plain pictures, the avatar, the carousel, the preview and the
 * character card. The only state is the picture chosen through pickPicture, which goes from file
 * to object URL to the Picture beside the button.
 */
import { useState } from 'react';
import {
  AppLogo,
  Avatar,
  Button,
  Carousel,
  CharacterCard,
  Coin,
  GradientText,
  MelvoLoop,
  MultilineTextWithBackground,
  Picture,
  pickPicture,
  showImagePreview,
  Tap,
} from '#/kit';
import { Entry } from './Entry';
import { sampleScene } from './samples';

/**
 * map also passes index and array, but sampleScene takes just its first parameter. The five
 * numbers give five different URLs, which matters because the URL is the React key in the carousel
 * and the preview row.
 */
const album = [0, 1, 2, 3, 4].map(sampleScene);
/**
 * A path with no file behind it, to show how Picture and Avatar look when loading fails. Don't put
 * a file there.
 */
const missing = '/media/there-is-no-such-picture.webp';

export function Pictures() {
  // Holds an object URL, not the file, because src takes a string. It is empty until something has
  // been picked.
  const [picked, setPicked] = useState('');
  // The preview gets the whole album with the index of the tapped picture, so one can swipe on
  // from there. The index counts from 0 while the spoken label counts from 1: the third picture is
  // opened with 2 and read out as "Picture 3".
  return (
    <>
      <Entry name="Picture" note="Filled, whole, and one that didn't arrive">
        <Picture src={album[2]} className="h-140 w-100 rounded-12" />
        <Picture src={album[3]} fit="contain" className="h-140 w-100 rounded-12 bg-inset" />
        <Picture src={missing} className="h-140 w-100 rounded-12" />
      </Entry>
      <Entry name="Avatar">
        <Avatar src={album[4]} className="size-64 rounded-32" />
        <Avatar src="" className="size-64 rounded-32" />
        <Avatar src={missing} className="size-48 rounded-12" />
      </Entry>
      <Entry name="Carousel" note="Moves on by itself, round and round" className="">
        <Carousel className="h-164 rounded-12">
          {album.map(picture => (
            <Picture key={picture} src={picture} />
          ))}
        </Carousel>
      </Entry>
      <Entry name="showImagePreview" note="Pinch, double tap, swipe aside or down" className="flex gap-12">
        {album.map((picture, i) => (
          <Tap key={picture} aria-label={`Picture ${i + 1}`} onClick={() => showImagePreview(album, i)}>
            <Picture src={picture} className="size-56 rounded-8" />
          </Tap>
        ))}
      </Entry>
      <Entry name="pickPicture" note="Chosen or taken just now, and cut to what is wanted">
        <Button
          size="small"
          kind="quiet"
          onClick={async () => {
            // The proportion is width over height: 3 / 4 = 0.75, the same as the 90 by 120 frame
            // that shows the result, so the cut picture fills it without further cropping.
            const picture = await pickPicture({ proportions: 3 / 4 });
            // With no picture returned, the earlier one stays in place.
            if (picture) setPicked(URL.createObjectURL(picture));
          }}
        >
          3 : 4
        </Button>
        <Picture src={picked} className="h-120 w-90 rounded-12" />
      </Entry>
      <Entry name="CharacterCard" className="">
        <CharacterCard
          character={{
            nickname: 'Sol over the hills',
            bigAvatar: album[3],
            roleDesc:
              'Gets up before everyone else, knows each path by name and never tells the same story twice. Ask for the one with the lantern.',
            authorName: 'showcase',
            chatRound: 1204,
          }}
        />
      </Entry>
      <Entry name="GradientText" note="With outlines, if wanted">
        <GradientText colours={['#ff9a6c', '#f65593', '#8a5bff']} className="text-26 font-semibold">
          Melvo
        </GradientText>
        <GradientText
          colours={['#fff3a6', '#ffbd23']}
          outlines={[
            { colour: '#fff', width: 8 },
            { colour: '#7a2b00', width: 4 },
          ]}
          className="text-26 font-semibold"
        >
          Melvo
        </GradientText>
      </Entry>
      <Entry name="MultilineTextWithBackground" note="A ground for each line, to read it over pictures">
        <MultilineTextWithBackground className="max-w-200 text-14 font-medium">
          The boat has gone without you and the next one is on Thursday.
        </MultilineTextWithBackground>
      </Entry>
      <Entry name="AppLogo, MelvoLoop, Coin">
        <AppLogo className="text-26" />
        <MelvoLoop className="w-40" />
        <Coin className="size-26" />
      </Entry>
    </>
  );
}
