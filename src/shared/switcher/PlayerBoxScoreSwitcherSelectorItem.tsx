import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import type { PlayerBoxScoreInfo } from '@/navigation/ScreenParams';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { SelectionBar } from './SelectionBar';
import type { StripEntryProps } from './SwitcherStrip';

interface PlayerBoxScoreSwitcherSelectorItemProps extends StripEntryProps {
  info: PlayerBoxScoreInfo;
  isTournament?: boolean;
  /** Beside the head, for a tournament's score. */
  additionalContentWidth: number;
}

export const HeadWidth = 52;

export const PlayerBoxScoreSwitcherSelectorItem = observer(function PlayerBoxScoreSwitcherSelectorItem(
  props: PlayerBoxScoreSwitcherSelectorItemProps,
) {
  const { info, isSelected, additionalContentWidth } = props;
  const { itemBackground } = useContext(ThemeContext);
  const player = info.player ?? PlayerBoxScoreStore.Get(info.playerBoxScoreId)?.player;
  if (!player) return null;

  const rank = info.bubbleRank || info.position;
  return (
    <KivoTouchable
      role="tab"
      aria-label={PlayerDisplayTools.GetDisplayName(player)}
      aria-selected={isSelected}
      hitSlop={null}
      style={styles.entry}
      onPress={props.onPress}
    >
      <PlayerImage player={player} size={36} />
      {rank ? (
        <View style={[styles.bubble, styles.rank, itemBackground]}>
          <KivoText type="timestamp" color="primary" bold>
            {rank}
          </KivoText>
        </View>
      ) : null}
      {!rank && info.value ? (
        <View style={[styles.bubble, { right: additionalContentWidth }, itemBackground]}>
          <KivoText type="fine" bold>
            {String(Math.round(info.value * 10) / 10)}
          </KivoText>
        </View>
      ) : null}
      {props.isTournament && (
        <View style={[styles.score, { width: additionalContentWidth }]}>
          <RotatingText text={info.score} type="defaultPlus" color="primary" bold />
          {info.thru ? <RotatingText text={`(${info.thru})`} type="fine" color="secondary" /> : null}
        </View>
      )}
      {isSelected && <SelectionBar style={styles.bar} />}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  entry: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  bubble: { position: 'absolute', top: 0, paddingHorizontal: 3, borderRadius: 10 },
  rank: { left: -3 },
  score: { alignItems: 'center', marginHorizontal: 4 },
  bar: { left: 0, width: HeadWidth },
});
