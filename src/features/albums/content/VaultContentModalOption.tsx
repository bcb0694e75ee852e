/*
 * Draws one album as a row with its picture, its name and a checkbox. It keeps no state: the
 * parent says whether it is ticked, and a press anywhere on the row hands back the album.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { AlbumRecord } from '@/api/records/albums';
import { AlbumAvatar } from '@/shared/albums/AlbumAvatar';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface VaultContentModalOptionProps {
  album: AlbumRecord;
  isSelected: boolean;
  /**
   * Called for ticking and unticking alike; the parent works out which it is.
   */
  onChoose: (album: AlbumRecord) => void;
  style?: StyleProp<ViewStyle>;
}

export function VaultContentModalOption({
  album,
  isSelected,
  onChoose,
  style,
}: VaultContentModalOptionProps) {
  // The press handler and the checkbox role sit on the row, and the Checkbox inside just shows the
  // state.
  return (
    <KivoTouchable
      role="checkbox"
      aria-checked={isSelected}
      hitSlop={null}
      onPress={() => onChoose(album)}
      style={[styles.row, style]}
    >
      <AlbumAvatar album={album} size={32} />
      <KivoText bold style={styles.name}>
        {album.name}
      </KivoText>
      <Checkbox isSelected={isSelected} />
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({ row: { ...StyleConstants.Row, height: 44, gap: 12 }, name: { flex: 1 } });
