/*
 * Ties each report to its event name and columns; callers pass the values in the order of the
 * columns.
 */
import { reportsOf, row } from '#/reports';

export const SensorsUtil = reportsOf({
  reportShortsReadyPlay: row('Shorts_Ready_Play', 'drama_id', 'drama_name', 'episode_number'),
  reportEpisodeWatch: row('Shorts_Episode_Watch', 'drama_id', 'episode_number', 'drama_name'),
  reportEpisodeComplete: row('Shorts_Episode_Watch_Time', 'drama_id', 'episode_number'),
  reportWatchTime: row('Shorts_Watch_Time', 'watch_time', 'drama_id', 'drama_name'),
});
