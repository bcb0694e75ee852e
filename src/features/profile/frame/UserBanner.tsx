/*
 * Draws a profile's banner in layers: the pictures, a shade over their top, then a spinner or plus
 * mark in the middle. Picture paths come from the user record and go to the slideshow, while the
 * movement comes from outside, so the same banner can stand still or fold with a page. The two
 * upper layers take no touches, which leaves presses to the pictures.
 */
import { compact } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useContext, useId } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg';
import type { UserRecord } from '@/api/records/users';
import { WindowStore } from '@/core/stores/WindowStore';
import { MovingView } from '@/platform/motion/MovingView';
import { UserDisplayTools } from '@/shared/people/UserDisplayTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlusIcon } from '@/ui/buttons/PlusIcon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { KivoImageSlideshow } from './KivoImageSlideshow';
import { type BannerMotion, Still } from './profileMotion';

interface UserBannerProps {
  user?: UserRecord | null;
  /**
   * Makes the pictures a button. A page that lays its scroll view over the banner needs a button
   * of its own there instead, as touches do not get this far.
   */
  onPress?: () => unknown;
  /** Shows the plus mark. */
  isEditing?: boolean;
  /**
   * Takes the place of the plus mark while it is set.
   */
  isLoading?: boolean;
  /**
   * Moves the banner and its shade by separate values. The shade is inside the banner, so its
   * motion adds to the banner's. Without it both stay still.
   */
  motion?: BannerMotion;
  hideGradient?: boolean;
  /** Lies over what comes after it. */
  isOnTop?: boolean;
  style?: StyleProp<ViewStyle>;
}

const { HeaderHeight } = StyleConstants;

/** The wide picture, or pictures, of a profile. It lies over the top of its parent. */
export const UserBanner = observer(function UserBanner(props: UserBannerProps) {
  const { user, onPress, isEditing, isLoading, motion, hideGradient, isOnTop } = props;
  const { background, backgroundBorder } = useContext(ThemeContext);
  // Empty paths are dropped, so a profile without a first banner begins with its next one. If none
  // are left there is no slideshow, and the theme's background shows.
  const sources = compact([
    UserDisplayTools.GetPrimaryBannerPath(user),
    ...UserDisplayTools.GetAdditionalBannerPaths(user),
  ]);
  // Another skin's pictures begin with their first.
  const pictures = user && sources.length > 0 && <KivoImageSlideshow key={sources[0]} sources={sources} />;
  return (
    <MovingView
      testID="profile-banner"
      motion={motion?.banner ?? Still}
      style={[
        styles.top,
        isOnTop && styles.onTop,
        background,
        { height: WindowStore.BannerHeight },
        props.style,
      ]}
    >
      {onPress ? (
        <KivoTouchable
          aria-label="Change banner"
          hitSlop={null}
          onPress={onPress}
          style={StyleSheet.absoluteFill}
        >
          {pictures}
        </KivoTouchable>
      ) : (
        pictures
      )}
      {!hideGradient && (
        <MovingView motion={motion?.controls ?? Still} style={[styles.top, styles.untouchable]}>
          <Shade />
        </MovingView>
      )}
      <View style={[StyleSheet.absoluteFill, styles.centre, styles.untouchable]}>
        {isLoading && <ActivityIndicator size={28} color="white" aria-label="Loading" />}
        {isEditing && !isLoading && <PlusIcon style={[styles.plus, backgroundBorder]} />}
      </View>
    </MovingView>
  );
});

/** Keeps the status bar readable on a bright picture. */
function Shade() {
  // On the web an SVG id counts for the whole document, so two banners with a fixed id could take
  // each other's gradient.
  const id = useId();
  // The upper half keeps an opacity of 0.3, as the first stop also colours all above it, and the
  // lower half fades out. At a height of 60 that is 0.3 down to 30, 0.15 at 45 and 0 at 60.
  return (
    <Svg aria-hidden width="100%" height={HeaderHeight}>
      <LinearGradient id={id} x1={0} y1={0} x2={0} y2={1}>
        <Stop offset={0.5} stopColor="black" stopOpacity={0.3} />
        <Stop offset={1} stopColor="black" stopOpacity={0} />
      </LinearGradient>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
  onTop: { zIndex: 10 },
  untouchable: { pointerEvents: 'none' },
  centre: { alignItems: 'center', justifyContent: 'center' },
  plus: { borderWidth: 1 },
});
