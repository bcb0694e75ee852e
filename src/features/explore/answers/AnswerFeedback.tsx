import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { SearchAnswer } from '@/api/records/home';
import { send } from '@/core/screens/send';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface AnswerFeedbackProps extends Pick<SearchAnswer, 'promptVersion' | 'disclaimerText'> {
  query?: string;
  traceId: string;
}

/** Thumbs up or down for an answer, under its disclaimer. */
export function AnswerFeedback({ query, promptVersion, traceId, disclaimerText }: AnswerFeedbackProps) {
  const isSubmittingFeedback = useRef(false);

  const vote = async (isUpvote: boolean) => {
    if (!query || promptVersion === undefined || promptVersion === null || isSubmittingFeedback.current)
      return;
    isSubmittingFeedback.current = true;
    await send(Api.Explore.IntelliSearchFeedback({ query, isUpvote, note: null, promptVersion, traceId }));
    isSubmittingFeedback.current = false;
  };

  return (
    <View style={styles.block}>
      {disclaimerText ? (
        <KivoText type="label" color="secondary" centered numberOfLines={null}>
          {disclaimerText}
        </KivoText>
      ) : null}
      <View style={styles.buttons}>
        <PrimaryButton
          icon="thumbsDown"
          iconStyle={styles.mirrored}
          aria-label="Bad answer"
          onPress={() => vote(false)}
        />
        <PrimaryButton icon="thumbsUp" aria-label="Good answer" onPress={() => vote(true)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', padding: StyleConstants.ScreenPadding, gap: 12 },
  buttons: { flexDirection: 'row', gap: 12 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
