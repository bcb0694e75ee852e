/*
 * Draws a bordered tile in place of a card, with a button that opens the card named by newCardId.
 * The press goes through viewCard, which either pushes the card viewer or reports an error.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import { ToastStore } from '@/core/stores/ToastStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { Navigation } from '@/navigation/Navigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/**
 * The id is optional, so the tile can be drawn without one; the press then ends in the toast. The
 * navigation result is dropped with void because nothing here waits for it.
 */
function viewCard(cardId?: Id) {
  if (cardId) void Navigation.EntityCardViewer.Push({ cardId });
  else ToastStore.Error({ message: 'Card not found' });
}

/** Stands for a traded card that was prestiged since, and leads to what it became. */
export const PrestigedPlaceholder = observer(function PrestigedPlaceholder(props: { newCardId?: Id }) {
  const { gray1Border } = useContext(ThemeContext);
  return (
    <View style={[styles.tile, gray1Border, WindowStore.CompactCardStyle]}>
      <TextButton text="View card" onPress={() => viewCard(props.newCardId)} />
      <KivoText type="timestamp" color="secondary">
        Card prestiged
      </KivoText>
    </View>
  );
});

/**
 * The tile sets no width or height of its own: WindowStore.CompactCardStyle comes last in the
 * style list and so wins over these values where they overlap.
 */
const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: StyleConstants.LargeBorderRadius,
  },
});
