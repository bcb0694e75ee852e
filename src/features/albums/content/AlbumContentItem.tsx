/*
 * Draws a saved item with the card of its own kind, and below it a bar for the caption and the
 * menu. The content's type picks the card and the record it needs; without that record the whole
 * row is left out. The caption is found by the content's id in data shared by the list, while the
 * menu's options and what they do come from the caller.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { ContentDocument } from '@/api/records/documents';
import { ActivityEntities } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { GameItem } from '@/shared/games/GameItem';
import { NewsItem } from '@/shared/news/NewsItem';
import { PlayerPerformance } from '@/shared/performances/PlayerPerformance';
import { TeamPerformance } from '@/shared/performances/TeamPerformance';
import { Play } from '@/shared/plays/Play';
import { Content } from '@/shared/richText/Content';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import type { AlbumContentFields } from '@/ui/lists/feed/FeedItem';
import type { FeedRowProps } from '@/ui/lists/feed/feedRowSpecs';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/**
 * Only the record that belongs to the type is looked at: a play with just a `game` beside it gets
 * no card. A missing record gives a falsy result, like an unknown type.
 */
function cardOf({ content, play, playerBoxScore, teamBoxScore, game, news }: AlbumContentFields) {
  switch (content.type) {
    case ActivityEntities.Play:
      return play && <Play play={play} />;
    case ActivityEntities.PlayerBoxScore:
      return playerBoxScore && <PlayerPerformance playerBoxScore={playerBoxScore} />;
    case ActivityEntities.TeamBoxScore:
      return teamBoxScore && <TeamPerformance teamBoxScore={teamBoxScore} />;
    case ActivityEntities.Game:
      return game && <GameItem game={game} detail="date" />;
    case ActivityEntities.News:
      return news && <NewsItem news={news} />;
    default:
      return null;
  }
}

/** A saved item's own card, over its caption and its owner's menu. */
export const AlbumContentItem = observer(function AlbumContentItem(props: FeedRowProps<'AlbumContent'>) {
  const { content, customOptions = [] } = props;
  // No map, no entry for this id and a null entry all mean that there is no caption.
  const caption = (props.additionalData as Record<Id, ContentDocument | null> | undefined)?.[content.id];
  const card = cardOf(props);
  // Leaves out the bar as well, so there is no caption or menu without the item they belong to.
  if (!card) return null;

  async function openMenu() {
    // The menu hands back only a value, so each option's id serves as one and leads back to its
    // handler below.
    const options = customOptions.map(({ id, label }) => ({ value: id, label }));
    const { value } = await ModalStore.Modals.Menu({ options });
    // A value that matches no option finds no handler, and nothing is called.
    customOptions.find(({ id }) => id === value)?.onPress(content.id);
  }

  // The bar needs a caption or at least one option. The caption's box is there even when empty,
  // since its flex pushes the icon to the far end.
  return (
    <View>
      {card}
      {(caption || customOptions.length > 0) && (
        <View style={[styles.bar, { borderColor: ThemeStore.Colors.Gray0 }]}>
          <View style={styles.caption}>
            {caption && <Content content={caption} type="bigBody" interactive />}
          </View>
          {customOptions.length > 0 && (
            <TouchableIcon
              name="ellipsis"
              aria-label="Item options"
              fill={ThemeStore.Colors.TextSecondary}
              hitSlop={StyleConstants.LargeHitSlop}
              onPress={() => void openMenu()}
            />
          )}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { ...StyleConstants.Row, ...StyleConstants.ItemPadding, gap: 16, borderTopWidth: 1 },
  caption: { flex: 1 },
});
