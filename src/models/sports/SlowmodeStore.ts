import { action, computed, observableRef } from 'mobx';
import type { Day, Timestamp } from '@/api/records/common';
import type { GameKey } from '@/api/records/games';
import type { SportTypes } from '@/constants/SharedConstants';
import { StorageEnabled } from '@/core/stores/StorageEnabled';
import { TimeStore } from '@/core/stores/TimeStore';
import { MomentTools } from '@/core/tools/MomentTools';
import { gameKeyOf, readGameKey } from './gameKeyOf';

/** The delays in seconds by game, and the sports day on which they were set. */
type SlowmodeInfo = { day?: Day } & Record<string, string | number | undefined>;

export const LongestSlowmodeSeconds = 120;

/** How far behind the live game the user wants to see it, so that a late broadcast is not spoilt. */
class SlowmodeStoreClass {
  @observableRef accessor slowmodeInfo: SlowmodeInfo = {};
  @observableRef accessor lastSlowmodeSeconds = 5;

  /** Without seconds the game is live again. The first delay of a new day forgets those of the day before. */
  @action SetSlowmode({ day, seconds, ...game }: GameKey & { day?: Day | null; seconds?: number | null }) {
    if (!day) return;
    const { [gameKeyOf(game)]: _previous, ...others } =
      this.slowmodeInfo.day === day ? this.slowmodeInfo : { day };
    this.slowmodeInfo = seconds ? { ...others, [gameKeyOf(game)]: seconds } : others;
    if (seconds) this.lastSlowmodeSeconds = seconds;
  }

  /** Without any delay nobody has to ask for that of a game. */
  @computed get HasDelays(): boolean {
    return Object.keys(this.slowmodeInfo).length > 1;
  }

  GetSlowmodeSeconds(game: GameKey): number | null {
    return Number(this.slowmodeInfo[gameKeyOf(game)]) || null;
  }

  /** Delays stay until the first one of another day, but with their own sports day the games have ended. */
  GetIsNew(): boolean {
    const { day } = this.slowmodeInfo;
    return Boolean(day && day >= MomentTools.GetEasternNowDay());
  }

  /** Whether a delay could be so long that this is still to come. */
  GetIsWithinReach(time: Timestamp): boolean {
    return TimeStore.NowSeconds.diff(time, 'second') < LongestSlowmodeSeconds;
  }

  /** The games that have a delay, also those that are long over: of one sport, or of all. */
  GetGames(sport?: SportTypes): GameKey[] {
    const { day, ...delays } = this.slowmodeInfo;
    const games = Object.keys(delays).map(readGameKey);
    return sport ? games.filter((game) => game.sport === sport) : games;
  }

  /** The instant of the game that the user is shown; null when it is the present. Moves on every second. */
  GetShownInstant(game: GameKey): Timestamp | null {
    const seconds = this.GetSlowmodeSeconds(game);
    // The clock is read only for a delayed game: it would redraw the others every second.
    return seconds ? TimeStore.NowSeconds.subtract(seconds, 'second').toISOString() : null;
  }
}

export const SlowmodeStore = new (StorageEnabled<SlowmodeStoreClass>([
  { key: 'slowmodeInfo', defaultValue: {} },
  { key: 'lastSlowmodeSeconds', defaultValue: 5 },
])(SlowmodeStoreClass))();
