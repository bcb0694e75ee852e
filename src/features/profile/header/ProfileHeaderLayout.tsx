import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { UserScreenNameDisplay, type UserScreenNameDisplayProps } from './UserScreenNameDisplay';

interface ProfileHeaderLayoutProps extends UserScreenNameDisplayProps {
  /** The figures under the names. */
  children: ReactNode;
}

/** The head of a profile's column: under the banner, and beside the place over which the avatar floats. */
export const ProfileHeaderLayout = observer(function ProfileHeaderLayout({
  children,
  ...names
}: ProfileHeaderLayoutProps) {
  return (
    <View style={[styles.header, { marginTop: WindowStore.BannerHeight }]}>
      <UserScreenNameDisplay {...names} />
      <View style={styles.figures}>{children}</View>
    </View>
  );
});

const { Row, ScreenPadding, UserScreenAvatarSize } = StyleConstants;

const styles = StyleSheet.create({
  header: {
    gap: 6,
    padding: ScreenPadding,
    paddingTop: 10,
    paddingLeft: ScreenPadding + UserScreenAvatarSize + 12,
  },
  figures: { ...Row, flexWrap: 'wrap', columnGap: 16 },
});
