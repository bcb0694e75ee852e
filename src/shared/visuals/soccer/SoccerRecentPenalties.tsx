/*
 * Shows a player's recent penalties in three ways: a count per result, markers on a drawn goal,
 * and a row of links to the plays. All three get the same list from the play and look up labels,
 * colours and emojis in `Results`, so a new result is added there. A result that the table lacks
 * gets neither a count nor a marker, but keeps its link.
 */
import { countBy } from 'es-toolkit';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { RecentPenalty } from '@/api/records/playDetails';
import { AllEmojis } from '@/constants/Emojis';
import type { SportTypes } from '@/constants/SharedConstants';
import type { PlayModel } from '@/models/sports/PlayModel';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { PrimaryColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { goalLayout, hasCoordinates } from './goalLayout';
import { PlacedGoal } from './SoccerGoal';

interface SoccerRecentPenaltiesProps {
  play: PlayModel;
  /**
   * The width of the whole block, of which the goal takes 55 percent: 360 gives a goal of 198.
   * Left out, it counts as 0 and the goal is not drawn, while counts and links still are.
   */
  viewWidth?: number;
  /** In a card, where it has no title. */
  isExpanded?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface Kicks {
  recentPenalties: readonly RecentPenalty[];
}

/** The server may know more results than these. */
const Results: Partial<Record<string, { label: string; color: string; emojiId?: string }>> = {
  goal: { label: 'Scored', color: PrimaryColors.Green, emojiId: AllEmojis.SoccerBall },
  save: { label: 'Saved', color: PrimaryColors.Blue },
  miss: { label: 'Missed', color: PrimaryColors.Red, emojiId: AllEmojis.Crossmark },
};

/** How the taker's last penalties went. */
export const SoccerRecentPenalties = observer(function SoccerRecentPenalties(
  props: SoccerRecentPenaltiesProps,
) {
  const { play, viewWidth = 0, isExpanded, style } = props;
  const recentPenalties = play.additionalInfo?.recentPenalties;
  // Covers a missing list and an empty one, so the parts below can count on at least one penalty.
  if (!recentPenalties?.length) return null;
  return (
    <View style={style}>
      {!isExpanded && <KivoTextHeader>Recent PKs</KivoTextHeader>}
      <View style={StyleConstants.Row}>
        <PenaltiesSummary recentPenalties={recentPenalties} />
        <SoccerRecentPenaltiesGoal
          recentPenalties={recentPenalties}
          viewWidth={Math.round(0.55 * viewWidth)}
        />
      </View>
      <View style={styles.bubbles}>
        {recentPenalties.map((penalty) => (
          <PenaltyBubble key={penalty.playId} penalty={penalty} sport={play.sport} />
        ))}
      </View>
    </View>
  );
});

function PenaltiesSummary({ recentPenalties }: Kicks) {
  // Results that never occurred have no key here, hence the `?? 0` below. Results unknown to the
  // table are counted but not listed, so the figures can add up to less than the number of links.
  const counts = countBy(recentPenalties, ({ result }): string => result);
  return (
    <View style={styles.summary}>
      {Object.entries(Results).map(([result, look]) => (
        <View key={result} style={styles.count}>
          <View style={[styles.dot, { backgroundColor: look?.color }]} />
          <KivoText bold>{counts[result] ?? 0}</KivoText>
          <KivoText type="ultraFine" color="secondary" uppercase>
            {look?.label}
          </KivoText>
        </View>
      ))}
    </View>
  );
}

function SoccerRecentPenaltiesGoal({ recentPenalties, viewWidth }: Kicks & { viewWidth: number }) {
  // No width means nothing to lay out; it also keeps `goalLayout` from working with a view of size
  // 0.
  if (!viewWidth) return null;
  // Penalties without both coordinates stay off the goal, though they are counted and linked.
  // `balls` follows the order of this filtered list, so the index below must come from `shots` and
  // not from `recentPenalties`.
  const shots = recentPenalties.filter(hasCoordinates);
  const { frame, balls, isZoomedOut } = goalLayout(viewWidth, shots);
  // A tenth of the drawn goal, with a floor that is lower when the view has zoomed out. A frame
  // 198 wide gives markers of 20; one of 90 gives 10 when zoomed out, but 12 otherwise.
  const size = Math.max(isZoomedOut ? 10 : 12, Math.round(frame.width / 10));
  return (
    <PlacedGoal viewWidth={viewWidth} frame={frame}>
      {shots.map(({ playId, result }, index) => {
        // `balls` holds centres, while `left` and `top` place a corner. The negative margin of
        // half the size moves the marker back onto its centre: at size 20 it shifts by 10 both
        // ways.
        const place = [styles.marker, balls[index], { margin: -size / 2 }];
        const emojiId = Results[result]?.emojiId;
        // Goals and misses have an emoji. A save has none and gets a blue cross instead, raised by
        // `zIndex` so that overlapping balls do not hide it.
        if (emojiId) return <KivoImage key={playId} emojiId={emojiId} size={size} style={place} />;
        return result === 'save' ? (
          <View key={playId} style={[place, styles.above]}>
            <Icon name="close" size={size + 2} fill={PrimaryColors.Blue} />
          </View>
        ) : null;
      })}
    </PlacedGoal>
  );
}

/**
 * Links to the penalty's own play and game, which need not be the game on show; only the sport is
 * taken from the play on show. Day and opponent are left out when the record lacks them, and an
 * unknown result leaves the bar without a colour.
 */
function PenaltyBubble({ penalty, sport }: { penalty: RecentPenalty; sport: SportTypes }) {
  const { playId, gameId, result, dayDisplay, isAway, opponentTeam } = penalty;
  return (
    <KivoTouchable
      role="link"
      hitSlop={StyleConstants.DefaultSmallHitSlop}
      onPress={() => Navigation.Play.Push({ playId, gameId, sport })}
      style={styles.bubble}
    >
      {dayDisplay ? (
        <KivoText type="fine" bold color="secondary">
          {dayDisplay}
        </KivoText>
      ) : null}
      {opponentTeam && (
        <View style={styles.opponent}>
          <KivoText type="fine" color="secondary">
            {isAway ? '@' : 'vs'}
          </KivoText>
          <KivoText type="fine">{opponentTeam.key}</KivoText>
          <TeamImage team={opponentTeam} size={12} />
        </View>
      )}
      <View style={[styles.bar, { backgroundColor: Results[result]?.color }]} />
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  summary: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 2 },
  count: { ...StyleConstants.Row, gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  marker: { position: 'absolute' },
  above: { zIndex: 1 },
  bubbles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 8, marginTop: 12 },
  bubble: { alignItems: 'center', gap: 2 },
  opponent: { ...StyleConstants.Row, gap: 3 },
  bar: { width: 32, height: 2, borderRadius: 1 },
});
