import type { Timestamp } from '@/api/records/common';
import { SportTypes } from '@/constants/SharedConstants';
import { GameStore } from '@/models/sports/GameStore';
import { type LinkRecord, RoutingTools } from './RoutingTools';
import { RoutingTypes } from './RoutingTypes';

/** What tells how games go, without naming one in its link. */
const OfSomeGame: ReadonlySet<RoutingTypes | undefined> = new Set([
  RoutingTypes.Play,
  RoutingTypes.PlayerBoxScore,
  RoutingTypes.TeamBoxScore,
  RoutingTypes.StatTrackerGroup,
  RoutingTypes.Post,
  RoutingTypes.PredictionMarket,
  RoutingTypes.PredictionPosition,
]);

/**
 * Whether news that leads there may tell of a game that the user sees late. What has a time is told once the game has
 * come to it. A link to a comment is no news of a game.
 */
export function isSpoiler(target?: string | LinkRecord | null, time?: Timestamp): boolean {
  const link = typeof target === 'string' ? RoutingTools.ParsePath(target) : target;
  if (!link?.sport || link.nestedId) return false;
  const { type, sport, id } = link;
  if (type === RoutingTypes.Game) return GameStore.GetIsAhead({ sport, gameId: id }, time);
  // Not every link names its sport.
  const knownSport = sport === SportTypes.General ? undefined : sport;
  return OfSomeGame.has(type) && GameStore.GetMayTellAhead(knownSport, time);
}
