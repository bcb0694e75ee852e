/*
 * Draws a pass as a header with avatar, names and total, followed by two columns with the labels
 * and values that make up the total. The columns are separate stacks built from the same infos, so
 * a label stands beside its value only because both run in the same order and use the same text
 * style.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PassEarningsBreakdown } from '@/api/records/passes';
import { UserPassEntityAvatar } from '@/shared/cards/UserPassEntityAvatar';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

const AvatarSize = 32;

/** What one pass earned on a day, over the amounts that this is added up from. */
export const UserPassEarningsDayBreakdownItem = memo(function UserPassEarningsDayBreakdownItem(
  props: PassEarningsBreakdown & { style?: StyleProp<ViewStyle> },
) {
  const { userPass, totalEarnings, infos } = props;
  const { entityAvatar, entity, entityType, sport, nickname, label } = userPass;
  // Takes one field from every info: labels 'Base' and 'Bonus' with values 5 and 2 give one column
  // of the two words and one of 5 and 2. A change to the text style here reaches both columns,
  // which keeps their lines level.
  const renderColumn = (field: 'label' | 'value') =>
    infos?.map((info) => (
      <KivoText key={info.id} type="label" color="secondary" bold>
        {info[field]}
      </KivoText>
    ));
  // A nickname takes the first line and moves the label to a smaller second one; if it is missing
  // or empty, the label stands alone.
  return (
    <View style={[styles.item, props.style]}>
      <View style={styles.header}>
        <UserPassEntityAvatar
          entityType={entityType}
          entity={entity}
          sport={sport}
          avatar={entityAvatar}
          size={AvatarSize}
        />
        <View style={styles.names}>
          <KivoText bold>{nickname || label}</KivoText>
          {nickname ? (
            <KivoText type="fine" color="secondary">
              {label}
            </KivoText>
          ) : null}
        </View>
        <VirtualCurrencyAmountDisplay amountDisplay={totalEarnings} type="comment" size={12} />
      </View>
      {infos?.length ? (
        <View style={styles.infos}>
          <View style={styles.labels}>{renderColumn('label')}</View>
          <View style={styles.values}>{renderColumn('value')}</View>
        </View>
      ) : null}
    </View>
  );
});

/**
 * The labels take the free width and both columns align to the end, so each label sits next to its
 * value and the values share a right edge.
 */
const styles = StyleSheet.create({
  item: { paddingVertical: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  header: { ...StyleConstants.Row, gap: 8 },
  names: { flex: 1 },
  infos: { flexDirection: 'row' },
  labels: { flex: 1, alignItems: 'flex-end' },
  values: { minWidth: 56, alignItems: 'flex-end' },
});
