/*
 * Draws one setting as a row: a press opens its screen, and a swipe offers to remove it. The row
 * does not take itself out of the list; once the removal has succeeded it tells the owner, who
 * holds the list.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NotificationSetting } from '@/api/records/notifications';
import { PlatformInfo } from '@/core/PlatformInfo';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { SwipeOptionsControl } from '@/ui/lists/SwipeOptionsControl';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { removeNotifications, targetOf } from './removeNotifications';

interface NotificationSettingsEntityRowProps {
  setting: NotificationSetting;
  /** When the server has removed it. */
  onRemove: (setting: NotificationSetting) => void;
}

export function NotificationSettingsEntityRow({ setting, onRemove }: NotificationSettingsEntityRowProps) {
  const { label, subLabel, avatarSource } = setting;
  const [isLoading, setIsLoading] = useState(false);
  const swipe = useRef<SwipeOptionsControl>(null);

  // Closes the swiped options first, so that the row is not still open when the user comes back.
  const open = () => {
    swipe.current?.close();
    Navigation.NotificationEntity.Push({ ...targetOf(setting), header: label });
  };

  // After a success the loading state is left on, since the owner is expected to drop the row; an
  // owner that keeps it would show it loading for good. If the removal does not go through,
  // loading ends and the user can try again.
  const remove = async () => {
    setIsLoading(true);
    if (await removeNotifications(targetOf(setting), label)) onRemove(setting);
    else setIsLoading(false);
  };

  // A setting without a label gives the swipe control an empty name, and an empty `subLabel` draws
  // no second line.
  return (
    <SwipeOptionsControl
      ref={swipe}
      name={label ?? ''}
      isLoading={isLoading}
      options={[{ label: 'Remove', isPrimary: true, onPress: remove }]}
    >
      <KivoTouchable
        role="button"
        hitSlop={null}
        onPress={open}
        style={[styles.row, PlatformInfo.IsAndroid && styles.besideEllipsis]}
      >
        <KivoImage source={avatarSource} size={40} />
        <View style={styles.texts}>
          <KivoText type="bigBody" bold>
            {label}
          </KivoText>
          {subLabel ? <KivoText color="secondary">{subLabel}</KivoText> : null}
        </View>
        <Icon name="caretRight" size={22} />
      </KivoTouchable>
    </SwipeOptionsControl>
  );
}

/**
 * On Android `paddingRight` replaces the horizontal padding on that side, so the caret ends 56
 * from the edge. The texts take up the free width, which pushes the caret to the right.
 */
const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, height: 54, gap: 12, paddingHorizontal: StyleConstants.ScreenPadding },
  besideEllipsis: { paddingRight: 56 },
  texts: { flex: 1 },
});
