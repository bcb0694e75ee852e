/*
 * Shows the prizes and the fee of a battle royale, then a section for each way into a quad, and
 * answers through `onConfirm`. The server's sections decide which ways are offered and in what
 * order. The typed code is the one piece of state, and it leaves the modal with a join alone.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BattleRoyaleTerms, QuadEntrySection } from '@/api/records/contests';
import { GamePrizeDisplay } from '@/shared/currency/GamePrizeDisplay';
import { VirtualCurrencyEntryFeeDisplay } from '@/shared/currency/VirtualCurrencyEntryFeeDisplay';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoInput } from '@/ui/inputs/KivoInput';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { Separator } from '@/ui/text/Separator';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface BattleRoyaleQuadEntryModalProps
  extends ModalProps<{ action: 'joinQuad' | 'createQuad'; code?: string }>,
    BattleRoyaleTerms {
  /**
   * Keyed by `type`, so each type may occur once. A section without a button text gets no button.
   */
  sections: readonly QuadEntrySection[];
}

/** Asks whether to join a quad by its code or to create one. It sends nothing. */
export function BattleRoyaleQuadEntryModal(props: BattleRoyaleQuadEntryModalProps) {
  const { sections, zibPrizes, zibEntry, zibEntryHeader, zibEntryDetails, onConfirm } = props;
  // Trimmed on every change, so typing spaces alone leaves it empty and the join button disabled.
  // `autoCapitalize` asks the keyboard for capitals; the text itself is not converted here.
  const [joinCode, setJoinCode] = useState('');

  // Takes any string, because the type comes with the section. A type other than these two does
  // nothing, and the modal stays open.
  const submit = (action: string) => {
    if (action === 'joinQuad') onConfirm({ action, code: joinCode });
    // Leaves out the code, even if one was typed before the user chose to create.
    if (action === 'createQuad') onConfirm({ action });
  };

  // With 'handled', a press on a button counts while the keyboard is open, instead of being spent
  // on closing it. The separator goes before every section but the first, so two sections get one
  // "or".
  return (
    <DrawerScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      {zibPrizes && <GamePrizeDisplay zibPrizes={zibPrizes} headerAlign="left" />}
      {zibEntry ? (
        <VirtualCurrencyEntryFeeDisplay
          zibEntry={zibEntry}
          zibEntryHeader={zibEntryHeader}
          zibEntryDetails={zibEntryDetails}
        />
      ) : null}
      {sections.map(({ type, title, subtitle, buttonText }, index) => (
        <Fragment key={type}>
          {index > 0 && <Separator display="or" type="secondary" />}
          <View>
            {title ? (
              <KivoText type="heading4" bold role="heading">
                {title}
              </KivoText>
            ) : null}
            {subtitle ? (
              <KivoText color="secondary" numberOfLines={null}>
                {subtitle}
              </KivoText>
            ) : null}
          </View>
          {type === 'joinQuad' && (
            <KivoInput
              value={joinCode}
              onChangeText={(text) => setJoinCode(text.trim())}
              placeholder="ABC123"
              autoCorrect={false}
              autoCapitalize="characters"
            />
          )}
          {buttonText ? (
            <PrimaryButton
              text={buttonText}
              isDisabled={type === 'joinQuad' && !joinCode}
              onPress={() => submit(type)}
            />
          ) : null}
        </Fragment>
      ))}
    </DrawerScrollView>
  );
}

const styles = StyleSheet.create({ content: { padding: StyleConstants.ScreenPadding, gap: 12 } });
