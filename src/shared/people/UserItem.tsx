import { upperFirst } from 'es-toolkit';
import { observer } from 'mobx-react';
import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { UserRecord } from '@/api/records/users';
import type { IconName } from '@/constants/IconName';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { TimeValue } from '@/core/tools/MomentTools';
import { Navigation } from '@/navigation/Navigation';
import { DotBadge } from '@/ui/badges/DotBadge';
import { noteSceneChange } from '@/ui/buttons/doubleTap';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { EmblemDisplay } from './EmblemDisplay';

/** A round button at the end of a user's row. */
export interface UserItemOption {
  /** What it does with the user, in a word: screen readers say it with their name. */
  value: string;
  icon: IconName;
  secondary?: boolean;
}

export interface UserItemChoice {
  value: string;
  user: UserRecord;
}

interface UserItemProps {
  user: UserRecord & { rank?: number | null; timestamp?: TimeValue | null };
  size?: 'md' | 'sm' | 'xs';
  /** In place of opening the profile. */
  onPress?: (user: UserRecord) => unknown;
  options?: readonly UserItemOption[];
  onConfirm?: (choice: UserItemChoice) => unknown;
  isSelected?: boolean;
  isUnread?: boolean;
  isPadded?: boolean;
  rankDetail?: string;
  actionText?: string;
  itemAvatar?: string | null;
  /** Off, the signed-in user's own row looks like any other. */
  highlightEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const { Row, ScreenPadding } = StyleConstants;

const sizes = {
  md: { height: 54, avatar: 40, gap: ScreenPadding, type: 'bigBody' },
  sm: { height: 40, avatar: 32, gap: 12, type: 'bigBody' },
  xs: { height: 36, avatar: 24, gap: 6, type: 'default' },
} as const;

/** Neighbours must not reach over each other. */
const OptionHitSlop = { top: 8, bottom: 8, left: 4, right: 4 };

/** A member's row in any list. */
export const UserItem = observer(function UserItem(props: UserItemProps) {
  const { user, size = 'md', onPress, options, onConfirm, isSelected, isUnread, isPadded } = props;
  const { rankDetail, actionText, itemAvatar, highlightEnabled = true, style, children } = props;
  const theme = useContext(ThemeContext);
  const { height, avatar, gap, type } = sizes[size];
  const isHighlighted = highlightEnabled && user.id === AuthStore.UserId;
  return (
    <KivoTouchable
      hitSlop={null}
      aria-selected={isSelected}
      onPress={() => (onPress ? onPress(user) : Navigation.User.Push({ userName: user.userName }))}
      style={[Row, { height }, isPadded && styles.padded, isHighlighted && theme.primary33Background, style]}
    >
      {rankDetail ? (
        <KivoText type="fine" color="primary" style={styles.rankDetail}>
          {rankDetail}
        </KivoText>
      ) : null}
      {user.rank ? (
        <KivoText type="heading4" color="primary" bold disableFontSizeScaling style={styles.rank}>
          {user.rank}
        </KivoText>
      ) : null}
      <UserAvatar user={user} size={avatar} style={{ marginRight: gap }} />
      <View style={styles.nameBlock}>
        <KivoText type={type} color={isSelected ? 'primary' : 'default'} bold style={styles.name}>
          {user.userName}
        </KivoText>
        <EmblemDisplay emblemIds={user.emblemIds} />
        {actionText ? <KivoText type="bigBody">{actionText}</KivoText> : null}
        {itemAvatar ? <KivoImage source={itemAvatar} size={22} /> : null}
        {user.timestamp ? <Timestamp timestamp={user.timestamp} shorthand /> : null}
      </View>
      {children}
      {options?.map(({ value, icon, secondary }) => (
        <TouchableIcon
          key={value}
          name={icon}
          size={16}
          fill={secondary ? undefined : theme.textOnPrimaryColor}
          aria-label={`${upperFirst(value)} ${user.userName}`}
          hitSlop={OptionHitSlop}
          onPress={() => {
            noteSceneChange();
            return onConfirm?.({ value, user });
          }}
          style={[styles.option, secondary ? theme.itemBackground : theme.primaryBackground]}
        />
      ))}
      {isUnread && <DotBadge style={[styles.unread, { top: height / 2 - 4 }]} />}
      {isSelected && <Icon name="checkmark" size={18} fill={theme.primaryColor} style={styles.checkmark} />}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  padded: { paddingHorizontal: ScreenPadding },
  rankDetail: { position: 'absolute', left: 16, top: 5 },
  rank: { minWidth: 24, marginRight: 8 },
  nameBlock: { ...Row, flex: 1, gap: 5 },
  name: { flexShrink: 1 },
  option: { width: 32, height: 32, borderRadius: 16, marginLeft: 8 },
  unread: { left: 4 },
  checkmark: { marginLeft: 8 },
});
