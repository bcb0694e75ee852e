/*
 * Renders one referred user as a link to their profile, followed by the tasks of that referral
 * with their state and reward. All of it comes from the referral passed in; pressing the user
 * navigates, and the checkboxes are given no handler, so they merely show progress.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ReferralEntry } from '@/api/records/users';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface UserReferralDashboardItemProps {
  referral: ReferralEntry;
  /**
   * Applied after the item's own style, so a caller can override its gap or add margins.
   */
  style?: StyleProp<ViewStyle>;
}

/** Somebody who joined with the user's code, and how far they have come. */
export function UserReferralDashboardItem({ referral, style }: UserReferralDashboardItemProps) {
  // Tasks may be absent, in which case the user stands alone. Their labels serve as React keys and
  // need to differ within one referral.
  const { user, referredAt, tasks } = referral;
  const { primaryColor } = useContext(ThemeContext);
  // Without a user there is neither a name nor a profile to link to, so the entire entry is
  // skipped, tasks included. The check comes after the hook because hooks must run in the same
  // order on each render.
  if (!user) return null;
  return (
    <View style={[styles.item, style]}>
      <KivoTouchable
        role="link"
        onPress={() => Navigation.User.Push({ userName: user.userName })}
        style={styles.row}
      >
        <UserAvatar user={user} size={32} />
        <View style={styles.shrinking}>
          <KivoText bold>{user.userName}</KivoText>
          <Timestamp timestamp={referredAt} type="timestamp" />
        </View>
      </KivoTouchable>
      {tasks?.map(({ label, isCompleted, zib }) => (
        <View key={label} style={[styles.row, styles.task]}>
          <Checkbox size="sm" isSelected={isCompleted} />
          <KivoText numberOfLines={2} style={styles.shrinking}>
            {label}
          </KivoText>
          {zib ? (
            <View style={styles.reward}>
              <Icon name="virtualCurrency" size={14} fill={primaryColor} />
              <KivoText bold color="primary">
                {zib}
              </KivoText>
            </View>
          ) : null}
        </View>
      ))}
    </View>
  );
}

/**
 * The task indent of 40 is the avatar's 32 plus the row's gap of 8, which lines the checkboxes up
 * with the user name. Change the three together. Names and labels may shrink, so long ones don't
 * push the reward out of the row.
 */
const styles = StyleSheet.create({
  item: { gap: 8 },
  row: { ...StyleConstants.Row, gap: 8 },
  shrinking: { flexShrink: 1 },
  task: { marginLeft: 40 },
  reward: { ...StyleConstants.Row, gap: 3 },
});
