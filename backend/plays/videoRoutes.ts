/*
 * Serves a small HTML page for a play's video, with a drawn still in place of the clip.
 */
import { escape as escapeHtml } from 'es-toolkit';
import { drawScene } from '../media/drawScene';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';

/** Nobody films the simulated games. Where a video site would have the clip, this page has a still and says so. */
export function videoRoutes(route: Route, { schedule }: World): void {
  route('GET /videos/:playId', ({ params, reply }): string => {
    const { videoKey, label } = schedule.askedPlay(params.playId);
    // The play's page offers its link under the same condition, so this meets only addresses made
    // up by hand or kept.
    if (!videoKey) throw new Refusal(404, 'That play has no video');
    // The label goes into the markup twice, so its special characters must not be read as tags.
    const title = escapeHtml(label ?? '');
    reply.type('text/html; charset=utf-8');
    return `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<link rel="icon" href="data:,">
<style>
  body { margin: 0 auto; max-width: 720px; background: #111; color: #eee; font: 15px sans-serif }
  svg { display: block; width: 100%; height: auto }
  p { margin: 12px 16px }
</style>
${drawScene(videoKey, 320, 180)}
<p><b>${title}</b></p>
<p>The development backend's games are not filmed: this still stands where the clip would play.</p>`;
  });
}
