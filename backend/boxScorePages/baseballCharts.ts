/*
 * Prepares what a page needs to chart baseball: the pitches of one player, and the batted balls of
 * one team. Both read the match's record and change nothing. The pitch chart goes by the tracking
 * data on the plays, the batting chart by the class of the match.
 */
import type { BattingChartInfo, PlayerChartInfo } from '../../src/api/records/performanceCharts';
import type { Player, Side } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import type { Contact } from '../games/simulator/sports/AtBat';
import { BaseballMatch } from '../games/simulator/sports/BaseballMatch';

const legend: Record<Contact, { text: string; color: string }> = {
  single: { text: 'Single', color: '#38b6ff' },
  double: { text: 'Double', color: '#ffd60a' },
  triple: { text: 'Triple', color: '#c77dff' },
  homer: { text: 'Home run', color: '#ff3b47' },
  error: { text: 'Error', color: '#ff8a1f' },
  out: { text: 'Out', color: '#b9bec6' },
};

/** The pitches that a player threw or faced, numbered through the game. A batter's come with his zone and stance. */
export function pitchChartOf({ plays }: Match, player: Player): PlayerChartInfo {
  const tracked = plays.filter(({ additionalInfo }) => additionalInfo?.hasPitchTracking);
  const faced = tracked.filter(({ primaryPlayer }) => primaryPlayer === player);
  const thrown = tracked.filter(({ secondaryPlayer }) => secondaryPlayer === player);
  // Pitches he faced come before those he threw, and the numbers run on across at-bats: after one
  // of 4 pitches the next begins at 5.
  const pitches = [...faced, ...thrown].flatMap(({ additionalInfo }) => additionalInfo?.pitches ?? []);
  // Zone and stance are those of his first tracked at-bat. A player who has not batted has none,
  // so the strike zone is taken from the first at-bat he pitched, and the other two stay
  // undefined.
  const { strikezone, hotColdZoneMap, batSide } = faced[0]?.additionalInfo ?? {};
  return {
    pitches: pitches.map((pitch, index) => ({ ...pitch, number: index + 1 })),
    strikezone: strikezone ?? thrown[0]?.additionalInfo?.strikezone,
    hotColdZoneMap,
    batSide,
  };
}

export function battingChartOf(match: Match, { team }: Side): BattingChartInfo {
  // The empty object lets the team page spread this for any sport.
  if (!(match instanceof BaseballMatch)) return {};
  const battedBalls = match.appearances.flatMap(({ play, outcome, ball }) => {
    // Walks and strikeouts have no ball to place, and the other side's hits do not belong here.
    if (!ball || play.teamId !== team.id) return [];
    const [isOut, isError] = [outcome === 'out', outcome === 'error'];
    const { id, period, value } = play;
    const { x, y } = ball.hitData;
    // The cast relies on each turn with a ball having an outcome from the legend. Any other would
    // throw here.
    const fillColor = legend[outcome as Contact].color;
    return { id, period, value, x, y, isOut, isError, isHit: !isOut && !isError, fillColor };
  });
  // With 9 regular innings the extra ones start at period 10.
  return {
    battedBalls,
    legendItems: Object.values(legend),
    extraInningsPeriod: match.periods + 1,
    stadiumCacheKey: match.park.stadiumCacheKey,
    gameId: match.game.id,
  };
}
