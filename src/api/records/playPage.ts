import type { PlayAdvancedStats } from './boxScores';
import type { CardRaffle } from './cards';
import type { EmojiUsageRecord, PlayRecord } from './content';

/** A play with all that its own page shows. */
export interface PlayPage {
  play: PlayRecord;
  emojiUsages: EmojiUsageRecord[];
  advancedStats?: PlayAdvancedStats | null;
  controlInfo?: { canAddTagsForSport?: boolean } | null;
  /** How lively it is around the play, as a short text. */
  pulse?: string | null;
  cardRaffle?: CardRaffle | null;
  /** Offers the packs of the play's game. */
  upsellPacks?: boolean;
  stadiumCacheKey?: string;
}
