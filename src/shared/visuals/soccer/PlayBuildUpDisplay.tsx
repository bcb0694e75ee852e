/*
 * Shows a soccer build-up as lines and dots over a framed pitch. The width is worked out from the
 * view or the window, buildUpDrawing turns the touches into lines and dots in percentages, and
 * both are placed in the same pitch-sized layer, so they meet at any size. The lines are drawn
 * first, which lets the dots cover their ends. A dot may show an emoji or a number, and may link
 * to its player.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import type { SoccerShotInfo } from '@/api/records/playDetails';
import { WindowStore } from '@/core/stores/WindowStore';
import type { PlayModel } from '@/models/sports/PlayModel';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleCache } from '@/ui/theme/StyleCache';
import { type BuildUpDot, buildUpDrawing } from './buildUpDrawing';
import { FramedPitch } from './FramedPitch';
import { PitchPadding, PitchRatio } from './pitch';

export interface PlayBuildUpDisplayProps {
  play: PlayModel;
  additionalInfo: SoccerShotInfo;
  /** The window's unless said. */
  viewWidth?: number;
  fieldHorizontalMargin?: number;
  playDiameter?: number;
  playItemFontType?: TextType;
  /** Small dots without numbers. */
  compact?: boolean;
  /** A dot opens its player's page. */
  isBuildUpItemClickable?: boolean;
  style?: StyleProp<ViewStyle>;
}

const { FieldColor, TransparentMidWhite, White } = DefaultColors;

/**
 * Looked up by a line's kind, so a new kind in the drawing needs an entry here.
 */
const strokes = {
  pass: { stroke: TransparentMidWhite },
  run: { stroke: TransparentMidWhite, strokeDasharray: '3' },
  shot: { stroke: White },
};

/** The move that led to a play, on a pitch: a dot for every touch, and the passes, runs and shot between them. */
export const PlayBuildUpDisplay = observer(function PlayBuildUpDisplay(props: PlayBuildUpDisplayProps) {
  const { play, additionalInfo, fieldHorizontalMargin: marginHorizontal = 8, compact, style } = props;
  if (!additionalInfo.buildUp) return null;
  // A width of 0 also falls back to the window. With a view of 390 and the default margin of 8,
  // the framed pitch is 374 wide.
  const outerWidth = (props.viewWidth || WindowStore.Width) - 2 * marginHorizontal;
  const width = outerWidth - 2 * PitchPadding;
  // The ratio applies to the outer box, frame included, and the padding comes off afterwards.
  // Applying it to the inner width would give another height.
  const height = outerWidth * PitchRatio - 2 * PitchPadding;
  // The second argument tells the drawing whether the play belongs to the home team.
  const { lines, dots } = buildUpDrawing(additionalInfo.buildUp, play.teamId === play.homeTeamId);
  return (
    <FramedPitch width={width} height={height} hideWatermark={compact} style={[{ marginHorizontal }, style]}>
      <Svg width={width} height={height}>
        {[...lines.entries()].map(([order, { kind, from, to }]) => (
          <Line
            key={order}
            {...strokes[kind]}
            x1={`${from.x}%`}
            y1={`${from.y}%`}
            x2={`${to.x}%`}
            y2={`${to.y}%`}
          />
        ))}
      </Svg>
      {[...dots.entries()].map(([order, dot]) => (
        <Dot key={order} {...props} dot={dot} />
      ))}
    </FramedPitch>
  );
});

/**
 * Receives the display's props by spreading. The style among them is meant for the pitch and is
 * not applied to the dot.
 */
function Dot({
  dot,
  play,
  compact,
  playItemFontType = 'fine',
  ...props
}: PlayBuildUpDisplayProps & { dot: BuildUpDot }) {
  const { x, y, number, playerId, emojiId, isPass } = dot;
  // In compact mode an emoji gets 12 so that it can still be made out, a plain touch 5. Otherwise
  // the caller's diameter counts, or 20.
  const size = compact ? (emojiId ? 12 : 5) : props.playDiameter || 20;
  // The negative margin centres the dot on its point: at 50% of a pitch 300 wide, a dot of 20
  // spans 140 to 160.
  const place = { left: `${x}%`, top: `${y}%`, margin: -size / 2 } as const;
  // An emoji stands without a disc. Passes are filled white, which is why their number is black
  // below; other touches are outlined on the field colour with a white number.
  const look = !emojiId && (compact || isPass ? styles.filled : styles.outlined);
  const style = [styles.dot, StyleCache.Get({ size, circle: true }), look, place];
  // Small plain dots end here, without number or link. A compact dot with an emoji goes on and can
  // still be pressed.
  if (compact && !emojiId) return <View style={style} />;

  const content = emojiId ? (
    <KivoImage emojiId={emojiId} size={size + 2} />
  ) : (
    <KivoText type={playItemFontType} color={isPass ? 'black' : 'white'} bold disableFontSizeScaling>
      {number}
    </KivoText>
  );
  // A touch without a player has no page to open, so it stays a plain view even where dots are
  // clickable.
  if (!props.isBuildUpItemClickable || !playerId) return <View style={style}>{content}</View>;
  return (
    <KivoTouchable
      role="link"
      hitSlop={null}
      style={style}
      onPress={() => Navigation.Player.Push({ playerId, sport: play.sport })}
    >
      {content}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  dot: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  filled: { backgroundColor: White },
  outlined: { backgroundColor: FieldColor, borderWidth: 1, borderColor: TransparentMidWhite },
});
