/*
 * Keeps a list of the images now in the air and draws each in its own `FunFloater`. A parent calls
 * `add` through the ref; the call passes a throttle and a focus check before the image joins the
 * list, and the floater's `onComplete` takes it out again. The path props are handed on to each
 * floater.
 */
import { throttle } from 'es-toolkit';
import { memo, type Ref, useContext, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import { MediaTools } from '@/core/tools/MediaTools';
import { KivoImage } from '@/ui/images/KivoImage';
import { ScreenContext } from '@/ui/ScreenContext';
import { type FloatingPath, FunFloater } from './FunFloater';

/** An emoji, a ready picture, or a user's avatar. */
export interface FloatingImage {
  emojiId?: string;
  avatarSource?: string | null;
  userId?: Id;
  avatarKey?: string | null;
}

export interface FloatingLayer {
  /** Dropped if it follows the last too closely, or while the screen is not in front. */
  add(image: FloatingImage): void;
}

export interface FunFloatingEmojisProps extends FloatingPath {
  ref?: Ref<FloatingLayer>;
  throttleMs?: number;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * A ready picture wins over a user's avatar, and an emoji is used only when neither is given.
 */
function sourceOf({ emojiId, avatarSource, userId, avatarKey }: FloatingImage, dimension: number) {
  if (avatarSource) return avatarSource;
  if (userId) return MediaTools.GetUserAvatarPath({ id: userId, avatarKey, dimension });
  return MediaTools.GetEmojiPath(emojiId);
}

/** A layer over its siblings, in which whatever is added through its `ref` floats away. */
export const FunFloatingEmojis = memo(function FunFloatingEmojis(props: FunFloatingEmojisProps) {
  const { ref, throttleMs = 190, size = 24, style, ...path } = props;
  const { isFocused } = useContext(ScreenContext);
  const [entries, setEntries] = useState<(FloatingImage & { id: number })[]>([]);
  // Gives each entry a key of its own, so the same emoji can float several times at once.
  const lastId = useRef(0);

  // Memoised because the throttle keeps its timing inside the function: a new one per render would
  // let everything through. With only the leading edge, adds at 0, 100 and 200 ms under the
  // default 190 float the first and third; the second is dropped, not delayed.
  const add = useMemo(() => {
    const float = (image: FloatingImage) => {
      if (!isFocused.get()) return;
      const id = ++lastId.current;
      setEntries((held) => [...held, { ...image, id }]);
    };
    return throttle(float, throttleMs, { edges: ['leading'] });
  }, [isFocused, throttleMs]);
  // Clears the throttle's timer on unmount, or when a new throttle replaces it.
  useEffect(() => add.cancel, [add]);
  useImperativeHandle(ref, () => ({ add }), [add]);

  if (entries.length === 0) return null;
  return (
    <View style={[styles.layer, style]} testID="floating-emojis" aria-hidden>
      {entries.map((entry) => (
        <FunFloater
          key={entry.id}
          {...path}
          onComplete={() => setEntries((held) => held.filter((each) => each !== entry))}
        >
          <KivoImage source={sourceOf(entry, size)} size={size} />
        </FunFloater>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ layer: { position: 'absolute', zIndex: 10, pointerEvents: 'none' } });
