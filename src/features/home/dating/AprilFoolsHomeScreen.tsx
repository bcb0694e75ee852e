/*
 * Fetches the day's games and earlier matches together, deals them into a SwipeDeck and draws what
 * the deck holds. The deck is the shared state: SwipeCard changes it, and this screen follows its
 * current game, its matches and its overlay. The screen itself keeps no copy of the games.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Day } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { TrendingBannerHeight } from '@/features/home/trending/TrendingBanner';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { Spinner } from '@/ui/feedback/Spinner';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { MatchesRow } from './MatchesRow';
import { SwipeCard } from './SwipeCard';
import { SwipeDeck } from './SwipeDeck';
import { SwipeOverlay } from './SwipeOverlay';

interface AprilFoolsHomeScreenProps {
  sport: SportTypes;
  day: Day;
  onDisable: () => unknown;
}

/** The joke of 1 April: the day's games as a dating app would offer them. Key it by sport and day. */
@FetchEnabled
@observer
export class AprilFoolsHomeScreen extends ScreenComponent<AprilFoolsHomeScreenProps> {
  /**
   * Made once, from the day at mount. A later change of the prop would reach the fetch but not the
   * deck, which is why the screen has to be keyed.
   */
  private readonly deck = new SwipeDeck(this.props.day);

  Fetch = {
    Default: () => {
      const { sport, day } = this.props;
      // Both requests must succeed, since Promise.all rejects as soon as one fails; the deck is
      // never dealt games without their matches. The handler unpacks the answers in this same
      // order.
      return Promise.all([
        Api.Home.GetAprilFoolsGames({ sport, day }),
        Api.Home.GetAprilFoolsMatches({ sport, day }),
      ]);
    },
  };

  HandleFetch: FetchHandlers<AprilFoolsHomeScreen> = {
    Default: ([{ games }, { matches }]) => this.deck.deal(games, matches),
  };

  private renderDeck() {
    // Without a current game a message takes the place of the card, but the row of matches stays
    // below it.
    const { deck } = this;
    return (
      <>
        {deck.currentGame ? (
          <SwipeCard deck={deck} game={deck.currentGame} />
        ) : (
          <View style={styles.empty}>
            <Icon name="heart" size={48} fill={ThemeStore.Colors.Gray2} />
            <KivoText type="label" color="secondary" centered>
              No more games to match with today
            </KivoText>
          </View>
        )}
        <MatchesRow matches={deck.matches} />
      </>
    );
  }

  override render() {
    const { onDisable } = this.props;
    const { overlayType } = this.deck;
    // The overlay lies beside the ScrollView and not inside it, so it covers the visible screen
    // wherever the content is scrolled. The button that ends the mode is outside Loaded and so
    // does not depend on the state of the load.
    return (
      <View style={styles.fill}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <Loaded load={this.Load()} placeholder={<Spinner style={styles.spinner} />}>
            {() => this.renderDeck()}
          </Loaded>
          <TextButton
            text="Disable dating mode"
            type="label"
            color="secondary"
            onPress={() => onDisable()}
            style={styles.disable}
          />
        </ScrollView>
        {overlayType && <SwipeOverlay type={overlayType} />}
      </View>
    );
  }
}

/**
 * The bottom padding leaves TrendingBannerHeight free under the last button.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: TrendingBannerHeight },
  spinner: { margin: 'auto' },
  empty: { alignItems: 'center', gap: 12, paddingVertical: 64 },
  disable: { alignSelf: 'center', marginVertical: 24 },
});
