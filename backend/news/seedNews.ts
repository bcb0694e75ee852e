import { pick } from 'es-toolkit';
import type { NewsRecord } from '../../src/api/records/news';
import { UsefulEmojis } from '../../src/constants/Emojis';
import { NewsTypes } from '../../src/constants/SharedConstants';
import { ageThisYear } from '../directory/bios';
import type { Directory } from '../directory/Directory';
import { linkTo } from '../links';
import { toRichText } from '../richText';
import { seeded } from '../seeded';

const { sport, news: ids } = seeded;

/** Newest first. */
export function seedNews(directory: Directory): NewsRecord[] {
  const [first, second, third] = directory.teamsOf(sport).map((team) => directory.sideOf(team));
  const about = ({ team, players }: typeof first, index: number) => ({
    team,
    teamId: team.id,
    player: players[index],
    playerId: players[index].id,
  });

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
      ...about(first, 0),
      content: { age: ageThisYear(first.players[0]), playerBoxScoreId: seeded.playerBoxScoreId },
    },
    {
      id: ids.injury,
      type: NewsTypes.Injury,
      ...about(second, 2),
      content: {
        previousInjuryStatus: 'Questionable',
        ...pick(second.players[2], ['injuryStatus', 'injuryBodyPart']),
        injuryNotes: 'Left practice early last week, and has trained in full since.',
      },
    },
    {
      id: ids.trade,
      type: NewsTypes.Trade,
      ...about(third, 1),
      content: { previousTeam: second.team, team: third.team },
    },
    { id: ids.signing, type: NewsTypes.Trade, ...about(second, 4), content: { team: second.team } },
    {
      id: ids.streak,
      type: NewsTypes.Streak,
      ...about(first, 1),
      content: [
        { streakDisplay: '9 straight games with 20+ points' },
        { streakDisplay: '31 straight free throws made' },
      ],
    },
    { id: ids.unknown, type: 'Award' as NewsTypes, ...about(third, 0) },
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

  return items.map((item, index) => ({
    ...item,
    sport,
    impressionCount: Math.round(18_400 / (index + 1)),
    createdAt: new Date(Date.now() - (12 + index * 95) * 60_000).toISOString(),
  }));
}
