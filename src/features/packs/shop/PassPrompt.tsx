import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityEntities } from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';
import { PlayerSuggestion } from '@/shared/people/PlayerSuggestion';
import { SearchSelector } from '@/ui/inputs/SearchSelector';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { ShopSeason } from './ShopSeason';

/** Stands in the shop's place for somebody who is to get a player's pass first. */
export function PassPrompt({ sport, season, instructions }: ShopSeason & { instructions: string }) {
  const [searchParams] = useState({ season, includeNoOneOption: false, searchType: 'cardsTabUpsell' });
  return (
    <>
      <KivoText type="bigBody" bold numberOfLines={null} style={styles.instructions}>
        {instructions}
      </KivoText>
      <View style={styles.search}>
        <SearchSelector
          type="player"
          sport={sport}
          extraParams={searchParams}
          suggestionComponent={PlayerSuggestion}
          suggestionParams={{ isCheckbox: false }}
          onSelect={({ id: entityId }) =>
            Navigation.UserPassEntity.Push({ entityType: ActivityEntities.Player, entityId, sport, season })
          }
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  instructions: { marginTop: 8, marginHorizontal: StyleConstants.ScreenPadding },
  // The suggestions scroll by themselves, inside a page that would give them no height.
  search: { height: 560 },
});
