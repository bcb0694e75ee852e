import type { PlayDisplay, PlayRecord } from '../../../src/api/records/content';
import { AllEmojis } from '../../../src/constants/Emojis';
import type { Game, Play, PlayDraft } from './played';

/** A play's id follows from its game's, whatever else has been played. */
export const playIdsPerGame = 10_000;

/** Plays are made before the backend listens: without a request to go by, it is taken to be where `npm start` puts it. */
export const videoAddress = (
  playId: number,
  origin = `http://localhost:${process.env.KIVO_API_PORT ?? 9088}`,
) => `${origin}/videos/${playId}`;

/** The game's next play, of which nothing is known yet but when it is. */
export function newPlay(game: Game, number: number, now: number): Play {
  const createdAt = new Date(now).toISOString();
  return {
    id: game.id * playIdsPerGame + number,
    sport: game.sport,
    gameId: game.id,
    season: game.season,
    seasonType: game.seasonType,
    day: game.day,
    sequence: number,
    homeTeamId: game.homeTeam.id,
    awayTeamId: game.awayTeam.id,
    homeTeam: game.homeTeam,
    awayTeam: game.awayTeam,
    homeTeamScore: 0,
    awayTeamScore: 0,
    points: 0,
    value: 0,
    period: game.period,
    timeRemainingMinutes: game.timeRemainingMinutes,
    timeRemainingSeconds: game.timeRemainingSeconds,
    primaryPlayer: null,
    secondaryPlayer: null,
    tertiaryPlayer: null,
    createdAt,
    kivoCreatedAt: createdAt,
    updatedAt: createdAt,
    emojis: number === 1 ? null : [],
    commentCount: 0,
    tags: [],
    tagInfo: [],
    display: {},
    additionalInfo: {},
  };
}

/** How a play's worth shows: the best are always in the feed, burn, and were filmed. */
export function looksOf(playId: number, { value = 0, isHighlight, emojiId }: PlayDraft) {
  const video = value >= 8 ? `play${playId}` : null;
  const display: PlayDisplay = {
    emojiId: emojiId ?? (value <= -5 ? AllEmojis.Dead : null),
    emojiShouldAnimate: value >= 6,
    isEmphasized: value >= 6,
    isOnFire: value >= 9,
    isBlazing: value >= 9.8,
  };
  const fields: Partial<PlayRecord> = {
    visibleInGameFeed: isHighlight ?? Math.abs(value) >= 5,
    videoKey: video,
    videoThumbnail: video,
    videoUrl: video && videoAddress(playId),
    hasExternalMedia: video !== null,
  };
  return { display, fields };
}
