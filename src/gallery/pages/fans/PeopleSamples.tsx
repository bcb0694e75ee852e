/*
 * Lays out rows, balances and icons for people: users in several sizes and states, karma and
 * currency, profile skins, players and entity icons. A few base records are spread with extra
 * fields at the point of use, so each example states just what sets it apart. The one flow of data
 * back is a choice made in a user row, which ends as a toast.
 */
import { StyleSheet, View } from 'react-native';
import type { PlayerRecord } from '@/api/records/stats';
import { AllEmojis } from '@/constants/Emojis';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { ToastStore } from '@/core/stores/ToastStore';
import { ProfileSkinListItem } from '@/features/profile/skins/ProfileSkinListItem';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { EntityIcon } from '@/shared/entities/EntityIcon';
import { PlayerItem } from '@/shared/people/PlayerItem';
import { UserItem, type UserItemChoice } from '@/shared/people/UserItem';
import { UserKarma } from '@/shared/people/UserKarma';
import { UserVirtualCurrency } from '@/shared/people/UserVirtualCurrency';

/**
 * Three users cover the cases between them: a short name with an emblem, a short name without one,
 * and a long name with one.
 */
const mara = { id: '1001', userName: 'mara', emblemIds: ['founder'] };
const theo = { id: '1002', userName: 'theo' };
const wordy = { id: '9', userName: 'season_tickets_since_the_old_barn', emblemIds: ['verified'] };
/**
 * Has no jersey, position or injury, so that each `PlayerItem` adds its own. One of them gets
 * jersey 0, a real number that a plain truthiness test would take for a missing one.
 */
const player: PlayerRecord = {
  id: 30101,
  sport: SportTypes.NBA,
  firstName: 'Ilya',
  lastName: 'Okonkwo-Brandt',
};

/**
 * `as const` keeps the values and icon names as literal types instead of widening them to string.
 */
const options = [
  { value: 'accept', icon: 'checkmark' },
  { value: 'decline', icon: 'close', secondary: true },
] as const;
/**
 * Receives the chosen option's value together with the row's user, so accepting the long-named
 * user shows "accept season_tickets_since_the_old_barn".
 */
const tell = ({ value, user }: UserItemChoice) => ToastStore.Info({ message: `${value} ${user.userName}` });

/**
 * The timestamp in the "joined" row is taken at render as now minus 300,000 ms, so it is five
 * minutes old whenever the page is drawn. `UserKarma` also appears with no user at all, next to a
 * positive and a negative delta.
 */
export function PeopleSamples() {
  return (
    <Samples>
      <Section title="UserItem">
        <View style={styles.rows}>
          <UserItem user={mara} isPadded isSelected />
          <UserItem user={{ ...theo, rank: 12 }} rankDetail="Top 1%" isPadded />
          <UserItem user={wordy} options={options} onConfirm={tell} isPadded isUnread />
          <UserItem
            user={{ ...wordy, timestamp: Date.now() - 300_000 }}
            actionText="joined"
            size="sm"
            isPadded
          />
          <UserItem user={theo} size="xs" isPadded />
        </View>
      </Section>
      <Section title="UserKarma, UserVirtualCurrency">
        <UserKarma user={{ ...mara, karma: 1280, karmaDelta: 12 }} />
        <UserKarma user={{ ...theo, karma: 342, karmaDelta: -3 }} />
        <UserKarma />
        <UserVirtualCurrency user={{ ...mara, virtualCurrencyBalance: 24_500 }} />
      </Section>
      <Section title="ProfileSkinListItem">
        <View style={styles.rows}>
          <ProfileSkinListItem id="own" index={0} user={mara} skin={{ skinId: null }} />
          <ProfileSkinListItem
            id="skin"
            index={1}
            user={wordy}
            skin={{
              skinId: 1,
              isActive: true,
              displayInfo: { name: 'Playoff mode', flairId: AllEmojis.Fire },
            }}
          />
        </View>
      </Section>
      <Section title="PlayerItem">
        <View style={styles.rows}>
          <PlayerItem
            player={{ ...player, jersey: 0, position: 'PG', details: [{ text: '24.1 pts, 7.3 ast' }] }}
          />
          <PlayerItem player={{ ...player, injuryStatus: 'Out', injuryBodyPart: 'Ankle' }} />
        </View>
      </Section>
      <Section title="EntityIcon">
        <Sample label="group">
          <EntityIcon entity={ActivityEntities.Group} avatar="nightowls" />
        </Sample>
        <Sample label="player">
          <EntityIcon entity={ActivityEntities.Player} name="I. Okonkwo" />
        </Sample>
        <Sample label="tag">
          <EntityIcon entity={ActivityEntities.Tag} tag={{}} />
        </Sample>
        <Sample label="user">
          <EntityIcon entity={ActivityEntities.User} user={theo} />
        </Sample>
      </Section>
    </Samples>
  );
}

/**
 * The full basis asks for the whole main axis of the parent, and the negative margin lets the rows
 * reach 16 points past it on both sides.
 */
const styles = StyleSheet.create({ rows: { flexGrow: 1, flexBasis: '100%', marginHorizontal: -16 } });
