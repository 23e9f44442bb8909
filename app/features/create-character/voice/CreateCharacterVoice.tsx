/*
 * Lets the user hear the voices of the library, narrow them by gender and confirm one, which
 * closes the page with that voice as its answer. A Voices model holds the list, the filter, the
 * choice and the single player, and the rows and the recording section work on that same model. A
 * recording can be given as well, to find the library voice nearest to it. Leaving without
 * confirming passes no voice back.
 */
import { ChevronDown, Mic } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Button, LoadingView, openMenu, Page, Tap, TKLoadingFailScreen } from '#/kit';
import { type PageProps, useModel } from '#/nav';
import type { VoiceLibraryItem } from '#wire';
import { S } from '../texts';
import { askForVoice } from './askForVoice';
import type { VoicesParam } from './openVoices';
import { PlaySign } from './PlaySign';
import { type Filter, Voices } from './Voices';

/**
 * The titles are functions, so the text is looked up when it is shown and not when the module
 * loads. Each Filter needs an entry: the page looks up the current one without a fallback and
 * would throw.
 */
const filters: { id: Filter; title: () => string }[] = [
  { id: 'all', title: () => S.melvoAllGenders },
  { id: 'male', title: () => S.melvoMale },
  { id: 'female', title: () => S.melvoFemale },
];

/** Where the user hears voices and chooses one. */
const CreateCharacterVoice = observer(({ param, close }: PageProps<VoicesParam, VoiceLibraryItem>) => {
  // The param carries the voice and gender that the character has now. The model is made from it
  // once, so later renders keep the filter and the choice.
  const voices = useModel(() => new Voices(param));
  const { state, filter } = voices;
  return (
    <Page
      title={S.CharactersVoice}
      bottom={
        <div className="px-14 pt-12 pb-14">
          <Button
            className="w-full"
            dimmed={!voices.find(voices.chosen)}
            onClick={() => close(voices.find(voices.chosen))}
          >
            {S.melvoConfirm}
          </Button>
        </div>
      }
    >
      {state === 'loading' && <LoadingView />}
      {state === 'failed' && <TKLoadingFailScreen onRetry={() => voices.load()} />}
      {state === 'ready' && (
        <div className="px-14 pt-6 pb-20">
          <OwnVoice voices={voices} />
          <header className="flex h-60 items-center justify-between">
            <h2 className="font-semibold text-16">{S.melvoVoiceLibrary}</h2>
            <Tap
              className="flex h-44 items-center gap-4 text-14 text-ink-soft"
              onClick={async ({ currentTarget }) => {
                // The menu gets finished strings, so the titles are called here, each time it is
                // opened.
                const items = filters.map(({ id, title }) => ({ id, title: title() }));
                // Closing the menu without a choice gives no id, and the filter from before is set
                // again.
                voices.filter = (await openMenu(currentTarget, items)) ?? filter;
              }}
            >
              {filters.find(({ id }) => id === filter)!.title()}
              <ChevronDown className="size-16" />
            </Tap>
          </header>
          <div className="flex flex-col gap-10">
            {voices.shown.map(voice => (
              <Voice key={voice.voiceUrl} voice={voice} voices={voices} />
            ))}
          </div>
        </div>
      )}
    </Page>
  );
});
/**
 * Default export for a page that is loaded as a module on demand.
 */
export default CreateCharacterVoice;

const Voice = observer(({ voice, voices }: { voice: VoiceLibraryItem; voices: Voices }) => {
  const { voiceUrl, voiceName, voiceDescription, voiceGender } = voice;
  // Voices are told apart by their address. All rows share one player, so it is handed to the
  // chosen row alone; otherwise each sign would show the state of the same sound.
  const isChosen = voiceUrl === voices.chosen;
  return (
    <Tap
      rapid
      aria-pressed={isChosen}
      className={`flex min-h-64 items-center gap-12 rounded-12 border p-12 text-start ${isChosen ? 'border-main bg-main/10' : 'border-transparent bg-surface'}`}
      onClick={() => voices.choose(voiceUrl)}
    >
      <PlaySign player={isChosen ? voices.player : undefined} />
      <span className="min-w-0 flex-1">
        <span className="block truncate font-medium text-14 leading-20">{voiceName}</span>
        <span className="line-clamp-2 text-12 text-ink-soft leading-17">{voiceDescription}</span>
      </span>
      <span className="self-start rounded-8 bg-fill px-8 text-11 text-ink-soft leading-18">
        {voiceGender === 'male' ? S.melvoMale : S.melvoFemale}
      </span>
    </Tap>
  );
});

/** Nothing of it is copied: it finds the one of the library that is most like it. */
const OwnVoice = observer(({ voices }: { voices: Voices }) => {
  // Looked up in the library by what the model keeps as nearest. Until something is found, the
  // texts invite the user to record; afterwards they name the voice and offer another try.
  const nearest = voices.find(voices.nearest);
  const record = async () => {
    // Silenced before the recording begins, so that a sample from the library doesn't sound into
    // it.
    voices.player.stop();
    const recording = await askForVoice();
    // When no recording comes back, the nearest voice found earlier stays. The wait is part of the
    // promise given to the button, which settles once listenTo is done.
    if (recording) await voices.listenTo(recording);
  };
  return (
    <section aria-label={S.YourVoice} className="flex items-center gap-12 rounded-12 bg-surface p-12">
      <span className="min-w-0 flex-1">
        <span className="block font-semibold text-16 leading-24">{S.YourVoice}</span>
        <span className="block text-12 text-ink-soft leading-17">
          {nearest ? S.NearestVoice(nearest.voiceName) : S.FindNearestVoice}
        </span>
      </span>
      <Button kind="quiet" size="small" className="shrink-0" icon={<Mic className="size-14" />} onClick={record}>
        {nearest ? S.melvoRecreate : S.melvoCreateVoice}
      </Button>
    </section>
  );
});
