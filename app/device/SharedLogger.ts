// Notes for whoever builds the app, in the console of the development server. Anywhere else nothing is written.

const shown = import.meta.env.MODE === 'development';

/** Keys, signatures and the like, as they stand in JSON, addresses and headers. */
const secrets = /(\b(?:x-)?(?:api_?key|sign|\w*token|\w*secret\w*|password)"?\s*[:=]\s*"?)[^"&\s,;}]+/gi;

const masked = (text: string) => text.replace(secrets, '$1•••');

const log = (title: string, colour: string) => (text: string) => {
  if (shown) console.debug(`%c${title}`, `color: ${colour}`, masked(text));
};

export const SharedLogger = {
  debug: log('debug', 'gray'),
  ad: log('Ad', 'goldenrod'),
  tap: log('onTap', 'magenta'),
  curl: log('log', 'orange'),
};
