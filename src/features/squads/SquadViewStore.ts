/*
 * Keeps one view and one span of time per sport, stored under the key sportViewMap. Choose puts in
 * a new map, and Of reads one sport's entry from it.
 */
import { action, observableRef } from 'mobx';
import { PlayFeedViewFrames, PlayFeedViews, SportTypes } from '@/constants/SharedConstants';
import { StorageEnabled, type StorageMembers } from '@/core/stores/StorageEnabled';
import type { ViewChoice } from '@/shared/feeds/ViewFrameTools';

type SportViewMap = Partial<Record<SportTypes, Partial<ViewChoice>>>;

const topOfWeek = { view: PlayFeedViews.Top, viewFrame: PlayFeedViewFrames.Week };
const defaultValue: SportViewMap = { [SportTypes.NFL]: topOfWeek, [SportTypes.NCAAF]: topOfWeek };

/** The order and span last chosen for a squad's plays: one for each sport, whichever the squad. */
class SquadViewStoreClass {
  @observableRef accessor sportViewMap = defaultValue;

  Of(sport: SportTypes): ViewChoice {
    // Gaps are filled field by field: a sport with no entry gives Top and Day, while NFL starts
    // out with Top and Week.
    const { view = PlayFeedViews.Top, viewFrame = PlayFeedViewFrames.Day } = this.sportViewMap[sport] ?? {};
    return { view, viewFrame };
  }

  @action Choose(sport: SportTypes, choice: ViewChoice) {
    // The map is observed by reference, so a change inside the old object would reach no observer.
    this.sportViewMap = { ...this.sportViewMap, [sport]: choice };
  }
}
interface SquadViewStoreClass extends StorageMembers {}

export const SquadViewStore = new (StorageEnabled<SquadViewStoreClass>([
  { key: 'sportViewMap', defaultValue },
])(SquadViewStoreClass))();
