/*
 * Draws one hole as a cell, with its number over its ScoreMark, and makes the cell pressable when
 * there is something to open. The content is built once and put in either a plain view or a
 * touchable, so both kinds look alike.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { HoleRecord } from '@/api/records/scoreCards';
import type { SportTypes } from '@/constants/SharedConstants';
import { openHole } from '@/shared/visuals/golf/openHole';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ScoreMark } from './ScoreMark';

/** Whose round it is, and in which tournament. */
export interface RoundOwner {
  sport: SportTypes;
  gameId?: Id;
  playerId?: Id;
}

interface HoleProps extends RoundOwner {
  hole: HoleRecord;
  style?: StyleProp<ViewStyle>;
}

/** A cell of the score card. It opens the hole's plays, if there are any. */
export function Hole({ hole, sport, gameId, playerId, style }: HoleProps) {
  const { holeNumber, playId, playGroupId } = hole;
  const { gray0Border } = useContext(ThemeContext);
  // The caller's style comes last, so the width that NineHoles works out takes effect.
  const cell = [styles.cell, gray0Border, style];
  const content = (
    <>
      <View style={[styles.number, gray0Border]}>
        <KivoText type="timestamp" color="primary" centered>
          {holeNumber}
        </KivoText>
      </View>
      <ScoreMark hole={hole} />
    </>
  );
  // Opening needs a game and either a play or a play group. A missing id, or one of 0, counts as
  // absent.
  if (!gameId || !(playId || playGroupId)) return <View style={cell}>{content}</View>;
  // The label prefers the display text, then the score, and ends empty if both are missing. Hole 3
  // with score 4 and no display text reads "Hole 3: 4".
  return (
    <KivoTouchable
      hitSlop={null}
      aria-label={`Hole ${holeNumber}: ${hole.display || (hole.score ?? '')}`}
      style={cell}
      onPress={() => openHole({ playGroupId, playId, gameId, sport, playerId })}
    >
      {content}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  cell: { borderRightWidth: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  number: { alignSelf: 'stretch', borderBottomWidth: 1, padding: 2 },
});
