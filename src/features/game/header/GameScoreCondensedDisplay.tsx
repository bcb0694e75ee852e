/*
 * Sets the clock or status of a game between two compact team scores. Both sides come from one
 * function, which builds the names of the model's fields from the side. It also works without a
 * game: the sides then get no team or score, and the middle shows a dash unless the time hook has
 * something to say.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SportTypes } from '@/constants/SharedConstants';
import type { GameModel } from '@/models/sports/GameModel';
import { TeamGameScoreCompact } from '@/shared/games/TeamGameScoreCompact';
import { useTimeDisplay } from '@/shared/games/useTimeDisplay';
import { LiveIndicator } from '@/ui/badges/LiveIndicator';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface GameScoreCondensedDisplayProps {
  game?: GameModel | null;
  sport?: SportTypes;
  /**
   * Leaves only the middle of the line, as the game header asks for tournaments.
   */
  hideTeamGameScores?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The scoreboard in one line, for where the full one has no room. */
export const GameScoreCondensedDisplay = observer(function GameScoreCondensedDisplay({
  game,
  sport,
  hideTeamGameScores,
  style,
}: GameScoreCondensedDisplayProps) {
  const time = useTimeDisplay(game);

  // For 'home' this reads homeTeamId, homeScoreDisplay and isHomeLoss, so those names in the model
  // must keep their pattern.
  function renderSide(side: 'away' | 'home') {
    if (hideTeamGameScores) return null;
    // The flag is part of the key, so a side is mounted afresh when it turns into a loss or back,
    // and carries no state over.
    const isLoss = Boolean(game?.display[side === 'home' ? 'isHomeLoss' : 'isAwayLoss']);
    return (
      <TeamGameScoreCompact
        key={`${side} ${isLoss}`}
        game={game}
        sport={sport}
        teamId={game?.[`${side}TeamId`]}
        scoreDisplay={game?.display[`${side}ScoreDisplay`]}
        isLoss={isLoss}
        alignment={side === 'home' ? 'right' : 'left'}
        teamImageSize={20}
        showTeamName={false}
        canNavigate
        style={styles.side}
      />
    );
  }

  // An empty primary text gives the dash as well. The secondary text brings its own leading space,
  // so none is left over when it is missing.
  return (
    <View style={[styles.line, style]}>
      {renderSide('away')}
      <View style={styles.status}>
        {game?.isInProgress && <LiveIndicator style={styles.dot} />}
        <KivoText bold centered color={time?.isClutchTime ? 'red' : 'default'} style={styles.text}>
          {time?.primary || '-'}
          {time?.secondary ? <KivoText bold color="secondary">{` ${time.secondary}`}</KivoText> : null}
        </KivoText>
      </View>
      {renderSide('home')}
    </View>
  );
});

/**
 * The sides are fixed at 84 each and only the middle may shrink from its 132. On a line too narrow
 * for 300 points and the padding, it is the status that gives way, and it stays centred.
 */
const styles = StyleSheet.create({
  line: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
  side: { width: 84 },
  status: { width: 132, flexShrink: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { position: 'relative', marginRight: 8 },
  // The line would shiver with every tick of the clock.
  text: { flexShrink: 1, fontVariant: ['tabular-nums'] },
});
