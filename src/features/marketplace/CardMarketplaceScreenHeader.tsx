/*
 * Draws the top bar of the marketplace: menu button, title, and two icons that push the user's
 * offers and auctions. The count of unseen offers comes from ActivityStore, and as an observer the
 * bar redraws when that count changes.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { Navigation } from '@/navigation/Navigation';
import { NumberedBadge } from '@/ui/badges/NumberedBadge';
import { MainMenuButton } from '@/ui/buttons/MainMenuButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** The ways to the user's offers and auctions. */
export const CardMarketplaceScreenHeader = observer(function CardMarketplaceScreenHeader() {
  const { gray0Border } = useContext(ThemeContext);
  // Above zero it shows twice, as the badge and in the spoken label: with 3 unseen the label reads
  // "Your offers, 3 new". At zero the badge is left out and the label is plain.
  const unseen = ActivityStore.CardOffersUnseenCount;
  // Shared by both icons, so that they keep the same height and spacing.
  const button = { hitSlop: null, style: styles.button };
  return (
    <View style={[StyleConstants.Row, WindowStore.TopInsetPadding, ThemeStore.ScreenHeaderStyle]}>
      <MainMenuButton />
      <KivoText type="heading4" bold role="heading" style={styles.title}>
        Marketplace
      </KivoText>
      <TouchableIcon
        {...button}
        name="certificate"
        aria-label={unseen > 0 ? `Your offers, ${unseen} new` : 'Your offers'}
        onPress={() => Navigation.UserMarketplaceOffers.Push()}
      >
        {unseen > 0 && <NumberedBadge count={unseen} border={gray0Border} style={styles.number} />}
      </TouchableIcon>
      <TouchableIcon
        {...button}
        name="gavel"
        aria-label="Your auctions"
        onPress={() => Navigation.UserMarketplaceAuctions.Push()}
      />
    </View>
  );
});

/**
 * The title takes the free width and so pushes the icons to the far edge.
 */
const styles = StyleSheet.create({
  title: { flex: 1 },
  button: { height: 40, paddingHorizontal: StyleConstants.ScreenPadding },
  number: { top: 0, right: 4 },
});
