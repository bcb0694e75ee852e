/*
 * Shows the closing screen of a trivia: a result text, the title, a details line, the user's rank
 * and an emoji. Whether the user was eliminated picks both the text and the emoji, so the two
 * agree. The rank row appears once the rank info has come, and a press on it opens the summary
 * modal for this trivia.
 */
import { StyleSheet, View } from 'react-native';
import type { TriviaRankDisplay, TriviaRecord, TriviaStateRecord } from '@/api/records/trivia';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PulsingImage } from './PulsingImage';
import { TriviaDetails } from './TriviaDetails';

interface TriviaResultsProps {
  trivia: TriviaRecord | null;
  triviaState: TriviaStateRecord;
  isEliminated: boolean;
  rankDisplayInfo: TriviaRankDisplay | null;
}

/** The end of a trivia. The user's rank opens its summary. */
export function TriviaResults({ trivia, triviaState, isEliminated, rankDisplayInfo }: TriviaResultsProps) {
  // The texts, the emoji and the id for the modal come from the trivia, so nothing is drawn before
  // it is known.
  if (!trivia) return null;
  const { placeText, rankText, scoreText } = rankDisplayInfo ?? {};
  // Place and rank bring their own bullet, so an absent one leaves no stray separator: with a rank
  // text but no place, the line reads rank, bullet, score.
  return (
    <View style={styles.results}>
      <KivoText type="header" bold centered numberOfLines={null}>
        {isEliminated ? trivia.defaultResultsDisplayText : trivia.winnerResultsDisplayText}
      </KivoText>
      {trivia.title ? (
        <KivoText type="comment" bold centered numberOfLines={null}>
          {trivia.title}
        </KivoText>
      ) : null}
      <TriviaDetails text={triviaState.resultsDetailsText} countsPeople />
      {rankDisplayInfo && (
        <KivoTouchable onPress={() => void ModalStore.Modals.TriviaSummaryModal({ triviaId: trivia.id })}>
          <KivoText bold centered numberOfLines={null}>
            {[placeText, rankText].map((text) => (text ? text + StyleConstants.BulletSpaced : '')).join('')}
            <KivoText bold color="primary" numberOfLines={null}>
              {scoreText}
            </KivoText>
          </KivoText>
        </KivoTouchable>
      )}
      <PulsingImage
        emojiId={isEliminated ? trivia.triviaEmoji : trivia.winnerEmoji}
        size={48}
        style={styles.emoji}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  results: { alignSelf: 'stretch', alignItems: 'center', gap: 10 },
  emoji: { marginVertical: 16 },
});
