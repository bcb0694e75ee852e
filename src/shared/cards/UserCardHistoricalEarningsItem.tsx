import { round } from 'es-toolkit';
import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PassEarning } from '@/api/records/cards';
import type { PlayerRecord } from '@/api/records/stats';
import { ActivityEntities } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { DotBadge } from '@/ui/badges/DotBadge';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TextButton } from '@/ui/buttons/TextButton';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface EarningsItemProps {
  passEarning: PassEarning;
  /** On what the card has earned. */
  multiplier?: number;
  isSelected?: boolean;
  isBadged?: boolean;
  onCardPress: (passEarning: PassEarning) => unknown;
}

function openPerformances({ performances = [], sport }: PassEarning) {
  if (performances.length === 1)
    return Navigation.PlayerBoxScore.Push({ playerBoxScoreId: performances[0], sport });
  const options = performances.map((entityId, index) => ({
    value: entityId,
    label: `Performance ${index + 1}`,
    hasChevron: true,
    entityParams: { type: ActivityEntities.PlayerBoxScore, sport, entityId },
  }));
  return ModalStore.Modals.Menu({ options, isEntityNavigation: true });
}

/** A card as a small tile, over what it has earned on one day. */
export const UserCardHistoricalEarningsItem = memo(function UserCardHistoricalEarningsItem(
  props: EarningsItemProps,
) {
  const { passEarning, multiplier = 1, isSelected = false, isBadged, onCardPress } = props;
  const { entity, entityType, label, totalEarnings, performances, disabledMessage } = passEarning;
  const { itemBackground, primaryBorder, gray1Border } = useContext(ThemeContext);
  return (
    <View style={styles.item}>
      <KivoTouchable
        hitSlop={null}
        aria-selected={isSelected}
        onPress={() => onCardPress(passEarning)}
        style={[styles.tile, itemBackground, isSelected ? primaryBorder : gray1Border]}
      >
        {entityType === ActivityEntities.Team ? (
          <TeamImage team={entity} size={56} />
        ) : (
          <PlayerImage player={entity as PlayerRecord} size={56} circle />
        )}
        <KivoText type="label" bold centered numberOfLines={2}>
          {label}
        </KivoText>
        {isSelected && <Checkbox isSelected size="sm" style={styles.mark} />}
      </KivoTouchable>
      <View style={styles.amount}>
        <VirtualCurrencyAmountDisplay
          amountDisplay={Math.ceil(round(totalEarnings * multiplier, 6))}
          type="flair"
          size={10}
        />
        {isBadged && <DotBadge style={styles.dot} />}
      </View>
      {performances?.length ? (
        <TextButton
          text={performances.length === 1 ? 'Performance' : 'Performances'}
          size="xs"
          type="label"
          onPress={() => openPerformances(passEarning)}
        />
      ) : null}
      {disabledMessage ? (
        <KivoText type="label" color="red" centered numberOfLines={null}>
          {disabledMessage}
        </KivoText>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  item: { width: 96, alignItems: 'center', gap: 4 },
  tile: {
    alignSelf: 'stretch',
    height: 116,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 4,
    gap: 6,
    borderWidth: 2,
    borderRadius: StyleConstants.BorderRadius,
  },
  mark: { position: 'absolute', top: 4, right: 4 },
  amount: { ...StyleConstants.Row, gap: 4 },
  dot: { position: 'relative', top: 0, right: 0, width: 6, height: 6 },
});
