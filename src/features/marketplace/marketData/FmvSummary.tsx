/*
 * Lists the summary figures of the market data, one row each, and shows a row's explanation as a
 * tip laid over them. The rows report a press with their description, which is kept here, so one
 * tip at a time is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FmvData } from '@/api/records/marketplace';
import { Tip } from '@/ui/feedback/Tip';
import { KivoText } from '@/ui/text/KivoText';
import { FmvSummaryRow } from './FmvSummaryRow';

export function FmvSummary({ summaryInfo }: Pick<FmvData, 'summaryInfo'>) {
  // The message doubles as the open flag: null means closed, and pressing another row's icon
  // replaces the text.
  const [tipMessage, setTipMessage] = useState<string | null>(null);
  if (!summaryInfo?.length) {
    return (
      <KivoText color="secondary" numberOfLines={null} style={styles.none}>
        Not enough sales data to estimate fair market value.
      </KivoText>
    );
  }
  // Header and icon together form the key, so that pair has to be unique within the list.
  return (
    <View style={styles.summary}>
      {summaryInfo.map((item) => (
        <FmvSummaryRow key={`${item.header}-${item.headerIcon}`} {...item} onInfoPress={setTipMessage} />
      ))}
      {tipMessage ? (
        <View style={styles.tip}>
          <Tip toast={{ message: tipMessage }} onGotIt={() => setTipMessage(null)} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  none: { paddingVertical: 8 },
  // A tip may reach over the charts.
  summary: { zIndex: 1 },
  tip: { position: 'absolute', top: 0, left: 0, right: 0 },
});
