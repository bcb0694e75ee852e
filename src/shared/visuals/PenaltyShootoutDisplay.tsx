/*
 * Draws a shootout as two rows, one per team, with the team's logo and a row of marks. Both rows
 * have the same number of places, so that attempts of the same round stand under each other. The
 * results come from the play's additional info, and nothing is drawn unless both sides have a
 * list.
 */
import { compact } from 'es-toolkit';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AllEmojis } from '@/constants/Emojis';
import { placesOf } from '@/core/tools/placesOf';
import type { PlayModel } from '@/models/sports/PlayModel';
import { readAsOne } from '@/platform/input/readingOrder';
import { KivoImage } from '@/ui/images/KivoImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface PenaltyShootoutDisplayProps {
  play: PlayModel;
  style?: StyleProp<ViewStyle>;
}

interface Attempt {
  scored: boolean;
}

/**
 * Used where the play gives no shot count, or gives 0.
 */
const UsualShotCount = 5;

const nameOf = (attempt?: Attempt) => (attempt ? (attempt.scored ? 'Scored' : 'Missed') : 'Still to come');

/** How a shootout stands: for each side a mark per attempt, scored, missed or still to come. */
export const PenaltyShootoutDisplay = observer(function PenaltyShootoutDisplay({
  play,
  style,
}: PenaltyShootoutDisplayProps) {
  // An empty list is truthy and passes the check below, so a shootout without attempts still shows
  // its open marks.
  const { homeTeamShootoutResults: home, awayTeamShootoutResults: away, ...info } = play.additionalInfo ?? {};
  if (!home || !away) return null;
  // The longest list wins over the usual count: with 6 home attempts, 5 away and a count of 5, the
  // maximum is 6, and the away side's sixth mark stays open.
  const places = placesOf(Math.max(home.length, away.length, info.defaultShotCount || UsualShotCount), 50);
  const sides = [
    { key: 'away', team: play.awayTeam, attempts: away },
    { key: 'home', team: play.homeTeam, attempts: home },
  ];
  // Away stands first unless it shoots second. The array is built at each render, so reversing it
  // in place touches nothing shared.
  if (info.isAwaySecond) sides.reverse();

  // An open mark is as wide as an emoji, 16, which keeps the columns in line. The play may bring
  // its own emoji for a goal, but not for a miss.
  const renderMark = (place: number, attempt?: Attempt) => {
    if (!attempt) return <View key={place} style={styles.open} />;
    const emojiId = attempt.scored ? info.scoredEmojiId || AllEmojis.SoccerBall : AllEmojis.Crossmark;
    return <KivoImage key={place} emojiId={emojiId} size={16} />;
  };

  // Each side is announced as one image, for example "Team, Scored, Missed, Still to come". A
  // missing team name is dropped from the list.
  return (
    <View style={[styles.box, style]}>
      {sides.map(({ key, team, attempts }) => (
        <View
          key={key}
          role="img"
          aria-label={compact([team?.name, ...places.map((place) => nameOf(attempts[place]))]).join(', ')}
          style={styles.side}
          {...readAsOne}
        >
          <TeamImage team={team} size={24} />
          {places.map((place) => renderMark(place, attempts[place]))}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  box: { paddingVertical: 8, gap: 4 },
  side: { ...StyleConstants.Row, flexWrap: 'wrap', columnGap: 8, rowGap: 4 },
  open: { width: 16, height: 16, borderRadius: 8, backgroundColor: DefaultColors.DarkGray },
});
