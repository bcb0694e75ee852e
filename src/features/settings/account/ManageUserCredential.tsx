/*
 * Lists an account's e-mail address, phone number and second factor as rows that open a modal to
 * change them. Everything shown is worked out from the accountInfo prop at each render and no copy
 * is kept. When a modal resolves, onRefresh tells the owner, and changes come back down as a new
 * prop.
 */
import { compact } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';
import type { AccountInfo } from '@/api/records/users';
import { TwoFactorTypes, UserAuthTypes } from '@/constants/SharedConstants';
import { StringTools } from '@/core/tools/StringTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface ManageUserCredentialProps {
  accountInfo: AccountInfo;
  /** After each of the modals that may have changed the account. */
  onRefresh: () => void;
}

/** What the user signs in with comes first. */
function credentialsOf({ email, phoneNumber, phonePrefix }: AccountInfo) {
  // Prefix 1 with number 5550100 is shown as +15550100. Without a number all three fields are
  // null, even if a prefix is stored.
  const phone = {
    type: UserAuthTypes.Phone,
    title: 'phone number',
    info: phoneNumber
      ? { name: `+${phonePrefix ?? ''}${phoneNumber}`, phonePrefix, phoneNumber }
      : { name: null, phonePrefix: null, phoneNumber: null },
  };
  const mail = { type: UserAuthTypes.Email, title: 'email', info: { name: email } };
  // A prefix survives above only beside a number, so this one test covers both.
  return phone.info.phonePrefix ? [phone, mail] : [mail, phone];
}

/** The account's e-mail address, phone number and second factor, each with the way to change it. */
export function ManageUserCredential({ accountInfo, onRefresh }: ManageUserCredentialProps) {
  const { email, phoneNumber, tfaType, tfaLabel, tfaInstructions } = accountInfo;

  const chooseTwoFactor = async () => {
    // The menu needs an id for every choice, so a missing factor becomes 'none' here and is turned
    // back into null for the modal below.
    const selectedValue = tfaType || 'none';
    // A factor is offered only if the account has somewhere to send a code: with an e-mail address
    // and no phone number, compact leaves None and Email.
    const { value } = await ModalStore.Modals.Menu<TwoFactorTypes | 'none'>({
      header: 'Two-factor Authentication',
      description: tfaInstructions,
      selectedValue,
      options: compact([
        { id: 'none', label: 'None' } as const,
        phoneNumber ? { id: TwoFactorTypes.PhoneNumber, label: 'Phone number' } : null,
        email ? { id: TwoFactorTypes.Email, label: 'Email' } : null,
      ]),
    });
    // Closing the menu or picking the present choice ends here, with no second modal and no fetch.
    if (!value || value === selectedValue) return;
    // Awaited so that the refresh comes after the modal is done; it follows whatever the modal's
    // outcome was.
    await ModalStore.Modals.ManageTwoFactorAuthentication({ tfaType: value === 'none' ? null : value });
    onRefresh();
  };

  // Keys are the credential types, so both rows keep their identity when a new phone number swaps
  // their order. The object behind a row is also what its modal receives.
  return (
    <>
      {credentialsOf(accountInfo).map((credential) => (
        <Row
          key={credential.type}
          header={StringTools.Capitalize(credential.title)}
          text={credential.info.name || `Add ${credential.title}`}
          isSet={Boolean(credential.info.name)}
          onPress={() => ModalStore.Modals.ManageCredential(credential).then(onRefresh)}
        />
      ))}
      <Row
        header="Two-factor authentication (2FA)"
        text={tfaLabel}
        isSet={Boolean(tfaType)}
        onPress={chooseTwoFactor}
      />
    </>
  );
}

/**
 * The handler's result is ignored, which lets async functions be passed as they are.
 */
function Row(props: { header: string; text?: string; isSet: boolean; onPress: () => unknown }) {
  const { header, text, isSet, onPress } = props;
  return (
    <KivoTouchable role="button" hitSlop={null} onPress={onPress} style={styles.row}>
      <View style={styles.texts}>
        <KivoTextHeader>{header}</KivoTextHeader>
        <KivoText type="bigBody" bold={isSet} color={isSet ? 'primary' : 'secondary'}>
          {text}
        </KivoText>
      </View>
      <Icon name="caretRight" size={22} />
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, ...StyleConstants.ItemPadding, gap: 8 },
  texts: { flex: 1, gap: 4 },
});
