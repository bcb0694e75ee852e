/*
 * Draws a bell that shows whether notifications are on and opens their settings when pressed. It
 * changes nothing itself: the state comes in through isEnabled, and the owner has to pass a new
 * value for the bell to change.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';
import { TintedPill } from './TintedPill';

interface NotificationButtonProps {
  /**
   * Type and id may be missing, for instance while a page loads; the pill is disabled until both
   * are there.
   */
  entityType?: ActivityEntities;
  entityId?: Id | null;
  sport: SportTypes;
  /** Heads the settings that it opens. */
  label?: string;
  isEnabled?: boolean;
  /** Without its fixed width. */
  flexed?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The bell of a player, a team or a tag. */
export function NotificationButton(props: NotificationButtonProps) {
  const { entityType, entityId, sport, label, isEnabled, flexed, style } = props;
  const open = () => {
    // Repeats the condition of isDisabled, and also narrows both values to what Push is given.
    if (!entityType || !entityId) return;
    Navigation.NotificationEntity.Push({ breakout: entityType, entityId, category: sport, header: label });
  };
  return (
    <View style={style}>
      <TintedPill
        aria-label={isEnabled ? 'Notifications on' : 'Notifications off'}
        name={isEnabled ? 'bellOn' : 'bell'}
        size={isEnabled ? 20 : 18}
        isOn={isEnabled}
        isDisabled={!entityType || !entityId}
        onOpen={open}
        style={!flexed && styles.fixed}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fixed: { width: 50 } });
