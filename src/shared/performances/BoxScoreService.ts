import { Api } from '@/api/Api';
import { AuthStore } from '@/core/accounts/AuthStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { EmojiUsageStore } from '@/models/EmojiUsageStore';
import type { PlayerBoxScoreModel } from '@/models/PlayerBoxScoreModel';
import { PlayerBoxScoreStore } from '@/models/PlayerBoxScoreStore';
import type { TeamBoxScoreModel } from '@/models/TeamBoxScoreModel';
import { TeamBoxScoreStore } from '@/models/TeamBoxScoreStore';
import { chooseEmoji } from '@/shared/emojis/chooseEmoji';

export type BoxScoreModel = PlayerBoxScoreModel | TeamBoxScoreModel;

type OfPlayer = { playerBoxScore: PlayerBoxScoreModel };
type OfTeam = { teamBoxScore: TeamBoxScoreModel };

/** True when the emoji was added, false when it was taken back; nothing for who does not sign in. */
async function toggle<Reaction>(
  reaction: Reaction,
  apply: (reaction: Reaction) => boolean,
  send: (reaction: Reaction) => unknown,
): Promise<boolean | undefined> {
  if (!(await AuthStore.VerifyLoggedIn())) return;
  const isAdded = apply(reaction);
  // The server has no operation for taking one back.
  if (isAdded) {
    HapticFeedbackTools.MediumImpact();
    send(reaction);
  }
  return isAdded;
}

/** The id of the chosen emoji, or false. */
async function choose({ emojis }: BoxScoreModel, activeEmojiId?: string | null) {
  const chosen = await chooseEmoji({ emojis: emojis?.filter(({ count }) => count > 0), activeEmojiId });
  return chosen?.emojiId ?? false;
}

const gameOf = ({ sport, gameId = '' }: BoxScoreModel) => ({ sport, gameId });

export const PlayerBoxScoreService = {
  ToggleEmoji: ({ emojiId, playerBoxScore }: OfPlayer & { emojiId: string }) =>
    toggle(
      { playerBoxScoreId: playerBoxScore.id, emojiId, ...gameOf(playerBoxScore) },
      EmojiUsageStore.ToggleEmojiOnPlayerBoxScore,
      Api.Player.AddEmojiToPlayerBoxScore,
    ),
  OpenPlayerBoxScoreEmojiModal: ({ playerBoxScore }: OfPlayer) =>
    choose(playerBoxScore, PlayerBoxScoreStore.emojiUsages[playerBoxScore.id]),
};

export const TeamBoxScoreService = {
  ToggleEmoji: ({ emojiId, teamBoxScore }: OfTeam & { emojiId: string }) =>
    toggle(
      { teamBoxScoreId: teamBoxScore.id, emojiId, ...gameOf(teamBoxScore) },
      EmojiUsageStore.ToggleEmojiOnTeamBoxScore,
      Api.Team.AddEmojiToTeamBoxScore,
    ),
  OpenTeamBoxScoreEmojiModal: ({ teamBoxScore }: OfTeam) =>
    choose(teamBoxScore, TeamBoxScoreStore.emojiUsages[teamBoxScore.id]),
};
