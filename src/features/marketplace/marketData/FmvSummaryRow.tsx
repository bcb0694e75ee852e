/*
 * Draws one summary figure: its label with optional icons on the left, its value on the right. The
 * value takes one of two forms, a price with its cost per point or plain text that may be a range.
 * The explanation isn't shown here but handed up through onInfoPress, so the parent decides where
 * it appears.
 */
import { StyleSheet, View } from 'react-native';
import type { FmvSummaryItem } from '@/api/records/marketplace';
import { serverIcon } from '@/constants/IconName';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { InfoIcon } from './InfoIcon';
import { ZibPriceDisplay } from './ZibPriceDisplay';

interface FmvSummaryRowProps extends FmvSummaryItem {
  onInfoPress: (description: string) => void;
}

/**
 * A missing or empty name gives no icon, so the optional icon fields can be passed without a
 * check.
 */
const renderIcon = (name?: string) => (name ? <Icon name={serverIcon(name)} size={10} /> : null);

export function FmvSummaryRow(props: FmvSummaryRowProps) {
  const { header, description, value, secondaryValue, zibPerRating } = props;
  // A zibPerRating selects the price form, which leaves out valueIcon and secondaryValue.
  // Otherwise a value of 100 with a secondaryValue of 200 reads "100 – 200", and without the
  // second the dash goes too.
  return (
    <View style={styles.row}>
      <View style={[styles.group, styles.label]}>
        {renderIcon(props.headerIcon)}
        <KivoText color="secondary" bold style={styles.label}>
          {header}
        </KivoText>
        {renderIcon(props.headerIcon2)}
        {description ? <InfoIcon subject={header} onPress={() => props.onInfoPress(description)} /> : null}
      </View>
      {zibPerRating ? (
        <ZibPriceDisplay amount={value} zibPerRating={zibPerRating} iconSize={10} />
      ) : (
        <View style={styles.group}>
          {renderIcon(props.valueIcon)}
          <KivoText bold>{value}</KivoText>
          {secondaryValue ? (
            <>
              <KivoText color="secondary">–</KivoText>
              <KivoText bold>{secondaryValue}</KivoText>
            </>
          ) : null}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, justifyContent: 'space-between', gap: 8, paddingVertical: 8 },
  group: { ...StyleConstants.Row, gap: 5 },
  label: { flexShrink: 1 },
});
