/*
 * Draws the button that asks for an answer and the one that closes search, each only when its prop
 * calls for it. Both forms of the answer button, labelled on the web and a round icon elsewhere,
 * share one set of props, whose loading state comes from SearchStore.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { keepsFocus } from '@/platform/input/textFields';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { SearchStore } from './SearchStore';

interface SearchBarButtonsProps {
  showAnswer: boolean;
  hasQuery: boolean;
  /** Without it there is no cancel button. */
  onCancel?: () => void;
}

const AnswerLabel = 'Intellisearch';

/** Beside the search field, or in the web app under it. */
export const SearchBarButtons = observer(function SearchBarButtons({
  showAnswer,
  hasQuery,
  onCancel,
}: SearchBarButtonsProps) {
  const theme = useContext(ThemeContext);
  // An empty row would still take up the gap that the bar puts between its children.
  if (!showAnswer && !onCancel) return null;
  // The trigger is handed over detached from its store, so it has to work without its `this`.
  // Without a query the button is there but disabled.
  const answer = {
    onPress: SearchStore.TriggerIntelliSearch,
    isDisabled: !hasQuery,
    isLoading: SearchStore.intellisearchLoading,
  };
  const answerButton = AppConfig.IsWeb ? (
    <PrimaryButton {...answer} text={AnswerLabel} icon="lightning" size="lg" style={styles.wide} />
  ) : (
    <TouchableIcon
      {...answer}
      aria-label={AnswerLabel}
      name="lightning"
      size={18}
      fill={theme.textOnPrimaryColor}
      hitSlop={null}
      style={[styles.round, theme.primaryBackground, answer.isLoading && styles.busy]}
    />
  );
  // keepsFocus covers both buttons, since a press that blurred the field would run its onBlur and
  // record the query.
  return (
    <View style={styles.buttons} {...keepsFocus}>
      {showAnswer && answerButton}
      {onCancel && (
        <TouchableIcon
          aria-label="Close search"
          name="close"
          size={18}
          hitSlop={null}
          onPress={onCancel}
          style={[styles.round, theme.gray1Background]}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  buttons: { ...StyleConstants.Row, justifyContent: 'flex-end', gap: 8 },
  round: { width: 40, height: 40, borderRadius: 20 },
  // Dimmed, the spinner could hardly be seen on this colour.
  busy: { opacity: 1 },
  wide: { flex: 1 },
});
