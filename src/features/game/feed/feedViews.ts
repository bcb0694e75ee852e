import type { OptionRecord } from '@/api/records/common';
import { GameFeedViewFrames, GameFeedViews, type SportTypes } from '@/constants/SharedConstants';
import { ProductStore } from '@/core/stores/ProductStore';
import { ModalStore } from '@/navigation/modals/ModalStore';

/** Which of a game's plays are asked for. */
export interface FeedView {
  view: GameFeedViews;
  viewFrame: GameFeedViewFrames;
}

export const MainFeed: FeedView = { view: GameFeedViews.Recent, viewFrame: GameFeedViewFrames.Default };

/** Whether the view is made of all plays, whatever it shows of them. */
export const hasAllPlays = ({ view, viewFrame }: FeedView) =>
  (view === GameFeedViews.Recent || view === GameFeedViews.All) && viewFrame === GameFeedViewFrames.Default;

const menuValueOf = ({ view, viewFrame }: FeedView) => `${view}_${viewFrame}`;

const UsualOptions: readonly OptionRecord[] = [
  { value: menuValueOf(MainFeed), label: 'Main feed' },
  { value: menuValueOf({ ...MainFeed, view: GameFeedViews.Top }), label: 'Top plays' },
  { value: menuValueOf({ ...MainFeed, view: GameFeedViews.All }), label: 'All plays' },
];

/** The last choice in any game of the sport. */
export const rememberedFeedView = (sport: SportTypes): FeedView => ({
  view: ProductStore.GetLastGameFeedView({ sport }) ?? MainFeed.view,
  viewFrame: ProductStore.GetLastGameFeedViewFrame({ sport }) ?? MainFeed.viewFrame,
});

/** Null if the menu is left without a choice. */
export async function chooseFeedView(current: FeedView, offered?: readonly OptionRecord[] | null) {
  const options = offered?.length ? offered : UsualOptions;
  const answer = await ModalStore.Modals.Menu({
    options: options.map(({ value, label }) => ({ value: String(value), label })),
    selectedValue: menuValueOf(current),
  });
  if (!answer.confirmed) return null;
  const [view, viewFrame] = answer.value.split('_');
  return { view, viewFrame } as FeedView;
}
