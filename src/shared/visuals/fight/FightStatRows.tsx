/*
 * Lays out one fighter's figures as rows of cells. Each entry of the record becomes a row and each
 * stat in it a cell, with the value above and its icon or label below. Type names sent with a stat
 * pass through `textType` before they reach the text components.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FightStat } from '@/api/records/playDetails';
import { serverIcon } from '@/constants/IconName';
import { Icon } from '@/ui/icons/Icon';
import { KivoText, type TextType, typeStyles } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/**
 * A name that `typeStyles` doesn't have, or a missing one, becomes undefined, so the text
 * component gets no type rather than an unknown one.
 */
const textType = (name = '') => (name in typeStyles ? (name as TextType) : undefined);

/** One fighter's figures, in the rows and the type sizes that the server chose. */
export function FightStatRows({ fighterStats = {} }: { fighterStats?: Record<string, FightStat[]> }) {
  // Rows follow the record's own key order, in which integer-like keys come first, ascending.
  // Without a record there are no rows.
  return Object.entries(fighterStats).map(([key, stats]) => (
    <View key={key} style={styles.row}>
      {stats.map((stat) => (
        <Cell key={stat.id} stat={stat} />
      ))}
    </View>
  ));
}

function Cell({ stat }: { stat: FightStat }) {
  const { secondaryTextColor } = useContext(ThemeContext);
  const { value, detail, label, icon } = stat;
  // Shared by the slash and the detail, so that both have the same size and colour.
  const detailLook = { type: textType(stat.detailDisplayType), color: 'secondary' } as const;
  // The slash appears only together with a detail, as in 12/30. The label is dropped only when an
  // icon asks for it, so a stat without an icon keeps its label.
  return (
    <View style={styles.cell}>
      <View style={styles.value}>
        <RotatingText text={value} type={textType(stat.textDisplayType)} bold />
        {detail ? (
          <>
            <KivoText {...detailLook}>/</KivoText>
            <RotatingText {...detailLook} text={detail} />
          </>
        ) : null}
      </View>
      <View style={styles.label}>
        {icon && <Icon name={serverIcon(icon.name)} size={icon.size} fill={secondaryTextColor} />}
        {!icon?.hideLabel && (
          <KivoText type={textType(stat.labelDisplayType)} color="secondary" bold centered>
            {label}
          </KivoText>
        )}
      </View>
    </View>
  );
}

/**
 * The fixed height of the label line keeps cells equally tall there, whether they show an icon, a
 * text or both.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 4 },
  cell: { alignItems: 'center', paddingHorizontal: 6, paddingVertical: 3 },
  value: { flexDirection: 'row', alignItems: 'baseline' },
  label: { ...StyleConstants.Row, height: 14, gap: 3 },
});
