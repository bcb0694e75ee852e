/*
 * Draws the name side of a player's row: the face with up to two badges, the name with the
 * position, and a caption of short parts. The row observes its own model, so a change to one
 * player redraws that row and needn't redraw the table. A press opens the player's box score
 * together with the list of players around it.
 */
import { compact } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MomentTools } from '@/core/tools/MomentTools';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { readAsOne } from '@/platform/input/readingOrder';
import { type GetPlayerBoxScoreInfos, openPlayerBoxScore } from '@/shared/boxScores/openPlayerBoxScore';
import { KivoValue } from '@/shared/stats/KivoValue';
import { EntityContext } from '@/ui/EntityContext';
import { EntityDisplayTools } from '@/ui/EntityDisplayTools';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { CaptionText } from './CaptionText';
import { CellBadge } from './CellBadge';
import { NameCell } from './NameCell';
import { AvatarSize, Heights } from './table';

interface GamePlayerBoxScoreDisplayProps {
  playerBoxScore: PlayerBoxScoreModel;
  /** Of the face. */
  size?: number;
  /**
   * Leaves out the label of the caption.
   */
  isTournament?: boolean;
  /**
   * A function and not a list, because it is called at the press and so gives the players as they
   * are then.
   */
  playerBoxScoreInfos?: GetPlayerBoxScoreInfos;
  style?: StyleProp<ViewStyle>;
}

/** Who a row of the box score is about. */
export const GamePlayerBoxScoreDisplay = observer(function GamePlayerBoxScoreDisplay(
  props: GamePlayerBoxScoreDisplayProps,
) {
  // These reads are what the observer tracks. Passing the model on unread would leave the row
  // stale.
  const {
    id,
    player,
    position,
    started,
    value,
    detail,
    label,
    labelColor,
    startTime,
    bubbleRank,
    commentCount,
  } = props.playerBoxScore;
  const { passMap } = useContext(EntityContext);
  // Undefined or null falls through to the display name below, and from there to "Player".
  const nickname = EntityDisplayTools.GetPlayerPassEntityNickname({ player, passMap });
  // The name joins its parts with a bullet, and compact drops a missing position so that no bullet
  // is left over. The badges and most caption parts end in null rather than use &&, since a bare 0
  // or empty string must not end up as a child of a View.
  return (
    <NameCell
      avatar={
        <>
          <PlayerImage player={player} size={props.size ?? AvatarSize} />
          {bubbleRank ? <CellBadge text={bubbleRank} color="default" style={styles.rank} /> : null}
          {detail ? <CellBadge text={detail} style={styles.detail} /> : null}
        </>
      }
      name={compact([nickname ?? player?.displayName ?? 'Player', position]).join(
        StyleConstants.BulletSpaced,
      )}
      commentCount={commentCount}
      height={Heights.player}
      onPress={() => openPlayerBoxScore(id, props.playerBoxScoreInfos?.())}
      style={props.style}
    >
      {started && (
        <View
          {...readAsOne}
          role="img"
          aria-label="Starter"
          style={[styles.starter, ThemeStore.Backgrounds.Gray1]}
        >
          <KivoText type="ultraFine" bold disableFontSizeScaling>
            S
          </KivoText>
        </View>
      )}
      {value ? <KivoValue value={value} type="label" /> : null}
      {label && !props.isTournament ? (
        <CaptionText color={labelColor} bold>
          {label}
        </CaptionText>
      ) : null}
      {startTime ? <CaptionText>{MomentTools.GetScheduledGameTime(startTime)}</CaptionText> : null}
    </NameCell>
  );
});

/**
 * Both badges stick out 8 to the left of the face, one at its top and one at its bottom, so they
 * can show together. The starter mark is a circle, as its radius is half of its 14.
 */
const styles = StyleSheet.create({
  rank: { top: -5, left: -8 },
  detail: { bottom: -4, left: -8 },
  starter: { width: 14, height: 14, borderRadius: 7, alignItems: 'center', justifyContent: 'center' },
});
