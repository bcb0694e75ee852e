/*
 * Turns a run into the records that clients see, without changing it. Everything is derived from
 * the phase, the round and the answers at the moment of the call. `stateOf` is the same for
 * everybody, while status, outcome and rank depend on the account. Right answers stay out of the
 * state and the summary until their round is judged; `outcomeOf` names the answer in any phase, so
 * it must be asked for only at the results.
 */
import type {
  TriviaOption,
  TriviaRankDisplay,
  TriviaRecord,
  TriviaStateRecord,
  TriviaSummary,
  TriviaUserStatus,
} from '../../src/api/records/trivia';
import { TriviaStates } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { emojisByName } from '../emojis/knownEmojis';
import { jackpot, type TriviaRun } from './TriviaRun';

const emoji = (name: string) => emojisByName.get(name)?.id;
const iso = (time: number) => new Date(time).toISOString();

/** A longer wait shows as a time of day, and not in seconds. */
const longestCountdown = 600;

/**
 * In the lobby the start time is the planned one; the first step replaces it with the real one.
 */
export const triviaOf = ({ seed: { id, title }, startTime }: TriviaRun): TriviaRecord => ({
  id,
  title,
  startTime: iso(startTime),
  triviaEmoji: emoji('brain'),
  aliveEmoji: emoji('green_heart'),
  eliminatedEmoji: emoji('skull'),
  winnerEmoji: emoji('trophy'),
  winnerResultsDisplayText: 'You won!',
  defaultResultsDisplayText: 'Better luck next time',
});

function revealed(run: TriviaRun, round: number): TriviaOption[] {
  // Rounds count from 1, the list from 0.
  const { options, rightKey } = run.questions[round - 1];
  return options.map((option) => ({
    ...option,
    total: run.countOf(round, option.key),
    isCorrect: option.key === rightKey,
  }));
}

export function stateOf(run: TriviaRun): TriviaStateRecord {
  const { phase, round, seconds, judged } = run;
  // This start time is that of the phase, from which its duration runs, and not that of the
  // trivia.
  const begun = { round, startTime: iso(run.phaseStart) };
  if (phase === TriviaStates.NotStarted) {
    // A lobby of 20 seconds is sent as a duration. One of three hours is 10,800 seconds, above
    // 600, and shows its start time instead.
    const wait = seconds > longestCountdown ? { showStartTime: true } : { duration: seconds };
    const detailsText = `${run.questions.length} questions · ${jackpot} karma to share`;
    return { ...begun, ...wait, state: phase, showTitle: true, detailsText };
  }
  const remaining = run.remainingAfter(judged);
  // Has to return before `running` is built: this phase lasts Infinity seconds, which JSON would
  // turn into null.
  if (phase === TriviaStates.Finished) {
    const resultsDetailsText = `${remaining} of ${run.players.length} made it to the end`;
    return { ...begun, state: phase, resultsDetailsText };
  }

  // In the first round nothing is judged before the results, so the number remaining is left out;
  // spreading false adds no fields.
  const running = {
    ...begun,
    duration: seconds,
    showUserStatus: true,
    ...(judged > 0 && { detailsText: `${remaining} remaining`, showTotalRemainingIcon: true }),
  };
  if (phase === TriviaStates.Countdown)
    return { ...running, state: phase, displayText: `Question ${round} of ${run.questions.length}` };
  const { text: displayText, options } = run.question;
  // Copies key and display alone. The other fields of an option, such as the link to a team,
  // follow with the results, when `revealed` replaces this list.
  const asked = {
    ...running,
    displayText,
    questionOptions: options.map(({ key, display }) => ({ key, display })),
  };
  if (phase === TriviaStates.Answering) return { ...asked, state: phase };
  const closed = { ...asked, state: phase, hideCountdown: true };
  return phase === TriviaStates.Results
    ? { ...closed, showSmallCountdown: true, questionOptions: revealed(run, round) }
    : { ...closed, showWaitingOverlay: true };
}

/**
 * Before the first round the index is -1, which gives no current answer.
 */
export const statusOf = (run: TriviaRun, account: Account | null): TriviaUserStatus => ({
  round: run.round,
  isEliminated: run.isOut(account),
  currentAnswer: run.answersOf(account)[run.round - 1],
});

/** The status as an answer is revealed. Whoever was still in hears how it went. */
export function outcomeOf(run: TriviaRun, account: Account | null): TriviaUserStatus {
  const status = statusOf(run, account);
  // Whoever missed an earlier question gets the plain status. At the results of round 3, a score
  // of 3 is right, 2 has missed just now, and 1 or less was out before.
  if (!account || run.scoreOf(account) < run.round - 1) return status;
  const { options, rightKey } = run.question;
  const isRight = !status.isEliminated;
  const miss = status.currentAnswer ? 'Not this time' : 'Time ran out';
  return {
    ...status,
    showSecondaryOverlayState: true,
    secondaryOverlayDuration: 3000,
    isAnswerCorrect: isRight,
    secondaryOverlayPrimaryText: isRight ? 'Correct!' : miss,
    secondaryOverlaySecondaryText: `The answer: ${options.find(({ key }) => key === rightKey)?.display}`,
    secondaryOverlayEmoji: emoji(isRight ? 'fire' : 'skull'),
    secondaryOverlayTertiaryText: isRight ? `${run.round} of ${run.questions.length} right` : 'You are out',
  };
}

/** For whoever has played, once it is over. */
export function rankOf(run: TriviaRun, account: Account | null): TriviaRankDisplay | undefined {
  if (!account || !run.isFinished || run.answersOf(account).length === 0) return;
  // Three right answers and then a miss give 30. All five right, with four players left, give 50 +
  // 500 / 4 = 175. With 0 the text is left out.
  const karma = run.karmaOf(account);
  return {
    placeText: `#${run.placeOf(account)}`,
    rankText: karma ? `+${karma} karma` : undefined,
    scoreText: `${run.scoreOf(account)}/${run.questions.length} correct`,
  };
}

/** Only the questions whose answer is out. */
export function summaryOf(run: TriviaRun, account: Account | undefined): TriviaSummary {
  // Not cut to the judged rounds, so while a question is open a player's answers can be one more
  // than the questions listed.
  const answers = [...run.answersOf(account)];
  return {
    summaryHeader: run.seed.title,
    startTime: iso(run.startTime),
    questions: run.questions.slice(0, run.judged).map(({ text }, index) => ({
      question: text,
      numRemaining: run.remainingAfter(index + 1),
      options: revealed(run, index + 1),
    })),
    userResults: answers.length > 0 ? { answers } : undefined,
  };
}
