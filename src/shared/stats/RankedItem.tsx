import { memo, type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { RankToColor } from '@/constants/ProfileDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface RankedItemProps {
  /** Shown as it is: a number, or a text such as "T2". */
  rank?: number | string | null;
  /** The place as a number, where `rank` is a text. */
  rankValue?: number | null;
  rankDetail?: string | null;
  isSelf?: boolean;
  hidePodiumDisplay?: boolean;
  onPress?: () => unknown;
  rankStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The places that have a trophy. */
export const isOnPodium = (rank: RankedItemProps['rank']) => [1, 2, 3].includes(Number(rank));

/** A row of a leaderboard: its place, then whatever holds it. */
export const RankedItem = memo(function RankedItem(props: RankedItemProps) {
  const { rank, rankValue, rankDetail, isSelf, hidePodiumDisplay, onPress, style, children } = props;
  const { primary33Background } = useContext(ThemeContext);
  const place = rankValue ?? rank;
  const isPodium = !hidePodiumDisplay && isOnPodium(place);
  return (
    <KivoTouchable
      onPress={onPress}
      hitSlop={null}
      style={[styles.row, isPodium && styles.podium, isSelf && primary33Background, style]}
    >
      {isPodium && <Icon name="trophy" fill={RankToColor[Number(place)]} style={styles.trophy} />}
      {rankDetail ? (
        <KivoText type="fine" color="primary" bold uppercase style={styles.detail}>
          {rankDetail}
        </KivoText>
      ) : null}
      <KivoText
        type={isPodium && !rankValue ? 'heading2' : 'heading4'}
        color="primary"
        bold
        disableFontSizeScaling
        style={[
          styles.rank,
          isPodium ? styles.podiumRank : Boolean(rankDetail) && styles.underDetail,
          props.rankStyle,
        ]}
      >
        {rank}
      </KivoText>
      {children}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, height: 40, paddingHorizontal: StyleConstants.ScreenPadding },
  podium: { height: 64 },
  trophy: { marginRight: 8 },
  detail: { position: 'absolute', left: StyleConstants.ScreenPadding, top: 5 },
  rank: { minWidth: 36, marginRight: 6 },
  podiumRank: { minWidth: 20 },
  underDetail: { marginTop: 12 },
});
