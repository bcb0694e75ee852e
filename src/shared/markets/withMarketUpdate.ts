import type { MarketRecord, MarketUpdate } from '@/api/records/predictions';
import { ClientPredictionTools } from '@/shared/games/ClientPredictionTools';

/** The other markets stay the same records, so that a push draws one card. */
export const withMarketUpdate = (markets: readonly MarketRecord[], update: MarketUpdate) =>
  markets.map((existing) =>
    existing.id === update.market?.id
      ? ClientPredictionTools.GetMarketSocketUpdate({ ...update, existing })
      : existing,
  );
