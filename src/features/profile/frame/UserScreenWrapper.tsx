/*
 * Holds a profile page together: header bar, banner, a scroll view with avatar and content, and a
 * switcher for skins. Each scroll event feeds an animated offset, from which profileMotion makes
 * the movements, and a ScreenScroller, whose offset tells whether the banner has folded and
 * whether the page is at its top. Both come from followScrolling and last as long as the page. The
 * content reaches the same scroller through PageContext.
 */
import isEmpty from 'es-toolkit/compat/isEmpty';
import { computed, reaction } from 'mobx';
import { Observer, observer } from 'mobx-react';
import {
  type ComponentType,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
} from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { UserRecord } from '@/api/records/users';
import { WindowStore } from '@/core/stores/WindowStore';
import { ProfileSkinsSwitcher, type SkinChoice } from '@/features/profile/skins/ProfileSkinsSwitcher';
import { MovingView } from '@/platform/motion/MovingView';
import { AnimatedScrollView, RefreshControl } from '@/platform/scrolling/ScrollView';
import { useNativeDriver } from '@/ui/AnimationTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PageContext } from '@/ui/lists/PageEnd';
import { ScreenScroller } from '@/ui/lists/ScreenScroller';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { profileMotion } from './profileMotion';
import { UserBanner } from './UserBanner';
import { UserHeaderControls, type UserHeaderControlsProps } from './UserHeaderControls';
import type { UserScreenAvatarProps } from './UserScreenAvatar';

interface UserScreenWrapperProps extends SkinChoice, Pick<UserHeaderControlsProps, 'navigation' | 'onBlock'> {
  /** With the skin laid over it. Missing while it loads. */
  user: UserRecord | null;
  /** Without any skin. */
  defaultUser: UserRecord | null | undefined;
  /**
   * Counts only while there is no user, so loading again does not cover a profile already on show.
   */
  isLoading?: boolean;
  isBannerLoading?: boolean;
  /**
   * Goes to a clear button inside the scroll view, because the banner behind it gets no touches.
   * Without it there is no button.
   */
  onBannerPress?: () => unknown;
  avatarComponent: ComponentType<UserScreenAvatarProps>;
  avatarStyle?: StyleProp<ViewStyle>;
  /**
   * Handed to the scroller, and not to the scroll view itself.
   */
  onScroll: () => void;
  onScrolledToTop: () => void;
  /** Without it there is no pull to refresh. */
  onRefresh?: () => unknown;
  isRefreshing?: boolean;
  /** It begins under the banner, and leaves the avatar's place free. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Below ScrolledTopBuffer the page counts as being at its top; beyond HeaderHeight the banner
 * counts as folded.
 */
const { HeaderHeight, ScreenPadding, ScrolledTopBuffer } = StyleConstants;
/**
 * How far the avatar reaches up over the banner: with a banner 200 high it starts at 176.
 */
const AvatarOverlap = 24;

/**
 * The scrolling frame of a profile. Its banner lies behind the content, so that a drag may begin there, until it has
 * folded to a strip that the content goes under.
 */
export const UserScreenWrapper = observer(function UserScreenWrapper(props: UserScreenWrapperProps) {
  const { user, defaultUser, skins, selectedSkinId, isSkinsConfigurable, onScroll } = props;
  const { avatarComponent: Avatar, onBannerPress } = props;
  const { onRefresh, isRefreshing = false } = props;
  const { inverseColor } = useContext(ThemeContext);
  const { BannerHeight, insets } = WindowStore;
  const isLoading = !user && props.isLoading;
  // A missing user gives false, so the arrival of a member who is not blocked leaves this
  // unchanged and does not scroll the page again.
  const isBlocked = Boolean(user?.isUserBlocked);

  // React calls followScrolling for the first render and keeps its result. Calling it in the body
  // would make a new scroller and offset on each render and lose the position.
  const [{ scroller, handleScroll, movement, isFolded }] = useState(followScrolling);
  // Read in the observer's render, so a new banner height or inset draws the page again. Scrolling
  // does not, since it only changes the animated value inside.
  const motion = movement.get();
  // Runs after each render, so the lasting scroller calls the newest onScroll.
  useLayoutEffect(() => {
    scroller.props = { onScroll };
  });

  // Reads the newest onScrolledToTop without the reaction below having to be set up again.
  const tellOfTop = useEffectEvent((isAtTop: boolean) => isAtTop && props.onScrolledToTop());
  // A reaction skips its first value and then runs only when the answer changes. With a buffer of
  // 50, the offsets 0, 80, 120, 30 and 10 tell of the top once, at 30. The disposer it returns is
  // the effect's cleanup.
  useEffect(
    () =>
      reaction(
        () => scroller.scrollOffsetY < ScrolledTopBuffer,
        (isAtTop) => tellOfTop(isAtTop),
      ),
    [scroller],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: each skin, and a block, is seen from the top.
  useEffect(() => scroller.scrollToTop(), [scroller, selectedSkinId, isBlocked]);

  // The banner comes before the scroll view and so lies beneath it, until isOnTop raises it. Its
  // own Observer reads isFolded, so passing the fold redraws the banner and not the whole page.
  // The minimum height leaves room to scroll: a view 700 high with a header of 50 gets content of
  // at least 750.
  return (
    <View style={[styles.fill, props.style]}>
      <UserHeaderControls user={user} motion={motion} navigation={props.navigation} onBlock={props.onBlock} />
      <Observer>
        {() => (
          <UserBanner
            user={user}
            isLoading={isLoading || props.isBannerLoading}
            motion={motion}
            isOnTop={isFolded.get()}
          />
        )}
      </Observer>
      <AnimatedScrollView
        ref={scroller.view}
        testID="profile-page"
        style={styles.page}
        // Some of the content comes only with the first scroll, so even a short page must be able to.
        contentContainerStyle={[styles.content, { minHeight: scroller.height + HeaderHeight }]}
        bounces
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        onLayout={({ nativeEvent }) => scroller.resize('height', nativeEvent.layout.height)}
        onContentSizeChange={(_width, height) => scroller.resize('contentHeight', height)}
        refreshControl={
          onRefresh && (
            <RefreshControl
              refreshing={isRefreshing}
              onRefresh={() => void onRefresh()}
              tintColor={inverseColor}
            />
          )
        }
      >
        {onBannerPress && (
          <KivoTouchable
            aria-label="Change banner"
            hitSlop={null}
            onPress={onBannerPress}
            style={[styles.bannerButton, { height: BannerHeight }]}
          />
        )}
        {(user || isLoading) && (
          <MovingView
            testID="profile-avatar"
            motion={motion.avatar}
            style={[styles.avatar, { top: BannerHeight - AvatarOverlap }]}
          >
            <Avatar user={user} isLoading={isLoading} style={props.avatarStyle} />
          </MovingView>
        )}
        <PageContext value={scroller}>{props.children}</PageContext>
      </AnimatedScrollView>
      {defaultUser && (isSkinsConfigurable || !isEmpty(skins)) && (
        <View style={[styles.switcher, { bottom: insets.bottom + 8 }]}>
          <ProfileSkinsSwitcher
            user={defaultUser}
            skins={skins}
            selectedSkinId={selectedSkinId}
            isSkinsConfigurable={isSkinsConfigurable}
            onSwitchSkin={props.onSwitchSkin}
          />
        </View>
      )}
    </View>
  );
});

/**
 * Makes the parts that must outlive a render. None of them depends on props, which are handed to
 * the scroller later.
 */
function followScrolling() {
  const scroller = new ScreenScroller();
  const offsetY = new Animated.Value(0);
  // One event serves two readers: Animated writes the offset into offsetY, on the native side
  // where the driver allows it, and the listener tells the scroller in JavaScript. The listener is
  // passed as a bare function, so handleScroll must work without being called on its scroller.
  const handleScroll = Animated.event([{ nativeEvent: { contentOffset: { y: offsetY } } }], {
    useNativeDriver,
    listener: scroller.handleScroll,
  });
  // The movement is worked out again only when the banner height or top inset changes, as offsetY
  // is no MobX value. With a header of 50, isFolded is false at 50 and true from just above it.
  return {
    scroller,
    handleScroll,
    movement: computed(() => profileMotion(offsetY, WindowStore.BannerHeight, WindowStore.insets.top)),
    isFolded: computed(() => scroller.scrollOffsetY > HeaderHeight),
  };
}

/**
 * The cast is there because scrollPaddingTop is a web style that ViewStyle does not list. The
 * switcher floats over the page's foot and lets touches beside it through, and the content's
 * bottom padding lets the last rows scroll clear of that edge.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Nothing takes the keyboard's focus under the folded banner.
  page: { flex: 1, scrollPaddingTop: HeaderHeight } as ViewStyle,
  content: { paddingBottom: 96 },
  bannerButton: { position: 'absolute', top: 0, left: 0, right: 0 },
  avatar: { position: 'absolute', left: ScreenPadding, zIndex: 1 },
  switcher: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 10,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});
