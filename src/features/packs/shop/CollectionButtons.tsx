/*
 * Shows one button for each option, two to a row, and opens the signed-in user's own collection of
 * that kind. The option's id decides between the screen for cards and the one for passes.
 */
import { chunk } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';
import type { OptionRecord } from '@/api/records/common';
import { ActivityEntities } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { Navigation } from '@/navigation/Navigation';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { ShopSeason } from './ShopSeason';

export interface CollectionButtonsProps extends ShopSeason {
  seasonDisplay?: string;
  entityOptions: readonly OptionRecord[];
}

/** The ways to the user's own collections, one for each kind of card or pass. */
export function CollectionButtons({ sport, season, seasonDisplay, entityOptions }: CollectionButtonsProps) {
  function open({ id, label }: OptionRecord) {
    // Without a signed-in user there is no id or name to open a collection with, so the press does
    // nothing.
    if (!AuthStore.Info) return;
    const { id: userId, userName } = AuthStore.Info;
    const params = { sport, season, seasonDisplay, userId, userName, showSettings: true, headerLabel: label };
    // The options come from the caller and may hold a kind that has no screen here; such a button
    // stays in place and answers with a message.
    if (id === ActivityEntities.Play || id === ActivityEntities.PlayerBoxScore)
      Navigation.EntityCollectionDisplay.Push({ ...params, entityType: id });
    else if (id === ActivityEntities.Player || id === ActivityEntities.Team)
      Navigation.PassCollectionDisplay.Push({ ...params, entityType: id });
    else ToastStore.Info({ message: 'Please update your app to view this content' });
  }

  // Five options make rows of two, two and one, and the lone button fills its row. The first
  // option's id is the key of the row, so ids must not repeat.
  return (
    <View style={styles.rows}>
      {chunk(entityOptions, 2).map((pair) => (
        <View key={pair[0].id} style={styles.row}>
          {pair.map((option) => (
            <PrimaryButton
              key={option.id}
              text={option.label}
              isTertiary
              isNarrow
              hitSlop={StyleConstants.DefaultSmallHitSlop}
              onPress={() => open(option)}
              style={styles.button}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 8, paddingVertical: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  row: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
});
