/*
 * Draws the rank and crest, with a line above for the name, the symbol and any secondary details.
 * Rank and crest are in the normal flow and give the half its width. The name line is positioned
 * absolutely, so a long name does not widen the column.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { type HalfProps, RowHalf } from './RowHalf';

/** The fixed half of a row. Its name line reaches out over the figures. */
export function StandingsListDisplayItem(props: HalfProps) {
  const { primary33Background } = useContext(ThemeContext);
  const { standing } = props;
  // A primary standing gets both the disc and the coloured rank, a secondary one the colour alone.
  const { teamId, rank, name, symbol, isPrimary, isSecondary, secondaryDetails } = standing;
  return (
    <RowHalf {...props} style={styles.half}>
      {isPrimary && <View style={[styles.disc, primary33Background]} />}
      <View style={StyleConstants.Row}>
        <KivoText
          type="heading2"
          bold
          disableFontSizeScaling
          color={isPrimary || isSecondary ? 'primary' : undefined}
          style={styles.rank}
        >
          {rank}
        </KivoText>
        <TeamImage team={{ ...standing, id: teamId }} size={54} />
      </View>
      <View style={styles.nameLine}>
        <KivoText type="label" disableFontSizeScaling>
          {name}
        </KivoText>
        {symbol ? (
          <KivoText
            type="timestamp"
            numberOfLines={null}
          >{`${StyleConstants.BulletSpaced}${symbol}`}</KivoText>
        ) : null}
        {secondaryDetails?.map(({ detail, label }) => (
          <KivoText
            key={label}
            type="timestamp"
            color="secondary"
            numberOfLines={null}
          >{`${StyleConstants.BulletSpaced}${detail} ${label}`}</KivoText>
        ))}
      </View>
    </RowHalf>
  );
}

/**
 * With a crest 54 wide the half measures 14 + 37 + 54 + 8 = 113. The name line starts at 112 and
 * is 240 wide, so nearly all of it lies over the figures; taking no pointer events, it lets
 * touches through to them. The disc spans 5 to 41, behind the rank.
 */
const styles = StyleSheet.create({
  half: { paddingRight: 8 },
  disc: { position: 'absolute', left: 5, top: 8, width: 36, height: 36, borderRadius: 18 },
  rank: { width: 37, marginLeft: 14, lineHeight: 36 },
  nameLine: {
    ...StyleConstants.Row,
    position: 'absolute',
    left: 112,
    top: 1,
    width: 240,
    pointerEvents: 'none',
  },
});
