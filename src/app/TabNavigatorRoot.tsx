import { useIsFocused } from '@react-navigation/core';
import { observer } from 'mobx-react';
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View, type ViewInstance } from 'react-native';
import { type PanGestureHandlerStateChangeEvent, State } from 'react-native-gesture-handler';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { PlatformInfo } from '@/core/PlatformInfo';
import { HomeStore } from '@/core/stores/HomeStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { MenuSpring, ReleaseSeconds } from '@/navigation/motion';
import { Stacks } from '@/navigation/ScreenNames';
import { BottomTabNavigator } from '@/navigation/tabs/BottomTabNavigator';
import { listenToBack } from '@/platform/input/backButton';
import { listenToEscape } from '@/platform/input/escapeKey';
import { Pan } from '@/platform/input/Pan';
import { useScreenFocus } from '@/platform/input/screenFocus';
import { clipped } from '@/platform/views/clipped';
import { useNativeDriver } from '@/ui/AnimationTools';
import { guardPress, noteSceneChange } from '@/ui/buttons/doubleTap';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { ExploreStackNavigator, GroupStackNavigator, HomeStack } from './stacks';
import { TabNavigatorBar } from './TabNavigatorBar';
import { features } from './tables/features';
import { lazily } from './tables/lazily';
import { ScreenDefinitions } from './tables/ScreenDefinitions';

const MainMenu = lazily(features.menu, 'MainMenu');

const Tabs = BottomTabNavigator();

/** How dark the covered side becomes. */
const Shade = 0.65;
const MenuPart = 0.75;

/** The menu that the tabs slide aside for. */
function useSlidingMenu(menuWidth: number) {
  /** The tabs stand at the sum of their resting place and the finger's way. */
  const [{ rest, drag, offset, followFinger }] = useState(() => {
    const rest = new Animated.Value(0);
    const drag = new Animated.Value(0);
    const followFinger = Animated.event([{ nativeEvent: { translationX: drag } }], { useNativeDriver });
    return { rest, drag, offset: Animated.add(rest, drag), followFinger };
  });
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [isToggling, setIsToggling] = useState(false);
  /** The menu's content is there from the first time that anything of it can be seen. */
  const [hasToggled, setHasToggled] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another width alone moves them at once.
  useLayoutEffect(() => {
    if (isMenuOpen) rest.setValue(menuWidth);
  }, [menuWidth]);

  const animate = ({ isOpening, velocity }: { isOpening: boolean; velocity: number }) => {
    noteSceneChange();
    setIsMenuOpen(isOpening);
    setHasToggled(true);
    setIsToggling(false);
    Animated.spring(rest, { ...MenuSpring, toValue: isOpening ? menuWidth : 0 }).start();
    Animated.spring(drag, { ...MenuSpring, toValue: 0, velocity }).start();
  };

  const handleStateChange = ({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
    const { state, oldState, translationX, velocityX } = nativeEvent;
    if (state === State.ACTIVE) {
      setIsToggling(true);
      setHasToggled(true);
    } else if (oldState === State.ACTIVE) {
      if (state !== State.END) return animate({ isOpening: isMenuOpen, velocity: 0 });
      const from = isMenuOpen ? menuWidth : 0;
      const isOpening = from + translationX + ReleaseSeconds * velocityX > menuWidth / 2;
      animate({ isOpening, velocity: velocityX });
    }
  };

  const pan = {
    // On Android a swipe from the side belongs to the system; the web app has the button and the shade.
    enabled: PlatformInfo.IsIOS || (PlatformInfo.IsAndroid && isMenuOpen),
    onGestureEvent: followFinger,
    onHandlerStateChange: handleStateChange,
  };
  const motion = useMemo(() => {
    const clamped = (outputRange: number[]) =>
      offset.interpolate({ inputRange: [0, menuWidth], outputRange, extrapolate: 'clamp' });
    return {
      tabs: { transform: [{ translateX: clamped([0, menuWidth]) }] },
      tabsShade: { opacity: clamped([0, Shade]) },
      menuShade: { opacity: clamped([Shade, 0]) },
    };
  }, [offset, menuWidth]);
  return { motion, isMenuOpen, isToggling, hasToggled, animate, pan };
}

/** The screen that the app opens on: five tabs, and the main menu beside them. */
export const TabNavigatorRoot = observer(function TabNavigatorRoot() {
  /** Nothing lies over the tabs. */
  const isFocused = useIsFocused();
  const menuWidth = Math.floor(MenuPart * WindowStore.Width);
  const { motion, isMenuOpen, isToggling, hasToggled, animate, pan } = useSlidingMenu(menuWidth);
  // After an account, the next one or a guest starts with the tab in view, and that one afresh. What a guest has open
  // stays when he signs in: he was asked to for something in it.
  const tabsKey = String(AuthStore.NumLeft);
  const close = () => animate({ isOpening: false, velocity: 100 });

  const { mainMenu } = HomeStore;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the signal alone opens the menu.
  useEffect(() => {
    if (!mainMenu) return;
    animate({ isOpening: true, velocity: 100 });
    HomeStore.ClearMainMenu();
  }, [mainMenu]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: while the menu is open.
  useEffect(() => (isMenuOpen && isFocused ? listenToEscape(close) : undefined), [isMenuOpen, isFocused]);

  // Also while a screen covers the menu: closing it is one of the steps back.
  const handleBack = useRef<() => boolean>(() => false);
  handleBack.current = () => {
    if (isFocused) close();
    return isFocused;
  };
  useEffect(() => (isMenuOpen ? listenToBack(() => handleBack.current()).remove : undefined), [isMenuOpen]);

  const { Gray0, Background } = ThemeStore.Backgrounds;

  const tabs = useRef<ViewInstance>(null);
  const menu = useRef<ViewInstance>(null);
  // In this order: whoever loses the keyboard focus remembers it before the other takes it.
  useScreenFocus(tabs, { isFocused: !isMenuOpen, isOpening: false });
  useScreenFocus(menu, { isFocused: isMenuOpen, isOpening: isMenuOpen });

  return (
    <Pan
      {...pan}
      activeOffsetX={[-20, 20]}
      failOffsetY={[-20, 20]}
      touchAction={AppConfig.IsWeb ? 'auto' : 'pan-y'}
      userSelect="auto"
    >
      <Animated.View onAccessibilityEscape={isMenuOpen ? close : undefined} style={styles.root}>
        <View
          ref={menu}
          style={[styles.menu, { width: menuWidth - 1 }, WindowStore.TopInsetPadding, Background]}
          aria-hidden={!isMenuOpen}
          pointerEvents={isMenuOpen ? 'auto' : 'none'}
        >
          {hasToggled && <MainMenu onClose={close} />}
          {(!isMenuOpen || isToggling) && (
            <Animated.View style={[styles.shade, motion.menuShade]} pointerEvents="none" />
          )}
        </View>
        <Animated.View style={[StyleSheet.absoluteFill, Background, motion.tabs]}>
          <View style={[styles.divider, Gray0]} />
          <View ref={tabs} style={styles.tabs} aria-hidden={isMenuOpen}>
            <Tabs.Navigator tabBar={TabNavigatorBar} isFocused={isFocused}>
              <Tabs.Group navigationKey={tabsKey}>
                <Tabs.Screen name={Stacks.Home} component={HomeStack} />
                <Tabs.Screen name={Stacks.Explore} component={ExploreStackNavigator} />
                <Tabs.Screen name={Stacks.ItemShop} component={ScreenDefinitions.ItemShop} />
                <Tabs.Screen name={Stacks.Marketplace} component={ScreenDefinitions.Marketplace} />
                <Tabs.Screen name={Stacks.Group} component={GroupStackNavigator} />
              </Tabs.Group>
            </Tabs.Navigator>
          </View>
          {(isMenuOpen || isToggling) && (
            <Animated.View style={[styles.shade, motion.tabsShade]}>
              <Pressable
                style={StyleSheet.absoluteFill}
                onPress={guardPress(close)}
                role="button"
                aria-label="Close menu"
              />
            </Animated.View>
          )}
        </Animated.View>
      </Animated.View>
    </Pan>
  );
});

const styles = StyleSheet.create({
  root: { flex: 1, ...clipped },
  menu: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  tabs: { flex: 1 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'black', zIndex: 200 },
  divider: { position: 'absolute', top: 0, bottom: 0, left: -1, width: 1, zIndex: 10 },
});
