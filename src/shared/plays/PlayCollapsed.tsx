/*
 * Puts a play into one row: logo, player, emoji, label, video sign, score and clock, in that
 * order. The row is built once as `content` and then wrapped in a plain view or in a pressable
 * that opens the play. Score and clock share the right end, so the clock's look and place depend
 * on whether a score is drawn.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { StringTools } from '@/core/tools/StringTools';
import type { PlayModel } from '@/models/sports/PlayModel';
import { readAsOne } from '@/platform/input/readingOrder';
import { PlayScoreDisplay } from '@/shared/games/PlayScoreDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ClientPlayDisplayTools } from './ClientPlayDisplayTools';
import { PlayClock } from './PlayClock';
import { PlayInfoIcon } from './PlayInfoIcon';
import { useOpenPlay } from './useOpenPlay';

interface PlayCollapsedProps extends Pick<KivoTextProps, 'color' | 'bold' | 'numberOfLines'> {
  play?: PlayModel | null;
  canNavigate?: boolean;
  /** And the clock. */
  showScore?: boolean;
  showVideoIcon?: boolean;
  hideTeamImage?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * External media is enough by itself. Otherwise the thumbnail, the key and the store's setting are
 * all needed, so a thumbnail without a key gives false. It runs during the row's render, which
 * lets the observer track what it reads.
 */
const hasVideo = (play: PlayModel) =>
  play.hasExternalMedia || Boolean(play.videoThumbnail && play.videoKey && AuthStore.ShowVideoContent);

/** A play in one line. */
export const PlayCollapsed = observer(function PlayCollapsed(props: PlayCollapsedProps) {
  const { play, canNavigate = true, showScore = true, showVideoIcon = true, color, bold } = props;
  const { primaryColor } = useContext(ThemeContext);
  const open = useOpenPlay(1000);
  const style = [styles.row, props.style];
  // Has to come after the hooks, which must run on each render whether or not there is a play. The
  // empty view keeps the row's padding.
  if (!play) return <View style={style} />;

  // The info icon below is keyed by the play's id, so when another play takes over the row a new
  // icon is mounted and no state carries over.
  const { display, team, primaryPlayer } = play;
  // Hiding the score does not hide the clock: it moves from the small corner text into the row as
  // a `label`. Only `showScore` set to false removes both.
  const hasScore = !display.hideScoreDisplay;
  const content = (
    <>
      {!props.hideTeamImage && <TeamImage team={team} size={24} />}
      {primaryPlayer && <PlayerImage player={primaryPlayer} team={team} size={24} />}
      <PlayInfoIcon key={play.id} emojiId={display.emojiId} isHorizontal shouldAnimate />
      <KivoText
        color={display.isEmphasized ? 'primary' : color}
        bold={bold}
        numberOfLines={props.numberOfLines}
        style={styles.label}
      >
        {StringTools.Capitalize(ClientPlayDisplayTools.GetLabel(play) || 'Play')}
      </KivoText>
      {showVideoIcon && hasVideo(play) && (
        <View {...readAsOne} role="img" aria-label="Video" style={styles.video}>
          <Icon name="video" size={16} fill={primaryColor} />
        </View>
      )}
      {showScore && hasScore && <PlayScoreDisplay play={play} style={styles.score} />}
      {showScore && (
        <PlayClock
          clock={display.clock}
          type={hasScore ? 'fine' : 'label'}
          color="secondary"
          style={hasScore && styles.corner}
        />
      )}
    </>
  );
  // A plain view has no press handler of its own, so the row can sit inside another pressable.
  if (!canNavigate) return <View style={style}>{content}</View>;
  return (
    <KivoTouchable style={style} hitSlop={null} onPress={() => open(play)}>
      {content}
    </KivoTouchable>
  );
});

const { Row, ScreenPadding } = StyleConstants;

/**
 * `corner` is absolute, so the clock takes no room or gap in the row. It sits at the top right,
 * and `top: 6` moves the score down beneath it without changing the layout around it.
 */
const styles = StyleSheet.create({
  row: { ...Row, gap: 6, paddingVertical: 8, paddingHorizontal: ScreenPadding },
  label: { flex: 1, marginRight: 2 },
  video: { marginRight: 2 },
  score: { top: 6 },
  corner: { position: 'absolute', top: 2, right: ScreenPadding },
});
