/*
 * Shows a value over its label and, for a stat with a press action, fetches an explanation and
 * opens it in a modal. A spinner beside the value marks the time of the request.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { HitStat } from '@/api/records/playDetails';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface HitStatDisplayProps extends HitStat {
  style?: StyleProp<ViewStyle>;
}

/** One measure of a batted ball. A press explains it, if the server offers that. */
export function HitStatDisplay(props: HitStatDisplayProps) {
  const { label, display, pressAction, pressActionPayload, style } = props;
  const [isLoading, setIsLoading] = useState(false);

  const explain = async () => {
    // This is the one action handled here. A stat with another action can be pressed too, but
    // nothing follows.
    if (pressAction !== 'generalTextDisplay') return;
    setIsLoading(true);
    // A missing payload skips the request and a failed one turns into null, so both end in the
    // toast below. Catching the error here also ensures that the spinner is switched off again.
    const detail =
      pressActionPayload && (await Api.Play.GetPlayExpandedInfoDetail(pressActionPayload).catch(() => null));
    // Done before the modal is awaited, or the spinner would keep turning until that promise
    // settles.
    setIsLoading(false);
    if (!detail?.info) return ToastStore.Info({ message: 'No detail for this metric' });
    await ModalStore.Modals.GeneralTextDisplay({ header: detail.info.header, body: detail.info.body });
  };

  const content = (
    <>
      <View style={styles.value}>
        <KivoText bold>{display}</KivoText>
        {isLoading && <Spinner />}
      </View>
      <KivoText type="fine" color="secondary">
        {label}
      </KivoText>
    </>
  );
  // Without an action the stat is a plain view, so it does not pose as a button.
  if (!pressAction) return <View style={style}>{content}</View>;
  return (
    <KivoTouchable hitSlop={StyleConstants.DefaultSmallHitSlop} onPress={explain} style={style}>
      {content}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({ value: { ...StyleConstants.Row, gap: 6 } });
