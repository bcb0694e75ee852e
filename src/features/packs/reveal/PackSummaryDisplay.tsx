/*
 * Lays out a pack's cards and boosters as small tiles in rows of three, with buttons to share them
 * or to finish. The tiles and their header stand inside the view tied to the screenshot taker,
 * while the collection levels and the buttons stand outside it. Sharing takes the picture first
 * and then hands it to the share service with the pack's id.
 */
import { chunk } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BoostSummaryEntry, MintedPack } from '@/api/records/cards';
import { WindowStore } from '@/core/stores/WindowStore';
import { CompactEntityCardDisplay } from '@/shared/cards/CompactEntityCardDisplay';
import { CapturedView } from '@/shared/sharing/CapturedView';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { useScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareService } from '@/shared/sharing/ShareService';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { CardActionOverlay } from './CardActionOverlay';
import { CollectionLevels } from './CollectionLevels';

interface PackSummaryDisplayProps {
  pack: MintedPack;
  /**
   * Null and an empty list both leave the collection levels out.
   */
  boostInfo: readonly BoostSummaryEntry[] | null;
  onFinish: () => void;
  style?: StyleProp<ViewStyle>;
}

/** All of a pack's cards at once. */
export const PackSummaryDisplay = observer(function PackSummaryDisplay(props: PackSummaryDisplayProps) {
  const { pack, boostInfo, onFinish } = props;
  const { background, gray0Border } = useContext(ThemeContext);
  const taker = useScreenshotTaker();
  // The argument is built before the call, so the share service starts once the picture is there.
  // The sharing itself is not waited for.
  const share = async () => {
    void ShareService.SharePack({ cardPackId: pack.id, screenshotInfo: await taker.Take() });
  };

  // Both kinds end up in one list, so the prefixes keep a card and a booster with the same id
  // apart. Boosters come last here, unlike in the reveal, where they stand before the card at
  // their index, and they get no action overlay.
  const tiles = [
    ...pack.cards.map((card) => (
      <View key={`card_${card.id}`}>
        <CompactEntityCardDisplay card={card} isUltraCompact />
        <CardActionOverlay cardId={card.id} compact />
      </View>
    )),
    ...pack.boosterCards.map((card) => (
      <CompactEntityCardDisplay key={`booster_${card.id}`} card={card} isBooster isUltraCompact />
    )),
  ];
  // Seven tiles make rows of three, three and one. No row from chunk is empty, so its first tile
  // is there to lend the row its key; a pack without tiles gives no rows. The branding is in the
  // header just while the taker reports a screenshot.
  return (
    <View style={[styles.summary, WindowStore.BottomInsetPaddingWithBuffer, props.style]}>
      <ScreenScrollView contentContainerStyle={styles.content}>
        <CapturedView taker={taker} style={[styles.picture, background]}>
          <View style={styles.header}>
            <KivoTextHeader>Pack summary</KivoTextHeader>
            {taker.isScreenshotting && <ScreenshotBranding />}
          </View>
          {chunk(tiles, 3).map((row) => (
            <View key={row[0].key} style={styles.row}>
              {row}
            </View>
          ))}
        </CapturedView>
        {boostInfo?.length ? <CollectionLevels entries={boostInfo} /> : null}
      </ScreenScrollView>
      <View style={[styles.bar, gray0Border]}>
        <PrimaryButton text="Share" icon="share" size="lg" onPress={share} style={styles.button} />
        <PrimaryButton text="Done" size="lg" onPress={onFinish} style={styles.button} />
      </View>
    </View>
  );
});

const { ScreenPadding, Row } = StyleConstants;

/**
 * The centring matters for a last row of one or two tiles. The two buttons share the bar's width
 * equally through their flex.
 */
const styles = StyleSheet.create({
  summary: { flex: 1 },
  content: { paddingTop: 6, paddingBottom: 40 },
  picture: { borderRadius: 8 },
  header: { ...Row, justifyContent: 'space-between', height: 40, paddingHorizontal: ScreenPadding },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12, marginBottom: 10 },
  bar: { ...Row, gap: 12, paddingTop: 12, paddingHorizontal: ScreenPadding, borderTopWidth: 1 },
  button: { flex: 1 },
});
