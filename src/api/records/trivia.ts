import type { TriviaStates } from '@/constants/SharedConstants';
import type { Id, Timestamp } from './common';

export interface TriviaRecord {
  id: Id;
  title?: string;
  startTime: Timestamp;
  triviaEmoji?: string;
  aliveEmoji?: string;
  eliminatedEmoji?: string;
  winnerEmoji?: string;
  /** The heading of the results for who was never eliminated, and for everybody else. */
  winnerResultsDisplayText?: string;
  defaultResultsDisplayText?: string;
  disableHapticFeedbackOnQuestionStart?: boolean;
}

/** Where a trivia stands, the same for all who watch. */
export interface TriviaStateRecord {
  /** One that the app does not know shows as running, with its options closed. */
  state: TriviaStates | (string & {});
  round: number;
  /** When this state began; UTC, if it has no offset. */
  startTime?: Timestamp;
  /** In seconds. */
  duration?: number;
  viewerCount?: number;
  questionOptions?: TriviaOption[];
  showWaitingOverlay?: boolean;
  showTitle?: boolean;
  displayText?: string;
  detailsText?: string;
  showTotalRemainingIcon?: boolean;
  hideCountdown?: boolean;
  showStartTime?: boolean;
  showSmallCountdown?: boolean;
  showUserStatus?: boolean;
  resultsDetailsText?: string;
}

export interface TriviaUserStatus {
  /** The round that this speaks of. */
  round: number;
  isEliminated?: boolean;
  currentAnswer?: string | null;
  /** The secondary overlay tells the user how their answer went. */
  showSecondaryOverlayState?: boolean;
  /** In milliseconds. */
  secondaryOverlayDuration?: number;
  isAnswerCorrect?: boolean;
  secondaryOverlayPrimaryText?: string;
  secondaryOverlaySecondaryText?: string;
  secondaryOverlayTertiaryText?: string;
  secondaryOverlayEmoji?: string;
}

export interface TriviaRankDisplay {
  placeText?: string;
  rankText?: string;
  scoreText?: string;
}

export interface TriviaOption {
  key: string;
  display: string;
  total?: number;
  /** Absent until the answer is revealed. */
  isCorrect?: boolean;
  url?: string;
}

export interface TriviaSummary {
  summaryHeader?: string;
  startTime: Timestamp;
  questions: { question: string; numRemaining?: number; options: TriviaOption[] }[];
  /** The chosen options' keys, by question. */
  userResults?: { answers: string[] };
}
