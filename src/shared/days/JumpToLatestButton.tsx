import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import type { ListHandle } from '@/ui/lists/listProps';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface JumpToLatestButtonProps {
  list: Pick<ListHandle, 'visibleItemIndices'> | null;
  /** -1 for a day that the strip does not have: that counts as before its start. */
  latestIndex: number;
  onPress: () => void;
}

/** Floats at that end of a strip of days behind which the latest one has gone out of sight. */
export const JumpToLatestButton = observer(function JumpToLatestButton(props: JumpToLatestButtonProps) {
  const { list, latestIndex, onPress } = props;
  const { primaryBackground, textOnPrimaryColor } = useContext(ThemeContext);
  const visible = list?.visibleItemIndices ?? [];
  const [first, last] = [visible[0], visible.at(-1)];
  const isRight = Boolean(last && latestIndex > last);
  const isLeft = Boolean(first && latestIndex < first - 1);
  if (!isRight && !isLeft) return null;
  return (
    <KivoTouchable
      aria-label="Jump to latest"
      onPress={onPress}
      style={[styles.button, primaryBackground, isRight ? styles.right : styles.left]}
    >
      <Icon name={isRight ? 'caretRight' : 'caretLeft'} size={20} fill={textOnPrimaryColor} />
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 6,
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
  },
  left: { left: 8 },
  right: { right: 8 },
});
