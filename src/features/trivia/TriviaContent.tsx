/*
 * Turns the options of the current question into a column of pressable rows and passes a press on
 * to the answer object of the round. Rows take an answer only while the state is Answering and
 * nothing is being sent, and in Results they show the marks. As a mobx observer it redraws when
 * the chosen key or the sending flag changes.
 */
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TriviaRecord, TriviaStateRecord } from '@/api/records/trivia';
import { TriviaStates } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import type { TriviaAnswer } from './TriviaAnswer';
import { TriviaQuestionOptionDisplay } from './TriviaQuestionOptionDisplay';

interface TriviaContentProps {
  trivia: TriviaRecord | null;
  triviaState: TriviaStateRecord;
  answer: TriviaAnswer;
}

/** The options of the question on show. They close with the next state, not when the seconds run out. */
export const TriviaContent = observer(function TriviaContent(props: TriviaContentProps) {
  const { trivia, triviaState, answer } = props;
  const { state, questionOptions } = triviaState;
  const isOpen = state === TriviaStates.Answering;
  // Undefined until the trivia is known, which counts as not silent.
  const isSilent = trivia?.disableHapticFeedbackOnQuestionStart;

  // The effect hangs on the state object itself, so a new Answering state buzzes even within the
  // same round, while a redraw with the same object does not.
  useEffect(() => {
    if (triviaState.state === TriviaStates.Answering && !isSilent) HapticFeedbackTools.MediumImpact();
  }, [triviaState, isSilent]);

  const _handleOptionPress = (key: string) => {
    HapticFeedbackTools.LightImpact();
    // Signing in starts the node afresh, as that account.
    if (!AuthStore.LoggedIn) AuthStore.VerifyLoggedIn();
    else if (trivia) answer.Choose(trivia.id, key);
  };

  if (!questionOptions?.length) return null;
  return (
    <View style={styles.options}>
      {questionOptions.map((option) => {
        const isSelected = option.key === answer.selectedOption;
        return (
          <TriviaQuestionOptionDisplay
            key={option.key}
            option={option}
            isSelected={isSelected}
            showIsCorrect={state === TriviaStates.Results}
            isDisabled={answer.isSending || !isOpen}
            onPress={() => _handleOptionPress(option.key)}
          />
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({ options: { alignSelf: 'stretch', gap: 8 } });
