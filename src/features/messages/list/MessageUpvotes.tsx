/*
 * Shows the upvotes of a message as an arrow, a number in group chats, and a few faces. The ids
 * come from the message and the people from the channel, so an upvoter the channel does not know
 * is counted but has no face. The pill carries one label with the full count, also where the
 * number is not drawn.
 */
import { uniqBy } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MediaTools } from '@/core/tools/MediaTools';
import { StringTools } from '@/core/tools/StringTools';
import type { MessageChannelModel } from '@/models/fans/MessageChannelModel';
import { readAsOne } from '@/platform/input/readingOrder';
import { EmptyLogoIcon } from '@/ui/icons/EmptyLogoIcon';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface MessageUpvotesProps {
  upvoteUserIds: readonly string[];
  channel: MessageChannelModel | null;
  style?: StyleProp<ViewStyle>;
}

const MaxFaces = 5;
const FaceSize = 16;

/** The pill that hangs under a bubble. One logo stands for all upvoters without a picture. */
export const MessageUpvotes = observer(function MessageUpvotes(props: MessageUpvotesProps) {
  const { upvoteUserIds, channel, style } = props;
  const { background, gray0Border, primaryColor } = useContext(ThemeContext);
  const count = upvoteUserIds.length;
  // Without a channel there is nobody to look up, so nothing is drawn even if there are upvotes.
  if (!channel || count === 0) return null;

  // An unknown id turns into an empty array, which `flatMap` drops. The cut to five comes
  // afterwards, so unknown ids take no place from known ones.
  const users = upvoteUserIds.flatMap((id) => channel.usersById[id] ?? []).slice(0, MaxFaces);
  // Those with a picture are told apart by id, while all others share the key null and only the
  // first of them stays. Five people, two with pictures, thus give three faces. Places freed in
  // this way are not filled with later upvoters.
  const faces = uniqBy(users, ({ id, avatarKey }) => (avatarKey ? id : null));
  return (
    <View
      {...readAsOne}
      role="img"
      aria-label={`${count} ${StringTools.Pluralize({ count, label: 'upvote' })}`}
      style={[styles.pill, background, gray0Border, style]}
    >
      <Icon name="angleUp" size={12} fill={primaryColor} />
      {channel.isGroup && (
        <KivoText type="timestamp" color="primary" bold>
          {count}
        </KivoText>
      )}
      <View style={styles.faces}>
        {faces.map(({ id, avatarKey }) => {
          const source = MediaTools.GetUserAvatarPath({ id, avatarKey, dimension: FaceSize });
          return source ? (
            <KivoImage key={id} source={source} size={FaceSize} circle />
          ) : (
            <EmptyLogoIcon key={id} size={FaceSize} />
          );
        })}
      </View>
    </View>
  );
});

/**
 * With a height of 28 and 20 of it below the column, the pill covers the lowest 8 points. It takes
 * no pointer events, so a press there reaches the bubble.
 */
const styles = StyleSheet.create({
  pill: {
    ...StyleConstants.Row,
    position: 'absolute',
    bottom: -20,
    height: 28,
    minWidth: 48,
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 7,
    borderWidth: 1,
    borderRadius: 14,
    pointerEvents: 'none',
  },
  faces: { flexDirection: 'row', gap: 2 },
});
