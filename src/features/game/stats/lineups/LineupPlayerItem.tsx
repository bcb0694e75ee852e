/*
 * Draws a player as a round of marks about a picture: the rating at the upper left, substitution
 * minutes below it, emojis at the upper right, and jersey number, last name and award underneath.
 * The marks are placed absolutely, by offsets worked out from the picture's size. A press opens
 * the player's box score for the game or, failing that, the player's page, unless the item is
 * inert.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { LineupEmoji, PlayerBoxScoreRecord, SoccerLineupPlayer } from '@/api/records/content';
import { placesOf } from '@/core/tools/placesOf';
import { Navigation } from '@/navigation/Navigation';
import { KivoValue } from '@/shared/stats/KivoValue';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoText } from '@/ui/text/KivoText';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/**
 * The few fields used here and by the lineup widget's lookup, so callers need not supply a whole
 * box score record.
 */
export type LineupBoxScore = Pick<
  PlayerBoxScoreRecord,
  'id' | 'playerId' | 'value' | 'valueColor' | 'awardEmoji'
>;

interface LineupPlayerItemProps {
  player: SoccerLineupPlayer;
  emojis?: readonly LineupEmoji[];
  playerBoxScore?: LineupBoxScore;
  /**
   * Width of the picture. The item itself is twice as wide, which whoever positions it has to
   * allow for.
   */
  playItemDiameter: number;
  /** Up to the next player's name. */
  room: number;
  /** Inside something that takes the press itself. */
  isInert?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Under a small picture the name may stand over its box. */
const LeastNameWidth = 78;

/** A player on the pitch or the bench, with the game's marks around the picture. */
export const LineupPlayerItem = observer(function LineupPlayerItem(props: LineupPlayerItemProps) {
  const { player, emojis, playerBoxScore, playItemDiameter: size, room, isInert, style } = props;
  const { background, gray1, green, red, isLight, textColor } = useContext(ThemeContext);
  // Without a box score all three are undefined, so both the rating and the award drop out.
  const { value, valueColor, awardEmoji } = playerBoxScore ?? {};
  // White cannot be read on the light theme's gray.
  const ratingColor = valueColor || !isLight ? 'white' : undefined;
  // The box score is addressed by its own id, the player's page by player id and sport.
  const open = () =>
    playerBoxScore
      ? Navigation.PlayerBoxScore.Push({ playerBoxScoreId: playerBoxScore.id })
      : Navigation.Player.Push({ playerId: player.id, sport: player.sport });

  // Gives nothing for a missing or empty minute. The background keeps the minute readable where it
  // overlaps the picture, and the text does not grow with the system's font size, as the marks
  // have fixed offsets.
  const renderChange = (name: 'arrowUp' | 'arrowDown', fill: string, minute?: string | null) =>
    minute ? (
      <View style={[styles.change, background]}>
        <Icon name={name} size={10} fill={fill} />
        <KivoText type="fine" color="secondary" disableFontSizeScaling>
          {minute}
        </KivoText>
      </View>
    ) : null;

  // The marks keep their distance from the picture, whatever its size.
  const pictureLeft = size / 2;
  // The picture is centred in a box twice its width, so it begins at half its size. At size 42 the
  // box is 84 wide and the picture runs from 21 to 63; emojis start at 61, the minutes at -2 and
  // the rating at 0. The name line gets 84 here, while at size 30 it gets 78 instead of 60, in
  // both cases cut to `room` if that is less. The caller's style comes last and may override the
  // box.
  const box = [styles.box, { width: 2 * size }, style];
  const content = (
    <>
      <PlayerImage player={player} size={size} />
      <View style={[styles.nameLine, { width: Math.min(Math.max(2 * size, LeastNameWidth), room) }]}>
        <KivoText type="timestamp" color="default" disableFontSizeScaling style={styles.jersey}>
          {player.jersey}
        </KivoText>
        <KivoText type="timestamp" disableFontSizeScaling style={styles.name}>
          {player.lastName}
        </KivoText>
        {awardEmoji ? (
          <KivoText type="timestamp" disableFontSizeScaling>
            {awardEmoji}
          </KivoText>
        ) : null}
      </View>
      <View style={[styles.emojis, { left: pictureLeft + size - 2 }]}>
        {emojis?.map(({ emojiId, value: count }) => (
          <View key={emojiId} style={StyleConstants.Row}>
            {placesOf(count, 10).map((copy) => (
              <View key={copy} style={[styles.emoji, background]}>
                <KivoImage emojiId={emojiId} size={12} />
              </View>
            ))}
          </View>
        ))}
      </View>
      <View style={[styles.changes, { left: pictureLeft - 23 }]}>
        {renderChange('arrowUp', green, player.subOnMinute)}
        {renderChange('arrowDown', red, player.subOffMinute)}
      </View>
      {value ? (
        <KivoValue
          value={value}
          type="timestamp"
          color={ratingColor}
          iconFill={ratingColor ? DefaultColors.White : textColor}
          style={[styles.rating, { left: pictureLeft - 21, backgroundColor: valueColor || gray1 }]}
        />
      ) : null}
    </>
  );
  // A plain view carries no role and no handler, so the press reaches whatever touchable surrounds
  // the lineup.
  if (isInert) return <View style={box}>{content}</View>;
  return (
    <KivoTouchable role="link" hitSlop={null} onPress={open} style={box}>
      {content}
    </KivoTouchable>
  );
});

/**
 * In the name line only `name` may shrink, so a long last name gives way before the jersey number
 * or the award does. The negative margin of `emoji` makes repeated copies overlap by 4.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  nameLine: { ...StyleConstants.Row, justifyContent: 'center', flexShrink: 0 },
  jersey: { marginRight: 4 },
  name: { flexShrink: 1 },
  emojis: { position: 'absolute', top: -11, gap: 2 },
  emoji: { ...StyleConstants.BottomShadow1, marginLeft: -4, borderRadius: 6 },
  changes: { position: 'absolute', top: 6 },
  change: { ...StyleConstants.Row, alignSelf: 'flex-start', gap: 2, paddingRight: 1, borderRadius: 6 },
  rating: {
    position: 'absolute',
    top: -11,
    minWidth: 36,
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 8,
  },
});
