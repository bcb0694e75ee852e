/*
 * Lists a game's details, each an emoji beside its text, and ends with the game's picture if there
 * is one.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { GameStatsMetadata } from '@/api/records/games';
import { ImageSizes, MediaCategories } from '@/constants/SharedConstants';
import { MediaTools } from '@/core/tools/MediaTools';
import type { GameWidgetProps } from '@/features/game/stats/gameWidgets';
import { GameStatWidget } from '@/shared/stats/GameStatWidget';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

export const GameDetailsWidget = observer(function GameDetailsWidget(
  props: GameWidgetProps & { metadata: GameStatsMetadata | null },
) {
  const { game, metadata, style } = props;
  // Without details nothing is drawn, not even the picture, so its path is looked up only after
  // this check.
  if (!metadata?.details?.length) return null;
  const picture = MediaTools.GetImagePath({
    category: MediaCategories.Game,
    key: game.avatar,
    size: ImageSizes.Large,
  });
  // Labels serve as keys and so have to differ within a game. The picture uses a ternary because
  // `&&` could put an empty path into the `View` as bare text, which React Native rejects.
  return (
    <GameStatWidget header="Details" style={style}>
      <View style={styles.list}>
        {metadata.details.map(({ emojiId, label }) => (
          <View key={label} style={styles.detail}>
            <KivoImage emojiId={emojiId} size={24} />
            <KivoText numberOfLines={null} style={styles.label}>
              {label}
            </KivoText>
          </View>
        ))}
        {picture ? <KivoImage source={picture} size={180} style={styles.picture} /> : null}
      </View>
    </GameStatWidget>
  );
});

/**
 * `flex: 1` limits a label to the width left beside its emoji, so long text wraps inside the row.
 */
const styles = StyleSheet.create({
  list: { gap: 12 },
  detail: { ...StyleConstants.Row, gap: 8 },
  label: { flex: 1 },
  picture: { alignSelf: 'center' },
});
