/*
 * Turns game records into the short texts shown for them, and also compares, groups and checks
 * them. The methods are static and keep no state of their own, but the present time, demo mode and
 * the platform change some results. `GetTimeDisplay` takes its spread from
 * `GetPointSpreadDisplay`, and `SortGames` ranks by the follow and final checks. Where a method
 * accepts a missing game, it answers null or false instead of throwing.
 */
import dayjs from 'dayjs';
import { compact, randomInt } from 'es-toolkit';
import type { Id } from '@/api/records/common';
import type { GameRecord } from '@/api/records/content';
import type { FollowRecord } from '@/api/records/users';
import {
  FinalGameStatuses,
  FollowTypes,
  GameStatuses,
  IsDemoing,
  SportTypes,
} from '@/constants/SharedConstants';
import { SportTransform, TournamentSports } from '@/constants/sports/SportGameTables';
import { AppConfig } from '@/core/AppConfig';
import { TimeStore } from '@/core/stores/TimeStore';
import { ArrayTools } from '@/core/tools/ArrayTools';
import { isSameId } from '@/core/tools/isSameId';
import { MomentTools } from '@/core/tools/MomentTools';
import { StringTools } from '@/core/tools/StringTools';

type MaybeGame = GameRecord | null | undefined;
type Following = readonly FollowRecord[] | null | undefined;

/** The texts of a game's state. */
export interface TimeDisplay {
  /** The clock, the start time or the result. */
  primary: string;
  /**
   * Before the start, the short weekday if `showDay` asks for it; during play, the second text of
   * the game's own display.
   */
  secondary?: string | null;
  tertiary?: string | null;
  /** The three forms of the detail line. */
  date?: string | null;
  day?: string | null;
  /**
   * Before the start, channel and spread on a line each; during play, the channel alone.
   */
  time?: string | null;
  isClutchTime?: boolean;
  /** The colour of `date` and `day`. */
  detailType?: 'secondary' | 'default';
}

interface TimeDisplayOptions {
  showDay?: boolean;
  isDefaultSpread?: boolean;
  showChannel?: boolean;
}

interface Clock {
  sport?: SportTypes;
  timeRemainingMinutes?: number | null;
  timeRemainingSeconds?: number | null;
  /** The seconds with their tenths. */
  clockDecimal?: number | string | null;
}

interface ChunkOptions<Item> {
  games: readonly Item[];
  hasDragged?: boolean;
  total?: number;
  chunkSize?: number;
}

/**
 * Stands in for a missing or zero priority, which so sorts behind any smaller number.
 */
const NoPriority = 10_000;
const MaxChannelLength = 12;
/**
 * Wins that decide a series of the given length. Lengths not listed here count as needing four.
 */
const WinsNeeded: Partial<Record<number, number>> = { 3: 2, 5: 3 };

/**
 * NaN without a start time. In `SortGames` a NaN difference is falsy, so the comparison moves on
 * to the ids.
 */
const startOf = ({ dateTime }: GameRecord) => Date.parse(dateTime ?? '');

/** Live games come first, then those to come, then those that are over. */
function stageOf(game: GameRecord): number {
  if (game.status === GameStatuses.InProgress) return 0;
  if (game.status === GameStatuses.Scheduled) return 1;
  // A status that is neither live, scheduled nor final sorts behind the finished games.
  return GameDisplayTools.GetIsFinal(game) ? 2 : 3;
}

/**
 * Games per column: 4 games make columns of 2, 6 make columns of 3, and from 7 on a column holds
 * 4.
 */
function chunkSizeFor(total: number): number {
  if (IsDemoing || total < 5) return 2;
  return total < 7 ? 3 : 4;
}

/** The texts and the order of games, so that a game reads the same wherever it is shown. */
export class GameDisplayTools {
  static GetTimeDisplay(game: MaybeGame, options: TimeDisplayOptions = {}): TimeDisplay | null {
    if (!game) return null;
    const { showDay = false, isDefaultSpread = true, showChannel = true } = options;
    const { status, display } = game;
    const channel = (showChannel && game.channel) || null;

    if (status === GameStatuses.InProgress) {
      return {
        primary: display?.primary || 'TBD',
        secondary: display?.secondary || null,
        tertiary: display?.tertiary || null,
        date: channel,
        time: channel,
        isClutchTime: Boolean(display?.isClutchTime),
      };
    }

    const { dateTime } = game;
    const date = dateTime ? MomentTools.GetDisplayDate(dateTime) : null;
    const day = dateTime ? MomentTools.GetDisplayDay(dateTime) : null;
    // Every status other than live and scheduled ends here, so a postponed game also shows its
    // display text and date, without a spread.
    if (status !== GameStatuses.Scheduled) return { primary: display?.primary || 'TBD', date, day };

    const spread = GameDisplayTools.GetPointSpreadDisplay(game, isDefaultSpread);
    // The check for a date is needed because `dayjs(undefined)` is the present moment: a game
    // without a start time would otherwise count as today's.
    const isToday = Boolean(dateTime) && dayjs(dateTime).isSame(dayjs(TimeStore.Present), 'day');
    return {
      primary: game.contextInfo?.statusLabel || MomentTools.GetScheduledGameTime(dateTime) || 'TBD',
      secondary: showDay && dateTime ? MomentTools.GetShortDay(dateTime) : null,
      date: isToday ? spread : date,
      day,
      time: dateTime ? [channel, spread].filter(Boolean).join('\n') : null,
      detailType: isToday ? 'secondary' : 'default',
    };
  }

  /**
   * Goes by the table and not by one status, so other statuses listed there count as over too.
   */
  static GetIsFinal(game: MaybeGame): boolean {
    return Boolean(game?.status && FinalGameStatuses[game.status]);
  }

  static GetIsFollowingTeamInGame(
    following: Following,
    { homeTeamId, awayTeamId, sport }: Pick<GameRecord, 'homeTeamId' | 'awayTeamId' | 'sport'>,
  ): boolean {
    return [homeTeamId, awayTeamId].some((id) =>
      GameDisplayTools.GetIsFollowingTeam(following, { id, sport }),
    );
  }

  /**
   * `teamId` wins over `id` when both are given. The sport must match as well, so an equal id in
   * another sport does not count.
   */
  static GetIsFollowingTeam(
    following: Following,
    { teamId, id, sport }: { teamId?: Id | null; id?: Id | null; sport?: SportTypes },
  ): boolean {
    return (following ?? []).some(
      (follow) =>
        follow.type === FollowTypes.Team && isSameId(follow.entityId, teamId ?? id) && follow.sport === sport,
    );
  }

  /** "LAL by 5.5" or "LAL -5.5". Where no team is named, the spread is the home team's line. */
  static GetPointSpreadDisplay(
    game: MaybeGame,
    isByForm?: boolean,
    override: { pointSpread?: number | string | null; ignoreSpreadTeamId?: boolean } = {},
  ): string | null {
    // An override that is missing, zero or not a number falls back to the game's own spread, so 0
    // cannot be used to override it.
    const spread = Number(override.pointSpread) || game?.pointSpread;
    if (!game || spread === null || spread === undefined) return null;
    // A named team is the favourite whatever the sign. Otherwise the sign decides: -5.5 or 0
    // favours the home team, 3 the away team.
    const isHomeFavoured =
      game.spreadTeamId && !override.ignoreSpreadTeamId
        ? isSameId(game.spreadTeamId, game.homeTeamId)
        : Number(spread) <= 0;
    const key = isHomeFavoured ? game.homeTeamKey : game.awayTeamKey;
    const points = Math.abs(Number(spread));
    // `compact` drops a missing team key, so the points then stand alone without a leading space.
    return compact([key, isByForm ? `by ${points.toFixed(1)}` : (-points).toFixed(1)]).join(' ');
  }

  /** 5:07 or :45; the last minute of basketball in tenths. */
  static GetClockDisplay({ sport, timeRemainingMinutes, timeRemainingSeconds, clockDecimal }: Clock): string {
    // A new random time on each call, from 5:20 to 9:39, as the upper bounds are exclusive.
    if (IsDemoing) return `${randomInt(5, 10)}:${randomInt(20, 40)}`;
    const seconds = timeRemainingSeconds ?? 0;
    // Missing minutes count as zero, so they also select the form with tenths.
    if (sport && SportTransform[sport] === SportTypes.Basketball && !timeRemainingMinutes) {
      // Without a usable decimal the whole seconds are shown: 45 reads "45.0".
      return (Number(clockDecimal) || seconds).toFixed(1);
    }
    return `${timeRemainingMinutes || ''}:${StringTools.PadNumber(seconds)}`;
  }

  /** For a stable sort. The games of followed teams come first. */
  static SortGames(a: GameRecord, b: GameRecord, following?: Following): number {
    // Tournaments count their priority the other way round.
    if (TournamentSports[a.sport] && TournamentSports[b.sport]) {
      // The higher number comes first. `|| 0` turns the NaN of a missing priority into a tie.
      return Number(b.priority) - Number(a.priority) || 0;
    }
    const followed = (game: GameRecord) => Number(GameDisplayTools.GetIsFollowingTeamInGame(following, game));
    // Each difference decides only if those before it are 0 or NaN. By the time the dates are
    // compared both games share a stage, so asking whether `a` is final is enough: finished games
    // run from the latest back, the others from the earliest on.
    return (
      followed(b) - followed(a) ||
      stageOf(a) - stageOf(b) ||
      (a.priority || NoPriority) - (b.priority || NoPriority) ||
      (GameDisplayTools.GetIsFinal(a) ? startOf(b) - startOf(a) : startOf(a) - startOf(b)) ||
      Number(a.id) - Number(b.id) ||
      0
    );
  }

  /** How a playoff series stands, before and after its game. */
  static GetAuxDisplay(game: MaybeGame): string | null {
    if (!game) return null;
    // The defaults turn undefined into null, so the strict comparisons below treat both alike.
    const { seriesLeader: leader, seriesWins: wins = null, seriesLosses: losses = null } = game;
    const { status, seriesTotalGames: length } = game;
    const isScheduled = status === GameStatuses.Scheduled;
    // Without a leader a scheduled game can still name the length, as in "Best of 7". Statuses
    // other than scheduled and final give null.
    if (!leader || !(isScheduled || status === GameStatuses.Final)) {
      return isScheduled && length ? `Best of ${length}` : null;
    }
    if (wins === null && losses === null) return leader;
    const record = `${wins ?? 0}-${losses ?? 0}`;
    if (wins === losses) return `Tied ${record}`;
    // In a series of 5, 3-1 reads "wins" and 2-1 "leads"; in one of 7, 3-2 still "leads".
    return `${leader} ${wins === (WinsNeeded[length ?? 0] ?? 4) ? 'wins' : 'leads'} ${record}`;
  }

  /** The series from the side of one team, named as `seriesLeader` names it. */
  static GetSeriesDisplay(game: MaybeGame, team?: string | null, inParentheses = true): string | null {
    const wins = game?.seriesWins ?? 0;
    const losses = game?.seriesLosses ?? 0;
    // Nothing is shown until a game of the series has been won.
    if (!game || !team || !(wins || losses)) return null;
    // Wins and losses are stored from the leader's side, so a leader's 3-1 becomes 1-3 for the
    // other team.
    const record = team === game.seriesLeader ? `${wins}-${losses}` : `${losses}-${wins}`;
    return inParentheses ? `(${record})` : record;
  }

  /** The columns of a grid: until it is dragged, only those that can be seen. */
  static GetGamesItemChunks<Item>({ games, hasDragged, total = 0, chunkSize }: ChunkOptions<Item>): Item[][] {
    // The column size follows `total`, not the number of games passed in. Without a total it is 2.
    const chunks = ArrayTools.Chunk(games, chunkSize || chunkSizeFor(total));
    return hasDragged ? chunks : chunks.slice(0, AppConfig.IsWeb ? 3 : 2);
  }

  /** Null when the margin meets the spread exactly. */
  static GetCoveringTeamId(game: MaybeGame): Id | null {
    if (!game) return null;
    const { spreadTeamId, homeTeamId, awayTeamId } = game;
    const spread = Number(game.pointSpread);
    // The home team's line, negative when it is the favourite. Favoured by 3.5 its line is -3.5;
    // if it wins 105-100 the away margin is -5, which is below the line, so the home team covers.
    // An away margin of -2 would give the cover to the away team.
    const homeLine = spreadTeamId ? Math.abs(spread) * (isSameId(spreadTeamId, homeTeamId) ? -1 : 1) : spread;
    const awayMargin = (game.awayTeamScore ?? 0) - (game.homeTeamScore ?? 0);
    if (awayMargin === homeLine) return null;
    return (awayMargin < homeLine ? homeTeamId : awayTeamId) ?? null;
  }

  /**
   * A name of more than 12 characters is cut to its first word; a single long word stays whole.
   */
  static GetChannelDisplay(channel?: string | null): string | null {
    if (!channel) return null;
    return channel.length > MaxChannelLength ? channel.split(' ')[0] : channel;
  }

  /** The game's title in one line. */
  static GetGameDisplayString(game: MaybeGame): string | null {
    if (!game) return null;
    if (game.sport === SportTypes.Golf) return game.metadata?.title ?? null;
    return `${game.awayTeam?.name ?? ''} @ ${game.homeTeam?.name ?? ''}`;
  }
}
