/*
 * Walks a new user through two pages, a play to look at and then a replayed game, and calls
 * onConfirm at the end. The fetch picks the example; its play goes through PlayStore, and the rest
 * of it becomes the props of the embedded game. One button drives it all: the first press brings
 * in the game and locks the button, a timer unlocks it, and the next press finishes. Except on
 * Android, both pages stay side by side and slide.
 */
import { actionBound, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import type { ComponentType } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { OnboardingInfo } from '@/api/records/users';
import { PlatformInfo } from '@/core/PlatformInfo';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { slots } from '@/core/slots';
import { WindowStore } from '@/core/stores/WindowStore';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { AnimationTools } from '@/ui/AnimationTools';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Spinner } from '@/ui/feedback/Spinner';
import { Icon } from '@/ui/icons/Icon';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { chooseExample } from './chooseExample';
import { OnboardingIntroContent } from './OnboardingIntroContent';
import { OnboardingText } from './OnboardingText';

/**
 * Adds the slot to the shared interface, so that the game screen is typed here without being
 * imported. The play is left out of its props, as only the first page shows it.
 */
declare module '@/core/slots' {
  interface Slots {
    /** The game screen, which is a feature of its own. */
    EmbeddedGame: ComponentType<
      Omit<OnboardingInfo, 'play'> &
        Pick<ModalProps, 'navigation'> & { isDisplayMode: boolean; headerStyle: StyleProp<ViewStyle> }
    >;
  }
}

/** A new user's first steps: one play explained, then the end of a game played again. */
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class OnboardingModal extends ScreenComponent<ModalProps & { onboardingInfo: OnboardingInfo }> {
  /**
   * The example that was chosen, not the prop of the same name. Until it is there the button shows
   * as loading and does nothing.
   */
  @observableRef private accessor onboardingInfo: OnboardingInfo | null = null;
  @observableRef private accessor play: PlayModel | null = null;
  /**
   * Null until the page has been laid out. The intro waits for it, because its minimum height is
   * worked out from this number.
   */
  @observable private accessor introHeight: number | null = null;
  @observable private accessor showGameExample = false;
  /** The button waits for the replay. */
  @observable private accessor isNavigating = false;
  /**
   * Counted in pages and not in pixels: 0 is the intro and -1 the game.
   */
  private readonly offset = new Animated.Value(0);

  Fetch = { Default: () => chooseExample(this.props.onboardingInfo) };

  HandleFetch: FetchHandlers<OnboardingModal> = {
    Default: (info) => {
      this.onboardingInfo = info;
      // Reactions are counted on the shared model only.
      const items = info.play ? [info.play] : [];
      // Without a play the list is empty, its first item is undefined, and the field becomes null.
      this.play = PlayStore.Process({ registrationId: this.ContentRegistrationId, items })[0] ?? null;
    },
  };

  @actionBound private handleLayout({ nativeEvent }: LayoutChangeEvent) {
    this.introHeight = nativeEvent.layout.height;
  }

  @actionBound private handleNext() {
    // The lock holds on both pages, so a quick second press cannot skip the replay.
    if (this.isNavigating || !this.onboardingInfo) return;
    if (this.showGameExample) return this.props.onConfirm();
    const { replayPlayDelayMs, replayNumPlays } = this.onboardingInfo;
    // On Android the intro is taken out once the game shows, which puts the game in its place.
    // Sliding as well would move the game off the screen.
    if (!PlatformInfo.IsAndroid) AnimationTools.SpringToValue(this.offset, { toValue: -1 });
    this.showGameExample = true;
    this.isNavigating = true;
    // Waits for the gaps between the plays, one fewer than the plays: 5 plays with a delay of 1000
    // ms give 4000 ms, and a single play gives 0.
    setTimeout(this.unlock, replayPlayDelayMs * (replayNumPlays - 1));
  }

  /**
   * Bound, because setTimeout calls it without the component.
   */
  @actionBound private unlock() {
    this.isNavigating = false;
  }

  private renderIntro() {
    // The page itself is rendered from the start, since its layout gives the height that the
    // content waits for. After the slide it is still mounted, so it is hidden from screen readers.
    const { play, introHeight } = this;
    return (
      <View style={styles.page} onLayout={this.handleLayout} aria-hidden={this.showGameExample}>
        <ScrollView contentContainerStyle={styles.intro}>
          {introHeight !== null &&
            (play ? (
              <OnboardingIntroContent play={play} introHeight={introHeight} />
            ) : (
              <Spinner useDefaultSpacing />
            ))}
        </ScrollView>
      </View>
    );
  }

  /**
   * Takes the play out, so that the rest can be spread as the props of the game.
   */
  private renderGame({ play: _, ...replay }: OnboardingInfo) {
    // Looked up while rendering and not on import, so the slot need only be filled by the time the
    // game page shows.
    const { EmbeddedGame } = slots();
    return (
      <View style={styles.page}>
        <View style={[styles.description, ThemeStore.ItemStyle]}>
          <OnboardingText>
            {"We'll notify you when your favorite teams & players have big moments"}
          </OnboardingText>
        </View>
        <EmbeddedGame
          {...replay}
          navigation={this.props.navigation}
          isDisplayMode
          headerStyle={styles.score}
        />
      </View>
    );
  }

  override render() {
    const { showGameExample, onboardingInfo } = this;
    // With a width of 400 the offset of -1 becomes -400. As the offset holds no pixels, a render
    // with another width still lines up the same page.
    const translateX = Animated.multiply(this.offset, WindowStore.Width);
    return (
      <View style={styles.modal}>
        <View style={[WindowStore.TopInsetPaddingWithBuffer, ThemeStore.ItemBorderedStyle]}>
          <View style={styles.header}>
            <Icon name="kivo" size={18} fill={ThemeStore.Colors.Primary} />
            <RotatingText
              role="heading"
              text={showGameExample ? 'Live game feed' : 'Welcome to Kivo Sports'}
              type="heading4"
              bold
              centered
              numberOfLines={null}
            />
          </View>
        </View>
        <Animated.View style={[styles.pages, { transform: [{ translateX }] }]}>
          {!(showGameExample && PlatformInfo.IsAndroid) && this.renderIntro()}
          {showGameExample && onboardingInfo && this.renderGame(onboardingInfo)}
        </Animated.View>
        <View style={WindowStore.BottomInsetPadding}>
          <PrimaryButton
            text={showGameExample ? 'Get started' : 'Continue'}
            size="lg"
            isLoading={this.isNavigating || !onboardingInfo}
            onPress={this.handleNext}
            style={styles.button}
          />
        </View>
      </View>
    );
  }
}

const { ScreenPadding, Row, BottomShadow1 } = StyleConstants;

/**
 * Each page takes the full width of the row, so the second starts just outside the modal, whose
 * hidden overflow keeps it out of sight until the slide.
 */
const styles = StyleSheet.create({
  modal: { flex: 1, overflow: 'hidden' },
  header: { ...Row, justifyContent: 'center', gap: 8, height: StyleConstants.HeaderHeight },
  pages: { flex: 1, flexDirection: 'row' },
  page: { width: '100%' },
  intro: { paddingVertical: ScreenPadding },
  description: { ...BottomShadow1, paddingVertical: ScreenPadding, zIndex: 1 },
  score: { justifyContent: 'center', paddingVertical: 8 },
  button: { marginVertical: 8, marginHorizontal: ScreenPadding },
});
