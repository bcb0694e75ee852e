/*
 * Stacks the blocks above a leaderboard from one info record: instructions, a help link, prizes,
 * the leaderboard heading and the user's score. Each block depends on its own field and is left
 * out when that is missing; only the Leaderboard heading is drawn in every case. The component
 * fetches nothing, and redraws when its parent hands it another record.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GameCompeteInfo } from '@/api/records/games';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { StringTools } from '@/core/tools/StringTools';
import { GamePrizeDisplay } from '@/shared/currency/GamePrizeDisplay';
import { TextButton } from '@/ui/buttons/TextButton';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/**
 * Without a text, or with an empty one, the heading stands alone.
 */
function Passage({ heading, text }: { heading: string; text?: string }) {
  return (
    <View style={styles.passage}>
      <KivoText type="heading4" bold centered>
        {heading}
      </KivoText>
      {text ? (
        <KivoText type="bigBody" centered numberOfLines={null}>
          {text}
        </KivoText>
      ) : null}
    </View>
  );
}

/** What stands above a game's leaderboard: the rules, the prizes and the user's own score. */
export const CompeteHeader = observer(function CompeteHeader(props: {
  /**
   * Can hold no more than an empty list of users, which is what the leaderboard tab starts from,
   * so the other fields must be treated as optional.
   */
  info: GameCompeteInfo;
  /**
   * Tells of the whole paged list, not of the users in info, which are those of the first page.
   */
  hasUsers: boolean;
}) {
  // The amount is tested by type further down and not by truth, so a score of 0 still shows as
  // "You scored 0", while null or undefined hides the line. It is also hidden when the leaderboard
  // has no users.
  const { instructions, learnMoreType, zibPrizes, zibDetail, leaderboardMessage, amount } = props.info;
  const { gray1Border } = useContext(ThemeContext);
  return (
    <View style={styles.header}>
      {instructions ? <Passage heading="Instructions" text={instructions} /> : null}
      {learnMoreType ? (
        <TextButton
          text="Learn more"
          onPress={() => void ProductStore.GoToHelpUrl(learnMoreType)}
          style={styles.link}
        />
      ) : null}
      {zibPrizes?.length ? (
        <GamePrizeDisplay zibPrizes={zibPrizes} zibDetail={zibDetail} style={styles.prizes} />
      ) : null}
      <Passage heading="Leaderboard" text={leaderboardMessage} />
      {typeof amount === 'number' && props.hasUsers && (
        <View style={[styles.score, gray1Border]}>
          <UserAvatar user={AuthStore.Info} size={20} />
          <KivoText bold>
            <KivoText bold color="secondary">
              You scored
            </KivoText>{' '}
            {StringTools.AddCommaToInteger(amount)}
          </KivoText>
        </View>
      )}
    </View>
  );
});

/**
 * These must be taken out before the style sheet below, which reads them as the module loads. The
 * components above use the sheet only when they render, by which time it exists.
 */
const { Row, ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  header: { paddingBottom: 12 },
  passage: { gap: 4, marginTop: ScreenPadding, marginHorizontal: ScreenPadding },
  link: { alignSelf: 'center' },
  prizes: { marginTop: 12 },
  score: {
    ...Row,
    alignSelf: 'center',
    gap: 8,
    height: 32,
    marginTop: 12,
    paddingHorizontal: 12,
    borderRadius: 16,
    borderWidth: 1,
  },
});
