/*
 * Reads the run from the game model as an observer and draws nothing while there is none, so a
 * parent can mount it without a check of its own.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { UsefulEmojis } from '@/constants/Emojis';
import type { GameModel } from '@/models/sports/GameModel';
import { KivoImage } from '@/ui/images/KivoImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface GameActiveRunProps {
  game?: GameModel | null;
  style?: StyleProp<ViewStyle>;
}

/** The team that is on a scoring run, and for how long. */
export const GameActiveRun = observer(function GameActiveRun({ game, style }: GameActiveRunProps) {
  if (!game?.activeRun) return null;
  // The larger number picks the team and stands first: home 2 and away 10 show the away team with
  // "10 - 2". The comparison is strict, so equal numbers would show the away team.
  const { home, away, timeElapsedDisplay } = game.activeRun;
  return (
    <View style={style}>
      <View style={[StyleConstants.Row, styles.run]}>
        <TeamImage team={home > away ? game.homeTeam : game.awayTeam} size={18} />
        <KivoText bold>{`${Math.max(home, away)} - ${Math.min(home, away)}`}</KivoText>
        <KivoImage emojiId={UsefulEmojis.Fire} size={14} />
      </View>
      <KivoText type="fine" color="secondary">
        {timeElapsedDisplay?.trim()}
      </KivoText>
    </View>
  );
});

const styles = StyleSheet.create({ run: { gap: 6 } });
