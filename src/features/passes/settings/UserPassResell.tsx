/*
 * Shows the resell offer of a pass as a block of texts, with a button when reselling is allowed.
 * It keeps no state: texts and permission come from the record, and the press goes to the caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PassInfo } from '@/api/records/passes';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface UserPassResellProps {
  resellInfo: NonNullable<PassInfo['resellInfo']>;
  /**
   * Given to the button as it is, so the button receives the promise.
   */
  onResell: () => Promise<void>;
  style?: StyleProp<ViewStyle>;
}

/** What the server offers for a pass, in its words. */
export function UserPassResell({ resellInfo, onResell, style }: UserPassResellProps) {
  // Without `canResell` just the button goes, and the message still tells how things stand. An
  // empty button text counts as missing because of `||`, and gives "Resell card".
  const { header, detailText, message, canResell, resellButtonText } = resellInfo;
  return (
    <View style={[styles.block, style]}>
      <KivoText type="bigBody" bold>
        {header}
      </KivoText>
      {detailText ? (
        <KivoText type="label" color="secondary" numberOfLines={null}>
          {detailText}
        </KivoText>
      ) : null}
      <KivoText type="bigBody" numberOfLines={null}>
        {message}
      </KivoText>
      {canResell && <TextButton text={resellButtonText || 'Resell card'} onPress={onResell} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'flex-start', paddingHorizontal: StyleConstants.ScreenPadding, gap: 4 },
});
