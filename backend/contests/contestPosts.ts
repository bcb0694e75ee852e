/*
 * Builds the seed's posts that carry a contest, a bracket or the battle royale as their node. The
 * ids of the posts come from the seed, while the daily contests are worked out from today's date,
 * so the open and finished drafts move along with the calendar. Each post is first written with an
 * age in hours, which the last step turns into a time.
 */
import type { ContentNode } from '../../src/api/records/documents';
import { NodeTypes, PlayerRatingContestTypes } from '../../src/constants/SharedConstants';
import { lastDays } from '../games/sportsDay';
import { seeded } from '../seeded';
import { dailyContestIdOf } from './contestIds';

/** The general posts that hold a draft, a bracket or the battle royale. */
export function contestPosts() {
  const { contestPosts: ids, brackets, battleRoyale, sport, liveGame } = seeded;
  // Today has to come first here, because the open draft takes the first id and the finished one
  // the second.
  const [today, yesterday] = lastDays(2).map((day) => dailyContestIdOf(sport, day));
  const draft = (
    contestId: number,
    contestType: PlayerRatingContestTypes = PlayerRatingContestTypes.Sport,
  ) => ({
    type: NodeTypes.PlayerRatingContest,
    contestId,
    contestType,
  });
  const bracket = (bracketId: number) => ({ id: bracketId, node: { type: NodeTypes.Bracket, bracketId } });
  const posts: { id: number; node: ContentNode; text: string; hoursAgo: number }[] = [
    { id: ids.daily, node: draft(today), text: 'The daily draft is open. Who is in your five?', hoursAgo: 1 },
    { ...bracket(brackets.open), text: 'Call the playoffs before they start.', hoursAgo: 2 },
    {
      id: battleRoyale.id,
      node: { type: NodeTypes.BattleRoyaleEntry, battleRoyaleId: battleRoyale.id },
      text: 'Last quad standing takes the pot.',
      hoursAgo: 3,
    },
    {
      id: ids.running,
      node: draft(liveGame.gameId, PlayerRatingContestTypes.Game),
      text: 'One game, five players.',
      hoursAgo: 5,
    },
    { id: ids.finished, node: draft(yesterday), text: "How did yesterday's draft go for you?", hoursAgo: 26 },
    { ...bracket(brackets.locked), text: "A look back at last season's brackets.", hoursAgo: 50 },
  ];
  // The age is taken off the post and counted back from the moment of the call: 26 hours ago
  // becomes now minus 93,600,000 ms.
  return posts.map(({ hoursAgo, ...post }) => ({ ...post, postedAt: Date.now() - hoursAgo * 3_600_000 }));
}
