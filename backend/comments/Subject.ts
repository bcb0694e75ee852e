import type { Id } from '../../src/api/records/common';
import { ActivityEntities, type SportTypes } from '../../src/constants/SharedConstants';
import { type Post, Posts } from '../games/Posts';
import type { Game, Play } from '../games/simulator/played';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';

/** What comments hang on. */
export interface Subject {
  entityType: ActivityEntities;
  entityId: string;
  sport?: SportTypes;
}

/** The subject that a request or a connection names. */
export function subjectOf({ entityType, entityId, sport }: Partial<Record<keyof Subject, Id>>): Subject {
  if (!entityType || !entityId) throw new Refusal(400, 'Whose comments?');
  return { entityType, entityId: String(entityId), sport } as Subject;
}

export const subjectKey = ({ entityType, entityId }: Subject) => `${entityType} ${entityId}`;

/** The period that a request or a connection names. "all" is none. */
export const periodOf = (period?: Id | null) => Number(period) || null;

/** Box scores are numbered by their game. */
const idsPerGame: Partial<Record<ActivityEntities, number>> = {
  [ActivityEntities.Game]: 1,
  [ActivityEntities.TeamBoxScore]: 10,
  [ActivityEntities.PlayerBoxScore]: 100,
};

/** The play or post that is talked about, if the subject is one, and the game that it all belongs to. */
export function sceneOf(
  world: World,
  { entityType, entityId }: Subject,
): { game?: Game; play?: Play; post?: Post; isPerformance: boolean } {
  const { schedule } = world;
  const play = entityType === ActivityEntities.Play ? schedule.play(Number(entityId)) : undefined;
  const post = entityType === ActivityEntities.Post ? world.of(Posts).find(Number(entityId)) : undefined;
  const perGame = idsPerGame[entityType];
  const gameId = perGame ? Math.floor(Number(entityId) / perGame) : (play ?? post)?.gameId;
  const isPerformance = perGame !== undefined && entityType !== ActivityEntities.Game;
  return { play, post, isPerformance, game: gameId ? schedule.match(gameId)?.game : undefined };
}

/** A group with keys is offered only where one of them fits. The key of a subject is its sport. */
export function groupKeysOf(world: World, subject: Subject): string[] {
  const sport = sceneOf(world, subject).game?.sport ?? subject.sport;
  return sport ? [sport] : [];
}
