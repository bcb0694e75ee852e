/*
 * Stacks a button bar, an optional message and a search selector, which the search modals fill
 * with their own kind of record. The chosen items live in the selector, and the sheet reads them
 * through a ref at the moment of confirming.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SportTypes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { SearchSelector, type SearchSelectorProps } from '@/ui/inputs/SearchSelector';
import type { SearchType, Suggestion } from '@/ui/inputs/searches';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface SearchSheetProps<Type extends SearchType, RowParams> extends SearchSelectorProps<Type, RowParams> {
  sport: SportTypes;
  /** What is searched, in the plural. */
  subject: string;
  message?: string | null;
  onCancel?: () => void;
  /** With the choices that were collected. */
  onDone: (items: readonly Suggestion<Type>[]) => void;
}

/** A sheet that searches one kind of thing in one sport. */
export function SearchSheet<Type extends SearchType, RowParams = object>(
  props: SearchSheetProps<Type, RowParams>,
) {
  // The names taken out are the sheet's own. The rest goes to the selector, `sport` included, and
  // is spread after `style`, so a `style` from the caller would replace the one set here.
  const { subject, message, onCancel, onDone, ...search } = props;
  // While no selector is mounted this is null, and confirming then reports an empty list.
  const selector = useRef<SearchSelector<Type, RowParams>>(null);
  return (
    <View style={styles.sheet}>
      <TextButtonBar
        header={`Search ${SportTypeDisplay[search.sport]?.label ?? 'sport'} ${subject}`}
        onCancel={onCancel}
        onConfirm={() => onDone(selector.current?.items ?? [])}
      />
      {message ? (
        <KivoText color="secondary" centered numberOfLines={null} style={styles.message}>
          {message}
        </KivoText>
      ) : null}
      <SearchSelector<Type, RowParams> ref={selector} style={styles.selector} {...search} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  message: { margin: StyleConstants.ScreenPadding, marginBottom: 0 },
  selector: { marginTop: 8 },
});
