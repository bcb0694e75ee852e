/*
 * Draws a progress bar with its caption and, below them, a row of earnings. The boost comes from
 * the prop or else from the pass, but the earnings come only from the pass, so a boost given
 * without a pass shows just the bar and caption. The bar's fill has two independent inputs: its
 * width follows the percentage on each render, while an animated offset slides it in from the left
 * after mounting.
 */
import { clamp } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BoostInfo, UserPassRecord } from '@/api/records/passes';
import { readAsOne } from '@/platform/input/readingOrder';
import { MovingView } from '@/platform/motion/MovingView';
import { AnimationTools } from '@/ui/AnimationTools';
import { Icon } from '@/ui/icons/Icon';
import type { TextType } from '@/ui/text/KivoText';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { CardText } from './face/CardText';
import { cardStyles } from './face/cardStyles';

interface UserPassBoostDisplayProps {
  pass?: Pick<UserPassRecord, 'boostInfo' | 'earnedDisplay' | 'earningCapDisplay'>;
  /** In place of the pass's. */
  boostInfo?: BoostInfo;
  hideEarningDisplay?: boolean;
  boostTextType?: TextType;
  earningTextType?: TextType;
  style?: StyleProp<ViewStyle>;
}

const { White, TransparentWhiteBright } = DefaultColors;

/** How far a pass is from its next level, and what it has earned. White: it stands on the pass's art. */
export const UserPassBoostDisplay = observer(function UserPassBoostDisplay(props: UserPassBoostDisplayProps) {
  const {
    pass,
    hideEarningDisplay,
    boostTextType = 'timestamp',
    earningTextType = 'timestamp',
    style,
  } = props;
  // The empty object lets the reads below go without checks: the percentage then becomes 0 and the
  // caption stays empty.
  const boost = props.boostInfo ?? pass?.boostInfo ?? {};
  // The initializer runs once per mounted instance, so the value and the transform that refers to
  // it stay the same across renders. A new value on each render would put the fill back at -300
  // and run the effect again.
  const [{ offset, motion }] = useState(() => {
    const offset = new Animated.Value(-300);
    return { offset, motion: { transform: [{ translateX: offset }] } };
  });
  // The offset keeps its identity, so a later change of percentage resizes the fill without a
  // second slide. The cleanup stops a spring that is still running when the view goes away.
  useEffect(() => {
    AnimationTools.SpringToValue(offset);
    return () => offset.stopAnimation();
  }, [offset]);

  // A missing or NaN percentage becomes 0 before the clamp, so 130 gives 100 and -5 gives 0. The
  // same number sets the width and the value that a screen reader hears.
  const percentage = clamp(boost.percentage || 0, 0, 100);
  return (
    <View style={[styles.meter, style]}>
      <View
        {...readAsOne}
        role="progressbar"
        aria-label="Boost"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percentage}
        style={styles.track}
      >
        <MovingView
          motion={motion}
          style={[styles.fill, { width: `${percentage}%`, backgroundColor: boost.rarityColor ?? White }]}
        />
      </View>
      <View style={cardStyles.row}>
        <CardText type={boostTextType} bold>
          {boost.progressDisplay}
        </CardText>
        {boost.progressQualifier ? <CardText type={boostTextType}>{boost.progressQualifier}</CardText> : null}
      </View>
      {pass?.earnedDisplay && !hideEarningDisplay ? (
        <View style={cardStyles.row}>
          {boost.isCardBoosted && <Icon name="rocket" size={10} fill={White} />}
          {boost.multiplier ? (
            <CardText type={earningTextType} bold style={styles.multiplier}>
              {boost.multiplier}
            </CardText>
          ) : null}
          <Icon name="virtualCurrency" size={10} fill={White} />
          <CardText type={earningTextType} bold>
            {pass.earnedDisplay}
          </CardText>
          {pass.earningCapDisplay ? (
            <CardText type={earningTextType}>{pass.earningCapDisplay}</CardText>
          ) : null}
        </View>
      ) : null}
    </View>
  );
});

/**
 * The track and the fill share one height and rounding. The track also hides its overflow, which
 * keeps the fill out of sight while it is still off to the left.
 */
const bar = { height: 6, borderRadius: 3 };

const styles = StyleSheet.create({
  meter: { alignItems: 'center', gap: 2 },
  track: {
    ...bar,
    alignSelf: 'stretch',
    marginBottom: 2,
    overflow: 'hidden',
    backgroundColor: TransparentWhiteBright,
  },
  fill: bar,
  multiplier: { marginRight: 4 },
});
