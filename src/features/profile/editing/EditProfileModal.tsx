/*
 * Lets the user edit the name, pictures, bio and social handles of the main profile, or the
 * smaller set of these that a skin has. The text fields live in local state, filled from the
 * account store when the modal opens, and reach the server together on confirmation. The server's
 * answer is then merged into the kept profile before the modal reports success. Banner, avatar,
 * bio, user name and sections go through components and modals of their own, apart from that
 * state.
 */
import { mapValues } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { visibleText } from '@/core/tools/visibleText';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Icon } from '@/ui/icons/Icon';
import { FormScrollView } from '@/ui/inputs/FormScrollView';
import { KivoInput } from '@/ui/inputs/KivoInput';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { editBio } from './editBio';
import { ProfileAvatar } from './ProfileAvatar';
import { ProfileBanner } from './ProfileBanner';
import { profileKeeper } from './profileKeeper';

interface EditProfileModalProps extends ModalProps<{ success: true }> {
  /**
   * Null or absent means the main profile, which alone shows the user name, section and handle
   * controls.
   */
  skinId?: Id | null;
}

/**
 * The longest name accepted: 80 characters pass and 81 are refused.
 */
const MaxNameLength = 80;

/**
 * `as const` keeps each network as a literal type, which lets it serve both as a key of the text
 * state and as an icon name.
 */
const networks = [
  { network: 'instagram', placeholder: 'Instagram handle' },
  { network: 'twitter', placeholder: 'Twitter handle' },
  { network: 'tiktok', placeholder: 'TikTok handle' },
  { network: 'youtube', placeholder: 'YouTube channel ID' },
] as const;

/** A field that was never set stays undefined, and so out of the request; one that is emptied is sent empty. */
function savedTexts() {
  // The fallback to an empty object makes all four handles undefined when the account has no
  // additional info.
  const { instagram, twitter, tiktok, youtube } = AuthStore.Info?.additionalInfo ?? {};
  // `??` turns null into undefined but lets an empty string through, which `||` would not.
  return mapValues(
    { name: AuthStore.ProfileInfo?.name, instagram, twitter, tiktok, youtube },
    (text) => text ?? undefined,
  );
}

/** Edits the own profile or one of its skins. "Done" saves the name and the handles; all else is saved as it is changed. */
export const EditProfileModal = observer(function EditProfileModal(props: EditProfileModalProps) {
  const { skinId = null, onConfirm, onClose } = props;
  // The function itself is passed, so React calls it for the first render only. Changes to the
  // account while the modal is open, such as a new avatar, do not overwrite what has been typed.
  const [texts, setTexts] = useState(savedTexts);
  const isDefaultSkin = skinId === null;

  // Shows an unset field as an empty string, which keeps the input controlled, while the state
  // stays undefined until the user types.
  const fieldOf = (field: keyof typeof texts) => ({
    value: texts[field] ?? '',
    // The updater form starts from the latest state, so changes to two fields in one batch do not
    // undo each other.
    onChangeText: (text: string) => setTexts((typed) => ({ ...typed, [field]: text })),
    disableAutoCorrect: true,
  });

  const save = async () => {
    // Measures the typed text before `visibleText` is applied, in UTF-16 units, so many emojis
    // count as two or more. An unset or empty name passes.
    if (texts.name && texts.name.length > MaxNameLength) {
      return ToastStore.Error({ message: `Name must be ${MaxNameLength} characters or less` });
    }
    const keep = profileKeeper();
    // `&&` hands undefined and the empty string on unchanged, which keeps a name that was never
    // set apart from one that was cleared.
    const name = texts.name && visibleText(texts.name);
    // `name` has to follow the spread in order to replace the raw typed one. For a skin the
    // handles are sent too, with their saved values, although their inputs are hidden.
    const answer = await send(Api.User.UpdateProfile({ ...texts, name, skinId }));
    // The modal stays open with the typed texts, ready for another attempt.
    if (!answer) return;
    keep(answer);
    onConfirm({ success: true });
  };

  return (
    <View style={styles.fill}>
      <TextButtonBar
        header={isDefaultSkin ? 'Edit profile' : 'Edit skin'}
        onCancel={onClose}
        onConfirm={save}
      />
      <FormScrollView
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={WindowStore.BottomInsetPadding}
      >
        <View style={{ height: WindowStore.BannerHeight }}>
          <ProfileBanner />
        </View>
        <View style={styles.form}>
          <View style={styles.identity}>
            <ProfileAvatar isEditing backgroundStyle={ThemeStore.Backgrounds.Gray0} />
            <View style={styles.name}>
              <KivoInput {...fieldOf('name')} placeholder="Name" />
              <KivoText type="label" color="secondary" numberOfLines={2}>
                An optional display name for your profile
              </KivoText>
            </View>
          </View>
          {isDefaultSkin && (
            <PrimaryButton
              inverted
              text="Change username"
              onPress={() => void ModalStore.Modals.ChangeUserName()}
            />
          )}
          <PrimaryButton
            inverted
            text={AuthStore.Bio ? 'Edit bio' : 'Add a bio'}
            onPress={() => void editBio({ skinId, maxLength: 1024 })}
          />
          {isDefaultSkin && (
            <>
              <PrimaryButton
                inverted
                text="Manage sections"
                onPress={() => void ModalStore.Modals.ProfileSectionReorder()}
              />
              {networks.map(({ network, placeholder }) => (
                <KivoInput key={network} {...fieldOf(network)} placeholder={placeholder}>
                  <Icon
                    name={network}
                    size={20}
                    fill={ThemeStore.Colors.TextSecondary}
                    style={styles.network}
                  />
                </KivoInput>
              ))}
            </>
          )}
        </View>
      </FormScrollView>
    </View>
  );
});

const { Row, ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  form: { gap: 12, padding: ScreenPadding },
  identity: { ...Row, gap: 12, marginBottom: 4 },
  name: { flex: 1, gap: 6 },
  network: { marginLeft: 12 },
});
