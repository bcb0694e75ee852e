/*
 * Draws the top line of a news item: an optional emoji, the title and, in a row, the comment count
 * and age. The title comes from titleOf and opens the item's subject on its page. A row keeps the
 * title to one line and gives it no press of its own.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NewsRecord } from '@/api/records/news';
import type { PassMap } from '@/core/accounts/SignedInUser';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { StringTools } from '@/core/tools/StringTools';
import { EntityContext } from '@/ui/EntityContext';
import { EntityDisplayTools } from '@/ui/EntityDisplayTools';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { NewsDisplayProps } from './NewsDisplayProps';
import { openSubject } from './openSubject';

/**
 * Tries the item's own header first, then the player, then the team. Only some kinds of content
 * have a header, hence the 'in' test, and an empty one counts as none. A player's nickname from
 * passMap goes before the display name. Without a player, a missing or empty team name gives the
 * word "Player".
 */
function titleOf({ content, player, team }: NewsRecord, passMap: PassMap) {
  if (content && 'header' in content && content.header) return content.header;
  if (!player) return team?.name || 'Player';
  return (
    EntityDisplayTools.GetPlayerPassEntityNickname({ player, passMap }) ??
    PlayerDisplayTools.GetDisplayName(player)
  );
}

interface NewsHeaderProps extends Omit<NewsDisplayProps, 'isCompact'> {
  emojiId?: string;
}

export const NewsHeader = observer(function NewsHeader({
  news,
  interactive,
  emojiId,
  style,
}: NewsHeaderProps) {
  const { passMap } = useContext(EntityContext);
  const { secondaryTextColor } = useContext(ThemeContext);
  // Either id is enough to lead on. With neither, the title gets no onPress at all and stays plain
  // text.
  const leadsOn = interactive && (news.playerId || news.teamId);
  return (
    <View style={[StyleConstants.Row, style]}>
      {emojiId ? <KivoImage emojiId={emojiId} size={20} style={styles.emoji} /> : null}
      <KivoText
        bold
        numberOfLines={interactive ? null : 1}
        onPress={leadsOn ? () => openSubject(news) : undefined}
        style={styles.title}
      >
        {titleOf(news, passMap)}
      </KivoText>
      {!interactive && (
        <>
          <Icon name="comment" size={12} fill={secondaryTextColor} />
          <KivoText type="label" color="secondary" bold style={styles.count}>
            {StringTools.GetNumberAbbreviation(news.commentCount ?? 0)}
          </KivoText>
          <Timestamp timestamp={news.createdAt} type="label" shorthand />
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  emoji: { marginRight: 6 },
  title: { flex: 1, marginRight: 6 },
  count: { marginLeft: 3, marginRight: 8 },
});
