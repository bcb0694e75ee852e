/*
 * Builds the rows of the pass menu: first those for the owner or for other users, then the ones
 * both share. Rows whose condition fails are left as falsy entries and removed at the end.
 */
import { compact } from 'es-toolkit';
import type { UserPassRecord } from '@/api/records/passes';
import type { MenuOption } from '@/ui/menus/MenuOption';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** What the menu leaves to its opener. */
export type PassChoice = 'removefeatured' | 'manage' | 'member' | 'share';

export type PassMenuValue = PassChoice | 'offerfull' | 'offer' | 'marketplace' | 'leaderboard';

export function passMenuOf(
  { canOffer, canOfferFull }: UserPassRecord,
  isOwn: boolean,
  hasRemoveOption = false,
) {
  // Allows false and undefined so that a row can be written as a condition followed by its option.
  type Rows = (MenuOption<PassMenuValue> | false | undefined)[];
  const own: Rows = [
    hasRemoveOption && {
      value: 'removefeatured',
      label: 'Remove featured card',
      icon: 'close',
      labelColor: 'primary',
      iconFill: ThemeStore.Colors.Primary,
    },
    { value: 'manage', label: 'Manage card', icon: 'cog' },
  ];
  // The section must end after the last offer row that is present: 'offerfull' closes it only if
  // 'offer' does not follow.
  const foreign: Rows = [
    canOfferFull && {
      value: 'offerfull',
      label: 'Offer for rating',
      icon: 'kivo',
      isLastOfSection: !canOffer,
    },
    canOffer && { value: 'offer', label: 'Offer for serial', icon: 'hashtag', isLastOfSection: true },
    { value: 'member', label: 'View member', icon: 'user' },
  ];
  const common: Rows = [
    { value: 'marketplace', label: 'Marketplace', icon: 'bank' },
    { value: 'leaderboard', label: 'Leaderboard', icon: 'barChart', isLastOfSection: true },
    { value: 'share', label: 'Share', icon: 'share' },
  ];
  // The order here is the order on screen. A foreign pass with both offers gives six rows, with
  // neither four.
  return compact([...(isOwn ? own : foreign), ...common]);
}
