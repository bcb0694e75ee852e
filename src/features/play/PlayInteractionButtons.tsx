/*
 * Puts a play's video buttons and a button to the player's box score side by side in one row. The
 * videos come first, in the order of the play's media, and each opens itself; the last button
 * navigates. Either kind can be missing, and with neither there is no row.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { PlayModel } from '@/models/sports/PlayModel';
import { Navigation } from '@/navigation/Navigation';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PlayExternalMediaButton } from './PlayExternalMediaButton';

/** The ways to the play's videos, and to its player's whole game. */
export const PlayInteractionButtons = observer(function PlayInteractionButtons({
  play,
}: {
  play: PlayModel;
}) {
  const { externalMedia, sport } = play;
  // Needs both the player and the box score id: without a primary player the id is not used, even
  // when the play has one.
  const playerBoxScoreId = play.primaryPlayer && play.playerBoxScoreId;
  // Returning null avoids an empty row, whose bottom padding would still take up space.
  if (!playerBoxScoreId && !externalMedia?.length) return null;
  return (
    <View style={styles.row}>
      {externalMedia?.map(({ label, url }) => (
        <PlayExternalMediaButton key={`${label} ${url}`} label={label} url={url} style={styles.button} />
      ))}
      {playerBoxScoreId ? (
        <PrimaryButton
          inverted
          isNarrow
          text="Performance"
          hitSlop={null}
          onPress={() => Navigation.PlayerBoxScore.Push({ playerBoxScoreId, sport })}
          style={styles.button}
        />
      ) : null}
    </View>
  );
});

/**
 * The buttons share the width equally, whatever their texts. Two videos and "Performance" get a
 * third each of what the two gaps of 8 leave.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: StyleConstants.ScreenPadding,
    paddingBottom: StyleConstants.ScreenPadding,
  },
  button: { flex: 1, minWidth: 0 },
});
