/*
 * Turns a stat breakdown into rows of players with two values each, and leads from a row to the
 * plays behind it. One flag decides between the first few rows and the whole list. It is only ever
 * switched on, so the list stays open while the component is mounted.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StatBreakdown } from '@/api/records/boxScores';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TextButton } from '@/ui/buttons/TextButton';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface PlayerStatBreakdownProps {
  statBreakdown: StatBreakdown;
  playerBoxScore: Pick<PlayerBoxScoreModel, 'sport' | 'playerId' | 'gameId'>;
}

/** The other players in one of a performance's figures, such as who took the passes. Each opens those plays. */
export const PlayerStatBreakdown = observer(function PlayerStatBreakdown(props: PlayerStatBreakdownProps) {
  const { content, maxInitRows, playType } = props.statBreakdown;
  // The performance's own player becomes the secondary one, because the player of the pressed row
  // leads the search for plays.
  const { sport, gameId, playerId: secondaryPlayerId } = props.playerBoxScore;
  const [viewMore, setViewMore] = useState(false);
  // With 8 players and a maxInitRows of 5, five rows and the button show; after a press all 8 do,
  // and 8 < 8 takes the button away. Without a limit the slice runs the full length.
  const rows = viewMore ? content : content.slice(0, maxInitRows ?? content.length);

  const openPlays = ({ id, teamId }: (typeof content)[number]['player']) =>
    Navigation.ExplorePlays.Push({
      sport,
      playerId: id,
      secondaryPlayerId,
      teamId,
      gameId,
      playType,
    });

  // The player's id is the key, so a player may stand in the list only once.
  return (
    <View style={styles.column}>
      {rows.map(({ player, primaryValue, secondaryValue }) => (
        <KivoTouchable
          key={player.id}
          role="link"
          hitSlop={null}
          onPress={() => openPlays(player)}
          style={styles.row}
        >
          <PlayerImage player={player} size={28} />
          <KivoText bold style={styles.name}>
            {PlayerDisplayTools.GetDisplayName(player)}
          </KivoText>
          <KivoText color="secondary">{secondaryValue}</KivoText>
          <KivoText bold color="primary" style={styles.value}>
            {primaryValue}
          </KivoText>
        </KivoTouchable>
      ))}
      {rows.length < content.length && <TextButton text="View more" onPress={() => setViewMore(true)} />}
    </View>
  );
});

/**
 * The auto margin pushes the primary value to the far edge, and the name may shrink to leave room
 * for the values.
 */
const styles = StyleSheet.create({
  column: { paddingHorizontal: StyleConstants.ScreenPadding },
  row: { ...StyleConstants.Row, gap: 8, paddingVertical: 4 },
  name: { flexShrink: 1 },
  value: { marginLeft: 'auto' },
});
