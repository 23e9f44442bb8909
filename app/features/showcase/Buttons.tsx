import { Bell, Ellipsis, Heart, Share2 } from 'lucide-react';
import { useState } from 'react';
import { Button, Coin, CommonRatingWidget, FollowBtn, IconButton, Spinner, Switch, Tap } from '#/kit';
import { Group } from './Group';

const soon = () => new Promise<boolean>(resolve => setTimeout(resolve, 1500, true));

export function Buttons() {
  const [on, setOn] = useState(true);
  const [rating, setRating] = useState(3.5);
  const [taps, setTaps] = useState(0);
  return (
    <>
      <Group title="Kinds" className="grid grid-cols-2 gap-12">
        <Button>Main</Button>
        <Button kind="quiet">Quiet</Button>
        <Button kind="outline">Outline</Button>
        <Button kind="danger">Danger</Button>
      </Group>
      <Group title="Sizes">
        <Button>Large</Button>
        <Button size="medium">Medium</Button>
        <Button size="small">Small</Button>
        <Button size="medium" kind="quiet" icon={<Coin />}>
          50
        </Button>
      </Group>
      <Group title="States" className="grid grid-cols-2 gap-12">
        <Button busy>Busy</Button>
        <Button onClick={soon}>Save</Button>
        <Button disabled>Disabled</Button>
        <Button dimmed onClick={() => setTaps(taps + 1)}>
          Dimmed
        </Button>
      </Group>
      <Group title="Signs">
        <IconButton label="Like">
          <Heart className="size-24" />
        </IconButton>
        <IconButton label="Share">
          <Share2 className="size-22" />
        </IconButton>
        <IconButton label="Notifications" className="bg-fill">
          <Bell className="size-20" />
        </IconButton>
        <IconButton label="More" className="bg-main text-on-main">
          <Ellipsis className="size-22" />
        </IconButton>
        <Spinner className="size-24 text-main" />
      </Group>
      <Group title="Switch, follow, anything that taps">
        <Switch label="Sound" on={on} onChange={setOn} />
        <Switch label="Off for now" on={false} disabled onChange={setOn} />
        <FollowBtn onFollow={soon} />
        <FollowBtn following onFollow={soon} />
        <Tap rapid className="rounded-12 bg-surface px-16 py-10 text-14" onClick={() => setTaps(taps + 1)}>
          Tapped {taps}
        </Tap>
      </Group>
      <Group title={`Rating ${rating.toFixed(1)}`}>
        <CommonRatingWidget rating={rating} onRate={setRating} />
      </Group>
    </>
  );
}
