/*
 * Draws the row of actions for a contest: a main button or a progress label, then icons for stats,
 * comments and sharing where they apply. The contest's state and two flags decide what is shown.
 * The row keeps no state, and apart from the comment icon, which pushes the post itself, presses
 * go to the owner's callbacks.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContestEntryInfo } from '@/api/records/contests';
import { Navigation } from '@/navigation/Navigation';
import { InteractionCommentIcon } from '@/shared/emojis/InteractionCommentIcon';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface ContestControlsProps {
  contestInfo: ContestEntryInfo;
  isViewOnly?: boolean;
  isHomeModule?: boolean;
  onPress: () => void;
  onStats: () => void;
  onShare: () => unknown;
}

/** The row under a contest's lineup. */
export function ContestControls(props: ContestControlsProps) {
  const { contestInfo, isViewOnly, isHomeModule, onPress, onStats, onShare } = props;
  const { contest, isLocked, showStatsButton, commentCount } = contestInfo.info;
  // The comment icon needs this as well as the home module, since it opens the post. The count
  // beside the contest is preferred, and a zero there holds, as only null or undefined falls back
  // to the contest's own.
  const { postId } = contest;
  const { primaryColor, secondaryTextColor } = useContext(ThemeContext);
  // Spread first on each icon, so that the share icon's own `hitSlop` can replace the one given
  // here.
  const icon = { size: 18, hitSlop: StyleConstants.DefaultVerticalHitSlop, style: styles.icon };
  const fill = isHomeModule ? secondaryTextColor : primaryColor;
  // A finalized contest gives "View results". A view-only one that is not finalized has the same
  // button but disabled. Otherwise a locked contest reads "In Progress", and an open one offers
  // "Draft", or "Update" once the lineup has a player.
  const showsResults = contest.isFinalized || isViewOnly;
  const draft = contestInfo.lineup.length > 0 ? 'Update' : 'Draft';
  return (
    <View style={styles.row}>
      {!showsResults && isLocked ? (
        <KivoText color="secondary" bold centered style={styles.main}>
          In Progress
        </KivoText>
      ) : (
        <PrimaryButton
          text={showsResults ? 'View results' : draft}
          isTertiary
          isDisabled={showsResults && !contest.isFinalized}
          onPress={onPress}
          style={styles.main}
        />
      )}
      {showStatsButton && (
        <TouchableIcon {...icon} name="stats" fill={fill} aria-label="Draft stats" onPress={onStats} />
      )}
      {isHomeModule && postId ? (
        <InteractionCommentIcon
          {...icon}
          isDynamic
          commentCount={commentCount ?? contest.commentCount}
          onAddComment={() => Navigation.Post.Push({ postId })}
        />
      ) : null}
      {contestInfo.lineup.length > 0 && (
        <TouchableIcon
          {...icon}
          name="share"
          fill={fill}
          aria-label="Share lineup"
          hitSlop={ShareHitSlop}
          onPress={onShare}
        />
      )}
    </View>
  );
}

/**
 * There is no extra area on the left, where another icon may stand. Being declared below the
 * component does no harm, as it is read only at render.
 */
const ShareHitSlop = { top: 7, bottom: 7, right: 16 };

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, minHeight: 32, marginTop: 8 },
  main: { flex: 1 },
  icon: { paddingLeft: 16 },
});
