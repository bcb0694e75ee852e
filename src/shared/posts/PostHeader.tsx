/*
 * Draws the line above a post: a picture, a name, the author's emblems and, if asked for, the
 * game's score. A post with a `header` of its own shows that in place of the user name and without
 * emblems. The whole line turns into a link to the author's profile only under the conditions
 * checked before the return.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PostModel } from '@/models/fans/PostModel';
import { GameStore } from '@/models/sports/GameStore';
import { Navigation } from '@/navigation/Navigation';
import { PlayScoreDisplay, type ScoredGame } from '@/shared/games/PlayScoreDisplay';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface PostHeaderProps {
  post: PostModel;
  showGame?: boolean;
  /** In place of the shared model of the post's game. */
  game?: ScoredGame | null;
  /** A press opens the author's profile, unless the post has a picture of its own. */
  canNavigate?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Who has posted, and about which game. */
export const PostHeader = observer(function PostHeader(props: PostHeaderProps) {
  const { post, showGame, canNavigate, style } = props;
  const { header, avatarSource, host, sport, gameId } = post;
  // The caller's game wins over the store's, and the store is asked only if the post has both
  // sport and game id.
  const game = showGame && (props.game ?? (sport && gameId ? GameStore.GetGame({ sport, gameId }) : null));
  const content = (
    <>
      {avatarSource ? <KivoImage source={avatarSource} size={20} /> : <UserAvatar user={host} size={20} />}
      <KivoText bold style={styles.name}>
        {header || host?.userName || 'Post'}
      </KivoText>
      {!header && <EmblemDisplay emblemIds={host?.emblemIds} isSmall />}
      {game ? <PlayScoreDisplay game={game} size={20} canNavigate style={styles.game} /> : null}
    </>
  );
  // A link needs a host whose profile can open. The score gets `canNavigate` in either case.
  if (!canNavigate || avatarSource || !host) return <View style={[styles.row, style]}>{content}</View>;
  return (
    <KivoTouchable
      style={[styles.row, style]}
      onPress={() => Navigation.User.Push({ userName: host.userName })}
    >
      {content}
    </KivoTouchable>
  );
});

/**
 * A long name shrinks, and the automatic margin pushes the score to the far end.
 */
const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, gap: 6 },
  name: { flexShrink: 1 },
  game: { marginLeft: 'auto' },
});
