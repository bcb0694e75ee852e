import type { Id } from '@/api/records/common';
import type { EmojiCountRecord, GameRecord } from '@/api/records/content';
import {
  GameSocketEvents,
  IntelliSearchSocketEvents,
  PlayerBoxScoreSocketEvents,
  PlaySocketEvents,
  PostSocketEvents,
  ScoresSocketEvents,
  SocketEvents,
  TeamBoxScoreSocketEvents,
} from '@/constants/SharedConstants';
import { EmojiUsageStore } from '@/models/EmojiUsageStore';
import { GameStore } from '@/models/GameStore';
import type { SocketManager } from './Socket';

/** How often one emoji stands on an item, which the field named after its kind tells. */
type ItemCount<Key extends string> = { [Name in Key]: Id } & EmojiCountRecord;

type CountedItem<Key extends string> = { [Name in Key]?: Id } & { id?: Id; emojis?: EmojiCountRecord[] };

const addGames = ({ games }: { games?: GameRecord[] }) => GameStore.AddGames({ games });

const addGame = ({ game }: { game?: GameRecord | null }) => GameStore.AddGames({ games: game && [game] });

export const ScoresSocketManager: SocketManager = {
  Listeners: [
    { event: SocketEvents.InitialData, action: addGames },
    { event: ScoresSocketEvents.GamesUpdated, action: addGames },
  ],
};

export const GameSocketManager: SocketManager = {
  Listeners: [
    { event: SocketEvents.InitialData, action: addGame },
    { event: GameSocketEvents.Updated, action: addGame },
    {
      event: GameSocketEvents.EmojiCountsUpdated,
      action: ({ plays, posts }: { plays?: ItemCount<'playId'>[]; posts?: ItemCount<'postId'>[] }) => {
        EmojiUsageStore.SetPlayEmojiCounts({ plays });
        EmojiUsageStore.SetPostEmojiCounts({ posts });
      },
    },
  ],
};

/** For connections that follow one item: a push brings the item with the counts of all its emojis, or says nothing of them. */
function itemCountManager<Field extends string, Key extends string>(
  event: string,
  field: Field,
  key: Key,
  setCounts: (counts: ItemCount<Key>[]) => void,
): SocketManager {
  const handlePush = (push: { [Name in Field]?: CountedItem<Key> | null }) => {
    const item = push[field];
    const counts = item?.emojis?.map((count) => ({ [key]: item[key] ?? item.id, ...count }));
    if (counts) setCounts(counts as ItemCount<Key>[]);
  };
  return { Listeners: [{ event, action: handlePush }] };
}

export const PlaySocketManager = itemCountManager(
  PlaySocketEvents.EmojiCountsUpdated,
  'play',
  'playId',
  (plays) => EmojiUsageStore.SetPlayEmojiCounts({ plays }),
);

export const PostSocketManager = itemCountManager(
  PostSocketEvents.EmojiCountsUpdated,
  'post',
  'postId',
  (posts) => EmojiUsageStore.SetPostEmojiCounts({ posts }),
);

export const IntelliSearchSocketManager = itemCountManager(
  IntelliSearchSocketEvents.EmojiCountsUpdated,
  'intelliSearch',
  'intelliSearchId',
  (intelliSearches) => EmojiUsageStore.SetIntelliSearchEmojiCounts({ intelliSearches }),
);

export const PlayerBoxScoreSocketManager = itemCountManager(
  PlayerBoxScoreSocketEvents.EmojiCountsUpdated,
  'playerBoxScore',
  'playerBoxScoreId',
  (playerBoxScores) => EmojiUsageStore.SetPlayerBoxScoreEmojiCounts({ playerBoxScores }),
);

export const TeamBoxScoreSocketManager = itemCountManager(
  TeamBoxScoreSocketEvents.EmojiCountsUpdated,
  'teamBoxScore',
  'teamBoxScoreId',
  (teamBoxScores) => EmojiUsageStore.SetTeamBoxScoreEmojiCounts({ teamBoxScores }),
);
