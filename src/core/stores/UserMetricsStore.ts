import { actionBound, observable } from 'mobx';
import { Api } from '@/api/Api';
import { mayFail } from '@/api/tools/mayFail';
import { TimeSegmentsLengthMs } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { AppBlurHandler, AppFocusHandler } from '@/core/AppStateHandler';

/** Tells the server how long the app was in the foreground, in segments of fixed length. */
class UserMetricsStoreClass {
  /** Begun since the last report. */
  @observable accessor timeSegments = 0;
  private refreshSegmentsTimeout: ReturnType<typeof setTimeout> | null = null;

  Initialize() {
    this.Refresh();
    AppFocusHandler.Register(this.Refresh);
    AppBlurHandler.Register(this.Pause);
    if (AppConfig.IsWeb) {
      mayFail(Api.Tracking.TrackWebActivity({ path: '/web/tracking', webHost: window.location.host }));
    }
  }

  /** Some platforms report a focus without a blur before it: what is being counted goes on. */
  @actionBound Refresh() {
    if (this.refreshSegmentsTimeout === null) this.beginSegment();
  }

  @actionBound Pause() {
    if (this.refreshSegmentsTimeout !== null) clearTimeout(this.refreshSegmentsTimeout);
    this.refreshSegmentsTimeout = null;
    if (this.timeSegments > 0) Api.User.PushTimeSegments({ timeSegments: this.timeSegments });
    this.timeSegments = 0;
  }

  @actionBound private beginSegment() {
    this.timeSegments += 1;
    this.refreshSegmentsTimeout = setTimeout(this.beginSegment, TimeSegmentsLengthMs);
  }
}

export const UserMetricsStore = new UserMetricsStoreClass();
