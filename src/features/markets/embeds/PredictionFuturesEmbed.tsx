import { Api } from '@/api/Api';
import { PredictionFuturesContent } from '@/features/markets/futures/PredictionFuturesContent';
import type { RichContentProps } from '@/shared/richText/richContentSlots';
import { FetchedCard } from './FetchedCard';

/** A group of futures in a document: a link brings its record, a node only its id. */
export function PredictionFuturesEmbed(props: RichContentProps['PredictionFuturesEmbed']) {
  if ('futuresGroup' in props) {
    return (
      <PredictionFuturesContent
        futuresGroup={props.futuresGroup}
        isEmbed={props.isEmbed}
        style={props.style}
      />
    );
  }
  const request = async () => {
    const { futuresGroup } = await Api.Prediction.GetFuturesGroupEmbedById(props.node);
    return futuresGroup && <PredictionFuturesContent futuresGroup={futuresGroup} />;
  };
  return <FetchedCard request={request} />;
}
