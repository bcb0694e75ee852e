import { type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { DotBadge } from '@/ui/badges/DotBadge';
import { LiveIndicator } from '@/ui/badges/LiveIndicator';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { PillKnob } from './PillKnob';
import { PillReveal } from './PillReveal';

export interface PillTab<Identity> {
  id?: Identity;
  /** Names a tab that has no `id`. */
  value?: Identity;
  label?: string;
  /** Drawn in place of the label, which is then for screen readers. */
  labelIcon?: IconName | null;
  isDisabled?: boolean;
  isBadged?: boolean;
  isLive?: boolean;
}

export interface PillToggleProps<Identity> {
  tabs?: readonly PillTab<Identity>[] | null;
  /** Another name for `tabs`. */
  options?: readonly PillTab<Identity>[] | null;
  value?: Identity | null;
  onChange: (identity: Identity) => unknown;
  isScrollable?: boolean;
  /** Of a scrolling row, as are `contentStyle` and `alwaysBounceHorizontal`. */
  isCentered?: boolean;
  isCompact?: boolean;
  /** A knob slides under the selected tab. It expects a row with a border of 1. */
  isSegmented?: boolean;
  /** The knob in the dark shade of the primary colour. */
  isInverted?: boolean;
  itemHeight?: number;
  /** No extra margin before the first tab. */
  ignoreFirstButtonStyles?: boolean;
  type?: TextType;
  textStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  alwaysBounceHorizontal?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Drawn after the tabs. */
  children?: ReactNode;
}

const HitSlop = { top: 8, left: 0, bottom: 8, right: 0 };
const FirstHitSlop = { ...HitSlop, left: 8 };

/** Null and 0 name a tab too, where it has no other name. */
const identityOf = <Identity,>({ id, value }: PillTab<Identity>) =>
  (id || value === undefined ? id : value) as Identity;

/** One of many: a row of tabs, of which the caller's `value` is selected. */
export function PillToggle<Identity>(props: PillToggleProps<Identity>) {
  const { value, isScrollable = true, isCentered, isCompact, isSegmented, isInverted } = props;
  const theme = useContext(ThemeContext);
  const [knob] = useState(() => (isSegmented ? new PillKnob() : undefined));
  const [reveal] = useState(() => (isScrollable && !isSegmented ? new PillReveal(value) : undefined));
  useLayoutEffect(() => {
    knob?.select(value);
    return () => knob?.stop();
  }, [knob, value]);

  const tabs = props.tabs ?? props.options;
  if (!tabs) return null;
  const height = props.itemHeight ?? (isCompact ? 36 : 40);
  const onKnob = isInverted ? 'onPrimaryDark' : 'onPrimary';

  const renderTab = (tab: PillTab<Identity>, index: number) => {
    const identity = identityOf(tab);
    const label = tab.label ?? String(identity);
    const isSelected = identity === value;
    const color = isSelected ? (knob ? onKnob : 'primary') : 'default';
    return (
      <KivoTouchable
        key={String(identity)}
        role="tab"
        aria-selected={isSelected}
        aria-label={tab.isLive ? `${label}, live` : tab.labelIcon ? label : undefined}
        isDisabled={tab.isDisabled}
        hitSlop={index === 0 ? FirstHitSlop : HitSlop}
        onLayout={
          knob
            ? ({ nativeEvent }) => knob.measure(identity, nativeEvent.layout)
            : reveal?.measurerOf(identity)
        }
        onPress={() => {
          if (isSelected) return;
          HapticFeedbackTools.LightImpact();
          props.onChange(identity);
        }}
        style={[
          styles.tab,
          index === 0 && !isCentered && !props.ignoreFirstButtonStyles && styles.first,
          { height, paddingHorizontal: knob ? 8 : isCompact ? 4 : 6 },
        ]}
      >
        {tab.labelIcon ? (
          <Icon name={tab.labelIcon} size={isCompact ? 14 : 16} fill={theme.textColorToStyle[color].color} />
        ) : (
          <KivoText
            bold
            type={props.type ?? (isCompact ? 'default' : 'comment')}
            color={tab.isDisabled ? 'tertiary' : color}
            style={props.textStyle}
          >
            {tab.label}
          </KivoText>
        )}
        {/* A scroll view would cut off what hangs below it: there the dots stay inside the tab. */}
        {tab.isBadged && (
          <DotBadge border={theme.backgroundBorder} style={{ bottom: isScrollable ? -2 : -6 }} />
        )}
        {tab.isLive && <LiveIndicator style={[styles.live, { bottom: isScrollable ? 0 : -4 }]} />}
      </KivoTouchable>
    );
  };

  const knobColor = isInverted ? theme.primaryDarkBackground : theme.primaryBackground;
  const content = (
    <>
      {knob && <Animated.View style={[styles.knob, knobColor, knob.style]} />}
      {tabs.map(renderTab)}
      {props.children}
    </>
  );
  // The least height keeps a long list below from squeezing the row.
  const row = { role: 'tablist' as const, style: [styles.row, { minHeight: height }, props.style] };
  if (!isScrollable) return <View {...row}>{content}</View>;
  return (
    <HorizontalScrollView
      {...row}
      ref={reveal?.row}
      onLayout={reveal?.measureRow}
      contentContainerStyle={[isCentered && styles.centered, props.contentStyle]}
      alwaysBounceHorizontal={props.alwaysBounceHorizontal}
    >
      {content}
    </HorizontalScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexDirection: 'row' },
  centered: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  tab: { alignItems: 'center', justifyContent: 'center' },
  first: { marginLeft: 10 },
  knob: { position: 'absolute', borderRadius: 999, pointerEvents: 'none' },
  live: { width: 8, height: 8, borderRadius: 4 },
});
