import { quiet } from '#/kit';

/** Shows what there is to tell at a start, one thing after the other, to whoever isn't busy yet. */
export async function requestStartUpAlerts() {
  // The page below comes first.
  await quiet();
  await (await import('./DialogPopUpManager')).requestAlerts('home');
}
