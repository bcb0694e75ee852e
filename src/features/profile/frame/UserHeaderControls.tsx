/*
 * Lays a bar over the top of a profile, with a back button on the left, the name in the middle and
 * a menu on the right. Only the name moves with the page; the buttons stay in place. The menu is
 * opened by openMemberMenu, which reports through setIsLoading when a spinner should replace the
 * button. On the web neither button is drawn.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserRecord } from '@/api/records/users';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { MovingView } from '@/platform/motion/MovingView';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Spinner } from '@/ui/feedback/Spinner';
import { KivoText } from '@/ui/text/KivoText';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { openMemberMenu } from './openMemberMenu';
import { type BannerMotion, Still } from './profileMotion';

export interface UserHeaderControlsProps {
  /**
   * Until it arrives there is no name and no menu, but the way back already works.
   */
  user?: UserRecord | null;
  navigation?: { goBack(): void };
  /**
   * Only its name part is used here; without it the name stands still.
   */
  motion?: BannerMotion;
  /** Leaves the name out. */
  hideHeader?: boolean;
  /** The viewer has blocked the member. */
  onBlock?: () => void;
}

/** The bar across the top of a profile: the way back, the member's name, and what can be done about the member. */
export const UserHeaderControls = observer(function UserHeaderControls(props: UserHeaderControlsProps) {
  const { user, navigation, motion, hideHeader, onBlock } = props;
  // While it is set the menu button is gone, so the menu cannot be opened a second time.
  const [isLoading, setIsLoading] = useState(false);
  // Needs a loaded member, a signed-in viewer, and that the two differ: mara sees the menu on
  // theo's profile but not on her own.
  const hasMenu = !AppConfig.IsWeb && user && AuthStore.UserId && user.id !== AuthStore.UserId;
  // Both slots are drawn even when empty. They are equally wide, which keeps the name in the
  // middle with one button, two or none.
  return (
    <View style={[styles.bar, { top: WindowStore.insets.top }]}>
      <View style={styles.slot}>
        {navigation && !AppConfig.IsWeb && (
          <TouchableIcon
            name="chevronLeft"
            size={18}
            fill="white"
            aria-label="Back"
            onPress={() => navigation.goBack()}
            style={styles.disc}
          />
        )}
      </View>
      {!hideHeader && user && (
        <MovingView aria-hidden motion={motion?.name ?? Still} style={styles.pill}>
          <KivoText bold centered style={styles.name}>
            {user.userName}
          </KivoText>
          <EmblemDisplay emblemIds={user.emblemIds} />
        </MovingView>
      )}
      <View style={styles.slot}>
        {isLoading && <Spinner fill="white" style={styles.disc} />}
        {!isLoading && hasMenu && (
          <TouchableIcon
            name="ellipsis"
            size={18}
            fill="white"
            aria-label="More"
            hitSlop={StyleConstants.LargeHitSlop}
            onPress={() => void openMemberMenu({ userId: user.id, onBlock, setIsLoading })}
            style={styles.disc}
          />
        )}
      </View>
    </View>
  );
});

const { Row, HeaderHeight, TextShadow1 } = StyleConstants;
/**
 * Dark behind the white icons and name, so that they can be read on a bright picture too.
 */
const backgroundColor = DefaultColors.TransparentBlackDark;

/**
 * With box-none the bar and its slots let touches through to what lies beneath, while the buttons
 * still take theirs. The zIndex of 100 keeps the bar above a folded banner, which has 10. A long
 * name shrinks instead of pushing the slots out: a bar 360 wide gives 112 to them and at most 248
 * to the name.
 */
const styles = StyleSheet.create({
  bar: {
    ...Row,
    position: 'absolute',
    left: 0,
    right: 0,
    height: HeaderHeight,
    zIndex: 100,
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  slot: { width: 56, alignItems: 'center', pointerEvents: 'box-none' },
  disc: { width: 32, height: 32, borderRadius: 16, backgroundColor },
  pill: {
    ...Row,
    flexShrink: 1,
    height: 24,
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor,
    pointerEvents: 'none',
  },
  name: { ...TextShadow1, flexShrink: 1, color: 'white' },
});
