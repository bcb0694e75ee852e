/*
 * Draws one ranked person: picture, name with emblems, and one or two figures. Two decisions shape
 * the row. Being on the podium allows the name a second line, and only a podium row on a wide
 * enough window also gets the larger text and avatar. The frame, the rank and the press come from
 * `RankedItem`, which is told whether the row is the signed-in user's own.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { LeaderboardUserRecord } from '@/api/records/achievements';
import { AuthStore } from '@/core/accounts/AuthStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { isSameId } from '@/core/tools/isSameId';
import { StringTools } from '@/core/tools/StringTools';
import { Navigation } from '@/navigation/Navigation';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { isOnPodium, RankedItem } from '@/shared/stats/RankedItem';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface LeaderboardUserItemProps {
  user: LeaderboardUserRecord;
  rankDetail?: string;
  /**
   * Turns off the podium look both here and in `RankedItem`, so the two stay in step.
   */
  hidePodiumDisplay?: boolean;
  /** Shows the amount as it comes, not as a whole number. */
  isFloat?: boolean;
  style?: StyleProp<ViewStyle>;
}

const { Row, ScreenPadding } = StyleConstants;

/** A person's row on any leaderboard. */
export const LeaderboardUserItem = observer(function LeaderboardUserItem(props: LeaderboardUserItemProps) {
  const { user, rankDetail, hidePodiumDisplay, isFloat, style } = props;
  const isPodium = !hidePodiumDisplay && isOnPodium(user.rank);
  // The smallest phones have no room for a larger name: it would break within a word.
  const isLarge = isPodium && WindowStore.Width >= 360;
  // On a window 320 wide, a podium row keeps the default text and an avatar of 32, but its name
  // may still take two lines.
  const type = isLarge ? 'heading4' : 'default';
  // An amount of 0 falls through to the score, and with neither the row shows 0.
  const amount = user.amount || user.score || 0;
  // A secondary figure of 0 is left out like a missing one. The explicit `null` matters: a bare 0
  // returned there would be rendered outside a text element, which React Native does not allow.
  return (
    <RankedItem
      rank={user.rank}
      rankDetail={rankDetail}
      hidePodiumDisplay={hidePodiumDisplay}
      isSelf={isSameId(AuthStore.UserId, user.id)}
      onPress={() => Navigation.User.Push({ userName: user.userName })}
      style={style}
    >
      <UserAvatar user={user} size={isLarge ? 48 : 32} style={styles.avatar} />
      <View style={styles.nameBlock}>
        <KivoText type={type} bold numberOfLines={isPodium ? 2 : 1} style={styles.name}>
          {user.userName}
        </KivoText>
        <EmblemDisplay emblemIds={user.emblemIds} />
      </View>
      <View style={styles.figures}>
        <KivoText type={type} bold>
          {isFloat ? StringTools.AddComma(amount) : StringTools.AddCommaToInteger(amount)}
        </KivoText>
        {user.secondaryStat ? (
          <KivoText type={isLarge ? 'timestamp' : 'fine'} color="secondary">
            {StringTools.AddCommaToInteger(user.secondaryStat)}
          </KivoText>
        ) : null}
      </View>
    </RankedItem>
  );
});

/**
 * The name block takes the width left over by the avatar and the figures. Within it only the name
 * is set to shrink, so a long one gives way before the emblems do.
 */
const styles = StyleSheet.create({
  avatar: { marginRight: ScreenPadding },
  nameBlock: { ...Row, flex: 1, gap: 6, marginRight: 6 },
  name: { flexShrink: 1 },
  figures: { alignItems: 'flex-end', marginLeft: ScreenPadding },
});
