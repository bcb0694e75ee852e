/*
 * Draws a football drive as horizontal bars over a field, one row per play, placed and sized by
 * `placeInDrive`. Pressing a bar opens that play's page. For a user who follows the game with a
 * delay, the chart stops at the play being viewed and the drive's label is withheld.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { DrivePlay } from '@/api/records/footballPlays';
import { isSameId } from '@/core/tools/isSameId';
import { GameStore } from '@/models/sports/GameStore';
import type { PlayModel } from '@/models/sports/PlayModel';
import { Navigation } from '@/navigation/Navigation';
import { FootballYardLines } from '@/shared/games/FootballYardLines';
import { placeInDrive } from '@/shared/visuals/football/placeOnField';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { EndzoneWidth, FootballFieldLines } from './FootballFieldLines';

interface DriveChartProps {
  play: PlayModel;
  /** From goal line to goal line. */
  fieldWidth: number;
}

interface DriveBarProps {
  drivePlay: DrivePlay;
  fieldWidth: number;
  isCompact: boolean;
  /**
   * Marks the bar of the page's own play. It is disabled, as a press would push the same page once
   * more.
   */
  isShown: boolean;
}

/**
 * One pixel above and below matches the row's vertical margin, so the touch areas of neighbouring
 * bars meet without overlapping. The wide sides help with very short bars.
 */
const BarHitSlop = { top: 1, bottom: 1, left: 16, right: 16 };
/**
 * Above this count the bars become compact. With margins, 15 full bars take 15 * 18 = 270, and 16
 * compact ones 16 * 14 = 224.
 */
const MostFullRows = 15;

function DriveBar({ drivePlay, fieldWidth, isCompact, isShown }: DriveBarProps) {
  const { id: playId, distance, color, emojiId } = drivePlay;
  const { left, width } = placeInDrive(drivePlay, fieldWidth);
  // The sign picks the word and the rounded end, and the label drops it: -4 reads "4-yard loss".
  // Zero counts as a gain.
  const isLoss = distance < 0;
  return (
    <View style={[styles.row, { marginLeft: left }]}>
      {emojiId ? <KivoImage emojiId={emojiId} size={isCompact ? 10 : 12} style={styles.emoji} /> : null}
      <KivoTouchable
        aria-label={`${Math.abs(distance)}-yard ${isLoss ? 'loss' : 'gain'}`}
        isDisabled={isShown}
        hitSlop={BarHitSlop}
        onPress={() => Navigation.Play.Push({ playId })}
        style={[
          styles.bar,
          isLoss ? styles.loss : styles.gain,
          { width, height: isCompact ? 12 : 16, backgroundColor: color },
        ]}
      />
    </View>
  );
}

/** A bar for each play of the drive, from top to bottom. The offence drives to the right. */
export const DriveChart = observer(function DriveChart({ play, fieldWidth }: DriveChartProps) {
  // The empty default lets a play without drive details pass through the code below to the null
  // return.
  const { playsInDrive = [], driveLabel } = play.expandedInfo ?? {};
  // How the drive went on may be news to who follows the game late.
  const isLate = GameStore.GetIsDelayed(play);
  // The index plus one makes the slice include the viewed play: at index 3 of 8, the end is 4 and
  // four bars show. If the play is not in the list, -1 + 1 gives 0, and a late follower sees no
  // chart rather than the whole drive.
  const end = isLate ? playsInDrive.findIndex(({ id }) => isSameId(id, play.id)) + 1 : playsInDrive.length;
  const shownPlays = playsInDrive.slice(0, end);
  // Counts the bars shown, not the whole drive, and sizes the rest: hash marks from three bars on,
  // and a watermark of 10 per bar up to 80, so 30 for three and 80 from eight on.
  const count = shownPlays.length;
  if (!count) return null;
  return (
    <View>
      <KivoTextHeader style={styles.header}>Drive</KivoTextHeader>
      {driveLabel && !isLate ? (
        <KivoText type="label" color="secondary">
          {driveLabel}
        </KivoText>
      ) : null}
      <View style={styles.box}>
        <FootballFieldLines play={play} showHashes={count > 2} waterMarkSize={Math.min(10 * count, 80)} />
        {shownPlays.map((drivePlay) => (
          <DriveBar
            key={drivePlay.id}
            drivePlay={drivePlay}
            fieldWidth={fieldWidth}
            isCompact={count > MostFullRows}
            isShown={isSameId(drivePlay.id, play.id)}
          />
        ))}
      </View>
      <FootballYardLines showHashes={false} style={styles.yards} />
    </View>
  );
});

/**
 * The box is padded by the end zone's width, so a bar with no left margin starts at the goal line.
 * The emoji is positioned absolutely to the left of its bar and therefore does not shift it.
 */
const styles = StyleSheet.create({
  header: { marginBottom: 2 },
  box: { marginTop: 6, paddingVertical: StyleConstants.VerticalItemPadding, paddingHorizontal: EndzoneWidth },
  row: { ...StyleConstants.Row, marginVertical: 1 },
  emoji: { position: 'absolute', left: -16 },
  bar: { borderWidth: 1, borderRadius: 3, borderColor: DefaultColors.FieldColor },
  gain: { borderTopRightRadius: 8, borderBottomRightRadius: 8 },
  loss: { borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  yards: { marginTop: 2, marginHorizontal: 21 },
});
