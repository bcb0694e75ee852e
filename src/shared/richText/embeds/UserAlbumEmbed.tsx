/*
 * Draws a linked album as a row: its picture, then the name, the number of items, the impressions
 * and the owner. Card albums and plain albums both come here, and `isCardAlbum` tells them apart
 * for the picture and the icon. A press hands the whole record to `openAlbum`.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AlbumInfo } from '@/api/records/albums';
import { AlbumAvatar } from '@/shared/albums/AlbumAvatar';
import { openAlbum } from '@/shared/albums/openAlbum';
import { UserNameAvatarDisplay } from '@/shared/people/UserNameAvatarDisplay';
import type { EmbedProps } from '@/shared/richText/richContentSlots';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { ImpressionCount } from '@/ui/text/ImpressionCount';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

export function UserAlbumEmbed({ albumInfo, style }: EmbedProps & { albumInfo: AlbumInfo }) {
  // `count` may be missing and is then written as 0. Without a `user` the owner's line is left
  // out.
  const { name, count, impressionCount, isCardAlbum, user } = albumInfo;
  // The icon takes its fill as a plain colour value, so the theme's secondary text colour is read
  // here to match the count beside it.
  const { secondaryTextColor } = useContext(ThemeContext);
  return (
    <KivoTouchable onPress={() => openAlbum(albumInfo)} style={[styles.card, style]}>
      <AlbumAvatar album={albumInfo} size={60} isCardAlbumSection={isCardAlbum} />
      <View style={styles.texts}>
        <KivoText bold>{name}</KivoText>
        <View style={styles.counts}>
          <KivoText type="label" color="secondary">
            {count ?? 0}
          </KivoText>
          <Icon
            name={isCardAlbum ? 'cards' : 'layers'}
            size={10}
            fill={secondaryTextColor}
            style={styles.icon}
          />
          <ImpressionCount type="label" impressionCount={impressionCount} />
        </View>
        {user && <UserNameAvatarDisplay user={user} style={styles.owner} />}
      </View>
    </KivoTouchable>
  );
}

/**
 * `card` is applied before the caller's style, so the frame can override its padding and layout.
 */
const styles = StyleSheet.create({
  card: { ...StyleConstants.ItemPadding, flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  texts: { flex: 1, alignSelf: 'center' },
  counts: { ...StyleConstants.Row, marginTop: 2 },
  icon: { marginLeft: 2, marginRight: 8 },
  owner: { justifyContent: 'flex-start', marginTop: 4 },
});
