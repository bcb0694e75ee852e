import { observer } from 'mobx-react';
import { type ReactNode, useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { FetchMembers, FetchOptions } from '@/core/screens/FetchEnabled';
import type { ScrollingPageProps } from '@/features/explore/ExplorePageProps';
import { ContentCap } from '@/shared/contentDisplay/ContentCap';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface ContentScrollViewProps extends Pick<ScrollingPageProps, 'scrollRef'> {
  /** The component that fetches the content. */
  page: FetchMembers & { Fetch: { Default: (options: FetchOptions) => Promise<unknown> } };
  children: (isCapped: boolean) => ReactNode;
}

/** The frame of the two pages of games and sections. */
export const ContentScrollView = observer(function ContentScrollView(props: ContentScrollViewProps) {
  const { page, scrollRef, children } = props;
  const load = page.Load();
  const isRefreshing = page.Refreshing.Default;
  const [cap] = useState(() => new ContentCap());
  const attach = useCallback(
    (view: ScreenScrollView | null) => {
      cap.Watch(view);
      scrollRef.current = view;
    },
    [cap, scrollRef],
  );
  // The spinner stands outside the scroll view: it would count as content that fits, and lift the cap.
  return (
    <Loaded load={load}>
      {() => (
        <ScreenScrollView
          ref={attach}
          isRefreshing={isRefreshing}
          onRefresh={() => page.Request('Default', { isRefresh: true })}
          contentContainerStyle={styles.content}
        >
          {children(cap.IsCapped)}
        </ScreenScrollView>
      )}
    </Loaded>
  );
});

const styles = StyleSheet.create({
  content: { paddingTop: StyleConstants.ScreenPadding, paddingBottom: 64 },
});
