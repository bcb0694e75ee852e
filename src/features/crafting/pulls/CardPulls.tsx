/*
 * Shows one face-down pull at a time and offers the next once the current one is revealed. Two
 * numbers carry the state: the index of the pull on show, and how many have been revealed. A
 * reveal raises the second, which swaps the call to action for the button; the button then brings
 * the index level with it. After the last reveal no button appears and the card stays.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CardPullInfo } from '@/api/records/cards';
import { StringTools } from '@/core/tools/StringTools';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { CardPullControl } from './CardPullControl';

/** Leads through the pulls one by one. A revealed card stays until the user moves on. */
export function CardPulls({ info }: { info: CardPullInfo }) {
  const { pulls = [], detailText, callToAction } = info;
  // Moves only by the button, so a reveal does not take its own card away.
  const [index, setIndex] = useState(0);
  const [revealedCount, setRevealedCount] = useState(0);
  // Undefined for an empty list, and then neither a control nor a call to action is rendered.
  const currentPull = pulls.at(index);
  // With three pulls, the first reveal makes this 1 > 0 and leaves 2 remaining. The button sets
  // index to 1, and 1 > 1 is false again for the new pull.
  const isRevealed = revealedCount > index;
  const pullsRemaining = pulls.length - revealedCount;

  return (
    <ScreenScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
      <View style={styles.texts}>
        <RotatingText
          text={`${pullsRemaining} ${StringTools.Pluralize({ amount: pullsRemaining, label: 'pull' })} remaining`}
          type="heading4"
          bold
          centered
          numberOfLines={null}
        />
        {detailText ? (
          <KivoText color="secondary" centered numberOfLines={null}>
            {detailText}
          </KivoText>
        ) : null}
      </View>
      {currentPull && (
        <CardPullControl
          key={currentPull.id}
          info={info}
          pull={currentPull}
          onCardPulled={() => setRevealedCount(index + 1)}
        />
      )}
      <View style={styles.callToAction}>
        {currentPull && !isRevealed && (
          <KivoText type="heading4" centered numberOfLines={null}>
            {callToAction}
          </KivoText>
        )}
        {isRevealed && pullsRemaining > 0 && (
          <PrimaryButton text="Go to next pull" onPress={() => setIndex(revealedCount)} />
        )}
      </View>
    </ScreenScrollView>
  );
}

/**
 * The minimum height of callToAction keeps the layout from jumping when that area is empty.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: StyleConstants.ScreenPadding,
  },
  texts: { alignSelf: 'stretch', gap: 6 },
  callToAction: { minHeight: 32, justifyContent: 'center' },
});
