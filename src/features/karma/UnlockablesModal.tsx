/*
 * Explains karma in a sheet of fixed text: one table of what it unlocks and one of what earns it,
 * both drawn by `Table` from the constant lists below. Nothing is fetched or worked out here, so
 * the sheet changes only when the lists do.
 */
import { StyleSheet, View } from 'react-native';
import { AllEmojis } from '@/constants/Emojis';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { useFlashedScrollView } from '@/ui/modals/useFlashedScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * Both parts are text and are shown as written, which leaves room for short forms and ranges such
 * as `1k` and `10-100`.
 */
type Line = readonly [karma: string, description: string];

/**
 * Shown in this order, here from the least karma to the most.
 */
const Unlockables: readonly Line[] = [
  ['1k', 'Profile banner slideshow'],
  ['5k', 'Flair next to comment username'],
  ['10k', 'Special role in our Discord'],
  ['20k', 'An additional group slot'],
  ['50k', 'Super upvoting'],
];

/**
 * Amounts are written without a plus sign, because `Table` puts it in front: `10-100` appears as
 * `+10-100`.
 */
const WaysToGain: readonly Line[] = [
  ['10-100', 'Winning polls'],
  ['10', 'Viewing live game feeds'],
  ['10', 'Commenting, reacting and viewing the Kivo Live Feed (each once a day)'],
  ['50', 'Adding a profile picture and banner (50 each)'],
  ['100', 'Referring friends and family with your special link'],
];

const FamEmojiId = 'b37d41c10ad31aef3c79a762d269fc47';

/**
 * `isGain` adds the plus sign and the green colour. The description is the row's key, as amounts
 * repeat (`10` stands twice among the ways to gain), so two lines of one list must not share a
 * description.
 */
function Table({ lines, isGain }: { lines: readonly Line[]; isGain?: boolean }) {
  return (
    <View style={styles.table}>
      {lines.map(([karma, description]) => (
        <View key={description} style={styles.line}>
          <KivoText type="bigBody" bold color={isGain ? 'green' : 'default'} style={styles.karma}>
            {isGain ? `+${karma}` : karma}
          </KivoText>
          <KivoText type="bigBody" numberOfLines={null} style={styles.description}>
            {description}
          </KivoText>
        </View>
      ))}
    </View>
  );
}

/** What karma unlocks, and how it is earned. */
export function UnlockablesModal(_: ModalProps) {
  // `useFlashedScrollView` is a hook though it is called inside the JSX, so no early return or
  // condition may come before it.
  return (
    <DrawerScrollView scrollRef={useFlashedScrollView()} contentContainerStyle={styles.content}>
      <View style={styles.row}>
        <Icon name="kivo" size={20} />
        <KivoText type="heading3" bold numberOfLines={2} role="heading">
          Kivo Karma
        </KivoText>
      </View>
      <KivoText type="bigBody" numberOfLines={null}>
        Karma is a fun way to build your profile. You can unlock these features as you go:
      </KivoText>
      <Table lines={Unlockables} />
      <KivoText type="bigBody">Below are the ways to gain karma:</KivoText>
      <Table lines={WaysToGain} isGain />
      <View style={styles.row}>
        <KivoText type="bigBody">Welcome to the Kivo Fam</KivoText>
        <KivoImage emojiId={FamEmojiId} size={24} />
        <KivoImage emojiId={AllEmojis.Fire} size={24} />
      </View>
    </DrawerScrollView>
  );
}

/**
 * Amounts up to 50 wide take the same room, so their descriptions begin at one edge; a wider
 * amount pushes its own description along. The description fills what is left of the row.
 */
const styles = StyleSheet.create({
  content: { padding: StyleConstants.ScreenPadding, gap: 16 },
  row: { ...StyleConstants.Row, gap: 8 },
  table: { gap: 6 },
  line: { flexDirection: 'row', gap: 8 },
  karma: { minWidth: 50 },
  description: { flex: 1 },
});
