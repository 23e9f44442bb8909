/*
 * Draws the `chips` from `offers` as a row of buttons, but nothing at all while the role is
 * loading or when the character is forbidden.
 */
import { observer } from 'mobx-react-lite';
import { Tap } from '#/kit';
import { SensorsUtil } from '../reports';
import type { CharacterChat } from './CharacterChat';
import './feature-chips.css';
import { chips, type Offer } from './offers';

/** What the character may be asked for, above the input bar. */
export const FeatureChips = observer(({ chat }: { chat: CharacterChat }) =>
  chat.partner.isRoleInfoLoading || chat.partner.isForbidden ? null : (
    <div className="feature-chips">
      {chips.map(chip => (
        <Chip key={chip.title()} chat={chat} {...chip} />
      ))}
    </div>
  ),
);

/**
 * Returns nothing when `isShown` says no; a chip without `isShown` is always drawn.
 */
const Chip = observer(({ chat, Icon, title, reported, isShown, run }: Offer & { chat: CharacterChat }) =>
  isShown && !isShown(chat) ? null : (
    <Tap
      className="feature-chip"
      onClick={() => {
        // Reported before `run`, so the tap counts however the action ends.
        SensorsUtil.reportChatBottomFeatureClick(reported);
        return run(chat);
      }}
    >
      <Icon className="size-16" />
      {title()}
    </Tap>
  ),
);
