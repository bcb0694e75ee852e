/*
 * Draws a window of the field with yards running down the box: end zones, yard lines, water mark
 * and line of scrimmage, then the caller's children. Every piece gets its yard from depthOf as a
 * share of the height and becomes a percentage, so the drawing needs no measured size. The snap
 * and the replay differ in their window, their colours and how faint the lines are.
 */
import { range } from 'es-toolkit';
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { FieldWaterMark } from '@/shared/visuals/football/FieldWaterMark';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { depthOf, FieldLength, type FieldWindow, keptInView } from './fieldWindow';

/**
 * The layout event belongs to the box without the header, so its width is that of the field
 * itself.
 */
interface VerticalFieldProps extends Pick<ViewProps, 'onLayout'> {
  header: string;
  height: number;
  view: FieldWindow;
  /** Of the end zone at yard 0, and of the one at yard 120. */
  endzoneColors: readonly (string | undefined)[];
  /** Not drawn outside the window. */
  lineOfScrimmageX?: number;
  /** Fainter yard lines, for a field on which much moves. */
  isFaint?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const EndzoneDepth = 10;
/**
 * Yards count from the back of one end zone, so the goal lines lie at 10 and 110.
 */
const GoalLines = [EndzoneDepth, FieldLength - EndzoneDepth];

/**
 * Both ends belong to the window: a line exactly on its edge is drawn.
 */
const isInView = (x: number, { minX, maxX }: FieldWindow) => x >= minX && x <= maxX;
const percent = (share: number) => `${share * 100}%` as const;

function Endzones({ view, endzoneColors }: Pick<VerticalFieldProps, 'view' | 'endzoneColors'>) {
  return [0, FieldLength - EndzoneDepth].map((from, index) => {
    // The edges are brought into the window first, so a zone that is partly visible is cut off at
    // its border.
    const edges = [from, from + EndzoneDepth].map((x) => keptInView(depthOf(x, view)));
    // In a flipped view the higher yard has the smaller depth, so the edges are sorted before the
    // height is taken.
    const [top, bottom] = [Math.min(...edges), Math.max(...edges)];
    const backgroundColor = endzoneColors[index];
    // Equal edges mean that nothing of the zone lies in view.
    if (!backgroundColor || top === bottom) return null;
    const place = { top: percent(top), height: percent(bottom - top) };
    return <View key={from} style={[styles.across, place, { backgroundColor }]} />;
  });
}

function YardLines({ view, isFaint }: Pick<VerticalFieldProps, 'view' | 'isFaint'>) {
  // The range leaves out its end, hence the + 1 to get the goal line at 110.
  const yards = range(GoalLines[0], GoalLines[1] + 1, 5).filter((x) => isInView(x, view));
  return yards.map((x) => {
    const top = percent(depthOf(x, view));
    // Goal lines are marked G and never fainter. Other labels count from the nearer goal line: x =
    // 60 gives 50, and both 50 and 70 give 40.
    const isGoalLine = GoalLines.includes(x);
    const isTenth = x % 10 === 0;
    const line = isTenth ? styles.tenth : styles.fifth;
    const faint = isFaint && { opacity: isTenth ? 0.6 : 0.4 };
    return (
      <Fragment key={x}>
        <View style={[styles.across, styles.chalk, { top }, isGoalLine ? styles.goalLine : [line, faint]]} />
        {isTenth && (
          <KivoText type="fine" bold disableFontSizeScaling style={[styles.label, { top }]}>
            {isGoalLine ? 'G' : Math.min(x, FieldLength - x) - EndzoneDepth}
          </KivoText>
        )}
      </Fragment>
    );
  });
}

function LineOfScrimmage({
  view,
  lineOfScrimmageX: x,
}: Pick<VerticalFieldProps, 'view' | 'lineOfScrimmageX'>) {
  // The type is tested rather than the truth of the value, so yard 0 would count as a place.
  if (typeof x !== 'number' || !isInView(x, view)) return null;
  return <View style={[styles.across, styles.scrimmage, { top: percent(depthOf(x, view)) }]} />;
}

/** A part of the field seen from behind the offence, under its header. Its children stand on it. */
export function VerticalField(props: VerticalFieldProps) {
  const { header, height, view, endzoneColors, lineOfScrimmageX, isFaint } = props;
  return (
    <View style={props.style}>
      <KivoTextHeader style={styles.header}>{header}</KivoTextHeader>
      <View style={[styles.box, { height }]} onLayout={props.onLayout}>
        <Endzones view={view} endzoneColors={endzoneColors} />
        <YardLines view={view} isFaint={isFaint} />
        <FieldWaterMark size={90} opacity={0.5} />
        <LineOfScrimmage view={view} lineOfScrimmageX={lineOfScrimmageX} />
        {props.children}
      </View>
    </View>
  );
}

/**
 * The negative top margins set a line's middle on its yard, or close to it, instead of its upper
 * edge. The box clips whatever reaches past its rounded corners.
 */
const styles = StyleSheet.create({
  header: { marginBottom: 2 },
  box: {
    marginVertical: 8,
    borderRadius: StyleConstants.BorderRadius,
    backgroundColor: DefaultColors.FieldColor,
    overflow: 'hidden',
  },
  across: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  chalk: { backgroundColor: DefaultColors.TransparentVeryWhite },
  fifth: { height: 1, marginTop: -0.5 },
  tenth: { height: 2, marginTop: -1 },
  goalLine: { height: 3, marginTop: -1, opacity: 0.9, zIndex: 1 },
  label: { position: 'absolute', left: 4, marginTop: 2, color: DefaultColors.TransparentVeryWhite },
  scrimmage: {
    height: 2,
    marginTop: -1,
    opacity: 0.6,
    zIndex: 1,
    backgroundColor: DefaultColors.TransparentBlackVeryDark,
  },
});
