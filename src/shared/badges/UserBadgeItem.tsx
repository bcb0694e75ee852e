/*
 * Shows a badge as a small row or as a centred column, both around the same line of details. Only
 * the column sits in a captured view, and only there is a share button. Its press has the taker
 * make a picture and then passes that to the share service. While `isScreenshotting` is set, the
 * branding is drawn and the share button is not.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BadgeRecord } from '@/api/records/achievements';
import type { UserRecord } from '@/api/records/users';
import { MomentTools } from '@/core/tools/MomentTools';
import { StringTools } from '@/core/tools/StringTools';
import { UserNameAvatarDisplay } from '@/shared/people/UserNameAvatarDisplay';
import { CapturedView } from '@/shared/sharing/CapturedView';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { useScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareIcon } from '@/shared/sharing/ShareIcon';
import { ShareService } from '@/shared/sharing/ShareService';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { UserBadge } from './UserBadge';

interface UserBadgeItemProps {
  badge: BadgeRecord;
  /** Whose it is, where that is not plain. */
  user?: UserRecord;
  /**
   * The default of 128 holds for the small row too, unless the caller gives its own.
   */
  size?: number;
  /** A small row, without the share button. */
  isEmbed?: boolean;
  /**
   * Leaves out the touchable around the item; the share button stays.
   */
  isDisabled?: boolean;
  /**
   * Called for a press anywhere on the item that the share button does not take.
   */
  handleFavorite?: (badge: BadgeRecord) => unknown;
}

/** A badge with what it was given for, when, and to how many. */
export const UserBadgeItem = observer(function UserBadgeItem(props: UserBadgeItemProps) {
  const { badge, user, size = 128, isEmbed, isDisabled, handleFavorite } = props;
  const { secondaryTextColor } = useContext(ThemeContext);
  const taker = useScreenshotTaker();
  const { isScreenshotting } = taker;
  // The service is called only once the picture is there. If `Take` rejects, nothing is shared,
  // and the rejection goes to whoever called `share`.
  const share = async () =>
    ShareService.ShareBadge({ badgeId: badge.id, screenshotInfo: await taker.Take() });

  // A count of zero is treated like a missing one: the number, the bullet before it and the group
  // icon all stay away.
  const holders = badge.totalCount ? StringTools.AddCommaToInteger(badge.totalCount) : null;
  const details = (
    <View style={styles.details}>
      <KivoText type={isEmbed ? 'timestamp' : 'label'} color="secondary">
        {[MomentTools.GetFromNow(badge.addedAt), holders].filter(Boolean).join(StyleConstants.BulletSpaced)}
      </KivoText>
      {holders && <Icon name="group" size={12} fill={secondaryTextColor} style={styles.holders} />}
      {user && <UserNameAvatarDisplay user={user} style={styles.owner} />}
      {!isEmbed && !isScreenshotting && <ShareIcon onPress={share} style={styles.share} />}
    </View>
  );

  // The taker is handed to a view in the column alone, so the row has nothing to capture and must
  // stay without the share button.
  const body = isEmbed ? (
    <View style={styles.row}>
      <UserBadge badge={badge} size={size} />
      <View style={styles.texts}>
        <KivoText bold>{badge.label}</KivoText>
        <KivoText type="timestamp" color="secondary" numberOfLines={null}>
          {badge.description}
        </KivoText>
        {details}
      </View>
    </View>
  ) : (
    <CapturedView taker={taker} style={styles.column}>
      <UserBadge badge={badge} size={size} style={styles.picture} />
      <KivoText type="heading4" bold centered>
        {badge.label}
      </KivoText>
      <KivoText type="bigBody" color="secondary" centered numberOfLines={null}>
        {badge.description}
      </KivoText>
      {details}
      {isScreenshotting && <ScreenshotBranding style={styles.branding} />}
    </CapturedView>
  );

  // In a browser a disabled button would swallow the press that is meant for the card around it.
  if (isDisabled) return body;
  return <KivoTouchable onPress={() => handleFavorite?.(badge)}>{body}</KivoTouchable>;
});

/**
 * The branding is positioned absolutely, so its appearance does not push the other contents of the
 * picture aside.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, padding: 8 },
  texts: { flex: 1, gap: 2 },
  column: { alignItems: 'center', paddingVertical: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  picture: { marginBottom: 6 },
  details: { ...StyleConstants.Row, maxWidth: '100%', marginTop: 2 },
  holders: { marginLeft: 2 },
  owner: { flexShrink: 1, marginLeft: 8 },
  share: { marginLeft: 16 },
  branding: { position: 'absolute', top: 8, right: 16 },
});
