/*
 * Closes the page of favorites with a short message and a button for managing them. One flag,
 * hasContent, picks the message and the look of the button, while the button's action stays the
 * same.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';

function manageFavorites() {
  // Read at the time of the press, so a change of account needs no new render. Without a user the
  // press does nothing.
  const userId = AuthStore.UserId;
  // The page does not wait for the modal, and void marks the dropped result as intended.
  if (userId) void ModalStore.Modals.UserFavorites({ isConfigurable: true, userId });
}

/** Tells where the page's content comes from, or how to get some. */
export function FavoritesNote({ hasContent }: { hasContent: boolean }) {
  const { primaryColor } = useContext(ThemeContext);
  return (
    <View style={styles.note}>
      {hasContent ? (
        <KivoText color="secondary" centered numberOfLines={4}>
          Showing recent content from your favorites
        </KivoText>
      ) : (
        <>
          <Icon name="starFilled" size={40} fill={primaryColor} />
          <KivoText type="heading4" centered numberOfLines={4}>
            Add favorites to view recent games, performances and plays
          </KivoText>
        </>
      )}
      <PrimaryButton text="Manage favorites" inverted={hasContent} onPress={manageFavorites} />
    </View>
  );
}

const styles = StyleSheet.create({ note: { alignItems: 'center', gap: 16, padding: 32 } });
