/*
 * Turns a profile's ordered section types into components. Each type is looked up in a table that
 * names its component, says whether skins have it, and may give a counter that forces a rebuild.
 * Sections that are hidden, or that the selected skin lacks, are left out. React keys decide the
 * rest: they settle whether a section is kept, moved or replaced.
 */
import { observer } from 'mobx-react';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { UserRecord } from '@/api/records/users';
import { UserProfileSectionTypes as Types } from '@/constants/SharedConstants';
import { orderedSections } from '@/core/accounts/orderedSections';
import { ProductStore } from '@/core/stores/ProductStore';
import { UserAboutSection } from './about/UserAboutSection';
import { UserAlbumSection } from './albums/UserAlbumSection';
import { UserCardAlbumSection } from './albums/UserCardAlbumSection';
import { UserBadgeSection } from './badges/UserBadgeSection';
import { UserCardsSection } from './cards/UserCardsSection';
import { UserDraftStatsSection } from './drafts/UserDraftStatsSection';
import { UserFollowingSection } from './favorites/UserFollowingSection';
import type { SectionProps } from './SectionProps';
import { UserStatsSection } from './stats/UserStatsSection';
import { UserBrawlsSection } from './trophies/UserBrawlsSection';
import { UserLeaderboardTrophySection } from './trophies/UserLeaderboardTrophySection';
import { UserPlayerTrophySection } from './trophies/UserPlayerTrophySection';

/**
 * How one type of section is drawn, and when it is left out or rebuilt.
 */
interface SectionKind {
  Section: ComponentType<SectionProps>;
  /** A skin has one of its own. The others tell of the account, and only the main profile shows them. */
  isOnSkins?: boolean;
  /** Raising it builds the section anew. */
  version?: () => number;
}

/**
 * The record must cover the whole enum, so a new section type does not compile until it has an
 * entry here.
 */
const kinds: Readonly<Record<Types, SectionKind>> = {
  [Types.About]: { Section: UserAboutSection, isOnSkins: true },
  [Types.Stats]: { Section: UserStatsSection },
  [Types.Favorites]: { Section: UserFollowingSection, isOnSkins: true },
  [Types.DraftStats]: { Section: UserDraftStatsSection },
  [Types.Cards]: { Section: UserCardsSection, isOnSkins: true },
  [Types.CardAlbums]: {
    Section: UserCardAlbumSection,
    isOnSkins: true,
    // A function, so that the counter is read during the observed render. A plain number would
    // stay at its value from when the module loaded.
    version: () => ProductStore.profileCardAlbumKey,
  },
  [Types.Badges]: { Section: UserBadgeSection },
  [Types.Leaderboard]: { Section: UserLeaderboardTrophySection },
  [Types.Statlines]: { Section: UserPlayerTrophySection },
  [Types.Albums]: { Section: UserAlbumSection, isOnSkins: true, version: () => ProductStore.profileAlbumKey },
  [Types.Brawls]: { Section: UserBrawlsSection },
};

interface UserProfileSectionsProps {
  user: UserRecord;
  selectedSkinId: Id | null;
  /**
   * Types set to true are left out; a missing entry means shown.
   */
  sectionToHidden?: Partial<Record<Types, boolean>>;
  isConfigurable?: boolean;
}

/** The sections of a profile in its owner's order. Each loads for itself, and keeps what it has when it is moved. */
export const UserProfileSections = observer(function UserProfileSections(props: UserProfileSectionsProps) {
  const { user, selectedSkinId, sectionToHidden, isConfigurable = false } = props;
  // The key joins member and skin, as in "7_default" or "7_3", so a change of either remounts the
  // sections. The album section depends on this: it names its saved list after the user once, when
  // it is built.
  return (
    <View key={`${user.id}_${selectedSkinId ?? 'default'}`} style={styles.sections}>
      {orderedSections(user.profileSections).map((type) => {
        const { Section, isOnSkins, version } = kinds[type];
        // With a skin selected, Stats is dropped because it has no isOnSkins, while About stays.
        // With a null skin, sectionToHidden alone decides.
        if (sectionToHidden?.[type] || (selectedSkinId !== null && !isOnSkins)) return null;
        // When a counter goes from 2 to 3, the key's ending changes from "_2" to "_3", and React
        // mounts a fresh section that loads again. Types without a counter keep the same key
        // wherever they stand.
        const key = version ? `${type}_${version()}` : type;
        return <Section key={key} user={user} skinId={selectedSkinId} isConfigurable={isConfigurable} />;
      })}
    </View>
  );
});

const styles = StyleSheet.create({ sections: { gap: 24, marginBottom: 24 } });
