import { round } from 'es-toolkit';
import type { ShotRecord } from '../../../src/api/records/boxScores';
import { hashOf, Random } from '../../Random';
import type { Match } from '../simulator/Match';
import type { Play } from '../simulator/played';
import { BasketballMatch, feetOf } from '../simulator/sports/BasketballMatch';

/** With who took it or, for an assist, who gave it. */
type Shot = ShotRecord & { playerId: number };

const court = { length: 94, width: 50, basket: 5.25 };
/** To either side of the basket, a shot stays this near and so on the floor. */
const widest = 23.5;

/** Every field goal attempt of a basketball game, and every assist at the place of its basket. */
export function shotsOf(match: Match): Shot[] {
  if (!(match instanceof BasketballMatch)) return [];
  return match.plays.flatMap((play) =>
    match.book.castOf(play).flatMap(([player, { fga, ast } = {}]) => {
      if (!fga && !ast) return [];
      const isMadeShot = play.points > 0;
      return {
        id: play.id,
        playerId: player.id,
        teamId: player.teamId,
        period: play.period,
        isMadeShot,
        isAssist: Boolean(ast),
        ...spotOf(play),
        ...(isMadeShot && { value: play.value }),
        ...(isMadeShot && play.value >= 7 && play.display.emojiId && { emojiId: play.display.emojiId }),
      };
    }),
  );
}

/** For the page of a shot: it among those that its shooter had taken by then. */
export function withShots(match: Match, play: Play): Play {
  const attempts = shotsOf(match).filter(({ id, isAssist }) => !isAssist && Number(id) <= play.id);
  const shotHighlight = attempts.find(({ id }) => id === play.id);
  if (!shotHighlight) return play;
  const shots = attempts.filter(({ playerId }) => playerId === shotHighlight.playerId);
  return { ...play, expandedInfo: { shotHighlight, shots } };
}

/** As far from the basket as the play says, and the same whenever it is asked. */
function spotOf({ id, label }: Play) {
  const random = new Random(hashOf(`shot ${id}`));
  const [least, most] = feetOf(label ?? '');
  const feet = least + random.next() * (most - least);
  const turn = random.next() * 2 - 1;
  const angle = label?.includes('corner')
    ? Math.sign(turn) * (Math.PI / 2 - Math.abs(turn) * 0.25)
    : turn * Math.asin(Math.min(1, widest / feet));
  return {
    x: round(((court.basket + feet * Math.cos(angle)) / court.length) * 100, 1),
    y: round(50 + ((feet * Math.sin(angle)) / court.width) * 100, 1),
  };
}
