import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { UserRecord } from '@/api/records/users';
import type { IconName } from '@/constants/IconName';
import { standInComponent } from '@/core/standIns';

/** A round button at the end of a user's row. */
export interface UserItemOption {
  value: string;
  icon: IconName;
  secondary?: boolean;
}

export interface UserItemChoice {
  value: string;
  user: UserRecord;
}

interface UserItemProps {
  user: UserRecord;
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
  highlightEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const UserItem = standInComponent<UserItemProps>('UserItem');
