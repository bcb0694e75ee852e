/*
 * Draws a linked badge together with its user. The touchable around it takes the press and opens
 * that user's page by user name, while the badge item inside is drawn disabled.
 */
import type { BadgeInfo } from '@/api/records/achievements';
import { Navigation } from '@/navigation/Navigation';
import { UserBadgeItem } from '@/shared/badges/UserBadgeItem';
import type { EmbedProps } from '@/shared/richText/richContentSlots';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';

export function BadgeEmbed({ badgeInfo: { badge, user }, style }: EmbedProps & { badgeInfo: BadgeInfo }) {
  return (
    <KivoTouchable onPress={() => Navigation.User.Push({ userName: user.userName })} style={style}>
      <UserBadgeItem badge={badge} user={user} size={60} isEmbed isDisabled />
    </KivoTouchable>
  );
}
