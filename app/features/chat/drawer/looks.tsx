// What looks different is chosen by its looks.
import { CircleCheck } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { type AppThemeType, appTheme, openSheet, Tap, themeTypes } from '#/kit';
import type { CharacterChat } from '../character/CharacterChat';
import { SensorsUtil } from '../reports';
import { S } from '../texts';

/** Stays open, so that the other one can be seen too. */
export const showThemeSettingModal = () => openSheet(() => <Themes />, { title: S.theme });

function choose(type: AppThemeType) {
  SensorsUtil.reportChangeTheme(`AppThemeType.${type}`, `AppThemeType.${appTheme.themeType}`, 'chat_page');
  appTheme.updateTheme(type);
}

const Themes = observer(() => (
  <div className="flex justify-center gap-20 px-14 pt-10 pb-24">
    {themeTypes.map(type => (
      <Look
        key={type}
        title={appTheme.title(type)}
        isChosen={type === appTheme.themeType}
        theme={type}
        talk={[MINE, [90, 60], MINE, [100, 80, 40]]}
        onTap={() => choose(type)}
      />
    ))}
  </div>
));

/** Whether a reply comes as one message or, as people write on a phone, in several. */
export async function showConversationModeSheet(chat: CharacterChat) {
  const { isMultiPartReturn } = chat.partner.role;
  const inParts = await openSheet<boolean>(
    close => (
      <div className="flex justify-center gap-20 px-14 pt-10 pb-24">
        <Look
          title={S.chatConversationModeStream}
          isChosen={!isMultiPartReturn}
          talk={[MINE, [90, 100, 70, 100, 80, 40]]}
          onTap={() => close(false)}
        />
        <Look
          title={S.chatConversationModeParagraph}
          isChosen={isMultiPartReturn}
          talk={[MINE, [90], [60], [80, 40], [50]]}
          onTap={() => close(true)}
        />
      </div>
    ),
    { title: S.chatConversationMode },
  );
  if (inParts !== undefined) await chat.setConversationMode(inParts);
}

/** What the user says in the little talks. */
const MINE: number[] = [];

interface LookProps {
  title: string;
  isChosen: boolean;
  theme?: AppThemeType;
  /** How long the lines of each message are, in per cent. */
  talk: number[][];
  onTap: () => void;
}

const Look = ({ title, isChosen, theme, talk, onTap }: LookProps) => (
  <Tap role="radio" aria-checked={isChosen} className="w-140 text-14 font-medium" onClick={onTap}>
    <span
      data-theme={theme}
      aria-hidden
      className={`relative flex h-180 flex-col gap-8 rounded-12 border-2 bg-page px-10 pt-14 ${isChosen ? 'border-main' : 'border-line'}`}
    >
      {talk.map((lines, i) =>
        lines === MINE ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
          <span key={i} className="h-16 w-1/2 self-end rounded-8 rounded-se-[0] bg-main" />
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
          <span key={i} className="flex w-4/5 flex-col gap-5 rounded-8 rounded-ss-[0] bg-surface p-7">
            {lines.map((length, at) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
              <span key={at} className="h-4 rounded-2 bg-ink-faint" style={{ width: `${length}%` }} />
            ))}
          </span>
        ),
      )}
      {isChosen && <CircleCheck className="absolute end-8 bottom-8 size-22 fill-main text-on-main" />}
    </span>
    <span className="mt-10 block">{title}</span>
  </Tap>
);
