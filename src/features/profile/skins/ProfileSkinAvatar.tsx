/*
 * Draws a profile or skin picture as a button whose size springs when its selection changes. The
 * parent owns the selection and passes it in.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import type { UserRecord } from '@/api/records/users';
import { MovingView } from '@/platform/motion/MovingView';
import { useNativeDriver } from '@/ui/AnimationTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { UserAvatar } from '@/ui/images/UserAvatar';

interface ProfileSkinAvatarProps {
  /** With the skin's avatar. */
  user: UserRecord;
  /** From 1. It stands for a skin without a picture; the main profile has none. */
  place?: number;
  isSelected: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Tall but narrow: avatars stand side by side, and a wider reach would overlap the neighbour's.
 */
const Reach = { top: 8, bottom: 8, left: 1, right: 1 };

/** One choice of the switcher, which grows as it is selected. */
export function ProfileSkinAvatar({ user, place, isSelected, onPress, style }: ProfileSkinAvatarProps) {
  // The initializer runs once, so the same animated value lasts across renders.
  const [scale] = useState(() => new Animated.Value(isSelected ? 1 : 0.7));
  // Holds the selection that was last handled. Effects also run after mounting, and this
  // comparison keeps the avatar from springing before anything has changed.
  const wasSelected = useRef(isSelected);
  useEffect(() => {
    if (wasSelected.current === isSelected) return;
    wasSelected.current = isSelected;
    Animated.spring(scale, {
      toValue: isSelected ? 1 : 0.8,
      friction: 8,
      tension: 100,
      useNativeDriver,
    }).start();
  }, [isSelected, scale]);

  // Without a place the label is "Main profile"; with place 2 it is "Skin 2", and "2" is the
  // initial override.
  return (
    <KivoTouchable
      aria-label={place ? `Skin ${place}` : 'Main profile'}
      aria-selected={isSelected}
      hitSlop={Reach}
      onPress={onPress}
      style={style}
    >
      <MovingView motion={{ transform: [{ scale }] }}>
        <UserAvatar user={user} size={44} isSelected={isSelected} emptyInitialOverride={place?.toString()} />
      </MovingView>
    </KivoTouchable>
  );
}
