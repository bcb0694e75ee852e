import { GameStatuses, SeasonTypes } from '../../src/constants/SharedConstants';
import type { Side } from '../directory/Directory';
import type { Random } from '../Random';
import type { Game } from './simulator/played';

export interface Pairing {
  id: number;
  day: string;
  home: Side;
  away: Side;
}

const channels = ['Kivo One', 'Harbor Sports', 'Northlight TV', null];

/** A game that has not begun. */
export function newGame(pairing: Pairing, start: number, random: Random): Game {
  const { id, day } = pairing;
  const [home, away] = [pairing.home.team, pairing.away.team];
  const hurt = [...pairing.away.players, ...pairing.home.players].find(({ hasInjuryInfo }) => hasInjuryInfo);
  const ephemeralInfo = hurt && {
    display: `${hurt.displayName} is ${hurt.injuryStatus?.toLowerCase()} (${hurt.injuryBodyPart?.toLowerCase()})`,
    color: 'secondary',
  };
  return {
    id,
    sport: home.sport,
    status: GameStatuses.Scheduled,
    dateTime: new Date(start).toISOString(),
    gameEndDateTime: null,
    day,
    season: Number(day.slice(0, 4)),
    seasonType: SeasonTypes.RegularSeason,
    priority: random.between(1, 9),
    channel: random.pick(channels),
    homeTeamId: home.id,
    awayTeamId: away.id,
    homeTeamKey: home.key,
    awayTeamKey: away.key,
    homeTeam: home,
    awayTeam: away,
    homeTeamScore: 0,
    awayTeamScore: 0,
    period: 0,
    timeRemainingMinutes: 0,
    timeRemainingSeconds: 0,
    possessionTeamId: null,
    spreadTeamId: random.chance(0.6) ? home.id : away.id,
    contextInfo: null,
    additionalInfo: { ephemeralInfo },
    display: {},
    viewCount: 0,
    impressionCount: 0,
    activityCount: random.between(0, 60),
    commentCount: 0,
    value: null,
  };
}
