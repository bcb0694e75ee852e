/*
 * Asks a question with two buttons and, if wanted, up to two text fields. The typed texts are kept
 * in state, and each render works out from them whether confirming is blocked. One field serves
 * two purposes: it can demand a given phrase, collect a secret, or do both at once. The texts are
 * part of the answer only when the caller asked for the first one back; otherwise the answer is an
 * empty object.
 */
import { type ComponentType, useState } from 'react';
import { type KeyboardTypeOptions, StyleSheet } from 'react-native';
import type { PrizeRow } from '@/api/records/contests';
import { slots } from '@/core/slots';
import { KivoInput } from '@/ui/inputs/KivoInput';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { DrawerScrollView } from './DrawerScrollView';
import { ModalButtons } from './ModalButtons';
import type { ModalProps } from './ModalProps';

/**
 * Adds two entries to the shared slot types, so the modal can draw these displays without
 * importing them. This declares types only and puts no component into a slot.
 */
declare module '@/core/slots' {
  interface Slots {
    GamePrizeDisplay: ComponentType<{ zibPrizes: readonly PrizeRow[]; headerAlign?: 'left' }>;
    VirtualCurrencyEntryFeeDisplay: ComponentType<EntryFee & { zibEntry: string }>;
  }
}

interface EntryFee {
  zibEntry?: string | null;
  zibEntryHeader?: string | null;
  zibEntryDetails?: string | null;
}

/** Answered only with `returnConfirmationPhrase`. */
interface TypedPhrases {
  confirmationPhrase?: string;
  secondaryConfirmationPhrase?: string;
}

/**
 * The defaults stand in for undefined, not for null. Leaving out `header` shows "Confirm", while
 * null shows no heading.
 */
interface ConfirmationModalProps extends ModalProps<TypedPhrases>, EntryFee {
  /** Null for none. */
  header?: string | null;
  text?: string | null;
  cancelText?: string | null;
  confirmText?: string | null;
  /** Has to be typed, letter for letter. */
  confirmationPhrase?: string | null;
  /** Asks for a secret, such as the password, and answers with it. */
  returnConfirmationPhrase?: boolean;
  confirmationPlaceholder?: string | null;
  /** Asks for a second text, such as a code. */
  returnSecondaryConfirmationPhrase?: boolean;
  secondaryConfirmationPlaceholder?: string | null;
  secondaryInputKeyboardType?: KeyboardTypeOptions;
  confirmationDisableAutocorrect?: boolean;
  zibPrizes?: readonly PrizeRow[] | null;
}

/** Asks before something happens. */
export function ConfirmationModal({
  header = 'Confirm',
  text,
  cancelText = 'No',
  confirmText = 'Yes',
  confirmationPhrase,
  returnConfirmationPhrase,
  confirmationPlaceholder = null,
  returnSecondaryConfirmationPhrase,
  secondaryConfirmationPlaceholder = null,
  secondaryInputKeyboardType = 'number-pad',
  confirmationDisableAutocorrect = true,
  zibPrizes,
  zibEntry,
  zibEntryHeader = null,
  zibEntryDetails = null,
  onConfirm,
  onCancel,
}: ConfirmationModalProps) {
  // Read during the render, not when the module loads, so the slots may be filled after this
  // module is imported.
  const { GamePrizeDisplay, VirtualCurrencyEntryFeeDisplay } = slots();
  const [phrase, setPhrase] = useState('');
  const [secondaryPhrase, setSecondaryPhrase] = useState('');

  // Each field counts only if its flag is set. With both set, "hunter2" and an empty second text
  // still block the button. The texts are not trimmed, so a single space counts as input.
  const lacksInput =
    (returnConfirmationPhrase && !phrase) || (returnSecondaryConfirmationPhrase && !secondaryPhrase);
  // A null or empty phrase demands nothing. Both sides are normalized, because an accented letter
  // can be one character or a letter plus a combining mark, and the two look the same to the user.
  // Case and spaces still matter: for "resell", both "Resell" and "resell " are refused.
  const isMistyped = Boolean(confirmationPhrase) && phrase.normalize() !== confirmationPhrase?.normalize();
  // Holds the texts exactly as typed. A secret such as " hunter2" keeps its leading space, since
  // changing it could make it a different secret.
  const typed = { confirmationPhrase: phrase, secondaryConfirmationPhrase: secondaryPhrase };

  // With taps handled, a press on a button works at once while the keyboard is open instead of
  // just closing it. The first field is masked when it collects a secret, but a phrase to be
  // copied stays readable.
  return (
    <DrawerScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      {header ? (
        <KivoText type="heading4" bold role="heading">
          {header}
        </KivoText>
      ) : null}
      {text ? (
        <KivoText type="bigBody" numberOfLines={null}>
          {text}
        </KivoText>
      ) : null}
      {(confirmationPhrase || returnConfirmationPhrase) && (
        <KivoInput
          value={phrase}
          onChangeText={setPhrase}
          placeholder={confirmationPlaceholder}
          secureTextEntry={returnConfirmationPhrase}
          disableAutoCorrect={confirmationDisableAutocorrect}
        />
      )}
      {returnSecondaryConfirmationPhrase && (
        <KivoInput
          value={secondaryPhrase}
          onChangeText={setSecondaryPhrase}
          placeholder={secondaryConfirmationPlaceholder}
          keyboardType={secondaryInputKeyboardType}
          disableAutoCorrect={confirmationDisableAutocorrect}
        />
      )}
      {zibPrizes && <GamePrizeDisplay zibPrizes={zibPrizes} headerAlign="left" />}
      {zibEntry ? (
        <VirtualCurrencyEntryFeeDisplay
          zibEntry={zibEntry}
          zibEntryHeader={zibEntryHeader}
          zibEntryDetails={zibEntryDetails}
        />
      ) : null}
      <ModalButtons
        cancelText={cancelText}
        onCancel={onCancel}
        confirmText={confirmText}
        onConfirm={() => onConfirm(returnConfirmationPhrase ? typed : {})}
        isDisabled={lacksInput || isMistyped}
      />
    </DrawerScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: StyleConstants.ScreenPadding, gap: 12 },
});
