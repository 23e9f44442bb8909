import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const folder = join(fileURLToPath(import.meta.url), '../dramas');

/**
 * What is said in an episode, in another language than that of the film: at the same times, and with it what stands in
 * the picture. A line that nobody translated stays in English.
 */
export async function subtitlesIn(language: string, drama: string, episode: string) {
  const [english, translated] = await Promise.all([
    readFile(join(folder, drama, `${episode}.en.vtt`), 'utf8'),
    readFile(join(folder, drama, `${language}.json`), 'utf8'),
  ]);
  const words: Record<string, string> = JSON.parse(translated);
  return english
    .replace(/^NOTE In the picture from (\S+) to (\S+)\n(.+)/gm, (note, from, to, caption) =>
      words[caption] ? `${from} --> ${to}\n${caption}` : note,
    )
    .replace(/^(<v [^>]*>)?(.+)$/gm, (line, who = '', said) => (words[said] ? who + words[said] : line));
}
