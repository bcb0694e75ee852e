/*
 * Lists icon and text pairs as rows in the order given, with an optional button below that opens
 * the standings modal. Colours and sizes fall back to defaults, the icon colour to the theme's
 * secondary text colour. It is memoised, so a caller that builds a new `legend` array on each
 * render makes it render again.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import type { SportTypes } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icon } from '@/ui/icons/Icon';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface LegendProps {
  /**
   * Icon and text together form the row's React key, so no pair may occur twice. The same text
   * under two different icons is fine.
   */
  legend: readonly { icon?: IconName; text: string }[];
  /** Adds a button that explains the standings of `sport` and `conference`. */
  infoButtonText?: string;
  /**
   * Used only by the button's modal, and handed on even when undefined; the rows don't depend on
   * it.
   */
  sport?: SportTypes;
  conference?: string;
  iconSize?: number;
  iconFill?: string;
  textType?: TextType;
  numberOfLines?: number | null;
  style?: StyleProp<ViewStyle>;
}

/** What the signs of a chart or table mean. */
export const Legend = memo(function Legend(props: LegendProps) {
  const { secondaryTextColor } = useContext(ThemeContext);
  const { legend, infoButtonText, sport, conference, style } = props;
  // Defaults stand in for undefined only, so an explicit null for `numberOfLines` is passed on as
  // null. This has to follow the theme lookup, which supplies `iconFill`.
  const {
    iconSize = 11,
    iconFill = secondaryTextColor,
    textType = 'timestamp',
    numberOfLines = null,
  } = props;
  const openInfo = () => {
    ModalStore.Modals.StandingsInfoModal({ sport, conference });
  };
  return (
    <View style={style}>
      {legend.map(({ icon, text }) => (
        <View key={`${icon}_${text}`} style={styles.row}>
          {icon && <Icon name={icon} size={iconSize} fill={iconFill} />}
          <KivoText type={textType} color="secondary" numberOfLines={numberOfLines} style={styles.text}>
            {text}
          </KivoText>
        </View>
      ))}
      {infoButtonText ? (
        <TextButton size="sm" text={infoButtonText} onPress={openInfo} style={styles.button} />
      ) : null}
    </View>
  );
});

/**
 * Shrinking lets a long text wrap beside its icon instead of running out of the row. `flex-start`
 * keeps the button from stretching across the legend.
 */
const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, gap: 6, marginBottom: 6 },
  text: { flexShrink: 1 },
  button: { alignSelf: 'flex-start', marginTop: 4 },
});
