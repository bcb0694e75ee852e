/*
 * Offers a grid of emojis, each of which adds itself to SignupStore.UserName when pressed. The
 * typed name lives in that store, so the field and these buttons work on one value. The component
 * itself remembers only whether the list is still cut short.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SignupStore } from '@/core/accounts/SignupStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';

interface UserNameEmojisProps {
  /**
   * Each emoji is also the React key of its button, so the list must hold no duplicates.
   */
  emojis?: readonly string[];
  header?: string;
}

const ShownAtFirst = 50;

/** Emojis that a press puts at the end of the user name being typed. */
export function UserNameEmojis({ emojis, header }: UserNameEmojisProps) {
  const [isCapped, setIsCapped] = useState(true);
  // Covers a missing list and an empty one, header included. It stands after useState because
  // React needs the same hooks on each render.
  if (!emojis?.length) return null;
  // Of 120 emojis 50 are drawn, and as 50 < 120 the button for the rest appears; with 50 or fewer
  // the slice is the whole list and there is no button.
  const shown = isCapped ? emojis.slice(0, ShownAtFirst) : emojis;
  return (
    <View style={styles.block}>
      {header ? <KivoTextHeader>{header}</KivoTextHeader> : null}
      <View style={styles.grid}>
        {shown.map((emoji) => (
          <KivoTouchable
            key={emoji}
            hitSlop={null}
            onPress={() => SignupStore.SetUserName(SignupStore.UserName + emoji)}
            style={styles.button}
          >
            <KivoText style={styles.emoji}>{emoji}</KivoText>
          </KivoTouchable>
        ))}
      </View>
      {shown.length < emojis.length && (
        <TextButton text="View all emojis" onPress={() => setIsCapped(false)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', alignSelf: 'stretch', gap: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  emoji: { fontSize: 24, lineHeight: 28 },
});
