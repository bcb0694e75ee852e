/*
 * Shows either the drive of a football game or, while there is none to measure, the description
 * alone. A drive needs a down, both distances and a team with the ball. That team decides
 * everything about the layout: whose logo is drawn, which end it defends and on which side the
 * down stands.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GameModel } from '@/models/sports/GameModel';
import { FootballDownAndDistance } from '@/shared/games/FootballDownAndDistance';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { FootballField } from './FootballField';

interface FootballGameDisplayProps {
  game: GameModel;
  style?: StyleProp<ViewStyle>;
}

/** The drive of a live football game, with down and distance on the side of the team that has the ball. */
export const FootballGameDisplay = observer(function FootballGameDisplay({
  game,
  style,
}: FootballGameDisplayProps) {
  const { additionalInfo, possessionTeamId } = game;
  const { down, distanceToGo, yardsToEndzone, description, urgentPossession } = additionalInfo ?? {};
  // Zero counts as missing here, so a down of 0 between two drives leads to the description, and
  // the field below is never given a zero distance.
  if (!down || !distanceToGo || !yardsToEndzone || !possessionTeamId) {
    return (
      <KivoText color="secondary" centered numberOfLines={2} style={styles.description}>
        {description}
      </KivoText>
    );
  }

  // The home team defends the right end. Its row is reversed to match, which puts the down at the
  // right edge, behind the drive.
  const isHome = possessionTeamId === game.homeTeamId;
  return (
    <View style={[StyleConstants.Row, isHome && styles.home, style]}>
      <FootballDownAndDistance
        additionalInfo={additionalInfo}
        isStatic={false}
        style={isHome && styles.homeDown}
      />
      <FootballField
        team={isHome ? game.homeTeam : game.awayTeam}
        defends={isHome ? 'right' : 'left'}
        yardsToEndzone={yardsToEndzone}
        distanceToGo={distanceToGo}
        isUrgent={urgentPossession}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  description: { lineHeight: 17 },
  home: { flexDirection: 'row-reverse' },
  homeDown: { alignItems: 'flex-end' },
});
