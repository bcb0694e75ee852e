/*
 * Draws the row of controls from the page's observable state and sends what the user does back to
 * it. A chosen season goes to the page, which the rest of the screen follows. The favourite button
 * reports a follow and its undoing to the page's bell, and the bell's state in turn decides how
 * the notification button stands, so the two buttons are linked through the page and not directly.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { ActivityEntities, FollowTypes } from '@/constants/SharedConstants';
import { type EntityPage, seasonOf } from '@/features/entities/EntityPage';
import { NotificationButton } from '@/shared/entities/NotificationButton';
import { EntityFavoriteButton } from '@/shared/favorites/EntityFavoriteButton';
import { Selector } from '@/ui/inputs/Selector';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { UserPassButton } from './UserPassButton';

interface EntityControlsProps {
  page: EntityPage;
  /** Heads the notification settings. */
  label?: string;
}

/** The first row of a page: its season, and the user's pass, favourite and bell. */
export const EntityControls = observer(function EntityControls({ page, label }: EntityControlsProps) {
  const { entity, entityType, seasonInfo, selectedSeason, userPassInfo } = page;
  // The row takes no space until a record is held. Below this line the id, sport and avatar can be
  // read without checks.
  if (!entity) return null;
  const options = seasonInfo.map((option) => ({ value: seasonOf(option) ?? '', label: option.label }));
  // Spread into the pass, favourite and notification buttons, so that they stand for the same
  // entity. The season goes to the pass button alone.
  const subject = { entityId: entity.id, sport: entity.sport };
  return (
    <View style={styles.row}>
      {seasonInfo.length > 0 ? (
        <Selector
          options={options}
          selectedValue={selectedSeason}
          onChange={page.chooseSeason}
          wheel
          asButton
        />
      ) : (
        <KivoText color="secondary" bold style={styles.noSeasons}>
          No seasons
        </KivoText>
      )}
      {userPassInfo && (
        <UserPassButton
          {...subject}
          entityType={entityType}
          season={selectedSeason}
          hasPass={userPassInfo.hasPass}
        />
      )}
      <EntityFavoriteButton
        {...subject}
        followType={entityType === ActivityEntities.Team ? FollowTypes.Team : FollowTypes.Player}
        avatar={entity.avatar}
        type="secondary"
        flexed
        showConfirmation
        onFollow={page.bell.onFollow}
        onFollowUndone={page.bell.onFollowUndone}
        style={styles.button}
      />
      <NotificationButton
        {...subject}
        entityType={entityType}
        label={label}
        isEnabled={page.bell.IsOn}
        flexed
        style={styles.button}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, gap: 4 },
  noSeasons: { marginRight: 8 },
  button: { flex: 1 },
});
