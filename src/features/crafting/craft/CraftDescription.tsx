/*
 * Draws the heading of the offer: an icon if there is one, the item's label and its description.
 * For rewards tied to a top player it adds a button that opens the matching ranking of the sport.
 * It reads no state of the craft, just the offer, which stays the same for the life of a Craft.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { serverIcon } from '@/constants/IconName';
import {
  CraftingRewardTypes,
  CraftingTopPlayerRewardTypes,
  RankingEntities,
  RankingTypes,
} from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { CraftOffer } from './Craft';

/**
 * Covers the three top player rewards. The lookup happens on a press of the button, which is shown
 * for the types in CraftingTopPlayerRewardTypes, so a type added there needs an entry here too, or
 * the ranking is undefined.
 */
const Rankings = {
  [CraftingRewardTypes.TopPlayerSeason]: RankingTypes.Primary,
  [CraftingRewardTypes.TopPlayerMonth]: RankingTypes.Secondary,
  [CraftingRewardTypes.TopPlayerWeek]: RankingTypes.Tertiary,
};

/** What a craft gives, with the way to the ranking that its player is drawn from. */
export function CraftDescription({ item, craftInfo, sport }: CraftOffer) {
  const { textColor } = useContext(ThemeContext);
  const { type } = item.reward;
  const icon = serverIcon(craftInfo.craftIcon);
  const openRankings = () =>
    Navigation.Rankings.Push({ sport, entity: RankingEntities.Player, ranking: Rankings[type] });

  return (
    <View style={styles.section}>
      <View style={styles.header}>
        {icon && <Icon name={icon} size={13} fill={textColor} />}
        <KivoText type="heading4" bold style={styles.label}>
          {item.label}
        </KivoText>
        {CraftingTopPlayerRewardTypes.includes(type) && (
          <TextButton text="Rankings" size="sm" type="label" onPress={openRankings} />
        )}
      </View>
      <KivoText type="label" numberOfLines={null}>
        {item.description}
      </KivoText>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 12, paddingHorizontal: StyleConstants.ScreenPadding, gap: 4 },
  header: { ...StyleConstants.Row, gap: 6 },
  label: { flex: 1 },
});
