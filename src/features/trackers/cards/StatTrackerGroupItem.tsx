/*
 * Draws a tracker as a card of lines that can be shortened, shared as a picture or, if
 * configurable, pressed to open the editor. The card's own state is whether all lines are on view;
 * the tracker comes from the props, so an edit or a deletion is reported to the parent, which has
 * to pass the new data back. Sharing captures this same card: while the screenshot is being taken,
 * its header gives way to the branding.
 */
import { observer } from 'mobx-react';
import { useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { StatTrackerGroupRecord } from '@/api/records/stats';
import { GameStore } from '@/models/sports/GameStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { CapturedView } from '@/shared/sharing/CapturedView';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { useScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareService } from '@/shared/sharing/ShareService';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TextButton } from '@/ui/buttons/TextButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { StatTrackerStatDisplay } from './StatTrackerStatDisplay';

interface StatTrackerGroupItemProps {
  statTrackerGroup: StatTrackerGroupRecord;
  /** A press opens the editor, whose outcome goes to `onDeleted` or `onUpdated`. */
  isConfigurable?: boolean;
  /** Smaller, and without its header. */
  isCondensed?: boolean;
  /**
   * Counts only where the header is drawn, so a condensed card has no share button whatever is
   * passed here.
   */
  showShare?: boolean;
  /** The other lines wait behind a button. */
  maxInitItems?: number;
  onDeleted?: (statTrackerGroupId: Id) => void;
  /** A changed tracker may have a new id. */
  onUpdated?: (update: { previousStatTrackerGroupId: Id; statTrackerGroup: StatTrackerGroupRecord }) => void;
  /**
   * Goes to the outermost element: the touchable of a configurable card, otherwise the card
   * itself.
   */
  style?: StyleProp<ViewStyle>;
}

/** The card of a tracker. */
export const StatTrackerGroupItem = observer(function StatTrackerGroupItem(props: StatTrackerGroupItemProps) {
  const { isConfigurable, isCondensed, showShare = true, maxInitItems, style } = props;
  const { id, sport, day, dayDisplay, notificationLabel, stats } = props.statTrackerGroup;
  const { gray1Border, primaryColor, secondaryTextColor } = useContext(ThemeContext);
  const taker = useScreenshotTaker();
  // Without a limit, or with one of 0, all lines are on view from the start. The limit is
  // consulted here on the first render alone, so a card once expanded stays so when its data is
  // refreshed.
  const [viewAll, setViewAll] = useState(!maxInitItems);
  // With 8 lines and a limit of 5, this gives 5 and the button reads "View 3 more". With 5 lines
  // or fewer nothing is cut, and the button stays away.
  const shown = viewAll ? stats : stats.slice(0, maxInitItems);

  const manage = async () => {
    const result = await ModalStore.Modals.StatsTracker({ sport, day, statTrackerGroupId: id });
    // Leaving the editor without confirming reports nothing to the parent.
    if (!result.confirmed) return;
    const { isDeleted, statTrackerGroup } = result;
    if (isDeleted) props.onDeleted?.(id);
    // The old id goes along because the parent still lists the tracker under it, while the
    // returned one may bear another.
    if (statTrackerGroup) props.onUpdated?.({ previousStatTrackerGroupId: id, statTrackerGroup });
  };
  // The screenshot is one of the arguments, so it is finished before the share service is called.
  const share = async () =>
    ShareService.ShareStatTrackerGroup({ statTrackerGroupId: id, screenshotInfo: await taker.Take() });

  // The caller's style is left out here when the card is configurable, since the touchable around
  // it takes that style and margins would count twice. A line without an id is keyed by its `key`.
  // In slow mode `isEditing` does not mean that anything can be edited: it makes the line keep
  // back its value, live mark and progress.
  const card = (
    <CapturedView taker={taker} style={[styles.card, gray1Border, !isConfigurable && style]}>
      {!isCondensed && !taker.isScreenshotting && (
        <View style={styles.header}>
          {dayDisplay ? <KivoText color="secondary">{dayDisplay}</KivoText> : null}
          {isConfigurable && (
            <>
              <KivoText color="primary" bold>
                Edit
              </KivoText>
              <View style={styles.setting}>
                <Icon name="bell" size={12} fill={secondaryTextColor} />
                <KivoText type="label" color="secondary">
                  {notificationLabel}
                </KivoText>
              </View>
            </>
          )}
          {showShare && (
            <TouchableIcon
              name="share"
              aria-label="Share"
              size={18}
              fill={primaryColor}
              hitSlop={StyleConstants.LargeHitSlop}
              onPress={share}
              style={styles.share}
            />
          )}
        </View>
      )}
      {shown.map((stat) => (
        <StatTrackerStatDisplay
          key={stat.id ?? stat.key}
          stat={stat}
          isCondensed={isCondensed}
          // In slow mode, how it stands would tell what happens next.
          isEditing={GameStore.GetIsDelayed({ sport, gameId: stat.gameId })}
        />
      ))}
      {shown.length < stats.length && (
        <TextButton text={`View ${stats.length - shown.length} more`} onPress={() => setViewAll(true)} />
      )}
      {taker.isScreenshotting && <ScreenshotBranding style={styles.branding} />}
    </CapturedView>
  );
  if (!isConfigurable) return card;
  return (
    <KivoTouchable hitSlop={null} onPress={manage} style={style}>
      {card}
    </KivoTouchable>
  );
});

const { Row, BorderRadius } = StyleConstants;

/**
 * The automatic margin keeps the share icon at the right end, however many of the other header
 * items are drawn.
 */
const styles = StyleSheet.create({
  card: { gap: 4, paddingVertical: 8, paddingHorizontal: 12, borderWidth: 1, borderRadius: BorderRadius },
  header: { ...Row, height: 28, gap: 12 },
  setting: { ...Row, gap: 4 },
  share: { marginLeft: 'auto' },
  branding: { alignSelf: 'center' },
});
