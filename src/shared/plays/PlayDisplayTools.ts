/*
 * Turns the raw fields of a play into the short texts and flags that its displays show: stats,
 * clock, elapsed time, missed free throws and shot places. The helpers are static and keep no
 * state. The clock is worked out sport by sport with early returns, so the general form of minutes
 * and seconds is reached only by sports without a rule of their own.
 */
import { round } from 'es-toolkit';
import type { Id } from '@/api/records/common';
import type { PlayDisplay, PlayRecord } from '@/api/records/content';
import {
  BasketballPlayTypes,
  DefaultStatsKey,
  FantasyPointKey,
  FantasyStatsKey,
  FreeThrowsKey,
  SportTypes,
} from '@/constants/SharedConstants';
import { SportTransform } from '@/constants/sports/SportGameTables';
import { StringTools } from '@/core/tools/StringTools';
import { PeriodDisplayTools } from '@/shared/games/PeriodDisplayTools';

/** Of a record or a model, which has null for what is missing. */
type Fields<Name extends keyof PlayRecord> = { [Each in Name]?: PlayRecord[Each] | null };

type Time = Fields<'timeRemainingMinutes' | 'timeRemainingSeconds'>;
type Moment = Time &
  Fields<'clockDecimal' | 'period' | 'seasonType' | 'additionalInfo'> & { sport: SportTypes };
type Trip = Fields<'type' | 'additionalInfo' | 'metadata'>;
type Clock = NonNullable<PlayDisplay['clock']>;

interface StatOptions {
  play: Fields<'metadata' | 'display'>;
  playerId?: Id;
  showFantasyPoints?: boolean;
  scoringType?: string;
}

const { Baseball, Basketball, FIFA, Golf, NCAAF, Soccer, UFC } = SportTypes;

const GolfRounds = 4;
const ClutchSeconds = 40;

function golfClock({ additionalInfo, period, timeRemainingMinutes }: Moment): Clock {
  // The day's title replaces the round, and with no `isClutchTime` set it counts as not clutch.
  if (additionalInfo?.isRyderCup) return { period: additionalInfo.dayTitle };
  const current = period ?? 1;
  // The name follows `round` where it is given, while clutch time follows `period`. Round 5 reads
  // "Playoff"; period 4 is clutch only when `timeRemainingMinutes` is exactly 1.
  const played = additionalInfo?.round ?? current;
  return {
    period: played > GolfRounds ? 'Playoff' : `Round ${played}`,
    isClutchTime: current > GolfRounds || (current === GolfRounds && timeRemainingMinutes === 1),
  };
}

export class PlayDisplayTools {
  /** What stands after a player's name. */
  static GetStatDisplay({ play, playerId, showFantasyPoints, scoringType = 'default' }: StatOptions) {
    // Tests for undefined only, so an id of 0 is still looked up.
    if (playerId === undefined) return null;
    const fantasyStats = play.metadata?.[playerId as number]?.[FantasyStatsKey];
    // Once the player has figures they alone decide: a scoring type that is missing or not a
    // number gives null, not the server's text. A score of 0 is a number and reads "0 fps".
    if (showFantasyPoints && fantasyStats) {
      const points = fantasyStats[scoringType];
      return typeof points === 'number' ? `${points} fps` : null;
    }
    // An empty text also becomes null.
    return play.display?.[showFantasyPoints ? FantasyPointKey : DefaultStatsKey]?.[playerId] || null;
  }

  /** In soccer the two fields hold the minute of the match and the added minutes. */
  static GetSoccerTimeDisplay({ timeRemainingMinutes: minute, timeRemainingSeconds: added }: Time) {
    // Minute 90 with 3 added gives "90+3'"; with 0 or nothing added it gives "90'".
    return added ? `${minute ?? 0}+${added}'` : `${minute ?? 0}'`;
  }

  static GetTimeDisplay(play: Moment, { isWebServer = false } = {}): Clock {
    const { sport, timeRemainingMinutes: minutes } = play;
    const seconds = play.timeRemainingSeconds ?? 0;
    if (sport === Golf) return golfClock(play);
    // The whole clock goes into `period`, with `time` left empty. Any added time makes it clutch.
    if (sport === FIFA || sport === Soccer) {
      return { period: PlayDisplayTools.GetSoccerTimeDisplay(play), time: '', isClutchTime: seconds !== 0 };
    }

    const period = PeriodDisplayTools.GetPeriodNameShortDisplay(play);
    if (SportTransform[sport] === Baseball) {
      const count = play.additionalInfo?.count?.outs ?? 0;
      const outs = `${count} ${StringTools.Pluralize({ count, label: 'out' })}`;
      // The bullet parts the outs from the inning before them; with `isWebServer` the text comes
      // without it.
      return { period, time: isWebServer ? outs : `· ${outs}`, isClutchTime: false };
    }
    // A null time makes `PlayClock` show the period alone.
    if (sport === NCAAF) return { period, time: null, isClutchTime: false };

    // Basketball without full minutes left shows tenths: "4.3" from `clockDecimal`, or "4.0" from
    // 4 seconds if that is missing. Other sports leave out a zero minute, so 0 and 45 read ":45",
    // and 1 and 5 read "1:05".
    const time =
      SportTransform[sport] === Basketball && !minutes
        ? Number(play.clockDecimal ?? seconds).toFixed(1)
        : `${minutes || ''}:${StringTools.PadNumber(seconds)}`;
    // Needs no full minute and at most 40 seconds, so ":45" is not yet clutch. The period plays no
    // part in it.
    return { period, time, isClutchTime: sport !== UFC && !minutes && seconds <= ClutchSeconds };
  }

  /** `amount` is innings in baseball, and seconds elsewhere. */
  static GetTimeElapsedDisplay(amount: number, sport: SportTypes) {
    if (SportTransform[sport] === Baseball) return `${Math.floor(amount)}IP`;
    // 125 seconds are 2 full minutes and 5 over, so "2:05".
    return `${Math.floor(amount / 60)}:${StringTools.PadNumber(amount % 60)}`;
  }

  /** A finished trip to the line, of two shots or more, without a make. */
  static GetIsChickenNugget({ type, additionalInfo, metadata }: Trip) {
    if (type !== BasketballPlayTypes.FreeThrows) return false;
    const total = additionalInfo?.totalFreeThrows ?? 0;
    // A missing text splits into one empty part, which gives 0 made and, by default, 0 attempted,
    // so the test below fails as it should for a trip without shots.
    const [made, attempted = 0] = (metadata?.[FreeThrowsKey] ?? '').split('/').map(Number);
    // Attempts must reach the trip's total and at least 2. "0/2" of 3 is still under way and "0/1"
    // of 1 is too short, so both give false.
    return attempted >= Math.max(total, 2) && made === 0;
  }

  static GetIsKingNugget(play: Trip) {
    return PlayDisplayTools.GetIsChickenNugget(play) && (play.additionalInfo?.totalFreeThrows ?? 0) >= 3;
  }

  /** Folds a place on the whole court, 100 by 100, onto one half. */
  static GetProcessedBasketballShotCoordinates({ x, y }: { x: number; y: number }) {
    // `x` becomes the distance from the middle line, 0 to 50. Points on the lower half also have
    // `y` mirrored, as if the court were turned by half a circle, so left and right stay true to
    // the basket: (20, 30) becomes (30, 70).
    return { x: round(Math.abs(x - 50), 2), y: round(x >= 50 ? y : 100 - y, 2) };
  }
}
