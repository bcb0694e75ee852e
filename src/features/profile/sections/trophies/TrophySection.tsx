/*
 * Frames a row of trophies with a titled header that carries the total.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StringTools } from '@/core/tools/StringTools';
import { UserSectionHeader } from '@/features/profile/sections/UserSectionHeader';

interface TrophySectionProps {
  title: string;
  /** Of all the member's trophies of the kind. */
  count?: number;
  /**
   * Only changes the header's text to "Manage"; `onViewMore` is handed on either way.
   */
  isConfigurable: boolean;
  onViewMore: () => unknown;
  /** The top ten. */
  children: ReactNode;
}

export function TrophySection({
  title,
  count = 0,
  isConfigurable,
  onViewMore,
  children,
}: TrophySectionProps) {
  // The title is also part of the test id, as in `trophies-Lineups`. A missing count reads as 0.
  return (
    <View testID={`trophies-${title}`}>
      <UserSectionHeader
        header={`${title} (${StringTools.AddCommaToInteger(count)})`}
        viewMoreText={isConfigurable ? 'Manage' : null}
        onViewMore={onViewMore}
      />
      {children}
    </View>
  );
}
