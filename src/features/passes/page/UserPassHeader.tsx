/*
 * Draws the head of a pass page: an avatar and label that open the pass's entity when pressed, and
 * a season selector below them when the info lists seasons and the caller gives a handler. It
 * keeps no state of its own: the chosen season comes in as a prop, and a new choice goes out
 * through the handler.
 */
import { StyleSheet, View } from 'react-native';
import type { Season } from '@/api/records/common';
import type { PassInfo } from '@/api/records/passes';
import { openEntityOf } from '@/features/passes/openEntityOf';
import { UserPassEntityAvatar } from '@/shared/cards/UserPassEntityAvatar';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Selector } from '@/ui/inputs/Selector';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

export interface UserPassHeaderProps {
  info: PassInfo;
  season?: Season;
  /** Without it there is no choice of season. */
  onSeasonChange?: (choice: { value: Season }) => void;
}

export function UserPassHeader({ info, season, onSeasonChange }: UserPassHeaderProps) {
  const { entityType, entityId, entity, sport, label } = info;
  // An option's value falls back from value to id to label, so one that has only a label is still
  // selectable by it. Without availableSeasons this is undefined and no selector is drawn.
  const seasons = info.availableSeasons?.map(({ id, value, label }) => ({
    label,
    value: value ?? id ?? label,
  }));
  return (
    <View style={styles.header}>
      <KivoTouchable onPress={() => openEntityOf({ entityType, entityId, sport })} style={styles.entity}>
        <UserPassEntityAvatar entityType={entityType} entity={entity} sport={sport} size={28} />
        <KivoText type="heading3" bold color="primary" centered numberOfLines={null} style={styles.label}>
          {label}
        </KivoText>
      </KivoTouchable>
      {seasons && onSeasonChange && (
        <Selector options={seasons} selectedValue={season} onChange={onSeasonChange} centered />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingHorizontal: StyleConstants.ScreenPadding, gap: 4 },
  entity: { ...StyleConstants.Row, maxWidth: '100%', gap: 8 },
  label: { flexShrink: 1 },
});
