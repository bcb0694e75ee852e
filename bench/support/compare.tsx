import { registerRootComponent } from 'expo';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Themed } from '@/ui/theme/Themed';
import type { Figures } from './report';

/** Puts something on the page, and ends when it has been painted. */
export type Draw = (content: ReactNode) => Promise<void>;

interface Comparison {
  title: string;
  /** The floor or the peer first. As a rule each round of each way gets a page of its own. */
  ways: Record<string, (draw: Draw) => Promise<Figures>>;
  rounds?: number;
  /** How many times slower than this machine; 4 is like a plain phone. */
  cpuSlowdown?: number;
  /** Adds times on the thread's own clock. The ways mark each `frame`, or `start` and `shown`, with `console.timeStamp`. */
  isTraced?: boolean;
  /** For many short rounds: all run in one page, so close together that a busy machine is the same to each way. */
  sharesPage?: boolean;
}

declare global {
  var comparison: Required<Omit<Comparison, 'ways'>> & {
    ways: string[];
    run(way: string): Promise<Figures>;
  };
}

export const painted = () => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

/** Called within a frame, ends in the first task after it: a timer would also wait for those of the page. */
export const afterPainting = () => scheduler.postTask(() => {}, { priority: 'user-blocking' });

const Defaults = { rounds: 7, cpuSlowdown: 4, isTraced: false, sharesPage: false };

function Stage(props: Comparison) {
  const [shown, setShown] = useState<{ content: ReactNode; onPainted: () => void }>();
  useEffect(() => {
    const draw: Draw = (content) => new Promise((onPainted) => setShown({ content, onPainted }));
    const run = (way: string) => {
      console.timeStamp('turn');
      return props.ways[way](draw);
    };
    globalThis.comparison = { ...Defaults, ...props, ways: Object.keys(props.ways), run };
  }, [props]);
  useEffect(() => void painted().then(shown?.onPainted), [shown]);
  return (
    <Themed>
      <View style={styles.stage}>{shown?.content}</View>
    </Themed>
  );
}

/** Makes a file `bench/<name>.page.tsx` a bench. It is built by itself: what it imports stays out of the app. */
export function compare(comparison: Comparison) {
  registerRootComponent(() => <Stage {...comparison} />);
}

const styles = StyleSheet.create({ stage: { flex: 1 } });
