/*
 * Shows a member's badges as a grid under a header with their count, and opens the badge modal
 * from a press anywhere on it. The same modal serves visitors and the owner, told apart by
 * isConfigurable.
 */
import { compact } from 'es-toolkit';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import type { SectionProps } from '@/features/profile/sections/SectionProps';
import { UserSectionHeader } from '@/features/profile/sections/UserSectionHeader';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { readAsOne } from '@/platform/input/readingOrder';
import { UserBadge } from '@/shared/badges/UserBadge';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { StyleConstants } from '@/ui/theme/StyleConstants';

const { ScreenPadding } = StyleConstants;

/** The badges that a member has chosen to show, in rows of six. Up to five are a little larger. */
export const UserBadgeSection = observer(function UserBadgeSection({ user, isConfigurable }: SectionProps) {
  const { badges, numBadges } = user;
  // Hidden for the owner too when no badge is on show. The count in the header is numBadges, which
  // is not taken from the length of the list.
  if (!badges?.length || !numBadges) return null;
  // For a window of 390 and a padding of 15, six badges get 360 / 6 = 60 each and are drawn at 52,
  // while five get 72 and are drawn at 64.
  const tileWidth = Math.floor((WindowStore.Width - 2 * ScreenPadding) / (badges.length > 5 ? 6 : 5));
  // Shared by the whole area and the header's button. Visitors pass a null text there, which
  // leaves the button its default.
  const open = () => void ModalStore.Modals.UserBadges({ user, isConfigurable });
  return (
    <KivoTouchable hitSlop={null} onPress={open}>
      <UserSectionHeader
        header={`Badges (${numBadges})`}
        viewMoreText={isConfigurable ? 'Manage' : null}
        onViewMore={open}
      />
      <View style={styles.grid}>
        {badges.map((badge) => (
          <View
            key={badge.id}
            {...readAsOne}
            role="img"
            aria-label={compact([badge.label, badge.detail]).join(' ')}
          >
            <UserBadge badge={badge} size={tileWidth - 8} style={styles.badge} />
          </View>
        ))}
      </View>
    </KivoTouchable>
  );
});

/**
 * The margins of 4 make up the 8 taken off the tile width, so a full row fits exactly or with a
 * little to spare.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8, paddingHorizontal: ScreenPadding },
  badge: { marginHorizontal: 4 },
});
