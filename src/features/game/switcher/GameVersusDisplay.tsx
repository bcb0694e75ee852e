/*
 * Puts the two teams of a game on one line, away team first, each logo on the outer side of its
 * key.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GameModel } from '@/models/sports/GameModel';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface GameVersusDisplayProps {
  /**
   * Just the two teams are needed, so an object with these fields will do.
   */
  game: Pick<GameModel, 'awayTeam' | 'homeTeam'>;
  /** Of the logos. */
  size?: number;
  type?: TextType;
  style?: StyleProp<ViewStyle>;
}

/** Who plays at whose, for a game that shows no score. */
export const GameVersusDisplay = observer(function GameVersusDisplay(props: GameVersusDisplayProps) {
  // For the keys AWY and HOM the text reads "AWY @ HOM". The separator is a string in braces
  // because its spaces must survive. A missing team leaves its key blank, but the separator stays.
  const { game, size = 12, type = 'label', style } = props;
  return (
    <View style={[styles.line, style]}>
      <TeamImage team={game.awayTeam} size={size} />
      <KivoText type={type} disableFontSizeScaling>
        {game.awayTeam?.key}
        <KivoText type="fine" numberOfLines={null} disableFontSizeScaling>
          {' @ '}
        </KivoText>
        {game.homeTeam?.key}
      </KivoText>
      <TeamImage team={game.homeTeam} size={size} />
    </View>
  );
});

const styles = StyleSheet.create({ line: { ...StyleConstants.Row, gap: 4 } });
