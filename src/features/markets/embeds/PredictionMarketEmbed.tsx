import { Api } from '@/api/Api';
import { PredictionMarketCard } from '@/shared/markets/PredictionMarketCard';
import type { RichContentProps } from '@/shared/richText/richContentSlots';
import { FetchedCard } from './FetchedCard';

/** A market in a document: a link brings its record, a node only its id. */
export function PredictionMarketEmbed(props: RichContentProps['PredictionMarketEmbed']) {
  if ('market' in props)
    return <PredictionMarketCard market={props.market} isEmbed={props.isEmbed} style={props.style} />;
  const request = async () => {
    const { market } = await Api.Prediction.GetMarketEmbedById(props.node);
    return market && <PredictionMarketCard market={market} />;
  };
  return <FetchedCard request={request} />;
}
