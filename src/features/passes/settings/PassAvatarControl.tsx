/*
 * Shows a round picture, or an emoji in its place, and lets the user pick another or clear it.
 * Both presses go to the one change function it is given, whose IsBusy swaps the plus sign for a
 * spinner. The new picture arrives through the avatar prop once the editor has stored it.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { MediaTools } from '@/core/tools/MediaTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlusIcon } from '@/ui/buttons/PlusIcon';
import { TextButton } from '@/ui/buttons/TextButton';
import { SpinnerOverlay } from '@/ui/feedback/SpinnerOverlay';
import { KivoImage } from '@/ui/images/KivoImage';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { PassEditor } from './PassEditor';

interface PassAvatarControlProps {
  /**
   * Null, undefined and an empty string all count as no picture: the emoji shows, and there is no
   * Clear button.
   */
  avatar?: string | null;
  /** Stands in for no picture. */
  emojiId: string;
  /**
   * One of the editor's two picture functions. Each has its own busy state, so two of these
   * controls on a page spin separately.
   */
  change: PassEditor['entityAvatar'];
}

/**
 * Sets the size asked of the image path, the size drawn and the disc around it. Half of it, 36, is
 * the corner radius that makes the disc and the spinner's shade round.
 */
const Size = 72;

/** A round picture that a press replaces. */
export const PassAvatarControl = observer(function PassAvatarControl(props: PassAvatarControlProps) {
  const { avatar, emojiId, change } = props;
  const { gray1Background } = useContext(ThemeContext);
  return (
    <View style={styles.control}>
      <KivoTouchable
        aria-label="Choose a picture"
        onPress={() => void change('pick')}
        style={[styles.disc, gray1Background]}
      >
        {avatar ? (
          <KivoImage
            source={MediaTools.GetUserPassEntityImagePath({ avatar, dimension: Size })}
            size={Size}
            resizeMode="cover"
            circle
          />
        ) : (
          <KivoImage emojiId={emojiId} size={36} />
        )}
        {change.IsBusy ? (
          <SpinnerOverlay borderRadius={Size / 2} style={styles.shade} />
        ) : (
          <PlusIcon size={16} buttonSize={24} style={styles.plus} />
        )}
      </KivoTouchable>
      {avatar ? <TextButton text="Clear" color="red" onPress={() => void change('clear')} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  control: { alignItems: 'center' },
  disc: { width: Size, height: Size, borderRadius: Size / 2, alignItems: 'center', justifyContent: 'center' },
  shade: { backgroundColor: '#0007' },
  plus: { position: 'absolute', right: 0, bottom: 0 },
});
