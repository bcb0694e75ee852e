import type {
  FuturesGroup,
  MarketOutcome,
  MarketRecord,
  MarketUpdate,
  ProbabilityPoint,
} from '@/api/records/predictions';
import { StringTools } from '@/core/tools/StringTools';

type History = ProbabilityPoint[] | undefined;

const MinPointGapMs = 10_000;
const MaxPoints = 100;

/** Folds a live update into a market that is held. What does not change comes back as the same value. */
export class ClientPredictionTools {
  /** An update lists all outcomes, each with only the fields that changed. */
  static MergeOutcomes<Held extends MarketOutcome[] | undefined>({
    existing,
    updated,
  }: {
    existing: Held;
    updated?: MarketUpdate['market']['outcomes'];
  }): Held | MarketOutcome[] {
    if (!updated?.length) return existing;
    return updated.map(
      (outcome) => ({ ...existing?.find(({ id }) => id === outcome.id), ...outcome }) as MarketOutcome,
    );
  }

  /** The last point moves with every update, until it is far enough from the one before to stay. */
  static AppendProbabilityPoint({
    history,
    newPoint,
  }: {
    history?: History;
    newPoint?: ProbabilityPoint;
  }): History {
    if (!history?.length || !newPoint) return history;
    const isTooClose = history.length > 1 && newPoint.t - history[history.length - 2].t < MinPointGapMs;
    return isTooClose ? [...history.slice(0, -1), newPoint] : [...history, newPoint].slice(-MaxPoints);
  }

  static GetMarketSocketUpdate(update: MarketUpdate & { existing: MarketRecord }): MarketRecord {
    const { existing, market } = update;
    return { ...existing, ...market, ...mergedLists(existing, update) };
  }

  /** Of a group's market only the outcomes, the history and the volume are live. */
  static GetFuturesGroupMarketSocketUpdate(
    update: MarketUpdate & { futuresGroup: FuturesGroup },
  ): FuturesGroup {
    const { futuresGroup, market } = update;
    const held = futuresGroup.markets.find(({ marketId }) => marketId === market.id);
    if (!held) return futuresGroup;

    const heldVolume = held.totalVolume ?? 0;
    const merged = { ...held, ...mergedLists(held, update), totalVolume: market.totalVolume ?? heldVolume };
    const totalVolume = (futuresGroup.totalVolume ?? 0) + merged.totalVolume - heldVolume;
    return {
      ...futuresGroup,
      markets: futuresGroup.markets.map((each) => (each === held ? merged : each)),
      totalVolume,
      volumeDisplay: totalVolume ? StringTools.GetNumberAbbreviation(totalVolume) : null,
    };
  }
}

function mergedLists(
  held: Pick<MarketRecord, 'outcomes' | 'probabilityHistory'>,
  { market, newProbabilityPoint }: MarketUpdate,
) {
  return {
    outcomes: ClientPredictionTools.MergeOutcomes({ existing: held.outcomes, updated: market.outcomes }),
    probabilityHistory: ClientPredictionTools.AppendProbabilityPoint({
      history: held.probabilityHistory,
      newPoint: newProbabilityPoint,
    }),
  };
}
