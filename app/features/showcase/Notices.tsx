/*
 * Lists toasts, a loading cover and positioned dialogs as rows to tap. Nothing opens on rendering:
 * a row hands its run function to Try, which calls it on a tap. The calls share one onTap, whose
 * toast shows that the tap arrived, and take their pictures from sampleScene, so no network file
 * is needed.
 */
import { DialogUtils, loading, toast } from '#/kit';
import { S } from '#/texts';
import { sampleScene } from './samples';
import { Try } from './Try';

/**
 * Stands in for real work: it resolves with no value after the given time and never rejects, so
 * wait(2000) keeps the loading cover up for about two seconds.
 */
const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));
/**
 * `as const` keeps the literal names; as a plain array the look handed to toast would widen to
 * string. A name added here gets its own row.
 */
const looks = ['dark', 'white', 'grey', 'blue', 'boxed'] as const;
/**
 * Passed by reference to the dialogs at top, bottom and center, so it must work without arguments.
 */
const onTap = () => toast('Tapped');

/** What floats over the page for a while and leaves it usable. */
export function Notices() {
  return (
    <>
      {looks.map(look => (
        <Try key={look} name={`toast ${look}`} run={() => toast(S.copySuccess, { look })} />
      ))}
      <Try
        name="toast at bottom"
        note="For four seconds"
        run={() => toast('Below', { at: 'bottom', milliseconds: 4000 })}
      />
      <Try name="toast dim" note="The page waits" run={() => toast('One moment', { dim: true })} />
      <Try name="loading" note="Covers the page until the work has ended" run={() => loading(wait(2000))} />
      <Try
        name="DialogUtils top"
        note="Can be swiped away, like those below"
        run={() =>
          DialogUtils.showDialogWithPosition({
            position: 'top',
            image: sampleScene(1),
            title: 'Mira',
            subtitle: 'I kept a seat by the window for you.',
            onTap,
          })
        }
      />
      <Try
        name="DialogUtils bottom"
        note="A picture to tap"
        run={() => DialogUtils.showDialogWithPosition({ position: 'bottom', background: sampleScene(2), onTap })}
      />
      <Try
        name="DialogUtils center"
        note="Stays until it is closed"
        run={() => DialogUtils.showDialogWithPosition({ position: 'center', background: sampleScene(3), onTap })}
      />
      <Try
        name="DialogUtils.showDialogChatTopNotify"
        note="A word from the service, over a chat"
        run={() =>
          DialogUtils.showDialogChatTopNotify({
            icon: sampleScene(4),
            content: 'Mira has changed her outfit. Have a look at it in your chat.',
            onClose: () => toast('Closed'),
          })
        }
      />
    </>
  );
}
