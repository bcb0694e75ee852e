/*
 * Lays out the favorite button and, for some tags, a notification button beside it. The two are
 * linked by `bell`: following or unfollowing calls its handlers, and the notification button takes
 * its state from `IsOn`.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ActivityEntities } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import type { FollowBell } from '@/shared/entities/FollowBell';
import { NotificationButton } from '@/shared/entities/NotificationButton';
import { TagFavoriteButton } from '@/shared/favorites/TagFavoriteButton';
import type { TagProps } from './TagProps';

interface TagInteractionRowProps extends TagProps {
  bell: FollowBell;
  style?: StyleProp<ViewStyle>;
}

/** A tag has no notifications of its own: its bell opens those of the sport. */
export const TagInteractionRow = observer(function TagInteractionRow(props: TagInteractionRowProps) {
  const { tag, sport, bell, style } = props;
  // The favorite button is drawn for every tag and works on the tag's own id.
  // `hasAssociatedNotification` governs the other button alone, whose label is left undefined for
  // a sport without a display entry.
  return (
    <View style={[styles.row, style]}>
      <TagFavoriteButton
        type="secondary"
        entityId={tag.id}
        sport={sport}
        showConfirmation
        onFollow={bell.onFollow}
        onFollowUndone={bell.onFollowUndone}
      />
      {tag.hasAssociatedNotification ? (
        <NotificationButton
          entityType={ActivityEntities.Sport}
          entityId={1}
          sport={sport}
          label={SportTypeDisplay[sport]?.label}
          isEnabled={bell.IsOn}
        />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 4 } });
