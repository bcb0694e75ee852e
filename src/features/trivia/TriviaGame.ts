/*
 * Keeps what the server has told about a trivia in observable fields, which the push handlers
 * change. Initial data runs through the same state, viewer and rank handlers as later pushes, and
 * what a push lacks keeps its old value. The state has to be applied before the user's status,
 * because answers and outcomes are matched against the current round. A countdown and an overlay
 * timer run between pushes until they end or Stop clears them.
 */
import { action, observable, observableRef } from 'mobx';
import type {
  TriviaRankDisplay,
  TriviaRecord,
  TriviaStateRecord,
  TriviaUserStatus,
} from '@/api/records/trivia';
import type { SocketPushes } from '@/api/sockets/SocketProtocol';
import { TriviaStates } from '@/constants/SharedConstants';
import { MomentTools } from '@/core/tools/MomentTools';
import { TriviaAnswer } from './TriviaAnswer';

/** Any push may come without its payload. */
type Push<Event extends keyof SocketPushes<'Trivia'>> = SocketPushes<'Trivia'>[Event] | null | undefined;

/** A trivia as the server has told it to one account. Only the server moves it on: here its seconds count down. */
export class TriviaGame {
  /**
   * Records are tracked by reference, so a change has to come as a new object; an edit inside one
   * would go unnoticed.
   */
  @observableRef accessor trivia: TriviaRecord | null = null;
  @observableRef accessor triviaState: TriviaStateRecord | null = null;
  @observableRef accessor userStatus: TriviaUserStatus | null = null;
  @observableRef accessor rankDisplayInfo: TriviaRankDisplay | null = null;
  @observableRef accessor answer = new TriviaAnswer(0);
  @observable accessor viewerCount = 0;
  /** Once out, out for good. */
  @observable accessor isEliminated = false;
  @observable accessor showSecondaryOverlay = false;
  /** Null until the first state that has a duration. */
  @observable accessor secondsRemaining: number | null = null;

  private tick?: ReturnType<typeof setInterval>;
  private overlayTimer?: ReturnType<typeof setTimeout>;

  readonly _handleInitialData = action((data: Push<'InitialData'>) => {
    const { trivia, state, userStatus, rankDisplayInfo } = data ?? {};
    this.trivia = trivia ?? this.trivia;
    // Comes first because it may replace the answer, and the round check at the end needs the new
    // one.
    this._handleStateUpdated({ state: state ?? undefined });
    this._handleViewerCountUpdated(state);
    this._handleRankDisplayUpdated({ rankDisplayInfo: rankDisplayInfo ?? undefined });
    if (!userStatus) return;
    // Not the handler for status pushes, which would open the overlay for an outcome that is
    // already past.
    this.takeStatus(userStatus);
    const { currentAnswer, round } = userStatus;
    if (currentAnswer && round === this.answer.round) this.answer.Restore(currentAnswer);
  });

  readonly _handleStateUpdated = action((data: Push<'StateUpdated'>) => {
    const state = data?.state;
    if (!state) return;
    this.triviaState = state;
    // The same object stays through the states of a round, so the choice made in Answering is
    // still there in Results. A Countdown begins anew even if the round number has not changed.
    if (state.round !== this.answer.round || state.state === TriviaStates.Countdown)
      this.answer = new TriviaAnswer(state.round);
    this._handleStartCountdown(state);
  });

  readonly _handleViewerCountUpdated = action((data: Push<'ViewerCountUpdated'>) => {
    // A count of 0 is treated like an absent one, and the last count stays.
    this.viewerCount = data?.viewerCount || this.viewerCount;
  });

  readonly _handleUserStatusUpdated = action((data: Push<'UserStatusUpdated'>) => {
    const status = data?.userStatus;
    if (!status) return;
    this.takeStatus(status);
    if (status.showSecondaryOverlayState) this._handleShowSecondaryOverlay(status);
  });

  readonly _handleRankDisplayUpdated = action((data: Push<'RankDisplayUpdated'>) => {
    this.rankDisplayInfo = data?.rankDisplayInfo ?? this.rankDisplayInfo;
  });

  /**
   * Ends both timers but leaves the fields as they are. A later push can start the timers again.
   */
  Stop() {
    clearInterval(this.tick);
    clearTimeout(this.overlayTimer);
  }

  private takeStatus(status: TriviaUserStatus) {
    this.userStatus = status;
    this.isEliminated ||= Boolean(status.isEliminated);
  }

  private _handleShowSecondaryOverlay({ round, secondaryOverlayDuration }: TriviaUserStatus) {
    if (!this.triviaState || round !== this.triviaState.round) return;
    this.showSecondaryOverlay = true;
    // Without this the timer of an earlier outcome would hide the new one too soon.
    clearTimeout(this.overlayTimer);
    const hide = action(() => {
      this.showSecondaryOverlay = false;
    });
    this.overlayTimer = setTimeout(hide, secondaryOverlayDuration);
  }

  /** From the state's own start, so that whoever joins late sees the seconds that are really left. */
  private _handleStartCountdown({ startTime, duration }: TriviaStateRecord) {
    // Returns before clearing, so a state without a duration lets the running countdown go on.
    if (!duration) return;
    clearInterval(this.tick);
    // A duration of 20 with 5 seconds gone leaves 15. A state that is already over gives 0, and no
    // interval starts.
    let seconds = Math.max(0, duration - MomentTools.GetSecondsSinceUtc(startTime));
    this.secondsRemaining = seconds;
    if (seconds === 0) return;
    const countDown = action(() => {
      seconds = Math.max(0, seconds - 1);
      this.secondsRemaining = seconds;
      if (seconds === 0) clearInterval(this.tick);
    });
    this.tick = setInterval(countDown, 1000);
  }
}
