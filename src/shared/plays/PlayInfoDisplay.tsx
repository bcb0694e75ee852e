/*
 * Lays out the texts of one play from top to bottom: the context row, the label, then the people
 * and teams involved. The label's wording comes from `ClientPlayDisplayTools`, its colour from the
 * play's emphasis and its size from the play's value. A compact display ends with the label, so
 * the flags about further players have no effect there. Presses on names go through `openPlayer`
 * and `openTeam`, which add the play's own sport and season to the id.
 */
import { compact } from 'es-toolkit';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { PlayModel } from '@/models/sports/PlayModel';
import { Navigation } from '@/navigation/Navigation';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { ClientPlayDisplayTools } from './ClientPlayDisplayTools';
import { PlayContextDisplay } from './PlayContextDisplay';
import { PlayerInfoStatDisplay } from './PlayerInfoStatDisplay';

interface PlayInfoDisplayProps {
  play: PlayModel;
  /** Names open their pages, and the score the game. */
  canNavigate?: boolean;
  /**
   * Makes the context row navigable while the names stay plain text, for a caller that leaves
   * `canNavigate` off.
   */
  canNavigateToGame?: boolean;
  /** The label in one line, and no names. */
  isCompact?: boolean;
  isReplay?: boolean;
  hideTimestamp?: boolean;
  hideContextDisplay?: boolean;
  /** Without the second player. */
  hideSecondaryInfo?: boolean;
  /** Without the first name and the opponent. */
  isLabelOnly?: boolean;
  isLabelRotating?: boolean;
  /** With the third to fifth player. */
  showTertiary?: boolean;
}

/** The texts of a play: where in the game it stands, what happened, and who had a part in it. */
export const PlayInfoDisplay = observer(function PlayInfoDisplay(props: PlayInfoDisplayProps) {
  const { play, canNavigate, isCompact, isReplay, hideTimestamp } = props;
  const text = ClientPlayDisplayTools.GetLabel(play);
  const color = play.display.isEmphasized ? 'primary' : 'default';
  // Shared by the rotating and the plain label, so that both agree in colour, weight and line
  // limit.
  const look = { color, bold: true, numberOfLines: isCompact ? 1 : null } as const;
  const size = labelStyleOf(play.value);
  // In compact form this is `false`, which React Native skips in a style.
  const spacing = !isCompact && styles.label;
  return (
    <View>
      {!props.hideContextDisplay && (
        <PlayContextDisplay
          play={play}
          isReplay={isReplay}
          hideTimestamp={hideTimestamp}
          canNavigate={canNavigate || props.canNavigateToGame}
          style={isCompact ? styles.compactContext : styles.context}
        />
      )}
      {props.isLabelRotating ? (
        <RotatingText {...look} text={text} textStyle={size} style={spacing} />
      ) : (
        <KivoText {...look} style={[size, spacing]}>
          {text}
        </KivoText>
      )}
      {!isCompact && !props.isLabelOnly && <Subjects play={play} canNavigate={canNavigate} />}
      {!isCompact &&
        furtherPlayers(props).map((player) => (
          <PlayerInfoStatDisplay
            key={player.id}
            play={play}
            player={player}
            onPress={canNavigate ? () => openPlayer(play, player.id) : undefined}
            style={styles.extra}
          />
        ))}
    </View>
  );
});

/** The bigger the play, for good or ill, the bigger its label. */
function labelStyleOf(value: number | null) {
  // The sign is dropped and a missing value counts as 0: -7.5 weighs 7.5 and gets `big`, null gets
  // `usual`. The limits are tested from the highest down and include their own number, so exactly
  // 9 is `huge`.
  const weight = Math.abs(value ?? 0);
  return weight >= 9 ? styles.huge : weight >= 7 ? styles.big : weight >= 4 ? styles.notable : styles.usual;
}

/**
 * Lists the players in the order in which they are drawn. `compact` drops the missing ones, so
 * every entry has an id for its key. The two flags are independent: with both set, the list starts
 * at the third player.
 */
const furtherPlayers = ({ play, hideSecondaryInfo, showTertiary }: PlayInfoDisplayProps) =>
  compact([
    hideSecondaryInfo ? null : play.secondaryPlayer,
    ...(showTertiary ? [play.tertiaryPlayer, play.quaternaryPlayer, play.quinaryPlayer] : []),
  ]);

const openPlayer = ({ sport, season }: PlayModel, playerId: Id) =>
  Navigation.Player.Push({ playerId, sport, season });

/**
 * Does nothing without a team id, so a caller may pass on an id that can be missing.
 */
const openTeam = ({ sport, season }: PlayModel, teamId?: Id | null) =>
  teamId ? Navigation.Team.Push({ teamId, sport, season }) : undefined;

type SubjectsProps = Pick<PlayInfoDisplayProps, 'play' | 'canNavigate'>;

/**
 * The first row is drawn even if the play has neither player nor team; the opponent's row needs an
 * `opponentTeam`.
 */
const Subjects = observer(function Subjects({ play, canNavigate }: SubjectsProps) {
  const { primaryPlayerId, teamId, opponentTeam, additionalInfo } = play;
  // The player goes before the team: a play with both ids opens the player's page, one with only
  // `teamId` the team's.
  const openPrimary = () => (primaryPlayerId ? openPlayer(play, primaryPlayerId) : openTeam(play, teamId));
  return (
    <>
      <PlayerInfoStatDisplay
        play={play}
        player={play.primaryPlayer}
        team={play.team}
        statDisplay={additionalInfo?.primaryStatDisplay}
        isPrimary
        onPress={canNavigate && (primaryPlayerId || teamId) ? openPrimary : undefined}
      />
      {opponentTeam && (
        <PlayerInfoStatDisplay
          play={play}
          team={opponentTeam}
          statDisplay={additionalInfo?.secondaryStatDisplay}
          isPrimary
          onPress={canNavigate ? () => openTeam(play, play.opponentTeamId) : undefined}
        />
      )}
    </>
  );
});

/**
 * All four label sizes share one line height, so a bigger play does not make its row taller.
 */
const styles = StyleSheet.create({
  context: { marginBottom: 6 },
  compactContext: { marginBottom: 2 },
  label: { marginBottom: 2 },
  usual: { fontSize: 17, lineHeight: 22 },
  notable: { fontSize: 18, lineHeight: 22 },
  big: { fontSize: 19, lineHeight: 22 },
  huge: { fontSize: 20, lineHeight: 22 },
  extra: { marginTop: 2 },
});
