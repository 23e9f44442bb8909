/*
 * Makes somebody in two requests that must come in order. The first turns name and tags into an
 * idea and keeps it as the words of a picture; the second finds that picture by bigAvatar and
 * writes the texts from the same words, so both agree. It shares the 'drawn' count with the paid
 * drawings, so either moves the other on to new drafts.
 */
import { ideaFor, startedFrom } from '#world/replies';
import { composed } from '../../model/composed';
import { did } from '../../store/counts';
import { isMinor } from '../../store/meeting';
import { genderOf } from '../../store/somebody';
import { answers } from '../feature';
import { pairOf } from './drawing';
import { keepPicture, pictureBy } from './pictures';
import { isManner, tagsBy } from './tags';

const ask =
  'Write a character for a chat app, an adult, out of what stands below: three paragraphs with an empty line between them and nothing else. First one sentence that introduces them to others. Then four to six sentences about who they are, what they love and fear, how they talk and who they are to the reader. Last their first message to the reader.';

const partsOf = (text: string) => text.split(/\n\s*\n/).map(part => part.trim());

/** Somebody made of a name, a gender and three tags: their picture is drawn of an idea, and their words tell the same. */
export const fastAnswers = answers({
  postFastCreateImage(call) {
    const { db, user, params } = call;
    const draft = pairOf(call);
    did(db, user.uid, 'drawn');
    // pairOf gives even numbers, so half of it is a whole one: draft 230 takes idea 115.
    const words = ideaFor(params.nickname ?? '', tagsBy(params.tag), draft / 2);
    return keepPicture(db, user.uid, { gender: genderOf(params.gender), words, draft });
  },

  async postFastCreateDetail({ db, user, language, params }) {
    const look = pictureBy(db, user.uid, params.bigAvatar);
    const name = params.nickname ?? 'Somebody';
    const tags = tagsBy(params.tag);
    const written = startedFrom({
      name,
      gender: params.sex === undefined ? look.gender : genderOf(params.sex),
      idea: look.words,
      tags,
      manners: tags.filter(isManner),
    });
    const text = await composed({
      ask: `${ask} Their name is ${name}.`,
      written: [written.introduction, written.description, written.opening].join('\n\n'),
      // Exactly three parts pass. An empty line at the very end makes a fourth, empty part, and
      // the text fails.
      fits: text => {
        const [introduction = '', description = '', opening, ...more] = partsOf(text);
        return !!opening && !more.length && introduction.length <= 500 && description.length >= 100;
      },
      language,
      young: isMinor(user),
      longest: 1500,
    });
    // Split just as fits did, so a text that passed there falls into the same three parts here.
    const [introduction, description, initialMessage] = partsOf(text);
    return { detail: { introduction, description, initialMessage, exampleDialogs: [] } };
  },
});
