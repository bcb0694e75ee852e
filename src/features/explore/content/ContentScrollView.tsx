import { observer } from 'mobx-react';
import { type ReactNode, useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { LoadState } from '@/core/screens/LoadState';
import type { ScrollingPageProps } from '@/features/explore/ExplorePageProps';
import { ContentCap } from '@/shared/contentDisplay/ContentCap';
import { AppErrorButton } from '@/ui/feedback/AppErrorButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface ContentScrollViewProps extends Pick<ScrollingPageProps, 'scrollRef'> {
  load: LoadState;
  isRefreshing?: boolean;
  onRefresh: () => unknown;
  children: (isCapped: boolean) => ReactNode;
}

/** The frame of the two pages of games and sections. */
export const ContentScrollView = observer(function ContentScrollView(props: ContentScrollViewProps) {
  const { load, scrollRef, children, ...refresh } = props;
  const [cap] = useState(() => new ContentCap());
  const attach = useCallback(
    (view: ScreenScrollView | null) => {
      cap.Watch(view);
      scrollRef.current = view;
    },
    [cap, scrollRef],
  );
  if (load.HasFailed)
    return (
      <AppErrorButton message="Please press restart when connected to the internet" style={styles.error} />
    );
  // The spinner stands outside the scroll view: it would count as content that fits, and lift the cap.
  return (
    <Loaded load={load}>
      {() => (
        <ScreenScrollView ref={attach} {...refresh} contentContainerStyle={styles.content}>
          {children(cap.IsCapped)}
        </ScreenScrollView>
      )}
    </Loaded>
  );
});

const styles = StyleSheet.create({
  error: { flex: 1 },
  content: { paddingTop: StyleConstants.ScreenPadding, paddingBottom: 64 },
});
