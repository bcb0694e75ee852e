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

/** Whether news that leads there may tell of a game that the user sees late. A comment is no news of a game. */
export function isSpoiler(target?: string | LinkRecord | null): boolean {
  const link = typeof target === 'string' ? RoutingTools.ParsePath(target) : target;
  if (!link?.sport || link.nestedId) return false;
  const { type, sport, id } = link;
  if (type === RoutingTypes.Game) return GameStore.GetIsDelayed({ sport, gameId: id });
  return OfSomeGame.has(type) && GameStore.GetDelayedIds(sport).length > 0;
}
