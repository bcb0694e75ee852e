import type { Id, OptionRecord, Timestamp } from './common';
import type { UserRecord } from './users';

export interface MarketOutcome {
  id: Id;
  marketId?: Id;
  label: string;
  priceLabel: string;
  backgroundColor?: string;
  key?: string;
  alignVertical?: boolean;
}

/** `t` in milliseconds; `pA` is the second outcome's probability, 1 - `pA` the first's. */
export interface ProbabilityPoint {
  t: number;
  pA: number;
}

interface SettledDisplay {
  isSettled?: boolean;
  settledIcon?: string;
  settledColor?: string;
  settledLabel?: string;
}

export interface RuleSection {
  header: string;
  body: string;
}

export interface MarketRecord extends SettledDisplay {
  id: Id;
  label: string;
  marketName?: string;
  outcomes: MarketOutcome[];
  /** Oldest first. */
  probabilityHistory?: ProbabilityPoint[];
  isLocked?: boolean;
  volumeDisplay?: string | null;
  totalVolume?: number;
  futuresGroupId?: Id;
  gameDisplay?: { display: string; path: string };
  ruleSections?: RuleSection[];
  resolutionSummary?: string;
}

/** A market as one row of its group. */
export interface FuturesMarket extends SettledDisplay {
  marketId: Id;
  label: string;
  outcomes: MarketOutcome[];
  /** Oldest first. */
  probabilityHistory?: ProbabilityPoint[];
  isLocked?: boolean;
  totalVolume?: number;
}

export interface FuturesGroup extends SettledDisplay {
  id: Id;
  name: string;
  markets: FuturesMarket[];
  totalVolume?: number;
  volumeDisplay?: string | null;
  initialMarketsCount?: number;
  showViewMore?: boolean;
  ruleSections?: RuleSection[];
}

/** What is known of an item, such as a push that tells only what changed. */
export type Changes<Item extends { id: Id }> = Partial<Item> & Pick<Item, 'id'>;

/** What the live channel tells of a market that changed: `outcomes` is then the whole list. */
export interface MarketUpdate {
  market: Changes<Omit<MarketRecord, 'outcomes'>> & { outcomes?: Changes<MarketOutcome>[] };
  newProbabilityPoint?: ProbabilityPoint;
}

export interface PositionDetail {
  display: string;
  label: string;
  subtext?: string;
  color?: string;
  isZib?: boolean;
}

/** Shares that a user holds, or held, of one outcome. */
export interface PositionRecord {
  id: Id;
  /** The id to share the position by. */
  sharedPositionId?: Id;
  marketId: Id;
  outcomeId: Id;
  canCashOut?: boolean;
  sharesValueDisplay?: string;
  transactedAt: Timestamp;
  outcomeLabel?: string;
  headerLabel?: string;
  marketDisplay?: { display: string; path?: string };
  /** The game that the market is about. */
  gameDisplay?: MarketRecord['gameDisplay'];
  latestLedgerTimestamp?: Timestamp;
  isSettled?: boolean;
  details: PositionDetail[];
  leftFooterText?: string;
  rightFooterText?: string;
  user?: UserRecord;
}

export type OrderMode = 'buy' | 'sell';

interface OutcomeKey {
  marketId: Id;
  outcomeId: Id;
}

/** A purchase has the `amount`, a cash-out the percentage. */
export interface QuoteRequest extends OutcomeKey {
  amount: number | null;
  sharesPct: number | null;
}

export interface OrderQuote {
  expectedPayout?: number;
  /** Why the order can't be placed. */
  warningMessage?: string | null;
  error?: string;
}

interface OrderRequest extends OutcomeKey {
  /** Ties the order to the live connection that tells how it ended. */
  orderInstanceId: string;
}

export interface Purchase extends OrderRequest {
  amount: number;
  minSharesExpected: number;
}

export interface Sale extends OrderRequest {
  sharesPct: number;
  expectedVirtualCurrency: number;
  acceptAllPriceChanges?: boolean;
}

/** How an order has ended. */
export interface OrderRecord {
  success?: boolean;
  error?: string;
  details?: PositionDetail[];
  /** What has changed of the position. */
  updatedOutcome?: Partial<PositionRecord>;
}

export interface MarketOrderSettings {
  /** `isDirectSet` sets the amount; otherwise `value` is added to it. */
  presets: { value: number; label: string; isDirectSet?: boolean }[];
  /** Currency to buy with, or the percentage of the shares to sell. */
  maxValue: number;
  initialValue: number;
  disclaimer?: string;
  allowAcceptPriceChanges?: boolean;
}

export interface PortfolioConfig {
  timeframeOptions: OptionRecord[];
  defaultTimeframe?: string;
}

export interface PortfolioPerformance {
  summary: { pnl: number; pnlPercent: number };
  /** Oldest first: `t` in milliseconds, `v` the profit or loss. */
  history: { t: number; v: number }[];
}

/** Keys are sports. */
export type MarketsFeedSports = Record<string, { filterOptions: OptionRecord[] }>;
