/*
 * Lets the user pick one of a pool's wager options and hands the pick to `onConfirm`. The pick
 * lives in local state and starts from the wager the draft holds. On every render `submitTextOf`
 * compares it with the props, and the resulting word steers the lower part: a button that confirms
 * the pick, a button that takes the wager back, or plain text with nothing to press.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ZibContestPool } from '@/api/records/contests';
import { CurrencyControlBalanceDisplay } from '@/shared/currency/CurrencyControlBalanceDisplay';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Icon } from '@/ui/icons/Icon';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ZibPill } from './ZibPill';

/** A wager of null takes the held one back. */
interface ZibContestInfoModalProps extends ModalProps<{ wager: number | null }> {
  poolDetails: ZibContestPool;
  /** What the draft holds for this pool, sent or not. */
  wager?: number | null;
}

/**
 * With a held wager of 50 on a pool not yet entered, picking 50 gives 'Remove' and picking 100
 * gives 'Update'. With nothing held, any pick gives 'Enter'.
 */
function submitTextOf({ poolDetails, wager }: ZibContestInfoModalProps, selectedWager: number) {
  // The same wager on an entered pool leaves nothing to send, so it gets the one word that draws
  // no button.
  if (selectedWager === wager) return poolDetails.isEntered ? 'Entered' : 'Remove';
  // A held wager of 0 counts as none here, like null.
  return poolDetails.isEntered || wager ? 'Update' : 'Enter';
}

/** Chooses the wager on a pool. It sends nothing: the wager goes with the lineup. */
export function ZibContestInfoModal(props: ZibContestInfoModalProps) {
  const { poolDetails: pool, wager, onConfirm } = props;
  const { primaryColor } = useContext(ThemeContext);
  // `||` sends null, undefined and 0 alike to the first option. The initial value is read once, so
  // a later change of `wager` does not move the pick.
  const [selectedWager, setSelectedWager] = useState(wager || pool.wagerOptions[0]);
  const submitText = submitTextOf(props, selectedWager);
  // The text doubles as the state: rewording 'Remove' in `submitTextOf` without this line would
  // confirm the wager instead of null.
  const shouldRemove = submitText === 'Remove';
  return (
    <DrawerScrollView contentContainerStyle={styles.content}>
      <View>
        <KivoText type="heading3" bold centered role="heading">
          {pool.title}
        </KivoText>
        {pool.subTitle ? (
          <KivoText type="label" color="secondary" bold centered>
            {pool.subTitle}
          </KivoText>
        ) : null}
      </View>
      <KivoText centered numberOfLines={null}>
        {pool.description}
      </KivoText>
      <View style={styles.options}>
        {pool.wagerOptions.map((option) => {
          // Measured against the pool's own wager, not the draft's: at 50, the option 25 is
          // disabled while 50 and 100 stay open. Without a pool wager the floor is 0.
          const isTooLow = option < (pool.wager ?? 0);
          return (
            <ZibPill
              key={option}
              label={option}
              isChosen={option === selectedWager}
              isDisabled={isTooLow}
              hitSlop={OptionHitSlop}
              onPress={() => setSelectedWager(option)}
              style={isTooLow && styles.tooLow}
            />
          );
        })}
      </View>
      <View style={styles.win}>
        <KivoText type="heading4" bold>
          Win
        </KivoText>
        <Icon name="virtualCurrency" size={16} fill={primaryColor} />
        <KivoText type="heading4" color="primary" bold>
          {pool.wagerToWinningDisplay[selectedWager]}
        </KivoText>
      </View>
      <KivoText type="label" color="secondary" centered numberOfLines={null}>
        {pool.secondaryText}
      </KivoText>
      {submitText === 'Entered' ? (
        <KivoText color="secondary" bold centered style={styles.entered}>
          {submitText}
        </KivoText>
      ) : (
        <PrimaryButton
          text={submitText}
          size="lg"
          inverted={shouldRemove}
          onPress={() => onConfirm({ wager: shouldRemove ? null : selectedWager })}
        />
      )}
      <CurrencyControlBalanceDisplay style={styles.balance} />
    </DrawerScrollView>
  );
}

/**
 * The options sit 8 apart, so 2 above and 2 below enlarge the target without overlapping the
 * neighbour's.
 */
const OptionHitSlop = { top: 2, bottom: 2, left: 8, right: 8 };

const styles = StyleSheet.create({
  content: { padding: StyleConstants.ScreenPadding, gap: 12 },
  options: { alignSelf: 'center', width: 180, gap: 8 },
  tooLow: { opacity: StyleConstants.DisabledOpacity },
  win: { ...StyleConstants.Row, justifyContent: 'center', gap: 6 },
  // As high as the button.
  entered: { lineHeight: 40 },
  balance: { alignSelf: 'center' },
});
