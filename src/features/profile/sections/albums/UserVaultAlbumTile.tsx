/*
 * Draws an album as a cover with its name and impression count, and opens it on a press. Its width
 * follows from the window, which it observes, so tiles resize with it.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { AlbumRecord } from '@/api/records/albums';
import type { UserRecord } from '@/api/records/users';
import { AppConfig } from '@/core/AppConfig';
import { WindowStore } from '@/core/stores/WindowStore';
import type { AlbumModel } from '@/models/cards/AlbumModel';
import { AlbumAvatar } from '@/shared/albums/AlbumAvatar';
import { openAlbum } from '@/shared/albums/openAlbum';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { ImpressionCount } from '@/ui/text/ImpressionCount';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface UserVaultAlbumTileProps {
  /**
   * Others' albums come as records and one's own as models. The observer redraws the tile when an
   * observable field of a model changes.
   */
  album: AlbumRecord | AlbumModel;
  user: UserRecord;
  isCardAlbumSection?: boolean;
}

export const UserVaultAlbumTile = observer(function UserVaultAlbumTile(props: UserVaultAlbumTileProps) {
  const { album, user, isCardAlbumSection } = props;
  const { id, name } = album;
  // For a window of 390 and a padding of 15, 360 / 2.6 gives 138, and on the web 360 / 3.3 gives
  // 109. The fraction leaves part of a further tile in view. The cover is 8 narrower, 130 here,
  // for the padding of 4 on both sides.
  const width = Math.floor(
    (WindowStore.Width - 2 * StyleConstants.ScreenPadding) / (AppConfig.IsWeb ? 3.3 : 2.6),
  );
  return (
    <KivoTouchable
      hitSlop={null}
      onPress={() => openAlbum({ id, name, user, isCardAlbum: isCardAlbumSection })}
      style={[styles.tile, { width }]}
    >
      <AlbumAvatar album={album} size={width - 8} isCardAlbumSection={isCardAlbumSection} />
      <KivoText type="timestamp" bold centered numberOfLines={2} style={styles.name}>
        {name}
      </KivoText>
      <ImpressionCount impressionCount={album.impressionCount} />
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  tile: { alignItems: 'center', paddingHorizontal: 4, gap: 2 },
  name: { alignSelf: 'stretch', marginTop: 4 },
});
