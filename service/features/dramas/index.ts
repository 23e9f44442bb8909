import { Hono } from 'hono';
import { mayPass } from '../../store/passes';
import type { Feature } from '../feature';
import { watchingAnswers, watchingStep } from './watching';

export const dramas: Feature = {
  answers: watchingAnswers,
  steps: { 'dramas: watched, unlocked and collected': watchingStep },
  // The films lie in the sample world, which hands them out in pieces: to whoever has a pass.
  media: db =>
    new Hono().use('/films/:drama/:film{.+\\.mp4}', async (context, next) => {
      if (!mayPass(db, context.req.url)) return context.notFound();
      await next();
      context.header('Cache-Control', 'private, max-age=21600');
    }),
};
