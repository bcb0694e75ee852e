/*
 * Shows a user's picture, or an initial or mark in its place. getSource settles on a path from the
 * props and the user record; without a path the icon is drawn at once, and with one it waits as
 * the fallback of KivoImage. A selected avatar has a ring in each of these forms.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { UserRecord } from '@/api/records/users';
import { firstSign } from '@/core/tools/firstSign';
import { MediaTools } from '@/core/tools/MediaTools';
import { EmptyLogoIcon } from '@/ui/icons/EmptyLogoIcon';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { KivoImage } from './KivoImage';

interface UserAvatarProps {
  user?: Partial<Pick<UserRecord, 'id' | 'userName' | 'avatarKey' | 'entityAvatar'>> | null;
  // Each of these replaces the field of `user`.
  avatarKey?: string | null;
  entityAvatar?: string | null;
  userId?: string | null;
  userName?: string | null;
  size?: number;
  isSelected?: boolean;
  /** In place of the user's initial. */
  emptyInitialOverride?: string | null;
  style?: StyleProp<ViewStyle>;
}

/** The picture of the user's pass, the uploaded avatar, the initial or Kivo's mark: the first that there is. */
export const UserAvatar = memo(function UserAvatar(props: UserAvatarProps) {
  const { user, size = 20, isSelected, emptyInitialOverride, style } = props;
  const { primaryBorder } = useContext(ThemeContext);
  const ring = isSelected && [styles.ring, primaryBorder];
  const source = getSource(props, size);
  // With neither an override nor a name the initial comes out empty, and EmptyLogoIcon then draws
  // its mark.
  const initial = emptyInitialOverride || firstSign(props.userName ?? user?.userName ?? '');
  if (!source) return <EmptyLogoIcon size={size} abbr={initial} style={[style, ring]} />;
  // Leaves out the caller's style, since the View around it carries that already and a margin
  // would count twice.
  const fallback = <EmptyLogoIcon size={size} abbr={initial} style={ring} />;
  return (
    <View style={style}>
      <KivoImage source={source} size={size} circle fallback={fallback} style={ring} />
    </View>
  );
});

/**
 * A pass picture needs no user id, so it is tried first. The uploaded avatar does need one: id 9
 * with key a1 leads to 9_a1.webp, while a key without an id gives null and so the initial.
 */
function getSource({ user, ...props }: UserAvatarProps, dimension: number) {
  const entityAvatar = props.entityAvatar ?? user?.entityAvatar;
  if (entityAvatar) return MediaTools.GetUserPassEntityImagePath({ avatar: entityAvatar, dimension });
  const id = props.userId ?? user?.id;
  return id
    ? MediaTools.GetUserAvatarPath({ id, avatarKey: props.avatarKey ?? user?.avatarKey, dimension })
    : null;
}

const styles = StyleSheet.create({ ring: { borderWidth: 1 } });
