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

function outermost(events: TraceEvent[], names: string[]) {
  const kept: TraceEvent[] = [];
  for (const event of events.filter(({ name }) => names.includes(name))) {
    if (kept.length === 0 || event.tts >= endOf(kept[kept.length - 1])) kept.push(event);
  }
  return kept;
}

/** The time spent in scripts between each `console.timeStamp('frame')` of a trace and the next. */
export function scriptPerFrame(trace: Buffer): Figures {
  const all: TraceEvent[] = JSON.parse(trace.toString()).traceEvents;
  const marks = all.filter(({ name, args }) => name === 'TimeStamp' && args?.data?.message === 'frame');
  const events = all
    .filter(({ pid, tid, tdur }) => pid === marks[0].pid && tid === marks[0].tid && tdur)
    .sort((a, b) => a.tts - b.tts || endOf(b) - endOf(a));
  const scripts = outermost(events, Script);
  const forced = outermost(events, Layout).filter(({ tts }) =>
    scripts.some((script) => script.tts <= tts && tts < endOf(script)),
  );
  const within = (spans: TraceEvent[], from: number, to: number) =>
    spans.reduce((sum, span) => sum + Math.max(0, Math.min(to, endOf(span)) - Math.max(from, span.tts)), 0);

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
