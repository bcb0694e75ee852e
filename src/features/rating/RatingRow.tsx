/*
 * Draws one or two captioned figures side by side: the rating, and the average when there is one.
 * Both go through the same small component, which mutes the colours of the second.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PerformanceRating } from '@/api/records/boxScores';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** The rating, and beside it the average that it is held against. */
export const RatingRow = observer(function RatingRow({ info }: { info?: PerformanceRating | null }) {
  return (
    <View style={[styles.row, ThemeStore.LightBottomBorderStyle]}>
      <Rating value={info?.rating || '-'} caption="Rating" />
      {info?.averageRating ? (
        <Rating value={info.averageRating} caption={info.averageRatingLabel} isSecondary />
      ) : null}
    </View>
  );
});

/**
 * Purely presentational: it prints the value as it comes, without rounding or formatting, and
 * leaves the decision whether to appear to its caller.
 */
function Rating({
  value,
  caption,
  isSecondary,
}: {
  /**
   * A string is allowed for the dash that replaces a missing rating.
   */
  value: number | string;
  caption?: string;
  /**
   * Mutes the icon and the number together. When unset, the icon's fill is undefined, which leaves
   * the colour to the icon component.
   */
  isSecondary?: boolean;
}) {
  const { secondaryTextColor } = useContext(ThemeContext);
  return (
    <View style={styles.rating}>
      <View style={styles.figure}>
        <Icon name="kivo" size={16} fill={isSecondary ? secondaryTextColor : undefined} />
        <KivoText type="heading1" bold color={isSecondary ? 'secondary' : 'default'}>
          {value}
        </KivoText>
      </View>
      <KivoText type="label" color="secondary">
        {caption}
      </KivoText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 40, padding: StyleConstants.ScreenPadding },
  rating: { alignItems: 'center', gap: 2 },
  figure: { ...StyleConstants.Row, gap: 6 },
});
