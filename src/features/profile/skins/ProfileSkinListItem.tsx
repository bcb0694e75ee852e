/*
 * Renders a skin as a draggable row with avatar, name, optional flair and an "Active" badge.
 * Pressing it opens a menu, and the chosen value is handed to `onDelete` or `onSetActive`, so the
 * row itself neither sends requests nor changes the skin.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { MediaTools } from '@/core/tools/MediaTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { LabelBadge } from '@/ui/badges/LabelBadge';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { KivoImage } from '@/ui/images/KivoImage';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { DraggableListItem, type DraggableListItemProps } from '@/ui/lists/draggable/DraggableListItem';
import type { FeedItemFields } from '@/ui/lists/feed/FeedItem';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/**
 * The list's feed fields joined with the drag props; whatever the row does not use itself goes on
 * to `DraggableListItem`.
 */
type ProfileSkinListItemProps = FeedItemFields['ProfileSkinListItem'] & DraggableListItemProps;

/** A skin in the list of a person's own. It reports what was chosen for it; the list's owner carries that out. */
export function ProfileSkinListItem({ skin, user, onDelete, onSetActive, ...row }: ProfileSkinListItemProps) {
  const { primaryBackground, red } = useContext(ThemeContext);
  const { skinId, isActive, displayInfo } = skin;

  // The first option works as a toggle: its text depends on `isActive`, but its value is "active"
  // both ways, and the list's owner decides which way to switch.
  const openMenu = async () => {
    const { value } = await ModalStore.Modals.Menu({
      options: [
        {
          value: 'active',
          label: isActive ? 'Remove active skin' : 'Set as active skin',
          description: isActive
            ? 'Reset to show normal profile by default'
            : 'Show skin by default when someone views your profile',
        },
        { value: 'delete', label: 'Delete skin', labelColor: 'red', iconFill: red },
      ],
    });
    // Any other value, such as none at all, matches neither line and changes nothing.
    if (value === 'delete') onDelete?.(skin);
    if (value === 'active') onSetActive?.(skin);
  };

  // `onDragStart` has to follow the spread, or the row's own would win and an entry whose `skinId`
  // is null could be dragged. The avatar's number counts from 1, so index 0 gives "1". An empty
  // name falls through to the user's name and then to a dash.
  return (
    <DraggableListItem {...row} onDragStart={skinId === null ? null : row.onDragStart} onPress={openMenu}>
      <View style={styles.content}>
        <UserAvatar user={user} size={32} emptyInitialOverride={String((row.index ?? 0) + 1)} />
        <KivoText color="primary" bold style={styles.label}>
          {displayInfo?.name || user?.userName || '-'}
        </KivoText>
        {displayInfo?.flairId ? (
          <KivoImage source={MediaTools.GetEmojiPath(displayInfo.flairId, 64)} size={14} />
        ) : null}
        <View style={styles.end}>
          {AppConfig.IsWeb && <TouchableIcon name="cog" size={18} aria-label="Options" onPress={openMenu} />}
          {isActive && (
            <LabelBadge text="Active" type="timestamp" color="onPrimary" background={primaryBackground} />
          )}
        </View>
      </View>
    </DraggableListItem>
  );
}

/**
 * The automatic left margin pushes the cog and the badge to the far end.
 */
const styles = StyleSheet.create({
  content: { ...StyleConstants.Row, flex: 1, gap: 8 },
  label: { flexShrink: 1 },
  end: { ...StyleConstants.Row, marginLeft: 'auto', gap: 12 },
});
