/*
 * Draws the row of sport tabs and keeps the chosen one in view. Each tab reports its centre when
 * it is laid out, and these centres and the scroll offset live in observables of the list. From
 * them follow the scroll to a newly chosen sport and the dot at the right edge for live sports
 * further on. A press sets the sport in `HomeStore`, and the row reacts to that as to a choice
 * made elsewhere.
 */
import { observable, reaction, runInAction } from 'mobx';
import { Observer, observer } from 'mobx-react';
import { useContext, useEffect, useRef, useState } from 'react';
import { type ScrollViewInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SportTypes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { AuthStore } from '@/core/accounts/AuthStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { Navigation } from '@/navigation/Navigation';
import { LiveIndicator } from '@/ui/badges/LiveIndicator';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';

const { Row, ScreenPadding, DefaultVerticalHitSlop } = StyleConstants;
/**
 * The first tab also takes presses in the margin to its left.
 */
const FirstHitSlop = { ...DefaultVerticalHitSlop, left: ScreenPadding };
/**
 * Room kept at each side: a tab counts as in view only if its centre is more than this far from
 * the edge.
 */
const HalfButton = 32;

const isLive = (sport: SportTypes) => Boolean(HomeStore.liveGameInfo[sport]);

/** The sports to choose from. A dot marks those that are live, and one at the edge those out of view. */
export const HomeSportsList = observer(function HomeSportsList({ style }: { style?: StyleProp<ViewStyle> }) {
  const { secondaryTextColor } = useContext(ThemeContext);
  // Observables and no state: scrolling draws the edge's dot alone.
  const [centres] = useState(() => observable.map<SportTypes, number>());
  const [offset] = useState(() => observable.box(0));
  const { AvailableSports, HiddenSports, Sport } = HomeStore;
  // A chosen sport that is hidden is added at the end, or no tab would be selected.
  const sports = HiddenSports.includes(Sport) ? [...AvailableSports, Sport] : AvailableSports;
  // With a width of 390 and no scroll, a live sport centred at 420 is beyond; after a scroll of 50
  // it is not, as the edge is then at 440. One not yet laid out counts as 0, and so not as beyond.
  const isLiveBeyond = (sport: SportTypes) =>
    isLive(sport) && (centres.get(sport) ?? 0) > offset.get() + WindowStore.Width;

  // The sport is also chosen elsewhere: by the tab, in the menu, and at the start.
  const scrollView = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    const bringIntoView = (centre?: number) => {
      if (centre === undefined) return;
      // Puts the centre mid-screen. With a width of 390 and an offset of 0, a centre of 500 gives
      // 305, which is not below 163, so it scrolls; a centre of 340 gives 145 and stays. Near the
      // start x is negative and is held at 0.
      const x = centre - WindowStore.Width / 2;
      const isInView = Math.abs(x - offset.get()) < WindowStore.Width / 2 - HalfButton;
      if (!isInView) scrollView.current?.scrollTo({ x: Math.max(0, x), animated: true });
    };
    // Follows the chosen sport and its centre, so a sport chosen before its tab is laid out is
    // brought in when the centre arrives. Returning the disposer ends the reaction with the
    // component.
    return reaction(() => centres.get(HomeStore.Sport), bringIntoView);
  }, [centres, offset]);

  return (
    <View style={[styles.strip, ThemeStore.ItemBorderedStyle, style]}>
      <HorizontalScrollView
        ref={scrollView}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => runInAction(() => offset.set(nativeEvent.contentOffset.x))}
        contentContainerStyle={[styles.row, style]}
      >
        <View role="tablist" style={styles.sports}>
          {sports.map((sport, index) => (
            <HomeSportsListButton
              // biome-ignore lint/suspicious/noArrayIndexKey: browsers do not tell of a move, so a moved button is made anew.
              key={`${sport}_${index}`}
              sport={sport}
              isFirst={index === 0}
              onCentre={(centre) => runInAction(() => centres.set(sport, centre))}
            />
          ))}
        </View>
        {AuthStore.LoggedIn && (
          <TouchableIcon
            name="ellipsis"
            aria-label="Edit sports"
            fill={secondaryTextColor}
            hitSlop={null}
            onPress={() => Navigation.Sports.Push()}
            style={styles.button}
          />
        )}
      </HorizontalScrollView>
      <Observer>{() => (sports.some(isLiveBeyond) ? <LiveIndicator style={styles.more} /> : null)}</Observer>
    </View>
  );
});

interface HomeSportsListButtonProps {
  sport: SportTypes;
  isFirst: boolean;
  /**
   * Measured within the tab list, which comes first in the scrolled row, so it can be compared
   * with the scroll offset.
   */
  onCentre: (x: number) => unknown;
}

const HomeSportsListButton = observer(function HomeSportsListButton({
  sport,
  isFirst,
  onCentre,
}: HomeSportsListButtonProps) {
  const isSelected = sport === HomeStore.Sport;
  const label = SportTypeDisplay[sport]?.label;
  const select = () => {
    // Without this, a press on the selected tab would give a haptic tap though nothing changes.
    if (isSelected) return;
    HapticFeedbackTools.LightImpact();
    HomeStore.SetSport(sport);
  };
  return (
    <KivoTouchable
      role="tab"
      aria-label={isLive(sport) ? `${label}, live` : undefined}
      aria-selected={isSelected}
      hitSlop={isFirst ? FirstHitSlop : DefaultVerticalHitSlop}
      onLayout={({ nativeEvent: { layout } }) => onCentre(layout.x + layout.width / 2)}
      onPress={select}
      style={styles.button}
    >
      <KivoText type="heading4" color={isSelected ? 'primary' : 'default'} bold disableFontSizeScaling>
        {label}
      </KivoText>
      {isLive(sport) && <LiveIndicator style={styles.live} />}
    </KivoTouchable>
  );
});

/**
 * `sports` and the button each add half of `ScreenPadding` on the left, so the first label starts
 * a full one in.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', overflow: 'hidden' },
  row: { ...Row, paddingRight: ScreenPadding / 2 },
  sports: { ...Row, paddingLeft: ScreenPadding / 2 },
  button: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: ScreenPadding / 2,
  },
  live: { bottom: 2 },
  more: { right: 3, bottom: 2 },
});
