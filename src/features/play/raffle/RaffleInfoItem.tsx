/*
 * Lays out one raffle figure with its label beneath. The outer component sets the frame, and the
 * type of the figure decides what is drawn inside it: a countdown, a count out of a total, or a
 * plain value with an icon.
 */
import { StyleSheet, View } from 'react-native';
import type { RaffleFigure } from '@/api/records/cards';
import type { IconName } from '@/constants/IconName';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { RaffleCountdown } from './RaffleCountdown';

interface RaffleInfoItemProps extends RaffleFigure {
  /** Before a plain value. */
  icon?: IconName | null;
}

/** One figure of a raffle over its label: the price, the time left, the entries. */
export function RaffleInfoItem(props: RaffleInfoItemProps) {
  return (
    <View style={styles.item}>
      <View style={StyleConstants.Row}>
        <Figure {...props} />
      </View>
      <KivoText type="timestamp" color="secondary" bold>
        {props.label}
      </KivoText>
    </View>
  );
}

/**
 * Unknown types, such as the entry half's "own", fall through to the plain value at the end.
 */
function Figure({ type, value, secondaryLabel, denominator, isThrottled, icon }: RaffleInfoItemProps) {
  // Here the value is the moment the raffle ends, and the secondary label is what stands there
  // afterwards.
  if (type === 'expiration') return <RaffleCountdown endsAt={value} endLabel={secondaryLabel} />;
  // Shown as "12/100", where just the first number rotates. A missing count reads as 0.
  if (type === 'entries') {
    return (
      <>
        <RotatingText text={String(value ?? 0)} isThrottled={isThrottled} type="header" bold />
        <KivoText type="header" bold>
          /{denominator}
        </KivoText>
      </>
    );
  }
  // A price has a fixed icon, whatever was passed. Other figures show theirs, or none.
  const name = type === 'currency' ? 'virtualCurrency' : icon;
  return (
    <>
      {name && <Icon name={name} size={12} style={styles.icon} />}
      <KivoText type="header" bold>
        {value}
      </KivoText>
    </>
  );
}

const styles = StyleSheet.create({ item: { alignItems: 'center' }, icon: { marginRight: 4 } });
