/*
 * Fetches what the home tab shows: its days, the content of a day, menu, trending activities and
 * the April Fools games. Methods that receive games put them into `GameStore` before returning, so
 * by the time a caller has the answer the store can already be asked for them. The same records
 * are still returned, and the other methods only pass on fields of their answer.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Day, Id, OptionRecord, SuccessAnswer } from '@/api/records/common';
import type { EmojiUsageRecord, LiveGameInfo } from '@/api/records/content';
import type { GameDay, GameKey } from '@/api/records/games';
import type { AprilFoolsGame, ContentPage, MenuLink, SocialLink, TrendingActivity } from '@/api/records/home';
import type { BoostControlInfo } from '@/api/records/passes';
import { pick } from '@/api/tools/pick';
import { succeeded } from '@/api/tools/succeeded';
import type { SportTypes } from '@/constants/SharedConstants';
import { GameStore } from '@/models/sports/GameStore';

interface HomeKey {
  sport: SportTypes;
  cohort?: number | null;
}

interface HomeDays {
  days: GameDay[];
  latestDay: Day;
  latestWeek?: string;
}

/**
 * Joins both lists into one call, either of which may be missing: games 1 and replay game 2 are
 * added as [1, 2], and replay game 3 alone as [3].
 */
const shareGames = ({ games, replayGames }: ContentPage) =>
  GameStore.AddGames({ games: [...(games ?? []), ...(replayGames ?? [])] });

/** The home tab. Its games go to the shared game store, where the game's own page finds them. */
export class HomeDal extends DalBase {
  GetHome = async ({ sport, cohort }: HomeKey) => {
    const body = await this.Get<
      HomeDays & {
        cohortOptions?: OptionRecord[];
        latestDayContent?: ContentPage;
        emojiUsages: EmojiUsageRecord[];
        liveGameInfo: LiveGameInfo;
      }
    >(path`/home/${sport}/next`, { params: { cohort } });
    if (body.latestDayContent?.games) shareGames(body.latestDayContent);
    return {
      sport,
      ...pick(
        body,
        'days',
        'cohortOptions',
        'latestDayContent',
        'emojiUsages',
        'latestDay',
        'latestWeek',
        'liveGameInfo',
      ),
    };
  };

  GetHomeDay = async ({ sport, day, cohort }: HomeKey & { day: Day }) => {
    const body = await this.Get<{ content?: ContentPage; emojiUsages: EmojiUsageRecord[] }>(
      path`/home/${sport}/day/next`,
      { params: { day, cohort } },
    );
    // A day may have no content, and null would fail in the destructuring of `shareGames`.
    if (body.content) shareGames(body.content);
    return pick(body, 'content', 'emojiUsages');
  };

  /**
   * `type` falls back to 'all' when it is left out or undefined, so the server is always told
   * which list is meant.
   */
  GetHomeDayList = async ({ sport, cohort, type = 'all' }: HomeKey & { type?: 'all' | 'condensed' }) => {
    const body = await this.Get<HomeDays>(path`/home/${sport}/days`, { params: { cohort, type } });
    return pick(body, 'days', 'latestDay', 'latestWeek');
  };

  GetBoostControlInfo = async ({ sport, day, cohort }: HomeKey & { day: Day }) => {
    const body = await this.Get<BoostControlInfo>(path`/home/${sport}/boostcontrol`, {
      params: { day, cohort },
    });
    return pick(body, 'userPasses', 'shouldUpsell', 'numMore', 'header');
  };

  GetDataDetail = async ({ sport }: { sport: SportTypes }) =>
    pick(await this.Get<{ text: string }>(path`/datadetail/${sport}`), 'text');

  GetMenu = async () => {
    const body = await this.Get<{ options?: MenuLink[]; socials?: SocialLink[] }>(path`/homemenu`);
    return pick(body, 'options', 'socials');
  };

  /**
   * A refused request rejects, for instance with `statusCode` 500, and does not resolve to a false
   * value. Callers have to catch it before they show the update as seen.
   */
  MarkUpdateSeen = async ({ sport, id }: { sport: SportTypes; id: Id }) =>
    succeeded(this.Put(path`/home/${sport}/updates/${id}`));

  GetTrendingActivities = async () => {
    const body = await this.Get<{ trendingActivities: TrendingActivity[]; infoText?: string }>(
      path`/home/trending`,
    );
    return pick(body, 'trendingActivities', 'infoText');
  };

  /**
   * The `= {}` default allows a call without arguments; `sport` and `day` are then both undefined.
   */
  GetAprilFoolsGames = async ({ sport, day }: { sport?: SportTypes; day?: Day } = {}) => {
    const body = await this.Get<{ games?: AprilFoolsGame[] }>(path`/home/aprilfools`, {
      params: { sport, day },
    });
    // `games` is optional, so the store is called only when a list came. An empty list passes the
    // check and adds nothing.
    if (body.games) GameStore.AddGames({ games: body.games });
    return pick(body, 'games');
  };

  SwipeAprilFoolsGame = async (args: GameKey & { direction: 'left' | 'right'; day?: Day }) => {
    // Naming the fields keeps anything else that a caller's object carries out of the request
    // body.
    const body = await this.Put<SuccessAnswer & { isMatch?: boolean }>(path`/home/aprilfools/swipe`, {
      data: pick(args, 'gameId', 'sport', 'direction', 'day'),
    });
    return pick(body, 'success', 'isMatch');
  };

  GetAprilFoolsMatches = async ({ sport, day }: { sport?: SportTypes; day?: Day } = {}) => {
    const body = await this.Get<{ matches?: AprilFoolsGame[] }>(path`/home/aprilfools/matches`, {
      params: { sport, day },
    });
    // Matches are game records too and are shared in the same way as those of
    // `GetAprilFoolsGames`.
    if (body.matches) GameStore.AddGames({ games: body.matches });
    return pick(body, 'matches');
  };
}
