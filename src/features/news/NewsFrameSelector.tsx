/*
 * Offers all news or favorites only, both within the Recent view. Each option's single value is a
 * view and a frame joined, and the owner holds the choice and hears of changes through `onChange`.
 */
import { PlayFeedViewFrames, PlayFeedViews } from '@/constants/SharedConstants';
import { ViewFrameTools } from '@/shared/feeds/ViewFrameTools';
import { ViewSelector, type ViewSelectorProps } from '@/shared/feeds/ViewSelector';

const latest = (viewFrame: PlayFeedViewFrames) =>
  ViewFrameTools.Join({ view: PlayFeedViews.Recent, viewFrame });

const Options = [
  { label: 'All', value: latest(PlayFeedViewFrames.Default) },
  { label: 'Favorites', value: latest(PlayFeedViewFrames.Favorites) },
];

export function NewsFrameSelector(
  props: Pick<ViewSelectorProps, 'view' | 'viewFrame' | 'onChange' | 'style'>,
) {
  return <ViewSelector {...props} options={Options} />;
}
