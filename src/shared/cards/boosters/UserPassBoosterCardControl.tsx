/*
 * Loads the boosters held for a kind of pass, shows a toggle of rarities and lists the chosen
 * rarity's boosters as tiles. The fetch handler stores the answer and picks the starting rarity;
 * after that the toggle changes only local state. A press on a tile sends the choice to the server
 * and reports the returned pass through onConfirm. The mark on a tile follows the pass in the
 * props, so it moves only when the owner of this control supplies the changed pass.
 */
import { actionBound, observable, observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { BoosterCardInfo, BoosterRarityGroup, BoosterStat, UserPassRecord } from '@/api/records/passes';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers, type FetchMembers } from '@/core/screens/FetchEnabled';
import { ToastStore } from '@/core/stores/ToastStore';
import { isSameId } from '@/core/tools/isSameId';
import { Loaded } from '@/ui/feedback/Loaded';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { UserPassBoosterCardButton } from './UserPassBoosterCardButton';

interface UserPassBoosterCardControlProps {
  /** Without an id, any pass of that kind. */
  pass: Partial<Pick<UserPassRecord, 'id' | 'boosterCardInfo'>> & {
    entityType: ActivityEntities;
    sport: SportTypes;
  };
  /** Whose boosters; the signed-in user's without. */
  userId?: Id;
  /** Only on a "userpass" can one be chosen. */
  displayType?: 'userpass' | 'collectionstats';
  onConfirm?: (changed: { userPass: UserPassRecord }) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Merges with the class of the same name, so the compiler knows the members that the class body
 * does not define, such as Load.
 */
export interface UserPassBoosterCardControl extends FetchMembers {}

/** The booster cards that a person holds for a kind of pass, by rarity. */
@FetchEnabled
@observer
export class UserPassBoosterCardControl extends Component<UserPassBoosterCardControlProps> {
  /**
   * Observed by reference: replacing the whole answer causes a render, a change inside it does
   * not.
   */
  @observableRef private accessor info: BoosterCardInfo | undefined;
  /**
   * Holds a group's key, which is what the toggle reports. It is undefined until the answer
   * arrives.
   */
  @observable private accessor selectedRarity: number | undefined;
  /** One at a time: with two under way, the pass and the server could end on different boosters. */
  @observableRef private accessor sending: BoosterStat | null = null;

  readonly Fetch = {
    Default: () => {
      const { pass, userId, displayType = 'userpass' } = this.props;
      const { id, entityType, sport } = pass;
      return Api.UserPass.GetBoosterCardInfo({ userId, userPassId: id, entityType, sport, displayType });
    },
  };

  readonly HandleFetch: FetchHandlers<UserPassBoosterCardControl> = {
    Default: ({ boosterCardInfo }) => {
      this.info = boosterCardInfo;
      // The pass's rarity may be text, and keys are compared strictly, so "3" has to become 3 to
      // match. A missing rarity gives NaN, which falls through to the first group's key. If no
      // group has the resulting key, no tiles show until a rarity is picked.
      this.selectedRarity =
        Number(this.props.pass.boosterCardInfo?.rarity) || boosterCardInfo?.rarityGroups?.[0]?.key;
    },
  };

  /**
   * Bound, because the toggle receives the method on its own and calls it without the instance.
   */
  @actionBound private selectRarity(key: number) {
    this.selectedRarity = key;
  }

  @actionBound private async toggle({ rarity }: BoosterRarityGroup, stat: BoosterStat) {
    const userPassId = this.props.pass.id;
    // The check and the assignment below both run before the first await, so a second quick press
    // already finds a request under way. A pass without an id has nothing to apply a booster to.
    if (this.sending || !userPassId) return;
    this.sending = stat;
    try {
      const { statBoostKey } = stat;
      const answer = await Api.UserPass.ToggleBoosterCardRarity({ userPassId, rarity, statBoostKey });
      const { success, message, userPass } = answer;
      // A message is shown for a refusal too, only in another style, while onConfirm hears about
      // successes alone. A refusal without a message ends silently.
      if (message) ToastStore[success ? 'Success' : 'Info']({ message });
      if (success) this.props.onConfirm?.({ userPass });
    } catch (error) {
      ToastStore.Error({ error });
    }
    // Code after an await no longer belongs to the action that started it, so this change needs
    // its own. It runs after a failure as well, since the catch does not rethrow; otherwise each
    // later press would be ignored.
    runInAction(() => {
      this.sending = null;
    });
  }

  override render() {
    const { pass, displayType = 'userpass', style } = this.props;
    const { info, sending } = this;
    const load = this.Load();
    // For a player the loading state may show before there is an answer. For other types nothing
    // is drawn until there is one, and a load that ends without an answer draws nothing for
    // either.
    if (!info && (load.HasLoaded || pass.entityType !== ActivityEntities.Player)) return null;
    const groups = info?.rarityGroups ?? [];
    const selectedRarityGroup = groups.find(({ key }) => key === this.selectedRarity);
    // The same stat key can occur under several rarities. With a rarity 3 "ast" booster on the
    // pass, the "ast" tile of another rarity must not be marked, so the pass's booster counts only
    // while its own rarity is shown.
    const applied = isSameId(pass.boosterCardInfo?.rarity, selectedRarityGroup?.rarity)
      ? pass.boosterCardInfo
      : null;
    // Built during this component's own render, where the observer tracks what is read, and not
    // inside the function given to Loaded. The key on the scroll view remounts it for each rarity,
    // so a new list starts at its beginning.
    const content = (
      <>
        {groups.length > 0 && (
          <PillToggle
            type="default"
            isScrollable
            tabs={groups.map(({ key, label }) => ({ id: key, label }))}
            value={this.selectedRarity}
            onChange={this.selectRarity}
          />
        )}
        {selectedRarityGroup?.statBoostKeyInfo ? (
          <HorizontalScrollView key={selectedRarityGroup.key} contentContainerStyle={styles.tiles}>
            {selectedRarityGroup.statBoostKeyInfo.map((stat) => (
              <UserPassBoosterCardButton
                key={stat.statBoostKey}
                stat={stat}
                rarityGroup={selectedRarityGroup}
                isSelected={applied?.statBoostKey === stat.statBoostKey}
                isLoading={sending === stat}
                onPress={
                  displayType === 'userpass' ? () => void this.toggle(selectedRarityGroup, stat) : undefined
                }
              />
            ))}
          </HorizontalScrollView>
        ) : null}
        {info?.message ? (
          <KivoText type="label" color="secondary" numberOfLines={null} style={styles.inset}>
            {info.message}
          </KivoText>
        ) : null}
      </>
    );
    return (
      <View style={style}>
        <Loaded load={load} isInline style={styles.inset}>
          {() => content}
        </Loaded>
      </View>
    );
  }
}

/**
 * The tiles' padding and gap leave room for the badges: 12 above covers the 8 they rise, and 14
 * between tiles covers the 6 that each neighbour's badge sticks out.
 */
const styles = StyleSheet.create({
  inset: { paddingHorizontal: StyleConstants.ScreenPadding },
  tiles: { gap: 14, paddingHorizontal: StyleConstants.ScreenPadding, paddingVertical: 12 },
});
