/*
 * Draws a wheel above a scroll view's content and turns a pull beyond the top into a refresh.
 * While a refresh may be asked for, it hands the scroller a puller, which is told of each change
 * in the pull's distance and then of the release. That distance, or the whole gap during loading,
 * decides how far the content gives way and how much of the wheel shows.
 */
import { range } from 'es-toolkit';
import { createContext, useContext, useLayoutEffect, useRef, useState } from 'react';
import { type RefreshControlProps, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';
import { elementOf } from '@/platform/views/elementOf';
import { giveWay, SettleMs, stretch } from './giveWay';
import type { Scroller } from './Scroller';

/** The scroll view that a refresh control stands in. */
export const ScrollerContext = createContext<Scroller | null>(null);

/** The gap that the indicator stands in. A pull that opens it fully asks for a refresh. */
const Gap = 56;
const Size = 28;
const Spokes = range(8);

/** Pull to refresh: the content gives way to a wheel whose spokes appear one by one, and which turns while it loads. */
export function RefreshControl(props: RefreshControlProps) {
  const { refreshing, enabled = true, tintColor, colors, progressViewOffset = 0 } = props;
  const scroller = useContext(ScrollerContext);
  const [pulled, setPulled] = useState(0);
  const onRefresh = useRef(props.onRefresh);
  // Kept current here, so that a new callback does not run the effect below again: its cleanup
  // would drop a pull in progress.
  onRefresh.current = props.onRefresh;

  useLayoutEffect(() => {
    if (!scroller || !enabled || refreshing) return;
    scroller.puller = {
      move: (distance) => setPulled(stretch(distance)),
      release(distance) {
        setPulled(0);
        if (stretch(distance) >= Gap) onRefresh.current?.();
      },
    };
    return () => {
      scroller.puller = undefined;
      setPulled(0);
    };
  }, [scroller, enabled, refreshing]);

  const view = useRef<ViewInstance>(null);
  // The release has already set `pulled` to 0, so during loading it is `refreshing` that holds the
  // gap open at 56.
  const gap = refreshing ? Gap : pulled;
  useLayoutEffect(() => {
    const content = elementOf(view.current)?.parentElement as HTMLElement;
    giveWay(content, gap, { isHeld: pulled > 0 });
    return () => {
      content.style.translate = '';
    };
  }, [gap, pulled]);

  const progress = Math.min(1, gap / Gap);
  const isReady = progress === 1;
  const backgroundColor = tintColor ?? colors?.[0] ?? '#8e8e93';
  return (
    <View
      ref={view}
      style={[styles.gap, { top: progressViewOffset - Gap }, gap === 0 && styles.gone]}
      role="progressbar"
      aria-label="Refreshing"
      aria-hidden={!refreshing}
    >
      <View style={[styles.wheel, isReady && styles.turning]}>
        {Spokes.map((index) => {
          const share = (index + 1) / Spokes.length;
          // A gap of 28 makes the progress 0.5: the four spokes with shares up to 0.5 show at 0.6,
          // the others not at all. Once ready or loading, they grade from about 0.26 to 1.
          const opacity = pulled && !isReady ? 0.6 * Number(progress >= share) : 0.15 + 0.85 * share;
          // Turned first, then moved outwards along the turned axis: index 2, at 90 degrees,
          // stands on the right.
          const transform = [{ rotate: `${(index / Spokes.length) * 360}deg` }, { translateY: -9 }];
          return <View key={index} style={[styles.spoke, { backgroundColor, opacity, transform }]} />;
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  gap: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: Gap,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  gone: { opacity: 0, transitionProperty: 'opacity', transitionDuration: `${SettleMs}ms` } as ViewStyle,
  wheel: { width: Size, height: Size, alignItems: 'center', justifyContent: 'center' },
  turning: {
    animationKeyframes: [{ '0%': { transform: 'rotate(0deg)' }, '100%': { transform: 'rotate(360deg)' } }],
    animationDuration: '800ms',
    animationTimingFunction: `steps(${Spokes.length})`,
    animationIterationCount: 'infinite',
  } as ViewStyle,
  spoke: { position: 'absolute', width: 3, height: 8, borderRadius: 1.5 },
});
