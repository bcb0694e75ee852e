/*
 * Draws one answer option as a rounded row with its text, an optional count of people and, once
 * revealed, a check mark or a cross. The same row serves the live question and the summary, and
 * the props decide whether a press answers, opens a link or does nothing. The selected row is
 * filled with its colour, so what lies on it switches to the text colour for that fill.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import type { TriviaOption } from '@/api/records/trivia';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface TriviaQuestionOptionDisplayProps {
  option: TriviaOption;
  isSelected: boolean;
  /** The answer is revealed, and the option leads to its link. */
  showIsCorrect?: boolean;
  isDisabled?: boolean;
  onPress?: () => void;
}

export function TriviaQuestionOptionDisplay(props: TriviaQuestionOptionDisplayProps) {
  const { option, isSelected, showIsCorrect, isDisabled, onPress } = props;
  const { display, total, isCorrect, url } = option;
  const { primaryColor, red, textOnPrimaryColor, secondaryTextColor } = useContext(ThemeContext);
  // Just an explicit false turns the row red. Before the reveal, when isCorrect may be undefined,
  // it keeps the primary colour.
  const color = isCorrect === false ? red : primaryColor;
  const onFill = (plain: string) => (isSelected ? textOnPrimaryColor : plain);

  // A revealed option with a link navigates even if the row is disabled. Without a link the press
  // falls through to onPress, which isDisabled still blocks.
  const handlePress = () => {
    if (showIsCorrect && url) Navigation.NavigateToPath(url);
    else if (!isDisabled) onPress?.();
  };

  // The touchable stays enabled once the answer is revealed, because isDisabled is also set then
  // and would block the link. A total of 0 hides the count together with its icon.
  return (
    <KivoTouchable
      onPress={handlePress}
      isDisabled={isDisabled && !showIsCorrect}
      hitSlop={StyleConstants.DefaultSmallHitSlop}
      aria-selected={isSelected}
      style={[styles.row, { borderColor: color }, isSelected && { backgroundColor: color }]}
    >
      <KivoText bold color={isSelected ? 'onPrimary' : isCorrect ? 'primary' : 'default'} style={styles.text}>
        {display}
      </KivoText>
      {total ? (
        <>
          <Icon name="group" size={11} fill={onFill(secondaryTextColor)} />
          <KivoText type="label" bold color={isSelected ? 'onPrimary' : 'secondary'}>
            {total}
          </KivoText>
        </>
      ) : null}
      {showIsCorrect && (
        <Icon
          name={isCorrect ? 'checkmark' : 'close'}
          size={20}
          fill={onFill(isCorrect ? primaryColor : red)}
          style={styles.mark}
        />
      )}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  row: {
    ...StyleConstants.Row,
    alignSelf: 'stretch',
    height: 42,
    gap: 4,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 21,
  },
  text: { flex: 1 },
  mark: { marginLeft: 4 },
});
