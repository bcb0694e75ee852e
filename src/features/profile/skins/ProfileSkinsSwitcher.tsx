/*
 * Shows the main profile and its skins as a row of avatars and reports the one pressed through
 * `onSwitchSkin`. The selection comes back in through props, so nothing here keeps it. For the
 * owner it also offers buttons to add and manage skins; a new skin goes into `AuthStore` first and
 * is then switched to.
 */
import { observer } from 'mobx-react';
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { SkinMap, UserRecord } from '@/api/records/users';
import type { IconName } from '@/constants/IconName';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Spinner } from '@/ui/feedback/Spinner';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ProfileSkinAvatar } from './ProfileSkinAvatar';
import { sortedSkins } from './sortedSkins';

/** Null stands for the main profile. */
export interface SkinChoice {
  skins: SkinMap;
  selectedSkinId: Id | null;
  onSwitchSkin: (skinId: Id | null) => void;
  /** Their owner may add and manage them here. */
  isSkinsConfigurable?: boolean;
}

/**
 * With four skins the plus is still there; with five it is gone.
 */
const MaxSkins = 5;

/** A pill of small avatars that flips between a profile and its skins. `user` is the record without any. */
export const ProfileSkinsSwitcher = observer(function ProfileSkinsSwitcher(
  props: SkinChoice & { user: UserRecord },
) {
  const { user, selectedSkinId } = props;
  const { primaryGrayBackground, gray1Background, primaryColor } = useContext(ThemeContext);
  const [isAddingSkin, setIsAddingSkin] = useState(false);
  const skins = sortedSkins(props.skins);
  // The screen must allow it and the profile must be that of the signed-in user; either alone is
  // not enough.
  const isConfigurable = props.isSkinsConfigurable && user.id === AuthStore.UserId;

  // Shared by taps and by `add`, so a newly created skin gives the same haptic feedback.
  const switchTo = (skinId: Id | null) => {
    HapticFeedbackTools.LightImpact();
    props.onSwitchSkin(skinId);
  };

  // While the request runs a spinner stands in for the plus, so a second skin cannot be asked for.
  // If it fails, the plus returns and the selection stays.
  const add = async () => {
    setIsAddingSkin(true);
    const answer = await send(Api.User.CreateSkin());
    setIsAddingSkin(false);
    if (!answer) return;
    // Stored before switching, so that the selected id already has its skin.
    AuthStore.AddSkin(answer);
    switchTo(answer.skin.id);
  };
  // The modal reads its skins once, in the order given, hence the sorted list.
  const manage = () => void ModalStore.Modals.ManageProfileSkins({ user, skins });

  const renderButton = (name: IconName, label: string, onPress: () => unknown) => (
    <TouchableIcon
      name={name}
      size={18}
      fill={primaryColor}
      aria-label={label}
      hitSlop={StyleConstants.DefaultVerticalHitSlop}
      onPress={onPress}
      style={styles.button}
    />
  );

  // Each skin's avatar key replaces the user's even when it is undefined. Otherwise a skin without
  // a picture would show the main profile's instead of its number.
  return (
    <View style={styles.pill}>
      <View style={[StyleSheet.absoluteFill, styles.backdrop, primaryGrayBackground]} />
      <ProfileSkinAvatar user={user} isSelected={selectedSkinId === null} onPress={() => switchTo(null)} />
      {skins.length > 0 && <View style={[styles.separator, gray1Background]} />}
      {skins.map(({ skinId, displayInfo }, index) => (
        <ProfileSkinAvatar
          key={skinId}
          user={{ ...user, avatarKey: displayInfo?.avatarKey }}
          place={index + 1}
          isSelected={selectedSkinId === skinId}
          onPress={() => switchTo(skinId)}
        />
      ))}
      {isAddingSkin && <Spinner style={styles.button} />}
      {isConfigurable && skins.length < MaxSkins && !isAddingSkin && renderButton('plus', 'Add a skin', add)}
      {isConfigurable && skins.length > 0 && renderButton('cog', 'Manage skins', manage)}
    </View>
  );
});

const styles = StyleSheet.create({
  pill: { ...StyleConstants.Row, padding: 4 },
  backdrop: { borderRadius: 40, opacity: 0.9 },
  separator: { width: 1, height: 16, marginHorizontal: 6 },
  button: { width: 40, height: 40 },
});
