import { GamePacksControl } from '@/shared/cards/packs/GamePacksControl';
import type { FeedRowProps } from '@/ui/lists/feed/feedRowSpecs';

/** In the feed of a game that is still to come. */
export function GamePacksUpsellDisplay({ gameId, sport }: FeedRowProps<'GamePacksUpsell'>) {
  return <GamePacksControl key={gameId} gameId={gameId} sport={sport} />;
}
