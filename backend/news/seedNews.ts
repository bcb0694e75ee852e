/*
 * Writes the reports that belong to no single game. People and teams are taken from the directory
 * by their place, and ids from `seeded`, so that other code can name the same reports. The items
 * hold only what differs between them; the closing step adds the sport, the impressions and the
 * time. Both numbers follow from an item's place in the list, so moving one changes its age.
 */
import { pick } from 'es-toolkit';
import type { NewsRecord } from '../../src/api/records/news';
import { UsefulEmojis } from '../../src/constants/Emojis';
import { NewsTypes } from '../../src/constants/SharedConstants';
import { ageThisYear, draftTeamOf } from '../directory/bios';
import type { Directory, Player } from '../directory/Directory';
import { linkTo } from '../links';
import { toRichText } from '../richText';
import { seeded } from '../seeded';

const { sport, news: ids } = seeded;

/** Newest first. */
export function seedNews(directory: Directory): NewsRecord[] {
  // Three teams are needed here, with enough players on each for the places used below.
  const [first, second, third] = directory.teamsOf(sport).map((team) => directory.sideOf(team));
  // Who has come today cannot have played for the team.
  const [, traded, signed] = [...directory.players.values()].filter(
    (player) => player.sport === sport && player.injuryStatus === 'Out',
  );
  const teamOf = ({ teamId }: Player) => directory.teams.get(teamId);
  // For the items about a player. The coach's report names its team itself, and the one about
  // links has neither.
  const about = (player: Player) => ({
    team: teamOf(player),
    teamId: player.teamId,
    player,
    playerId: player.id,
  });

  // The shape of `content` depends on the type: a streak has a list, and the unknown type has none
  // at all. Trade and signing share one type and differ in `previousTeam`, which only the trade
  // carries.
  const items: NewsRecord[] = [
    {
      id: ids.general,
      type: NewsTypes.General,
      team: first.team,
      teamId: first.team.id,
      content: {
        header: `${first.team.shortName} extend their coach`,
        emojiId: UsefulEmojis.Star,
        content: toRichText(
          `Three more years, agreed on the morning of the ${linkTo('Game', seeded.liveGame.gameId, sport)}.\n` +
            'The whole staff stays on, and the front office calls it the easiest talk of the year.',
        ),
      },
    },
    {
      id: ids.birthday,
      type: NewsTypes.Birthday,
      ...about(first.players[0]),
      content: { age: ageThisYear(first.players[0]), playerBoxScoreId: seeded.playerBoxScoreId },
    },
    {
      id: ids.injury,
      type: NewsTypes.Injury,
      ...about(second.players[2]),
      content: {
        previousInjuryStatus: 'Questionable',
        ...pick(second.players[2], ['injuryStatus', 'injuryBodyPart']),
        injuryNotes: 'Left practice early last week, and has trained in full since.',
      },
    },
    {
      id: ids.trade,
      type: NewsTypes.Trade,
      ...about(traded),
      content: { previousTeam: draftTeamOf(traded, directory), team: teamOf(traded) },
    },
    {
      id: ids.signing,
      type: NewsTypes.Trade,
      ...about(signed),
      content: { team: teamOf(signed) },
    },
    {
      id: ids.streak,
      type: NewsTypes.Streak,
      ...about(first.players[1]),
      // No game can prove these wrong.
      content: [
        { streakDisplay: '96 straight days as the first in the gym' },
        { streakDisplay: '31 straight free throws made in practice' },
      ],
    },
    { id: ids.unknown, type: 'Award' as NewsTypes, ...about(third.players[0]) },
    {
      id: ids.withLinks,
      type: NewsTypes.General,
      avatarSource: 'assets/groups/default/medium/kivo.webp',
      content: {
        header: 'Links now open up in comments',
        content: toRichText('Put a link on a line of its own, and it becomes a card. Try it below :fire'),
      },
    },
  ];

  // The first item gets 18,400 impressions and is 12 minutes old, the second 9,200 and 107
  // minutes, the third 6,133 and 202 minutes. The fields set here come after the spread and so win
  // over those of the item.
  return items.map((item, index) => ({
    ...item,
    sport,
    impressionCount: Math.round(18_400 / (index + 1)),
    createdAt: new Date(Date.now() - (12 + index * 95) * 60_000).toISOString(),
  }));
}
