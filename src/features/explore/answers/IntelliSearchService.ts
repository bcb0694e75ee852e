/*
 * Hands an emoji tap on an answer to toggleReaction, together with the store's toggle and the API
 * request that belong to it. An answer without a sport goes out under SportTypes.All.
 */
import { Api } from '@/api/Api';
import { SportTypes } from '@/constants/SharedConstants';
import { EmojiUsageStore } from '@/models/fans/EmojiUsageStore';
import type { IntelliSearchModel } from '@/models/fans/IntelliSearchModel';
import { toggleReaction } from '@/shared/emojis/toggleReaction';

export const IntelliSearchService = {
  ToggleEmoji: ({ emojiId, intelliSearch }: { emojiId: string; intelliSearch: IntelliSearchModel }) =>
    toggleReaction(
      { intelliSearchId: intelliSearch.id, emojiId, sport: intelliSearch.sport ?? SportTypes.All },
      EmojiUsageStore.ToggleEmojiOnIntelliSearch,
      Api.Explore.AddEmojiToIntelliSearch,
    ),
};
