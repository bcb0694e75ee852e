/*
 * Shows one ranking as a number over its label, in two forms. The plain form is a single bold text
 * such as "3rd"; the panel form sets the ordinal suffix in a smaller text of its own, beside the
 * number. Either form becomes a button only if onPress is given. Zero is treated like a missing
 * ranking and shows a dash.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { RankingTypes } from '@/constants/SharedConstants';
import { StringTools } from '@/core/tools/StringTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface RankProps {
  /** From 1; none is a dash. */
  ranking?: number | null;
  label: string;
  rankingType: RankingTypes;
  /**
   * Used by the plain form alone; a panel cell has fixed font sizes.
   */
  type?: TextType;
  /**
   * Receives the ranking type, so one handler can serve a whole row of ranks.
   */
  onPress?: (rankingType: RankingTypes) => unknown;
  /** A cell of a panel, with a line before it unless it is the first. */
  panel?: boolean;
  /**
   * Has no effect outside a panel.
   */
  showDivider?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A place in one ranking, over the ranking's name. */
export const Rank = memo(function Rank(props: RankProps) {
  const { ranking, label, rankingType, type = 'heading5', onPress, panel, showDivider } = props;
  const { itemBackground, gray1Background } = useContext(ThemeContext);
  // The caller's style comes last and so wins over the cell's own.
  const style = [panel && [styles.cell, itemBackground], props.style];

  const content = panel ? (
    <>
      {showDivider && <View style={[styles.divider, gray1Background]} />}
      <View style={styles.value}>
        <KivoText centered style={styles.number}>
          {ranking ? StringTools.AddCommaToInteger(ranking) : '-'}
        </KivoText>
        {ranking ? (
          <KivoText bold color="secondary" style={styles.suffix}>
            {StringTools.GetOrdinal(ranking)}
          </KivoText>
        ) : null}
      </View>
      <KivoText type="fine" color="primary" bold centered uppercase>
        {label}
      </KivoText>
    </>
  ) : (
    <>
      <KivoText type={type} bold>
        {ranking ? StringTools.GetNumberWithOrdinal(ranking) : '-'}
      </KivoText>
      <KivoText type="fine" color="secondary" uppercase>
        {label}
      </KivoText>
    </>
  );

  if (!onPress) return <View style={style}>{content}</View>;
  // Cells of a panel adjoin, so they pass null for hitSlop to keep a press from reaching into a
  // neighbour; undefined leaves the value to KivoTouchable.
  return (
    <KivoTouchable onPress={() => onPress(rankingType)} hitSlop={panel ? null : undefined} style={style}>
      {content}
    </KivoTouchable>
  );
});

/**
 * The divider is absolute, so it takes no width from its cell and the number stays centred. With
 * 18% left free above and below, it covers the middle 64% of the height.
 */
const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 1 },
  divider: { position: 'absolute', left: 0, top: '18%', bottom: '18%', width: 1 },
  value: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: 1 },
  number: { fontSize: 21, lineHeight: 21, fontWeight: '800' },
  suffix: { fontSize: 13, lineHeight: 14, marginLeft: 1 },
});
