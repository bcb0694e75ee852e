/*
 * Buys and sells positions in prediction markets and reads the markets, futures groups, positions
 * and portfolio figures around them. Each method makes one request and returns named fields of the
 * answer, except for the portfolio performance, which is passed on whole. Nothing is remembered
 * between calls, so the caller keeps the paging cursors and supplies the `orderInstanceId` of each
 * order.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Id, SuccessAnswer, Timestamp } from '@/api/records/common';
import type { CurrencyTransaction } from '@/api/records/currency';
import type { GameKey } from '@/api/records/games';
import type {
  FuturesGroup,
  MarketOrderSettings,
  MarketRecord,
  MarketsFeedSports,
  OrderMode,
  PortfolioConfig,
  PortfolioPerformance,
  PositionRecord,
  Purchase,
  Sale,
} from '@/api/records/predictions';
import type { UserRecord } from '@/api/records/users';
import { pick } from '@/api/tools/pick';
import type { SportTypes } from '@/constants/SharedConstants';

/** Prediction markets. An order that was taken may still fail: its live connection tells. */
export class PredictionDal extends DalBase {
  /**
   * Market and mode are both segments of the path, so neither can be left out, and a change of
   * mode needs a new call.
   */
  GetMarketOrderInfo = async ({ marketId, mode }: { marketId: Id; mode: OrderMode }) => {
    const body = await this.Get<{ market: MarketRecord; settings: MarketOrderSettings }>(
      path`/predictions/marketorder/${marketId}/mode/${mode}`,
    );
    return pick(body, 'market', 'settings');
  };

  /**
   * The fields are listed by name, so one that is added to `Purchase` does not reach the server
   * until it is added here too.
   */
  AddPosition = async (args: Purchase) => {
    const body = await this.Post<SuccessAnswer>(path`/predictions/addposition`, {
      data: pick(args, 'marketId', 'outcomeId', 'amount', 'minSharesExpected', 'orderInstanceId'),
    });
    return pick(body, 'success');
  };

  /**
   * A sale sends `sharesPct` and `expectedVirtualCurrency` where a purchase sends `amount` and
   * `minSharesExpected`. `acceptAllPriceChanges` has no counterpart in a purchase.
   */
  RemovePosition = async (args: Sale) => {
    const body = await this.Post<SuccessAnswer>(path`/predictions/removeposition`, {
      data: pick(
        args,
        'marketId',
        'outcomeId',
        'sharesPct',
        'expectedVirtualCurrency',
        'orderInstanceId',
        'acceptAllPriceChanges',
      ),
    });
    return pick(body, 'success');
  };

  /**
   * `positions` may be missing, so a caller has to allow for undefined as well as for an empty
   * list.
   */
  GetOpenPositions = async () => {
    const body = await this.Get<{ positions?: PositionRecord[]; portfolioConfig: PortfolioConfig }>(
      path`/predictions/openpositions`,
    );
    return pick(body, 'positions', 'portfolioConfig');
  };

  /**
   * Pages by time through `before`. `hasMore` is optional: when it is missing it reads as false,
   * which ends a loop that tests it.
   */
  GetHistory = async ({ before }: { before?: Timestamp | null }) => {
    const body = await this.Get<{ items: PositionRecord[]; hasMore?: boolean }>(
      path`/predictions/historyrollup`,
      { params: { before } },
    );
    return pick(body, 'items', 'hasMore');
  };

  /**
   * The user is part of the path, while market and outcome narrow the query. There is no `hasMore`
   * as in `GetHistory`, so the items themselves are the only sign of whether to ask for another
   * page.
   */
  GetOutcomeFeed = async (args: { userId: Id; marketId: Id; outcomeId: Id; before?: Timestamp | null }) => {
    const body = await this.Get<{ items: CurrencyTransaction[] }>(
      path`/predictions/${args.userId}/outcomefeed`,
      { params: pick(args, 'marketId', 'outcomeId', 'before') },
    );
    return pick(body, 'items');
  };

  /**
   * Only `user` is certain here; test `position` and `items` before using them.
   */
  GetPosition = async ({ ledgerId }: { ledgerId: Id }) => {
    const body = await this.Get<{
      position?: PositionRecord;
      items?: CurrencyTransaction[];
      user: UserRecord;
    }>(path`/predictions/position/${ledgerId}`);
    return pick(body, 'position', 'items', 'user');
  };

  /**
   * Takes a ledger id as `GetPosition` does, but brings the position alone, and under the name
   * `positionEmbed`.
   */
  GetPositionEmbed = async ({ ledgerId }: { ledgerId: Id }) => {
    const body = await this.Get<{ positionEmbed: PositionRecord }>(
      path`/predictions/positionembed/${ledgerId}`,
    );
    return pick(body, 'positionEmbed');
  };

  GetMarketEmbedById = async ({ marketId }: { marketId: Id }) =>
    pick(await this.Get<{ market: MarketRecord }>(path`/predictions/marketembed/${marketId}`), 'market');

  GetFuturesGroupEmbedById = async ({ futuresId }: { futuresId: Id }) => {
    const body = await this.Get<{ futuresGroup: FuturesGroup }>(
      path`/predictions/futuresgroupembed/${futuresId}`,
    );
    return pick(body, 'futuresGroup');
  };

  /**
   * `timeframe` is a plain string, so the compiler does not catch a value that the server does not
   * know.
   */
  GetPortfolioPerformance = async ({ timeframe }: { timeframe: string }) =>
    this.Get<PortfolioPerformance>(path`/predictions/portfolioperformance`, { params: { timeframe } });

  GetMarketsFeedConfig = async () =>
    pick(await this.Get<{ sportMap?: MarketsFeedSports }>(path`/predictions/feed/config`), 'sportMap');

  GetGameMarkets = async ({ sport, gameId }: GameKey) => {
    const body = await this.Get<{ markets: MarketRecord[] }>(
      path`/predictions/game/${sport}/${gameId}/markets`,
    );
    return pick(body, 'markets');
  };

  GetActiveFuturesGroupsBySport = async ({ sport }: { sport: SportTypes }) => {
    const body = await this.Get<{ futuresGroups: FuturesGroup[] }>(path`/predictions/futuresgroups/${sport}`);
    return pick(body, 'futuresGroups');
  };

  GetActiveGameMarketsBySport = async ({ sport }: { sport: SportTypes }) => {
    const body = await this.Get<{ gameMarkets: MarketRecord[] }>(path`/predictions/gamemarkets/${sport}`);
    return pick(body, 'gameMarkets');
  };

  /**
   * The path names no user, unlike that of `GetOutcomeFeed`, so a caller cannot choose whose
   * positions come back.
   */
  GetUserPositionsForMarket = async ({ marketId }: { marketId: Id }) => {
    const body = await this.Get<{ positions?: PositionRecord[] }>(
      path`/predictions/market/${marketId}/positions`,
    );
    return pick(body, 'positions');
  };

  /**
   * Answers in the same shape as `GetUserPositionsForMarket`. The argument is `futuresGroupId`
   * here but `futuresId` in `GetFuturesGroupEmbedById`.
   */
  GetUserPositionsForFuturesGroup = async ({ futuresGroupId }: { futuresGroupId: Id }) => {
    const body = await this.Get<{ positions?: PositionRecord[] }>(
      path`/predictions/futuresgroup/${futuresGroupId}/positions`,
    );
    return pick(body, 'positions');
  };
}
