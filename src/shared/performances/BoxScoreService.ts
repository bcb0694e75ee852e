import { Api } from '@/api/Api';
import { EmojiUsageStore } from '@/models/fans/EmojiUsageStore';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { TeamBoxScoreStore } from '@/models/sports/TeamBoxScoreStore';
import { chooseEmoji } from '@/shared/emojis/chooseEmoji';
import { toggleReaction } from '@/shared/emojis/toggleReaction';

export type BoxScoreModel = PlayerBoxScoreModel | TeamBoxScoreModel;

type OfPlayer = { playerBoxScore: PlayerBoxScoreModel };
type OfTeam = { teamBoxScore: TeamBoxScoreModel };

/** The id of the chosen emoji, or false. */
async function choose({ emojis, sport }: BoxScoreModel, activeEmojiId?: string | null) {
  const chosen = await chooseEmoji({
    emojis: emojis?.filter(({ count }) => count > 0),
    activeEmojiId,
    sport,
  });
  return chosen?.emojiId ?? false;
}

const gameOf = ({ sport, gameId = '' }: BoxScoreModel) => ({ sport, gameId });

export const PlayerBoxScoreService = {
  ToggleEmoji: ({ emojiId, playerBoxScore }: OfPlayer & { emojiId: string }) =>
    toggleReaction(
      { playerBoxScoreId: playerBoxScore.id, emojiId, ...gameOf(playerBoxScore) },
      EmojiUsageStore.ToggleEmojiOnPlayerBoxScore,
      Api.Player.AddEmojiToPlayerBoxScore,
    ),
  OpenPlayerBoxScoreEmojiModal: ({ playerBoxScore }: OfPlayer) =>
    choose(playerBoxScore, PlayerBoxScoreStore.emojiUsages[playerBoxScore.id]),
};

export const TeamBoxScoreService = {
  ToggleEmoji: ({ emojiId, teamBoxScore }: OfTeam & { emojiId: string }) =>
    toggleReaction(
      { teamBoxScoreId: teamBoxScore.id, emojiId, ...gameOf(teamBoxScore) },
      EmojiUsageStore.ToggleEmojiOnTeamBoxScore,
      Api.Team.AddEmojiToTeamBoxScore,
    ),
  OpenTeamBoxScoreEmojiModal: ({ teamBoxScore }: OfTeam) =>
    choose(teamBoxScore, TeamBoxScoreStore.emojiUsages[teamBoxScore.id]),
};
