/*
 * Lays a draft's remaining copies out as a grid that grows as its end is reached, above a submit
 * area that explains the button's state. Selection lives in the draft: a press goes to its Toggle,
 * and the observer renders again when the cards or the picked ids change. Only the number of shown
 * cards is local state.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ActivityEntityDisplay } from '@/constants/EntityDisplay';
import { SubmitArea } from '@/features/crafting/SubmitArea';
import { CompactEntityCardDisplay } from '@/shared/cards/CompactEntityCardDisplay';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { PageEnd } from '@/ui/lists/PageEnd';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { PrestigeDraft } from './PrestigeDraft';

/**
 * Also the step of growth: 25 copies show as 10, then 20, then all, after which no page end is
 * rendered.
 */
const PageSize = 10;

/** The copies to pick from, over the button that combines them. */
export const PrestigePicker = observer(function PrestigePicker({ draft }: { draft: PrestigeDraft }) {
  const { cards, selectedCardIds, isSubmitDisabled, info } = draft;
  // The page end is keyed by this count, so each growth mounts a new one that can report being
  // reached again.
  const [shownCount, setShownCount] = useState(PageSize);
  // Taken from info, whose list keeps its cards, because draft.cards is empty just when the
  // message needs the type.
  const entityType = info.cards.at(0)?.entityType;

  return (
    <>
      <ScreenScrollView contentContainerStyle={styles.grid}>
        {cards.length === 0 && (
          <KivoText color="secondary" centered numberOfLines={null}>
            No cards remaining for this {(entityType && ActivityEntityDisplay[entityType]) || 'card'}
          </KivoText>
        )}
        {cards.slice(0, shownCount).map((card) => (
          <CompactEntityCardDisplay
            key={card.id}
            card={card}
            isSelected={selectedCardIds.includes(card.id)}
            onPress={draft.Toggle}
          />
        ))}
        {cards.length > shownCount && (
          <PageEnd key={shownCount} onReached={() => setShownCount(shownCount + PageSize)} />
        )}
      </ScreenScrollView>
      <SubmitArea
        message={isSubmitDisabled ? info.disabledMessage : info.instructions}
        isObjection={isSubmitDisabled}
      >
        <PrimaryButton
          text="Prestige"
          icon="crown"
          size="lg"
          isDisabled={isSubmitDisabled}
          onPress={draft.Submit}
        />
      </SubmitArea>
    </>
  );
});

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 12,
    padding: StyleConstants.ScreenPadding,
  },
});
