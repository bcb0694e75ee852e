import { actionBound, observableRef, runInAction } from 'mobx';
import type { ViewFrameInfo } from '@/api/records/common';
import { PlayFeedViewAggregationTypes } from '@/constants/EntityDisplay';
import { PlayFeedViewFrames, PlayFeedViews } from '@/constants/SharedConstants';
import type { ViewChoice } from '@/shared/feeds/ViewFrameTools';

interface Frame extends ViewChoice {
  viewFrameInfo?: ViewFrameInfo;
}

/** The order and the span of a list: its opener's, until the reader chooses. The opener's dates go with that. */
export class TimeFrame {
  @observableRef accessor Chosen!: Frame;

  constructor({
    view = PlayFeedViews.Top,
    viewFrame = PlayFeedViewFrames.Day,
    viewFrameInfo,
  }: Partial<Frame>) {
    runInAction(() => {
      this.Chosen = { view, viewFrame, viewFrameInfo };
    });
  }

  get AggregationType() {
    return PlayFeedViewAggregationTypes[this.Chosen.view];
  }

  @actionBound Choose(choice: ViewChoice) {
    this.Chosen = choice;
  }
}
