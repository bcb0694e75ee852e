/*
 * Lists the passes that a pack has moved, each with its rarity, name and meter. It is a plain
 * function of `entries`, in the order given, and holds no state. The header is drawn even for an
 * empty list, so a caller that wants no bare title has to leave the component out.
 */
import { StyleSheet, View } from 'react-native';
import type { BoostSummaryEntry } from '@/api/records/cards';
import { UserPassBoostDisplay } from '@/shared/cards/UserPassBoostDisplay';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** Where the passes stand that a pack has moved. */
export function CollectionLevels({ entries }: { entries: readonly BoostSummaryEntry[] }) {
  // The key joins type and id, because an id need not be unique across types: a player 7 and a
  // team 7 would otherwise clash.
  return (
    <>
      <KivoTextHeader style={styles.header}>Collection levels</KivoTextHeader>
      <View style={styles.entries}>
        {entries.map(({ entityType, entityId, displayName, boostInfo }) => (
          <View key={`${entityType}_${entityId}`} style={styles.entry}>
            <View style={[styles.chip, { backgroundColor: boostInfo.rarityColor }]}>
              <KivoText type="label" color="white" bold uppercase style={styles.rarity}>
                {boostInfo.rarityLabel}
              </KivoText>
            </View>
            <KivoText type="bigBody" bold>
              {displayName}
            </KivoText>
            <UserPassBoostDisplay boostInfo={boostInfo} hideEarningDisplay style={styles.meter} />
          </View>
        ))}
      </View>
    </>
  );
}

const { ScreenPadding, BorderRadius } = StyleConstants;

/**
 * Entries wrap onto further rows and stay centred. `maxWidth` keeps a single long name from
 * growing wider than its row.
 */
const styles = StyleSheet.create({
  header: { marginTop: 24, marginHorizontal: ScreenPadding },
  entries: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: ScreenPadding,
    padding: ScreenPadding,
  },
  entry: { alignItems: 'center', gap: 4, maxWidth: '100%' },
  chip: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4 },
  rarity: { fontSize: 11, lineHeight: 14 },
  // The meter is white, as on a pass's art: in the light theme it needs a ground.
  meter: { minWidth: 100, padding: 8, borderRadius: BorderRadius, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
});
