/*
 * Defines the views and time spans a list can be shown by, and the options that offer them. A
 * choice is joined into one string to serve as an option's value, and split again when that option
 * is picked, so the two conversions must stay each other's inverse.
 */
import dayjs from 'dayjs';
import { compact } from 'es-toolkit';
import type { ViewFrameInfo } from '@/api/records/common';
import { PlayFeedViewFrames, PlayFeedViews } from '@/constants/SharedConstants';

/** The order of a list, and the span of time that it covers. */
export interface ViewChoice {
  view: PlayFeedViews;
  viewFrame: PlayFeedViewFrames;
}

interface ViewFrameOption {
  value: string;
  label: string;
}

export interface ViewFrameOptionsArgs {
  viewFrameInfo?: ViewFrameInfo | null;
  recentDisabled?: boolean;
  todayDisabled?: boolean;
  lowestDisabled?: boolean;
  /** Only what spans all seasons. */
  careerOnly?: boolean;
}

const { Recent, Top, Lowest } = PlayFeedViews;
const { Default, Day, Week, Month, Season, AllTimePostseason, AllTime, Custom } = PlayFeedViewFrames;

/**
 * Names a class declared further down, which works because it runs only when called, after the
 * module has loaded.
 */
const option = (view: PlayFeedViews, viewFrame: PlayFeedViewFrames, label: string): ViewFrameOption => ({
  value: ViewFrameTools.Join({ view, viewFrame }),
  label,
});

export class ViewFrameTools {
  /** The value of an option, and the key of the list that shows it. */
  static Join({ view, viewFrame }: Partial<ViewChoice>): string {
    // With neither part given the result is `undefined_undefined`, which matches no option built
    // here.
    return `${view}_${viewFrame}`;
  }

  static Split(value: string): ViewChoice {
    // Relies on views and frames without an underscore, as anything after a second one would be
    // lost.
    const [view, viewFrame] = value.split('_');
    return { view, viewFrame } as ViewChoice;
  }

  static GetViewFrameOptions(args: ViewFrameOptionsArgs = {}): ViewFrameOption[] {
    const allTime = option(Top, AllTime, 'Top all time');
    const postseason = option(Top, AllTimePostseason, 'Top all postseason');
    const lowest = !args.lowestDisabled && option(Lowest, AllTime, 'Lowest all time');
    // Of the other flags only `lowestDisabled` still counts here.
    if (args.careerOnly) return compact([allTime, postseason, lowest]);
    // Options switched off are false and a missing custom span is null; `compact` drops both and
    // keeps the order.
    return compact([
      ViewFrameTools.GetCustomViewFrameOption(args.viewFrameInfo),
      !args.recentDisabled && option(Recent, Default, 'Latest'),
      !args.todayDisabled && option(Top, Day, 'Top today'),
      option(Top, Week, 'Top this week'),
      option(Top, Month, 'Top this month'),
      option(Top, Season, 'Top this season'),
      postseason,
      allTime,
      lowest,
    ]);
  }

  static GetCustomViewFrameOption(viewFrameInfo?: ViewFrameInfo | null): ViewFrameOption | null {
    if (!viewFrameInfo) return null;
    const { afterDate, beforeDate } = viewFrameInfo;
    // Equal dates give one day with its year, as in "Mar 1, 2025"; 2025-02-22 and 2025-03-01 give
    // "Feb 22-Mar 1".
    const span =
      afterDate === beforeDate
        ? dayjs(beforeDate).format('MMM D, YYYY')
        : [afterDate, beforeDate].map((date) => dayjs(date).format('MMM D')).join('-');
    return option(Top, Custom, `Top of ${span}`);
  }
}
