/*
 * Draws the bar at the top of a stack from the router's state. It takes the focused route, reads
 * that route's `headerSpecs` from its descriptor, and lays out a left control, the title and at
 * most one right icon in a row. Which right icon shows comes from `headerActions`, looked up by
 * route name, and a press runs the screen's own handler before the action found there. Being an
 * observer, it redraws when observable store values read during rendering change.
 */
import { type ParamListBase, StackActions, type StackNavigationState } from '@react-navigation/core';
import { observer } from 'mobx-react';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { IsEmulating } from '@/constants/SharedConstants';
import { WindowStore } from '@/core/stores/WindowStore';
import { FullscreenRoutes } from '@/navigation/ScreenNames';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { GoneScreens } from '@/ui/feedback/GoneScreens';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import type { StackDescriptor } from './drawnRoutes';
import { HeaderText } from './HeaderText';
import { headerIcon, pressHeaderIcon } from './headerActions';
import type { StackNavigation } from './StackView';

/** What a screen may put into its route's options as `headerSpecs`. */
export interface HeaderSpecs {
  /**
   * Ignored on the routes that insist on their own icon; see `headerIcon`.
   */
  rightIconName?: IconName;
  /** In the primary colour, with a larger touch area. */
  rightIconPrimary?: boolean;
  onRightIconPress?: () => void;
  /** Takes the place of the back button. */
  leftIconComponent?: ComponentType;
}

interface StackHeaderProps {
  state: StackNavigationState<ParamListBase>;
  descriptors: Readonly<Record<string, StackDescriptor>>;
  navigation: StackNavigation;
  canGoBack: boolean;
}

/** The bar over a stack's screens: the way back, the title, and what the route offers. */
export const StackHeader = observer(function StackHeader(props: StackHeaderProps) {
  const { state, descriptors, navigation, canGoBack } = props;
  const route = state.routes[state.index];
  // StackedScreen tests the same set to leave out its header spacing, so both must keep agreeing.
  // The early return is allowed because no hook is called below it.
  if (FullscreenRoutes.has(route.name)) return null;

  // Options are untyped, so the cast is unchecked. A missing descriptor or missing specs gives an
  // empty object, and the bar falls back on the back button and the route's own icon.
  const specs = (descriptors[route.key]?.options.headerSpecs ?? {}) as HeaderSpecs;
  const { rightIconPrimary, leftIconComponent: LeftIcon } = specs;
  const icon = IsEmulating || GoneScreens.Has(route.key) ? null : headerIcon(route, specs.rightIconName);
  // A checkmark takes the primary colour by itself, but the larger touch area below still needs
  // `rightIconPrimary`.
  const isPrimary = rightIconPrimary || icon === 'checkmark';
  // Names no route, so it takes off whatever is on top when it runs. On the first route this
  // stack's router cannot handle it, and the action passes to the navigator around it.
  const pop = () => navigation.dispatch(StackActions.pop());

  const handleRightIconPress = () => {
    specs.onRightIconPress?.();
    pressHeaderIcon(route, pop);
  };

  return (
    <View style={[styles.header, WindowStore.TopInsetPadding, ThemeStore.ScreenHeaderStyle]}>
      <View style={styles.row}>
        <View style={styles.side}>
          {LeftIcon ? (
            <LeftIcon />
          ) : (
            canGoBack && (
              <TouchableIcon
                name="chevronLeft"
                fill={ThemeStore.Colors.Text}
                onPress={pop}
                aria-label="Back"
                style={styles.back}
              />
            )
          )}
        </View>
        <HeaderText route={route} style={styles.title} />
        <View style={styles.side}>
          {icon && (
            <TouchableIcon
              name={icon}
              fill={isPrimary ? ThemeStore.Colors.Primary : ThemeStore.Colors.Text}
              hitSlop={rightIconPrimary ? StyleConstants.LargeRectHitSlop : StyleConstants.DefaultHitSlop}
              onPress={handleRightIconPress}
              aria-label={iconLabels[icon] ?? icon}
              style={styles.right}
            />
          )}
        </View>
      </View>
    </View>
  );
});

/**
 * Spoken names for the icons; one that is not listed is announced by its icon name.
 */
const iconLabels: Partial<Record<IconName, string>> = {
  ellipsis: 'More',
  share: 'Share',
  question: 'Help',
  cog: 'Settings',
  checkmark: 'Done',
  penToSquare: 'New message',
};

/**
 * The bar is absolute and takes no room in the layout, which is why the screens add spacing of
 * their own. Both sides keep a width of 56 even when empty, so the title does not shift when an
 * icon comes or goes.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2 },
  row: { flexDirection: 'row', alignItems: 'center', height: StyleConstants.HeaderHeight },
  side: { width: 56, flexShrink: 0 },
  title: { flex: 1 },
  back: { width: 56, height: StyleConstants.HeaderHeight, paddingLeft: 12, alignItems: 'flex-start' },
  right: { width: 56, height: StyleConstants.HeaderHeight, paddingRight: 16, alignItems: 'flex-end' },
});
