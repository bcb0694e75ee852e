/*
 * Answers help and policy topics with small web pages, built from the titles and texts in
 * seedHelp. Both groups share one handler, and an unknown topic is refused.
 */
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import { helpPages, policies } from './seedHelp';

/** The pages that the app's links to help and policies open in its browser. */
export function helpRoutes(route: Route): void {
  for (const [path, pages] of [
    ['help', helpPages],
    ['policies', policies],
  ] as const) {
    route(`GET /${path}/:topic`, ({ params: { topic }, reply }): string => {
      // Looks at the object's own keys, since a topic such as toString would otherwise find an
      // inherited member.
      if (!Object.hasOwn(pages, topic)) throw new Refusal(404, 'There is no such help page.');
      const { title, text } = pages[topic];
      // Fastify sends a string as plain text unless told otherwise, and a browser would then show
      // the markup itself.
      reply.type('text/html; charset=utf-8');
      return `<!doctype html><meta name="viewport" content="width=device-width"><title>${title}</title>
      <link rel="icon" href="data:,">
      <body style="margin: 24px; font: 17px/1.5 system-ui, sans-serif"><h1>${title}</h1><p>${text}</p>`;
    });
  }
}
