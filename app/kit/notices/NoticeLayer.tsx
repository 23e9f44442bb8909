/*
 * Sorts what `notices.shown` holds into one box for each place, and draws again when that list or
 * a notice's `leaving` changes.
 */
import { observer } from 'mobx-react-lite';
import './notices.css';
import { notices, type Place } from './notices';

/**
 * Each place has its box even while empty, because screen readers announce what is added to a
 * status region that already stands.
 */
const places: Place[] = ['veil', 'top', 'center', 'bottom'];

/** Draws all notices. It stands once, over the pages. */
export const NoticeLayer = observer(() =>
  places.map(place => (
    <div key={place} className="notices" data-place={place} role="status">
      {notices.shown
        .filter(notice => notice.place === place)
        .map(notice => (
          <div key={notice.id} className="notice" data-leaving={notice.leaving || undefined}>
            {notice.node}
          </div>
        ))}
    </div>
  )),
);
