/*
 * Lets the user choose which tier of sales the figures rest on, with an optional explanation of
 * the active one. The choice itself is not kept here: a press goes out through onTierChange and
 * comes back as activeTier in new data. The one local state is whether the tip is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FmvData } from '@/api/records/marketplace';
import { Spinner } from '@/ui/feedback/Spinner';
import { Tip } from '@/ui/feedback/Tip';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { InfoIcon } from './InfoIcon';

interface FmvTierPickerProps extends Pick<FmvData, 'tierPicker'> {
  onTierChange: (tier: string) => void;
  isLoading?: boolean;
}

/** How like the card those are that it is compared with. */
export function FmvTierPicker({ tierPicker, onTierChange, isLoading }: FmvTierPickerProps) {
  // Kept apart from the message, so an open tip follows the active tier's text and vanishes while
  // there is none.
  const [showTip, setShowTip] = useState(false);
  if (!tierPicker?.options?.length) return null;
  const { options, activeTier, activeTierDescription: message } = tierPicker;
  // A tier whose saleCount is 0 or missing stays visible but can't be chosen. The tip hangs at
  // 100% of the picker's height, below the pills, and takes no room in the row.
  return (
    <View style={styles.picker}>
      <PillToggle
        options={options.map(({ key, label, saleCount }) => ({ id: key, label, isDisabled: !saleCount }))}
        value={activeTier}
        onChange={onTierChange}
        isScrollable={false}
        ignoreFirstButtonStyles
      />
      {message ? <InfoIcon subject="this comparison" onPress={() => setShowTip(!showTip)} /> : null}
      {isLoading && <Spinner style={styles.spinner} />}
      {showTip && message ? (
        <View style={styles.tip}>
          <Tip toast={{ message }} onGotIt={() => setShowTip(false)} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { ...StyleConstants.Row, flexGrow: 1, gap: 8 },
  // Without a place of its own, so that nothing moves to another line while it is there.
  spinner: { position: 'absolute', right: 0 },
  tip: { position: 'absolute', top: '100%', left: 0, right: 0, marginTop: 8 },
});
