/*
 * Fetches the summary of one trivia and lists its questions, each with its options marked right or
 * wrong. The fetch result goes through HandleFetch into an observable field, and the change
 * redraws the modal. The option rows are the same component as in the live game, here without an
 * onPress.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { TriviaSummary } from '@/api/records/trivia';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { WindowStore } from '@/core/stores/WindowStore';
import { MomentTools } from '@/core/tools/MomentTools';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { TriviaDetails } from './TriviaDetails';
import { TriviaQuestionOptionDisplay } from './TriviaQuestionOptionDisplay';

interface TriviaSummaryModalProps extends ModalProps {
  triviaId: Id;
}

/** Every question of a finished trivia, with what people and the user answered. */
@FetchEnabled
@observer
export class TriviaSummaryModal extends ScreenComponent<TriviaSummaryModalProps> {
  /**
   * Tracked by reference: the summary is replaced as a whole by the fetch, and changes inside it
   * would not redraw.
   */
  @observableRef private accessor trivia: TriviaSummary | null = null;

  Fetch = { Default: () => Api.Trivia.GetSummary({ triviaId: this.props.triviaId }) };

  /**
   * Handlers pair with the entries of Fetch by key, so Default here receives what Default there
   * returned.
   */
  HandleFetch: FetchHandlers<TriviaSummaryModal> = {
    Default: ({ trivia }) => {
      this.trivia = trivia;
    },
  };

  override render() {
    // Read during render so that the observer tracks it. A read made only in the callback below
    // could come too late to be tracked.
    const { trivia } = this;
    // The bar stands outside Loaded, so the modal can be closed while the summary loads or after a
    // failure. Until the summary is there, or if its header is empty, the fixed title is used.
    return (
      <>
        <TextButtonBar
          header={trivia?.summaryHeader || 'Trivia summary'}
          headerDetail={trivia && MomentTools.GetDisplayDay(trivia.startTime)}
          confirmText="Cancel"
          onConfirm={this.props.onClose}
        />
        <Loaded load={this.Load()}>{() => trivia && renderQuestions(trivia)}</Loaded>
      </>
    );
  }
}

/**
 * The user's answers are matched to the questions by position, so both lists must keep the same
 * order. Without userResults the comparison is with undefined, and no option shows as selected.
 */
function renderQuestions({ questions, userResults }: TriviaSummary) {
  // A numRemaining of 0 or none leaves out its line. The rows are revealed and disabled at once,
  // so a press can open an option's link but not send an answer.
  return (
    <ScreenScrollView contentContainerStyle={WindowStore.BottomInsetPadding}>
      <View style={styles.list}>
        {questions.map(({ question, numRemaining, options }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a question is known by its place.
          <View key={index} style={[styles.question, ThemeStore.Borders.Gray1]}>
            <KivoText type="heading4" bold centered numberOfLines={null}>
              {question}
            </KivoText>
            {numRemaining ? <TriviaDetails text={`${numRemaining} remaining`} countsPeople /> : null}
            {options.map((option) => (
              <TriviaQuestionOptionDisplay
                key={option.key}
                option={option}
                isSelected={option.key === userResults?.answers[index]}
                showIsCorrect
                isDisabled
              />
            ))}
          </View>
        ))}
      </View>
    </ScreenScrollView>
  );
}

const styles = StyleSheet.create({
  list: { padding: StyleConstants.ScreenPadding, gap: StyleConstants.ScreenPadding },
  question: {
    padding: StyleConstants.ScreenPadding,
    gap: 8,
    borderWidth: 1,
    borderRadius: StyleConstants.LargeBorderRadius,
  },
});
