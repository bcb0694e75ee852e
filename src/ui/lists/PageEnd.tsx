import { compareStructural, reaction } from 'mobx';
import { createContext, useContext, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollProgress } from './ScrollProgress';

/** The scroll view of a page, for what stands in it. */
export const PageContext = createContext(new ScrollProgress());

export interface PageEndProps {
  /** Null while there is no more, or more is on its way. */
  onReached: (() => unknown) | null | undefined;
  /** How near the page's end has to be. */
  threshold?: number;
}

/**
 * Stands behind the rows in a page's scroll view. Calls `onReached` once as the page's end comes near, and again after
 * that was left or a size has changed. And also after it was null for a while, or with another `key`: a page that does
 * not fill its view keeps its size whatever rows it gets.
 */
export function PageEnd({ onReached, threshold = 200 }: PageEndProps) {
  return onReached ? <Mark onReached={onReached} threshold={threshold} /> : null;
}

function Mark({ onReached, threshold }: { onReached: () => unknown; threshold: number }) {
  const page = useContext(PageContext);
  // The page has told its new size by the time that a new view in it learns of its own.
  const [isLaidOut, setIsLaidOut] = useState(false);
  const tell = useEffectEvent(() => void onReached());
  useEffect(
    () =>
      isLaidOut
        ? reaction(
            () => ({ isNear: page.remaining <= threshold, sizes: [page.height, page.contentHeight] }),
            ({ isNear }) => isNear && tell(),
            { equals: compareStructural, fireImmediately: true },
          )
        : undefined,
    [page, threshold, isLaidOut],
  );
  return <View testID="page-end" style={styles.mark} onLayout={() => setIsLaidOut(true)} />;
}

// A browser tells nothing of a view without a size.
const styles = StyleSheet.create({
  mark: { position: 'absolute', bottom: 0, width: 1, height: 1, pointerEvents: 'none' },
});
