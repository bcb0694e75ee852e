/*
 * Shows one line of text that goes from the query to the number of results, with a spinner before
 * it while `isLoading`.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StringTools } from '@/core/tools/StringTools';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { Spinner } from './Spinner';

interface SearchLoadingProps {
  /** The query. */
  value?: string | null;
  /**
   * True unless said, so a caller has to pass false before a count can show.
   */
  isLoading?: boolean;
  numResults?: number;
  style?: StyleProp<ViewStyle>;
}

/** The status line of a search: what it is looking for, and then how much it found. */
export function SearchLoading({ value, isLoading = true, numResults = 0, style }: SearchLoadingProps) {
  const { secondaryTextColor } = useContext(ThemeContext);
  // The count waits for the end of loading: 3 results that are there while more are loaded still
  // read as a search.
  const hasResults = !isLoading && numResults > 0;
  // Null and an empty query give the bare word; spaces around a query are cut, so " chess " reads
  // "Searching chess...".
  const searching = value ? `Searching ${value.trim()}...` : 'Searching...';
  const found = `${numResults} ${StringTools.Pluralize({ count: numResults, label: 'result' })}`;
  return (
    <View role="status" style={[styles.line, style]}>
      {isLoading && <Spinner fill={secondaryTextColor} style={styles.spinner} />}
      <KivoText color="secondary" bold={hasResults} numberOfLines={null} style={styles.text}>
        {hasResults ? found : searching}
      </KivoText>
    </View>
  );
}

/**
 * `flexShrink` lets a long query wrap beside the spinner instead of running out of the row.
 */
const styles = StyleSheet.create({
  line: { ...StyleConstants.Row, marginRight: StyleConstants.ScreenPadding },
  spinner: { width: 18, height: 18, marginRight: 12 },
  text: { flexShrink: 1 },
});
