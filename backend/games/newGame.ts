/*
 * Makes the record of a scheduled game from a pairing, a start time and a source of random values.
 * The score, clock and counters start empty, while the channel, the favoured team and an injury
 * notice are drawn by chance.
 */
import { GameStatuses, SeasonTypes } from '../../src/constants/SharedConstants';
import type { Player, Side } from '../directory/Directory';
import type { Random } from '../Random';
import type { Game } from './simulator/played';

/**
 * The day is given apart from the start time and is not derived from it.
 */
export interface Pairing {
  id: number;
  day: string;
  season: number;
  home: Side;
  away: Side;
}

/**
 * The null is one of the choices: such a game has no channel.
 */
const channels = ['Kivo One', 'Harbor Sports', 'Northlight TV', null];

/** A game that has not begun. */
export function newGame(pairing: Pairing, start: number, random: Random): Game {
  const { id, day, season } = pairing;
  const [home, away] = [pairing.home.team, pairing.away.team];
  const players = [...pairing.away.players, ...pairing.home.players];
  // Without an injured player there is nobody to pick, and the notice stays undefined.
  const hurt: Player | undefined = random.pick(players.filter(({ hasInjuryInfo }) => hasInjuryInfo));
  const ephemeralInfo = hurt && {
    display: `${hurt.displayName} is ${hurt.injuryStatus?.toLowerCase()} (${hurt.injuryBodyPart?.toLowerCase()})`,
    color: 'secondary',
  };
  // No point spread is set here, only the team it belongs to; homeSpreadOf counts a missing one as
  // 0.
  return {
    id,
    sport: home.sport,
    status: GameStatuses.Scheduled,
    dateTime: new Date(start).toISOString(),
    gameEndDateTime: null,
    day,
    season,
    seasonType: SeasonTypes.RegularSeason,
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
    // The fans say as much when somebody first looks: see `seedEarlierTalk`.
    activityCount: random.between(6, 12),
    commentCount: 0,
    value: null,
  };
}
