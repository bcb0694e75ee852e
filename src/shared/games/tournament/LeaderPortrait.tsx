/*
 * Puts two small badges over a player's image: the position at the top left and the comment count
 * at the bottom right. Each is left out when it has nothing to say. Being an observer, it can
 * redraw by itself when a box score it has read changes, although the row around it is memoized.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TournamentLeader } from '@/api/records/gameDetails';
import { StringTools } from '@/core/tools/StringTools';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import { Icon } from '@/ui/icons/Icon';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** A leader's head, with his position and the number of comments on his round. */
export const LeaderPortrait = observer(function LeaderPortrait({ leader }: { leader: TournamentLeader }) {
  const { player, position, playerBoxScoreId } = leader;
  const { background, primaryColor } = useContext(ThemeContext);
  // Without an id there is nothing to look up, and the count comes from the leader record.
  const boxScore = playerBoxScoreId ? PlayerBoxScoreStore.Get(playerBoxScoreId) : null;
  // A zero in the box score also falls through: 0 there and 5 on the leader show 5. If both are
  // missing or zero, the badge is not drawn.
  const commentCount = boxScore?.commentCount || leader.commentCount || 0;
  return (
    <View style={styles.portrait}>
      <PlayerImage player={player} size={36} />
      {position ? (
        <View style={[styles.position, background]}>
          <RotatingText text={position} type="timestamp" color="primary" bold />
        </View>
      ) : null}
      {commentCount > 0 && (
        <View style={[styles.comments, background]}>
          <Icon name="comment" size={10} fill={primaryColor} />
          <KivoText type="timestamp" color="primary" uppercase bold disableFontSizeScaling>
            {StringTools.GetNumberAbbreviation(commentCount)}
          </KivoText>
        </View>
      )}
    </View>
  );
});

/**
 * Both badges are out of the flow and hang over the edges, so they do not change the width of the
 * row's first column. The comment badge takes no presses itself.
 */
const styles = StyleSheet.create({
  portrait: { paddingHorizontal: 4 },
  position: { position: 'absolute', top: -6, left: -8, paddingHorizontal: 3, borderRadius: 10 },
  comments: {
    ...StyleConstants.Row,
    position: 'absolute',
    right: -10,
    bottom: -5,
    height: 16,
    gap: 3,
    paddingLeft: 4,
    borderTopLeftRadius: 8,
    pointerEvents: 'none',
  },
});
