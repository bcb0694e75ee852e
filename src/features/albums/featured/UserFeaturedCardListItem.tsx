/*
 * Draws one featured card as a draggable line, to be put in order. The display type picks the
 * layout: a user pass shows its name with sport and entity badges, a card shows its attribution, a
 * Play badge and its value.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { ActivityEntities } from '@/constants/SharedConstants';
import { KivoValue } from '@/shared/stats/KivoValue';
import { LabelBadge } from '@/ui/badges/LabelBadge';
import { DraggableListItem } from '@/ui/lists/draggable/DraggableListItem';
import type { FeedRowProps } from '@/ui/lists/feed/feedRowSpecs';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/**
 * Null or empty text gives no badge at all, not an empty one.
 */
const badge = (text?: string | null) =>
  text ? <LabelBadge text={text} background={ThemeStore.Backgrounds.Gray1} /> : null;

export const UserFeaturedCardListItem = observer(function UserFeaturedCardListItem(
  props: FeedRowProps<'UserFeaturedCardListItem'>,
) {
  // An entry of another display type still gets a draggable row, but with nothing in it. For a
  // pass, an empty nickname falls back to the label, which is why the test is || and not ??.
  const { displayType, card } = props.featured;
  return (
    <DraggableListItem {...props}>
      {displayType === ActivityEntities.UserPass && (
        <View style={styles.line}>
          <KivoText style={styles.name}>{card.nickname || card.label}</KivoText>
          {badge(card.sportLabel)}
          {badge(card.entityLabel)}
        </View>
      )}
      {displayType === ActivityEntities.Card && (
        <View style={styles.line}>
          <KivoText style={styles.name}>{card.attributionInfo?.label}</KivoText>
          {badge('Play')}
          <KivoValue value={card.value} type="label" />
        </View>
      )}
    </DraggableListItem>
  );
});

const styles = StyleSheet.create({
  line: { ...StyleConstants.Row, flex: 1, gap: 8 },
  name: { flexShrink: 1 },
});
