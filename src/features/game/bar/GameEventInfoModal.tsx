/*
 * Shows an event's name, its badge and its benefits in a scrolling drawer. It fetches nothing: all
 * it draws comes in `info` from whoever opens the modal.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { GameEventInfo } from '@/api/records/gameDetails';
import { KivoImage } from '@/ui/images/KivoImage';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface GameEventInfoModalProps extends ModalProps {
  info: GameEventInfo;
}

/** What a game's special event is, and what taking part brings. */
export const GameEventInfoModal = observer(function GameEventInfoModal({ info }: GameEventInfoModalProps) {
  // Without a badge, the caption goes together with the picture, so no heading is left over
  // nothing. Name and benefits have no line limit, which is why the header sets a least height and
  // not a fixed one.
  return (
    <DrawerScrollView>
      <View style={[styles.header, ThemeStore.ItemBorderedStyle]}>
        <KivoText role="heading" type="heading4" bold centered numberOfLines={null}>
          {info.name}
        </KivoText>
      </View>
      <View style={styles.content}>
        {info.badgeAvatar ? (
          <>
            <KivoText color="secondary" bold>
              Badge
            </KivoText>
            <KivoImage source={info.badgeAvatar} size={200} style={styles.badge} />
          </>
        ) : null}
        <KivoText bold centered numberOfLines={null}>
          {info.benefitsDisplay}
        </KivoText>
      </View>
    </DrawerScrollView>
  );
});

/**
 * Has to stand above the styles, which read it as soon as the module loads.
 */
const { ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  header: { minHeight: 40, justifyContent: 'center', paddingHorizontal: ScreenPadding, paddingVertical: 8 },
  content: { alignItems: 'center', padding: ScreenPadding },
  badge: { marginTop: 6, marginBottom: 12 },
});
