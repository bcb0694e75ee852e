/*
 * Holds the text of a search field and reports it twice: whether there is text at each key, and
 * the text itself once typing has paused for 200 ms.
 */
import debounce from 'es-toolkit/compat/debounce';
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { keepsFocus } from '@/platform/input/textFields';
import { TextButton } from '@/ui/buttons/TextButton';
import type { KivoInput } from '@/ui/inputs/KivoInput';
import { SearchInput } from '@/ui/inputs/SearchInput';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface LeaderSearchProps {
  /** Told with each key. */
  onHasText: (hasText: boolean) => void;
  /** Told when the typing pauses. */
  onQuery: (query: string) => void;
}

const PauseMs = 200;

/** The field above a leaderboard. It keeps its own text, so that a key does not draw the list. */
export function LeaderSearch({ onHasText, onQuery }: LeaderSearchProps) {
  const input = useRef<KivoInput>(null);
  const [inputValue, setInputValue] = useState('');
  const [isActive, setIsActive] = useState(false);
  // A new `onQuery` makes a new debounced function, and the effect below then drops the pending
  // query. Pass a stable function, such as a state setter.
  const querySoon = useMemo(() => debounce(onQuery, PauseMs), [onQuery]);
  // Cancels on unmount too, so no query arrives after the field is gone.
  useEffect(() => querySoon.cancel, [querySoon]);

  const type = (text: string) => {
    setInputValue(text);
    onHasText(text !== '');
    querySoon(text);
  };

  // `type('')` only schedules the empty query. The flush must follow it to send that at once, so
  // the full list returns without the pause.
  const cancel = () => {
    type('');
    querySoon.flush();
    setIsActive(false);
    input.current?.blur();
  };

  return (
    <View style={styles.row}>
      <SearchInput
        onGetRef={input}
        size="md"
        value={inputValue}
        onChangeText={type}
        onFocus={() => setIsActive(true)}
        onBlur={() => setIsActive(false)}
        style={styles.field}
      />
      {isActive && (
        <View {...keepsFocus}>
          <TextButton text="Cancel" color="secondary" onPress={cancel} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, padding: 8, gap: 16 },
  field: { flex: 1, minHeight: 32 },
});
