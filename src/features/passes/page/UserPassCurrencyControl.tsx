/*
 * Sells a pass for virtual currency. A press on the button runs mint: it checks the login, asks
 * for confirmation through askToMint, sends requestMint and then reports the pass by onMint or
 * shows why there is none. renderAction chooses between the server's reason against a purchase, a
 * top-up and the button. isLoading links the two, since it also holds back the top-up while a
 * purchase is under way.
 */
import { noop } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { PassInfo, PassMessageAction, UserPassRecord } from '@/api/records/passes';
import { VirtualCurrencyLabel } from '@/constants/EntityDisplay';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { UserPassCard } from '@/shared/cards/UserPassCard';
import { CurrencyControlBalanceDisplay } from '@/shared/currency/CurrencyControlBalanceDisplay';
import { VirtualCurrencyInlinePurchase } from '@/shared/currency/purchase/VirtualCurrencyInlinePurchase';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { MintRefusal } from './MintRefusal';

interface UserPassCurrencyControlProps {
  info: PassInfo;
  /** Comes first. */
  alert?: string | null;
  /** The preview flips in. */
  animateUpsell?: boolean;
  /**
   * May be called after the control has gone, because the purchase has gone through by then. The
   * receiver must check that the pass still fits, as PassPage.addMinted does by season.
   */
  onMint: (minted: { pass: UserPassRecord }) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The server's header and message win over the built-in ones. The price stands only in the
 * built-in question, which at 1200 ends in 'for 1200' and the currency's label.
 */
function askToMint({ cost, upsellInfo }: PassInfo) {
  const warning = upsellInfo?.mintWarning;
  // A free pass never asks for a typed phrase, even if the server sends one. The || turns 0 and
  // undefined into null, so the modal gets one value for 'no phrase'.
  const phrase = (cost && warning?.confirmationPhrase) || null;
  const price = cost ? ` for ${cost} ${VirtualCurrencyLabel}` : '';
  return ModalStore.Modals.Confirmation({
    header: warning?.header || 'Get card',
    text: warning?.message || `Are you sure you want to get this card${price}?`,
    confirmationPhrase: phrase,
    confirmationPlaceholder: phrase && `Type "${phrase}"`,
  });
}

/** If only the answer is lost, the pass is paid for, and must not be offered again. */
async function requestMint(info: PassInfo): ReturnType<typeof Api.UserPass.MintPass> {
  try {
    return await Api.UserPass.MintPass(info);
  } catch (error) {
    // A failure of this second request is swallowed, so that the caller gets the error of the mint
    // and not that of the lookup.
    const pass = (await Api.UserPass.GetUserPassInfo(info).catch(() => null))?.pass;
    // The lookup may return a pass that is not the user's, so the owner is compared before it
    // counts as the result of this mint.
    if (pass && pass.userId === AuthStore.UserId) return { pass };
    throw error;
  }
}

/** What a pass costs, and one of three: the button that mints it, a top-up, or why it can't be had. */
export const UserPassCurrencyControl = observer(function UserPassCurrencyControl(
  props: UserPassCurrencyControlProps,
) {
  const { info, alert, animateUpsell, onMint, style } = props;
  // A missing cost counts as 0: the price then reads 'Free', and a balance of 0 is enough for the
  // button.
  const { sport, season, cost = 0, upsellInfo, upsellPass, purchaseDisabledMessage } = info;
  const [isLoading, setIsLoading] = useState(false);
  const [refusal, setRefusal] = useState<{ message: string; messageAction?: PassMessageAction }>();
  // The control goes with its season and its account, and a question that is still open then counts for nothing.
  const isShown = useRef(false);
  // The flag is set here and not just by useRef, because React may run an effect's cleanup and
  // then the effect again on the same instance, as StrictMode does in development. The flag would
  // otherwise stay false.
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  async function mint() {
    // Login and confirmation can both stay open for long, so isShown is read again after each of
    // them. Nothing may be sent for a season or an account that is no longer on view.
    if (!(await AuthStore.VerifyLoggedIn()) || !isShown.current) return;
    if (!(await askToMint(info)).confirmed || !isShown.current) return;
    setIsLoading(true);
    setRefusal(undefined);
    const answer = await send(requestMint(info));
    if (answer?.pass) {
      HapticFeedbackTools.MediumImpact();
      // isLoading stays true on purpose of the check in renderAction: the balance may already be
      // lower than the cost, and resetting it here could flash a top-up before the parent shows
      // the pass.
      return onMint({ pass: answer.pass });
    }
    setIsLoading(false);
    // No answer means that the request failed, so there is no refusal to show; the button is
    // usable again by now.
    if (!answer) return;
    const { message, messageAction } = answer;
    // A refusal is shown in place if there is a message and a control to hold it; otherwise it
    // goes to a toast, which does not need this control.
    if (message && isShown.current) setRefusal({ message, messageAction });
    else ToastStore.Error({ message });
  }

  function renderAction() {
    // Comes before the balance check, so nobody is asked to top up for a pass that can't be
    // bought.
    if (purchaseDisabledMessage) {
      return (
        <KivoText type="bigBody" centered numberOfLines={null}>
          {purchaseDisabledMessage}
        </KivoText>
      );
    }
    // The lower balance can arrive before the pass does, and is no reason to offer a top-up.
    if (AuthStore.Balance < cost && !isLoading) return <VirtualCurrencyInlinePurchase style={styles.topUp} />;
    // A balance equal to the cost is enough: 1200 against 1200 leads here.
    return (
      <PrimaryButton
        text={upsellInfo?.upsellButtonText || 'Get card'}
        size="lg"
        textType="heading4"
        isLoading={isLoading}
        onPress={mint}
      />
    );
  }

  return (
    <View style={[styles.control, style]}>
      {alert ? (
        <KivoText centered numberOfLines={null}>
          {alert}
        </KivoText>
      ) : null}
      {upsellPass && !purchaseDisabledMessage ? (
        <UserPassCard
          pass={upsellPass}
          canNavigate={false}
          isQuickAnimation
          onCompleteAnimation={animateUpsell ? noop : undefined}
        />
      ) : null}
      <View style={styles.price}>
        {cost > 0 && <Icon name="virtualCurrency" size={22} />}
        <KivoText type="heading2" bold>
          {cost || 'Free'}
        </KivoText>
      </View>
      {renderAction()}
      {info.callToActionSubtext && cost > 0 && !purchaseDisabledMessage ? (
        <KivoText type="timestamp" color="secondary" centered numberOfLines={null}>
          {info.callToActionSubtext}
        </KivoText>
      ) : null}
      {refusal && <MintRefusal {...refusal} sport={sport} season={season} />}
      <CurrencyControlBalanceDisplay />
    </View>
  );
});

const styles = StyleSheet.create({
  control: { alignItems: 'center', paddingHorizontal: StyleConstants.ScreenPadding, gap: 12 },
  price: { ...StyleConstants.Row, gap: 6 },
  topUp: { alignSelf: 'stretch' },
});
