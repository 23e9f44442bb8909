import { useCallback, useState } from 'react';

/** What is said at the moment. The browser only keeps the time: how the words look is the page's affair. */
export function useSubtitles() {
  const [line, setLine] = useState('');
  const track = useCallback((element: HTMLTrackElement | null) => {
    if (!element) return;
    const { track } = element;
    track.mode = 'hidden';
    const read = () => {
      const said = [...(track.activeCues ?? [])] as VTTCue[];
      setLine(said.map(cue => cue.getCueAsHTML().textContent).join('\n'));
    };
    track.addEventListener('cuechange', read);
    return () => track.removeEventListener('cuechange', read);
  }, []);
  return { line, track };
}
