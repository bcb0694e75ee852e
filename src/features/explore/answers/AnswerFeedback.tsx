/*
 * Shows the disclaimer of an answer and two thumbs that send a vote on it. A press goes through
 * vote, which checks what the request needs, and then through a guarded sender to the server. The
 * outcome of a vote is not kept or shown here.
 */
import { isNotNil } from 'es-toolkit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { SearchAnswer } from '@/api/records/home';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { send } from '@/core/screens/send';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * Taken from the API method itself, so a change in its parameters shows up here as a type error.
 */
type Feedback = Parameters<typeof Api.Explore.IntelliSearchFeedback>[0];

interface AnswerFeedbackProps extends Pick<SearchAnswer, 'promptVersion' | 'disclaimerText'> {
  query?: string;
  traceId: string;
}

/** Thumbs up or down for an answer, under its disclaimer. */
export function AnswerFeedback({ query, promptVersion, traceId, disclaimerText }: AnswerFeedbackProps) {
  // The state initializer runs once, so the same guarded sender serves all renders. Built anew in
  // each render, it could not know of a vote still under way.
  const [sendVote] = useState(() =>
    oneAtATime((feedback: Feedback) => send(Api.Explore.IntelliSearchFeedback(feedback))),
  );

  const vote = async (isUpvote: boolean) => {
    // Without a question or a prompt version the press sends nothing. isNotNil lets a version of 0
    // through, which a plain truth test would block.
    if (query && isNotNil(promptVersion))
      await sendVote({ query, isUpvote, note: null, promptVersion, traceId });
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

/**
 * scaleX of -1 flips the thumbs-down icon left to right, so that the two thumbs face each other's
 * way.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', padding: StyleConstants.ScreenPadding, gap: 12 },
  buttons: { flexDirection: 'row', gap: 12 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
