/*
 * Draws a pill with the current user's avatar and a sentence such as "You are 3rd with 1,200".
 * Rank and amount come from the parent, the user from `AuthStore`. The pill is placed absolutely
 * and takes no touches, so the rows under it can still be tapped and scrolled.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { StringTools } from '@/core/tools/StringTools';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface KarmaCurrentUserRankProps {
  /**
   * If the rank or the amount is missing or the number 0, the sentence is left out and the avatar
   * stands alone.
   */
  rank?: number | null;
  amount?: number | string | null;
  /** The board's period is over. */
  hasEnded?: boolean;
  /**
   * This concerns the number, not the layout: the amount goes through `AddComma` instead of
   * `AddCommaToInteger`. The pill lies over its parent either way.
   */
  isFloat?: boolean;
  /**
   * Comes last in the style list, so it can override the pill's own place and look.
   */
  style?: StyleProp<ViewStyle>;
}

const { Row, ScreenPadding, BottomShadow3 } = StyleConstants;

/** Where the user stands. It floats over its parent, whose list must leave it room. */
export const KarmaCurrentUserRank = observer(function KarmaCurrentUserRank(props: KarmaCurrentUserRankProps) {
  const { rank, amount, hasEnded, isFloat, style } = props;
  const { background, gray0Border } = useContext(ThemeContext);
  return (
    <View style={[styles.pill, background, gray0Border, style]}>
      <UserAvatar user={AuthStore.Info} size={24} />
      {rank && amount ? (
        <KivoText>
          You {hasEnded ? 'finished' : 'are'}{' '}
          <KivoText bold>{StringTools.GetNumberWithOrdinal(rank)}</KivoText>
          {' with '}
          <KivoText bold>
            {isFloat ? StringTools.AddComma(amount) : StringTools.AddCommaToInteger(amount)}
          </KivoText>
        </KivoText>
      ) : null}
    </View>
  );
});

/**
 * The radius is half the height, which makes the ends round. The pill reaches down to
 * `ScreenPadding` plus 40, so the first row must start below that.
 */
const styles = StyleSheet.create({
  pill: {
    ...Row,
    ...BottomShadow3,
    position: 'absolute',
    top: ScreenPadding,
    zIndex: 10,
    alignSelf: 'center',
    gap: 8,
    height: 40,
    marginHorizontal: ScreenPadding,
    paddingHorizontal: ScreenPadding,
    borderRadius: 20,
    borderWidth: 1,
    pointerEvents: 'none',
  },
});
