import { GameStore } from '@/models/sports/GameStore';
import { RoutingTools } from './RoutingTools';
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

/** Whether news with this link may tell of a game that the user sees late. A comment's link is no news of a game. */
export function isSpoiler(path?: string | null): boolean {
  const link = path ? RoutingTools.ParsePath(path) : null;
  if (!link?.sport || link.nestedId) return false;
  const { type, sport, id } = link;
  if (type === RoutingTypes.Game) return GameStore.GetIsDelayed({ sport, gameId: id });
  return OfSomeGame.has(type) && GameStore.GetDelayed(sport).length > 0;
}
