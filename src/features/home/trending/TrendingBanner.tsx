/*
 * Shows trending activities in turn, as the socket delivers them. `TrendingMarquee` decides which
 * item is current and which is next, while this component keeps the time: an interval starts a
 * slide, the end of the slide advances the marquee, and the update that follows puts the slots
 * back. The interval runs only while there is a next item, and a closed socket stops it.
 */
import { observer } from 'mobx-react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Timestamp } from '@/api/records/common';
import type { TrendingActivity } from '@/api/records/home';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { SocketTypes } from '@/constants/SharedConstants';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled, type SocketProps } from '@/core/screens/SocketEnabled';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { clipped } from '@/platform/views/clipped';
import { useNativeDriver } from '@/ui/AnimationTools';
import { Settling } from '@/ui/feedback/Settling';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { TrendingItem } from './TrendingItem';
import { TrendingMarquee, trendingKeyOf } from './TrendingMarquee';

/**
 * Also the distance of a slide, and part of the bottom padding of a day's page.
 */
export const TrendingBannerHeight = 48;

const openList = () => void ModalStore.Modals.TrendingModal();

/** One trending activity at a time, each sliding out as the next slides in. It runs while it is connected. */
@SocketEnabled(SocketTypes.Trending)
@observer
export class TrendingBanner extends ScreenComponent<SocketProps & { style?: StyleProp<ViewStyle> }> {
  private readonly marquee = new TrendingMarquee();
  private lastUpdatedAt?: Timestamp;
  private itemInterval = 4500;
  /**
   * Set exactly while the interval runs, which `runIfMore` relies on.
   */
  private timer?: ReturnType<typeof setInterval>;

  /** From 0 to 1 over a slide. */
  private readonly progress = new Animated.Value(0);
  /**
   * These styles read `progress` as the fields are set up, so they must stay below it. Halfway, at
   * 0.5, the leaving item is 24 up, at scale 0.8 and already at opacity 0; the range runs on to -1
   * so that it fades in the first half.
   */
  private readonly leaving = {
    opacity: this.between(1, -1),
    transform: [{ translateY: this.between(0, -TrendingBannerHeight) }, { scale: this.between(1, 0.6) }],
  };
  private readonly coming = { transform: [{ translateY: this.between(TrendingBannerHeight, 0) }] };
  /**
   * True from the end of a slide until the next update. Without it, a re-render in the middle of a
   * slide would throw the slots back to their start.
   */
  private hasSlid = false;

  SocketHandlers: SocketHandlers<'Trending'> = {
    InitialData: ({ trendingActivities, itemInterval, lastUpdatedAt }) => {
      // A missing or zero interval keeps the former one, which is 4500 at first.
      this.itemInterval = itemInterval || this.itemInterval;
      this.lastUpdatedAt = lastUpdatedAt;
      this.marquee.Reset(trendingActivities ?? []);
      this.runIfMore();
    },
    ActivitiesUpdated: ({ trendingActivities, lastUpdatedAt }) => {
      this.lastUpdatedAt = lastUpdatedAt;
      this.marquee.Update(trendingActivities ?? []);
      this.runIfMore();
    },
  };

  get Params() {
    return { lastUpdatedAt: this.lastUpdatedAt };
  }

  /** Under another screen, in the background, and at the end. The next connection's data starts it again. */
  OnSocketDisposed() {
    this.stop();
    // Stopping a slide under way also calls its end callback, so the marquee still advances and
    // the slots do not rest halfway.
    this.progress.stopAnimation();
  }

  override componentDidUpdate() {
    // The slots jump back only once they hold their new items, or the old one would flash.
    if (this.hasSlid) this.progress.setValue(0);
    this.hasSlid = false;
  }

  private between(from: number, to: number) {
    return this.progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  }

  private runIfMore() {
    // `??=` leaves a running interval alone, so a push neither delays the next slide nor starts a
    // second timer.
    if (this.marquee.nextItem) this.timer ??= setInterval(this.slide, this.itemInterval);
    else this.stop();
  }

  private stop() {
    clearInterval(this.timer);
    // A stale id left here would keep `??=` from ever starting the interval again.
    this.timer = undefined;
  }

  private readonly slide = () => {
    Animated.timing(this.progress, {
      toValue: 1,
      duration: 400,
      useNativeDriver,
    }).start(() => {
      // A push may have taken the next item away meanwhile.
      if (!this.marquee.nextItem) return this.progress.setValue(0);
      // Must come before `Advance`, whose change of items brings the update that reads it.
      this.hasSlid = true;
      this.marquee.Advance();
      // If AB was replaced by C alone during A's turn, A slides out to C, and C has no successor.
      if (!this.marquee.nextItem) this.stop();
    });
  };

  /**
   * The incoming item is drawn disabled, so it takes presses only once it has become the current
   * one.
   */
  private renderItem(item: TrendingActivity, isDisabled?: boolean) {
    const look = [styles.item, ThemeStore.ItemStyle, ThemeStore.Borders.Gray1];
    return (
      <TrendingItem
        key={trendingKeyOf(item)}
        item={item}
        isDisabled={isDisabled}
        showLiveIndicator
        onLongPress={openList}
        style={look}
      />
    );
  }

  override render() {
    // A lone item gets just the one slot, and without a current item the banner takes no room at
    // all.
    const { currentItem, nextItem } = this.marquee;
    if (!currentItem) return null;
    return (
      <View testID="trending" style={[styles.banner, clipped, this.props.style]}>
        {nextItem && (
          <Animated.View aria-hidden style={[styles.slot, this.coming]}>
            {this.renderItem(nextItem, true)}
          </Animated.View>
        )}
        <Animated.View style={[styles.slot, this.leaving]}>{this.renderItem(currentItem)}</Animated.View>
        <Settling after={trendingKeyOf(currentItem)} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  banner: { height: TrendingBannerHeight },
  slot: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingHorizontal: 8 },
  item: { borderWidth: 1, borderRadius: StyleConstants.BorderRadius },
});
