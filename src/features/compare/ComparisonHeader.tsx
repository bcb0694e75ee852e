/*
 * Draws the season selector, the picture and the name for one side of a comparison. It is fully
 * controlled: a new season leaves through onSeasonChange, the wish for somebody else through
 * onSwitch, and the result comes back as new props. The selector deals in strings, so each season
 * record becomes a key on the way in and is looked up by that key on the way out.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SeasonRecord } from '@/api/records/stats';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { Icon } from '@/ui/icons/Icon';
import { Selector } from '@/ui/inputs/Selector';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { type Compared, PictureSize } from './compareKinds';

interface ComparisonHeaderProps {
  compared?: Compared;
  /**
   * Matters only while compared is undefined: a side that is already shown keeps its picture
   * during a reload.
   */
  isLoading: boolean;
  season?: SeasonRecord;
  seasons: readonly SeasonRecord[];
  onSeasonChange: (season: SeasonRecord) => void;
  onSwitch: () => unknown;
}

/**
 * Both parts are needed to tell records apart, as one season can be listed under several types.
 * Season 2023 with type 1 gives 2023_1.
 */
const keyOf = ({ season, seasonType }: SeasonRecord) => `${season}_${seasonType}`;

/** The head of one side: its season, and who it is. Both can be changed. */
export function ComparisonHeader(props: ComparisonHeaderProps) {
  const { compared, isLoading, season, seasons, onSeasonChange, onSwitch } = props;
  const { primaryColor } = useContext(ThemeContext);
  // Finds the record behind the chosen key. A key that is not in the current seasons is dropped,
  // so onSeasonChange never receives undefined.
  const choose = ({ value }: { value: string }) => {
    const chosen = seasons.find((each) => keyOf(each) === value);
    if (chosen) onSeasonChange(chosen);
  };
  // Without compared the picture cannot be pressed, and its box holds a spinner while loading or
  // else nothing. The box has a fixed size, so the picture takes its place without moving the name
  // below.
  return (
    <View style={styles.side}>
      <Selector
        options={seasons.map((each) => ({ id: keyOf(each), value: keyOf(each), label: each.label }))}
        selectedValue={season && keyOf(season)}
        onChange={choose}
        type="flair"
        style={styles.season}
      />
      <KivoTouchable
        aria-label={`Replace ${compared?.name ?? ''}`}
        isDisabled={!compared}
        onPress={onSwitch}
        style={styles.picture}
      >
        {compared ? compared.picture : isLoading && <Spinner />}
        {compared && <Icon name="refresh" size={18} fill={primaryColor} style={styles.swap} />}
      </KivoTouchable>
      <KivoText type="flair" centered style={styles.name}>
        {compared?.name}
      </KivoText>
    </View>
  );
}

const styles = StyleSheet.create({
  side: { flex: 1, alignItems: 'center' },
  season: { maxWidth: '100%', marginBottom: 8, paddingHorizontal: 0, borderBottomWidth: 0 },
  picture: { width: PictureSize, height: PictureSize, alignItems: 'center', justifyContent: 'center' },
  swap: { position: 'absolute', top: -4, right: -16 },
  // Keeps its line while the side loads, so that nothing jumps.
  name: { maxWidth: '100%', minHeight: 18, marginVertical: 8 },
});
