/*
 * Draws one line of the karma history: a signed amount, a sentence with its time, and an emoji if
 * the event has one. A press hands the event to openSource, which goes straight to a single source
 * or lets the user choose among several. An event without entities has nothing to open, so its row
 * is disabled.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { KarmaEventRecord } from '@/api/records/achievements';
import { KarmaTypes } from '@/constants/SharedConstants';
import { StringTools } from '@/core/tools/StringTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { describeEvent, sourceOptionsOf } from './karmaEvents';

interface KarmaFeedItemProps {
  item: KarmaEventRecord;
  style?: StyleProp<ViewStyle>;
}

function openSource(item: KarmaEventRecord) {
  // There is one option per entity. The row is disabled when there are none, so options[0] exists
  // in the else branch; a new caller has to keep to that too.
  const options = sourceOptionsOf(item);
  if (options.length > 1) ModalStore.Modals.Menu({ isKarmaEntityNavigation: true, options });
  else
    Navigation.NavigateToKarmaEntity({
      entity: options[0].value,
      isComment: item.type === KarmaTypes.Comment,
    });
}

/** Karma that was gained or lost. A press opens where it came from. */
export const KarmaFeedItem = memo(function KarmaFeedItem({ item, style }: KarmaFeedItemProps) {
  // Since the component is memoised, the row is drawn again when item or style is another
  // reference. A plus is put before gains, so 25 starts with "+"; other amounts get no sign here.
  const { amount, createdAt, additionalInfo } = item;
  return (
    <KivoTouchable
      isDisabled={!additionalInfo?.entities?.length}
      hitSlop={null}
      onPress={() => openSource(item)}
      style={[styles.row, style]}
    >
      <KivoText bold color={amount > 0 ? 'green' : 'red'} style={styles.amount}>
        {(amount > 0 ? '+' : '') + StringTools.GetNumberAbbreviation(amount)}
      </KivoText>
      <KivoText numberOfLines={2} style={styles.description}>
        {describeEvent(item)} <Timestamp timestamp={createdAt} shorthand preText=" " />
      </KivoText>
      {additionalInfo?.emojiId ? <KivoImage emojiId={additionalInfo.emojiId} size={24} /> : null}
    </KivoTouchable>
  );
});

/**
 * The fixed 48 of the amount lets the sentences of all rows start in one column.
 */
const styles = StyleSheet.create({
  row: {
    ...StyleConstants.Row,
    overflow: 'hidden',
    minHeight: 36,
    paddingHorizontal: StyleConstants.ScreenPadding,
    paddingBottom: 8,
  },
  amount: { width: 48 },
  description: { flex: 1, marginLeft: 8 },
});
