import type { PlayRecord } from '@/api/records/content';
import { SeasonTypes, SportTypes } from '@/constants/SharedConstants';
import { RegulationPeriodsBySport } from '@/constants/sports/SportGameTables';
import type { SportTable } from '@/constants/Table';
import { StringTools } from '@/core/tools/StringTools';

interface Period {
  sport: SportTypes;
  /** From 1. */
  period?: number | null;
  seasonType?: SeasonTypes | null;
}

type Moment = Period & { timeRemainingMinutes?: number | null; timeRemainingSeconds?: number | null };
type Standing = Moment & Pick<PlayRecord, 'detail' | 'awayTeamScore' | 'homeTeamScore'>;

interface ShortNameOptions extends Period {
  additionalInfo?: { isTopInning?: boolean } | null;
  isLeaderboard?: boolean;
}

interface Naming {
  /** Before the number in the short name. */
  letter: string;
  /** Set where the full name is an ordinal: the word that may follow it. */
  qualifier?: string;
  /** The name of the nth period beyond the regular ones, if it has one of its own. */
  extra?: (nth: number, seasonType: Period['seasonType']) => string | null;
}

const { NBA, WNBA, NCAAM, NFL, NCAAF, NHL, MLB, NCAABB, Soccer, FIFA, Golf, UFC } = SportTypes;

const overtime = (nth: number) => (nth === 1 ? 'OT' : `${nth}OT`);
const quarters: Naming = { letter: 'Q', qualifier: 'quarter', extra: overtime };

const namings: SportTable<Naming> = {
  [NBA]: quarters,
  [WNBA]: quarters,
  [NCAAF]: quarters,
  [NFL]: { ...quarters, extra: () => 'OT' },
  [NCAAM]: { letter: 'H', qualifier: 'half', extra: overtime },
  [NHL]: {
    letter: 'P',
    qualifier: 'period',
    extra: (nth, seasonType) => {
      if (nth === 1 || seasonType === SeasonTypes.Postseason) return overtime(nth);
      return nth === 2 ? 'SO' : null;
    },
  },
  [Soccer]: { letter: 'H', extra: (nth) => (nth === 3 ? 'PK' : 'ET') },
  [FIFA]: { letter: 'H', extra: () => 'ET' },
  [Golf]: { letter: 'R', extra: () => 'Playoff' },
  [UFC]: { letter: 'R' },
};

const hasInnings = (sport: SportTypes) => sport === MLB || sport === NCAABB;

function extraName({ sport, period, seasonType }: Period): string | null {
  const nth = (period ?? 0) - (RegulationPeriodsBySport[sport] ?? 0);
  return (nth > 0 && namings[sport]?.extra?.(nth, seasonType)) || null;
}

/** What each sport calls its periods. A game that has none yet is in its first. */
export class PeriodDisplayTools {
  /** 1st, OT, Round 2; an inning is its number. */
  static GetPeriodNameDisplay(options: Period & { includeQualifier?: boolean }): string {
    const { sport, includeQualifier } = options;
    const period = options.period ?? 1;
    if (hasInnings(sport)) return String(period);
    if (sport === FIFA && period > 4) return 'PK';
    const extra = extraName(options);
    if (extra) return extra;
    if (sport === Golf) return `Round ${period}`;

    const qualifier = namings[sport]?.qualifier;
    if (!qualifier) return PeriodDisplayTools.GetPeriodNameShortDisplay({ sport, period });
    const ordinal = StringTools.GetNumberWithOrdinal(period);
    return includeQualifier ? `${ordinal} ${qualifier}` : ordinal;
  }

  /** Q1, H2, Top 5 */
  static GetPeriodNameShortDisplay(options: ShortNameOptions): string {
    const { sport, additionalInfo, isLeaderboard } = options;
    const period = options.period ?? 1;
    if (hasInnings(sport)) {
      if (!additionalInfo) return StringTools.GetNumberWithOrdinal(period);
      return `${additionalInfo.isTopInning ? 'Top' : 'Bot'} ${period}`;
    }
    // A playoff adds no round to the leaderboard.
    if (sport === Golf && isLeaderboard) return `R${Math.min(period, 4)}`;
    return extraName(options) ?? `${namings[sport]?.letter ?? 'P'}${period}`;
  }

  /** Start of 3rd, End of OT */
  static GetPeriodTimingDisplay({ sport, period, seasonType, timeRemainingMinutes }: Moment): string {
    const name = PeriodDisplayTools.GetPeriodNameDisplay({ sport, period, seasonType });
    return `${timeRemainingMinutes ? 'Start of ' : 'End of '}${name}`;
  }

  /** End of 1st · 24-20 */
  static GetFullPeriodTimingDisplay(record: Standing): string {
    const { sport, period, detail, timeRemainingMinutes, awayTeamScore, homeTeamScore } = record;
    if (sport === FIFA || sport === Soccer) return detail ?? '';
    const timing = PeriodDisplayTools.GetPeriodTimingDisplay(record);
    const isStartOfGame = (period ?? 1) <= 1 && timeRemainingMinutes;
    return isStartOfGame ? timing : `${timing} · ${awayTeamScore ?? 0}-${homeTeamScore ?? 0}`;
  }

  /** 5:07 Q3; the period alone when its time is up. */
  static GetGameContextDisplay({
    sport,
    period,
    timeRemainingMinutes,
    timeRemainingSeconds,
  }: Moment): string {
    const name = PeriodDisplayTools.GetPeriodNameShortDisplay({ sport, period });
    if (!timeRemainingMinutes && !timeRemainingSeconds) return name;
    return `${timeRemainingMinutes ?? 0}:${StringTools.PadNumber(timeRemainingSeconds ?? 0)} ${name}`;
  }
}
