/*
 * Lays out the first page of the onboarding: a real play between two captions, whose arrows point
 * at parts of it, and then two sentences. The parent measures its page and passes the height in,
 * so that the last sentence can sit at the bottom.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayModel } from '@/models/sports/PlayModel';
import { Play } from '@/shared/plays/Play';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { OnboardingText } from './OnboardingText';

interface OnboardingIntroContentProps {
  play: PlayModel;
  /** Of the page that it fills. */
  introHeight: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * For words inside a sentence, hence the horizontal padding of 0.
 */
const bold = (word: string) => (
  <OnboardingText bold style={styles.word}>
    {word}
  </OnboardingText>
);

/** One play, with arrows at its rating and its reactions. */
export const OnboardingIntroContent = observer(function OnboardingIntroContent({
  play,
  introHeight,
  style,
}: OnboardingIntroContentProps) {
  const { TextColorToStyle, ItemBorderedStyle } = ThemeStore;
  // The same element is used twice. Above the play it points down and to the right; below, it is
  // turned by 180 degrees and so points up and to the left.
  const arrow = <Icon name="arrowDownRight" size={20} fill={TextColorToStyle.secondary.color} />;
  // A minimum and not a fixed height: in a page of 700 the content is at least 652 high, and the
  // automatic top margin of the last sentence takes up the space left over. Longer content simply
  // grows.
  return (
    <View style={[{ minHeight: introHeight - 48 }, style]}>
      <OnboardingText>{"First, let's look at a play 👀"}</OnboardingText>
      <View style={styles.above}>
        <KivoText bold color="secondary">
          {'"Excitement" rating'}
        </KivoText>
        {arrow}
      </View>
      <View style={ItemBorderedStyle} />
      <Play play={play} hideTimestamp hideShare style={[ItemBorderedStyle, styles.play]} />
      <View style={styles.below}>
        <View style={styles.turned}>{arrow}</View>
        <KivoText bold color="secondary">
          Reactions - press one!
        </KivoText>
      </View>
      <OnboardingText>
        You can chat and react on {bold('every')} play {bold('live')} during games.
      </OnboardingText>
      <OnboardingText style={styles.last}>{"Next, let's watch a game feed."}</OnboardingText>
    </View>
  );
});

/**
 * Spread first in both captions, so that each can add its own margins and alignment.
 */
const caption = { ...StyleConstants.Row, gap: 6 };

const styles = StyleSheet.create({
  above: {
    ...caption,
    justifyContent: 'flex-end',
    marginTop: 32,
    marginBottom: 8,
    marginLeft: 40,
    marginRight: 32,
  },
  play: { marginTop: 0 },
  below: { ...caption, marginTop: 8, marginBottom: 32, marginLeft: 94 },
  turned: { transform: [{ rotate: '180deg' }] },
  word: { paddingHorizontal: 0 },
  last: { marginTop: 'auto', paddingTop: 24 },
});
