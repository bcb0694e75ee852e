import { mean, median } from 'es-toolkit';
import type { Figures } from './report';

export const TraceCategories = ['devtools.timeline', 'v8.execute'];

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** On the thread's own clock, in microseconds: what else the machine does is not in it. */
  tts: number;
  tdur?: number;
  args?: { data?: { message?: string } };
}

const Script = ['FunctionCall', 'RunMicrotasks'];
/** The browser's work, also where a script brings it forward by measuring. */
const Layout = ['Layout', 'UpdateLayoutTree'];

const endOf = ({ tts, tdur = 0 }: TraceEvent) => tts + tdur;

/** Without names, of all kinds. */
function outermost(events: TraceEvent[], names?: string[]) {
  const kept: TraceEvent[] = [];
  for (const event of events.filter(({ name, tdur }) => tdur && (names?.includes(name) ?? true))) {
    if (kept.length === 0 || event.tts >= endOf(kept[kept.length - 1])) kept.push(event);
  }
  return kept;
}

const within = (spans: TraceEvent[], from: number, to: number) =>
  spans.reduce((sum, span) => sum + Math.max(0, Math.min(to, endOf(span)) - Math.max(from, span.tts)), 0);

const marksOf = (all: TraceEvent[], message: string) =>
  all
    .filter(({ name, args }) => name === 'TimeStamp' && args?.data?.message === message)
    .sort((a, b) => a.tts - b.tts);

/** All that the page's thread did from the mark `start` to the mark `shown`: scripts, layout and painting. */
function workUntilShown(all: TraceEvent[]): Figures {
  const [start] = marksOf(all, 'start');
  const [shown] = marksOf(all, 'shown');
  // Not the time between the marks: a slowed thread spins, also while it waits for the next frame.
  return start ? { 'ms until shown': within(outermost(all), start.tts, shown.tts) / 1000 } : {};
}

/** The time spent in scripts between each mark `frame` and the next. */
function scriptPerFrame(all: TraceEvent[]): Figures {
  const marks = marksOf(all, 'frame');
  if (marks.length === 0) return {};
  const scripts = outermost(all, Script);
  const forced = outermost(all, Layout).filter(({ tts }) =>
    scripts.some((script) => script.tts <= tts && tts < endOf(script)),
  );

  const times = marks.map(({ tts }) => tts).sort((a, b) => a - b);
  const frames = times
    .slice(1)
    .map((to, index) => (within(scripts, times[index], to) - within(forced, times[index], to)) / 1000)
    .sort((a, b) => a - b);
  return {
    'ms median': median(frames),
    'ms mean': mean(frames),
    'ms p99': frames[Math.floor(frames.length * 0.99)],
  };
}

/** For each turn in a trace, what it tells about the places that the page has marked with `console.timeStamp`. */
export function traceFigures(trace: Buffer): Figures[] {
  const all: TraceEvent[] = JSON.parse(trace.toString()).traceEvents;
  const turns = marksOf(all, 'turn');
  const thread = all
    .filter(({ pid, tid, tts }) => pid === turns[0].pid && tid === turns[0].tid && tts)
    .sort((a, b) => a.tts - b.tts || endOf(b) - endOf(a));
  return turns.map((turn, index) => {
    const end = turns[index + 1]?.tts ?? Infinity;
    const events = thread.filter(({ tts }) => tts >= turn.tts && tts < end);
    return { ...scriptPerFrame(events), ...workUntilShown(events) };
  });
}
