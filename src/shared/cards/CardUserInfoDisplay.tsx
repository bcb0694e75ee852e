/*
 * Shows the avatar and the name of a card's owner as one link, which opens that user by user name.
 * Beneath the name stands a given label or, failing that, the time at which the card was created.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Timestamp as Time } from '@/api/records/common';
import type { UserRecord } from '@/api/records/users';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';

export interface CardUserInfoDisplayProps {
  card: { user?: UserRecord; createdAt?: Time };
  /** The owner, for a record that names none. */
  user?: UserRecord | null;
  /** In place of the card's age. */
  userLabel?: string | null;
  hideTimestamp?: boolean;
}

/** Whose card it is, under the card. */
export const CardUserInfoDisplay = memo(function CardUserInfoDisplay(props: CardUserInfoDisplayProps) {
  // An empty label counts as none, so the time shows in its place. `hideTimestamp` matters only
  // when there is no label.
  const { card, userLabel, hideTimestamp } = props;
  // The user on the card wins, and the prop fills in only for null or undefined. A card of theo's
  // shown with `user` set to ines names and opens theo.
  const owner = card.user ?? props.user;
  // Without an owner the label and the time are left out too.
  if (!owner) return null;
  return (
    <KivoTouchable
      role="link"
      hitSlop={null}
      style={styles.block}
      onPress={() => void Navigation.User.Push({ userName: owner.userName })}
    >
      <View style={styles.owner}>
        <UserAvatar user={owner} size={16} />
        <KivoText type="timestamp" bold style={styles.name}>
          {owner.userName}
        </KivoText>
      </View>
      {userLabel ? (
        <KivoText type="fine" color="secondary">
          {userLabel}
        </KivoText>
      ) : (
        !hideTimestamp && <Timestamp timestamp={card.createdAt} type="fine" />
      )}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  block: { alignSelf: 'stretch', alignItems: 'center', paddingTop: 6, gap: 1 },
  owner: { ...StyleConstants.Row, maxWidth: '100%', gap: 4 },
  name: { flexShrink: 1 },
});
