/*
 * Fits a card to the trait panel: its entity type decides between the full and the compact form,
 * and the unit setting for its sport decides which of its two labels the strip shows.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { UnmintedCard } from '@/api/records/cards';
import { ActivityEntities } from '@/constants/SharedConstants';
import { StatsStore } from '@/core/stores/StatsStore';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { TraitPanel } from './TraitPanel';

interface EntityCardTraitAreaDisplayProps {
  card: UnmintedCard;
  /** While the card's picture is taken. */
  showBranding?: boolean;
}

/** Their bodies need the room. */
const CompactEntityTypes: readonly ActivityEntities[] = [ActivityEntities.PlayerBoxScore];

export const EntityCardTraitAreaDisplay = observer(function EntityCardTraitAreaDisplay({
  card,
  showBranding,
}: EntityCardTraitAreaDisplayProps) {
  const isCompact = CompactEntityTypes.includes(card.entityType);
  const { label, metricLabel } = card.attributionInfo;
  // The metric label wins only if the card has one and the store reports metric for the sport. An
  // empty or absent `label` leaves the strip out all the same, and so does the compact form.
  const inUserUnits = metricLabel && StatsStore.GetIsMetricForSport(card.sport) ? metricLabel : label;
  return (
    <TraitPanel card={card} isCompact={isCompact} label={label && !isCompact ? inUserUnits : undefined}>
      {showBranding && <ScreenshotBranding type="ultraFine" color="white" style={styles.branding} />}
    </TraitPanel>
  );
});

const styles = StyleSheet.create({ branding: { position: 'absolute', top: 4, left: 10 } });
