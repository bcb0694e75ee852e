/*
 * Draws the drawer menu of one pass: a header, the packs and boosters if the pass is the user's
 * own, then the rows from passMenuOf. A chosen row goes through choose, which either opens a modal
 * or screen itself or hands the value to the opener by onConfirm. A bought pack flows through
 * applyPackBoost into the pass, while a booster change leaves by onConfirm as 'boostercard'. The
 * measured content height sizes the Settling block at the end.
 */
import { compact } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { UserPassRecord } from '@/api/records/passes';
import { CardMarketplaceListingTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { MomentTools } from '@/core/tools/MomentTools';
import { openEntityOf } from '@/features/passes/openEntityOf';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { UserPassBoosterCardControl } from '@/shared/cards/boosters/UserPassBoosterCardControl';
import { Settling } from '@/ui/feedback/Settling';
import { Menu } from '@/ui/menus/Menu';
import { MenuRowHeight } from '@/ui/menus/MenuItem';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import { MenuModalHeader } from '@/ui/modals/MenuModalHeader';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { applyPackBoost } from './applyPackBoost';
import { InlinePackControl } from './InlinePackControl';
import { type PassChoice, type PassMenuValue, passMenuOf } from './passMenuOf';

interface UserPassControlModalProps
  extends ModalProps<{ value: PassChoice | 'boostercard'; userPass?: UserPassRecord }> {
  /**
   * applyPackBoost writes a pack's boost into this very object, so whoever else holds it has the
   * change too.
   */
  pass: UserPassRecord;
  /** The pass stands in a featured row that its owner can edit. */
  hasRemoveOption?: boolean;
}

/** The menu of a pass. Its owner also finds packs and boosters for it here. */
export const UserPassControlModal = observer(function UserPassControlModal(props: UserPassControlModalProps) {
  const { pass, hasRemoveOption, onConfirm } = props;
  const { id, sport, season, entityType, entityId, label, serialNumber, createdAt, boosterCardInfo } = pass;
  const { gray0Border } = useContext(ThemeContext);
  // Undefined until onContentSizeChange first reports, and Settling is not drawn before that.
  const [height, setHeight] = useState<number>();
  // While this is false, Settling gets the content height less one MenuRowHeight for each option.
  // Once the content is taller than the large drawer, that fixed height is dropped.
  const isFull = height !== undefined && height > WindowStore.LargeDrawerHeightStyle.height;
  // Two missing ids would be equal, so the Boolean check keeps a pass without an owner from
  // counting as the user's own when nobody is signed in.
  const isOwn = Boolean(pass.userId) && pass.userId === AuthStore.UserId;
  // Packs, boosters and the leaderboard need all four fields, so one missing field gives null and
  // turns all three off. entityId is compared with undefined because an id of 0 would fail a plain
  // truth test.
  const series =
    sport && season && entityType && entityId !== undefined ? { sport, season, entityType, entityId } : null;
  // Either entry may be missing; compact drops it later, so no bullet is left standing beside
  // nothing.
  const minted = [
    serialNumber && `#${serialNumber}`,
    createdAt && MomentTools.GetReadableTimestamp(createdAt),
  ];
  // The number of rows also enters the height for Settling: the owner's menu has four, or five
  // with hasRemoveOption.
  const options = passMenuOf(pass, isOwn, hasRemoveOption);

  function choose(value: PassMenuValue) {
    const { UserPassFull, UserPassSerial } = CardMarketplaceListingTypes;
    switch (value) {
      case 'leaderboard':
        return void (series && ModalStore.Modals.UserPassLeaderboard(series));
      case 'marketplace': {
        // The filter needs both the type and the id of the entity; without them the marketplace
        // opens on sport and season alone.
        const defaultFilter =
          entityType && entityId !== undefined ? { entityType, entityId, label: label ?? '' } : undefined;
        return void Navigation.CardMarketplace.Push({ sport, season, hideHeader: true, defaultFilter });
      }
      case 'offer':
      case 'offerfull': {
        // Both rows open the same modal with type 'offer' and differ in the listing type alone.
        const listingType = value === 'offer' ? UserPassSerial : UserPassFull;
        return void ModalStore.Modals.CreateCardMarketplaceListing({
          listingType,
          cardId: id,
          type: 'offer',
        });
      }
      // The value is narrowed to PassChoice here, which is what the opener accepts. A new
      // PassMenuValue outside PassChoice needs its own case above, or this call no longer
      // type-checks.
      default:
        return onConfirm({ value });
    }
  }

  return (
    <DrawerScrollView
      contentContainerStyle={styles.content}
      onContentSizeChange={(_width, contentHeight) => setHeight(contentHeight)}
    >
      <MenuModalHeader
        header={compact([label, pass.seasonDisplay]).join(' ')}
        subDescription={compact(minted).join(StyleConstants.BulletSpaced)}
        onHeaderPress={() => openEntityOf({ entityType, entityId, sport, season })}
      />
      {isOwn && series && (
        <>
          <InlinePackControl
            {...series}
            source="userpasscontrol"
            onUpdate={({ boostInfo }) => applyPackBoost(pass, boostInfo)}
            style={[styles.section, gray0Border]}
          />
          <UserPassBoosterCardControl
            pass={{ ...series, id, boosterCardInfo }}
            onConfirm={({ userPass }) => onConfirm({ value: 'boostercard', userPass })}
            style={[styles.section, gray0Border]}
          />
        </>
      )}
      <Menu options={options} onConfirm={choose} />
      {/* The packs and boosters load by themselves, and the drawer grows upwards: the rows stay until it is full. */}
      {height !== undefined && (
        <Settling
          after={height}
          style={isFull ? undefined : { height: height - MenuRowHeight * options.length }}
        />
      )}
    </DrawerScrollView>
  );
});

const styles = StyleSheet.create({
  content: { paddingVertical: StyleConstants.VerticalItemPadding, gap: 4 },
  section: { paddingTop: 8, paddingBottom: 12, borderBottomWidth: 1 },
});
