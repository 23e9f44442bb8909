/*
 * Joins shelves and reading into one feature, brings their database steps and serves the chapters
 * as HTML. Reading hands out a link with a pass, and the route here sends the chapter only if that
 * pass holds.
 */
import { Hono } from 'hono';
import { novels as written } from '#world';
import { novelPlacesStep } from '../../store/novels';
import { mayPass } from '../../store/passes';
import type { Feature } from '../feature';
import { documentOf } from './document';
import { readingAnswers, unlocksStep } from './reading';
import { shelfAnswers } from './shelves';

export const novels: Feature = {
  answers: [...shelfAnswers, ...readingAnswers],
  steps: { 'novels: where somebody is': novelPlacesStep, 'novels: unlocked': unlocksStep },
  media: db =>
    new Hono().get('/novels/:id/:page', context => {
      const { id, page } = context.req.param();
      // Pages count from 1. A page that isn't a number gives NaN, finds no chapter and ends in the
      // same 404 as a failed pass.
      const chapter = written().find(novel => novel.id === id)?.chapters[Number(page) - 1];
      if (!chapter || !mayPass(db, context.req.url)) return context.notFound();
      context.header('Cache-Control', 'private, max-age=3600');
      return context.html(documentOf(chapter));
    }),
};
