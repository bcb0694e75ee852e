import type { GameKey } from '@/api/records/games';
import { ActivityEntities } from '@/constants/SharedConstants';
import { NestedRoutingTypes } from '@/navigation/links/RoutingTypes';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { ScreenParams } from '@/navigation/ScreenParams';
import { openLinkedThread } from '@/shared/comments/openThread';
import type { GameTabIds } from './tabs/gameTabList';

/** Where in a game a link points: at a chart by its word, at a comment by its id, or at the chat of a group. */
export type GameLink = Pick<ScreenParams['Game'], 'nestedId' | 'section'>;

const TabsByWord = new Map<unknown, GameTabIds>([
  [NestedRoutingTypes.PositionGraph, 'PositionGraph'],
  [NestedRoutingTypes.Momentum, 'Stats'],
  [NestedRoutingTypes.GameLineup, 'Stats'],
]);

export const linkedTab = ({ nestedId }: GameLink) => TabsByWord.get(nestedId);

/** For a link that names no tab. */
export function openLinkedTalk({ nestedId, section }: GameLink, { gameId, sport }: GameKey) {
  const groupId = Number(section) || undefined;
  if (nestedId) {
    openLinkedThread(
      { entityType: ActivityEntities.Game, entityId: gameId, sport },
      { id: nestedId, groupId },
    );
  } else if (groupId && !ModalStore.LeadToAppStore) {
    ModalStore.Modals.GameChat({ gameId, sport, groupId });
  }
}
