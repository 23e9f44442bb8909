/*
 * Shows the kit's buttons, switches, rating and spinners in their states, to be looked at and
 * tried. Each Entry hides itself when its name doesn't match what is sought. Three small states
 * make the live ones answer: a switch, a rating and a count of taps; the others stand still or
 * only show a toast.
 */
import { Bell, Ellipsis, Heart } from 'lucide-react';
import { useState } from 'react';
import { Button, Coin, CommonRatingWidget, IconButton, longPress, Spinner, Switch, Tap, toast } from '#/kit';
import { Entry } from './Entry';

/**
 * The third argument of setTimeout is handed to resolve, so this answers true after 1.5 seconds.
 * The button "Works a while" gets the promise from its onClick and is busy that long, while "Busy"
 * is so by its prop.
 */
const soon = () => new Promise<boolean>(resolve => setTimeout(resolve, 1500, true));

export function Buttons() {
  // Moves only the first switch; the second is held at false, whatever this is.
  const [on, setOn] = useState(true);
  // Starts at a half to show a half-filled sign, and is written out in the note with one decimal:
  // 4 reads "4.0".
  const [rating, setRating] = useState(3.5);
  // Written on the Tap itself, so it can be seen whether quick taps all count.
  const [taps, setTaps] = useState(0);
  return (
    <>
      <Entry
        name="Button"
        note="While its action runs, it shows so and takes no taps."
        className="grid grid-cols-2 gap-12"
      >
        <Button>Main</Button>
        <Button kind="quiet">Quiet</Button>
        <Button kind="outline">Outline</Button>
        <Button kind="danger">Danger</Button>
        <Button onClick={soon}>Works a while</Button>
        <Button busy>Busy</Button>
        <Button disabled>Disabled</Button>
        <Button dimmed onClick={() => toast('It still answers')}>
          Dimmed
        </Button>
        <Button kind="quiet" icon={<Coin />}>
          50 and two lines of words
        </Button>
        <div className="flex items-center gap-8">
          <Button size="medium">Medium</Button>
          <Button size="small">Small</Button>
        </div>
      </Entry>
      <Entry name="IconButton" note="Its label is for those who can't see the sign.">
        <IconButton label="Like">
          <Heart className="size-24" />
        </IconButton>
        <IconButton label="Notifications" className="bg-fill">
          <Bell className="size-20" />
        </IconButton>
        <IconButton label="More" className="bg-main text-on-main">
          <Ellipsis className="size-22" />
        </IconButton>
      </Entry>
      <Entry name="Tap, longPress" note="Whatever else answers a finger, with no look of its own.">
        <Tap rapid className="rounded-12 bg-surface px-16 py-10 text-14" onClick={() => setTaps(taps + 1)}>
          Tapped {taps}
        </Tap>
        <Tap className="rounded-12 bg-surface px-16 py-10 text-14" {...longPress(() => toast('Held'))}>
          Hold
        </Tap>
      </Entry>
      <Entry name="Switch">
        <Switch label="Sound" on={on} onChange={setOn} />
        <Switch label="Off for now" on={false} disabled onChange={setOn} />
      </Entry>
      <Entry name="CommonRatingWidget" note={`Tap or drag: ${rating.toFixed(1)}`}>
        <CommonRatingWidget rating={rating} onRate={setRating} />
      </Entry>
      <Entry name="Spinner">
        <Spinner className="size-24 text-main" />
        <Spinner className="size-16" />
      </Entry>
    </>
  );
}
