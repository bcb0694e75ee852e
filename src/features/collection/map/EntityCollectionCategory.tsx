/*
 * Draws a category's header and its slots, and passes on what each slot needs to know about the
 * collection. The header leads to the category's leaderboard and, when an offer with a label is
 * given, to filling slots automatically. A successful fill calls onRefresh, since the counts and
 * slots shown here come from props and are not changed locally.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AutoFillInfo, CollectionMapCategory } from '@/api/records/cards';
import type { CollectionKey } from '@/features/collection/CollectionKey';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { autoFill } from './autoFill';
import { EntityCollectionTrait } from './EntityCollectionTrait';

interface EntityCollectionCategoryProps extends CollectionKey {
  category: CollectionMapCategory;
  canManage?: boolean;
  autoFillInfo?: AutoFillInfo | null;
  /**
   * Counts in memo's shallow comparison: a parent that passes a new function on each render would
   * have every category drawn again.
   */
  onRefresh: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One category of the map: how far it is filled, its score, and its slots four to a row. */
export const EntityCollectionCategory = memo(function EntityCollectionCategory(
  props: EntityCollectionCategoryProps,
) {
  // The rest goes to every slot, so category, autoFillInfo and style are taken out here; the
  // category's style in particular must not reach them.
  const { category, autoFillInfo, style, ...forSlots } = props;
  // Read from props a second time because these must also stay in forSlots for the slots.
  const { sport, season, entityType, onRefresh } = props;
  // The score may be missing and is then shown as 0; without traits the header stands alone.
  const { collectingCategoryId, label, filledTraits, totalTraits, score, traits } = category;
  const { primaryColor } = useContext(ThemeContext);
  // Names the category for both the leaderboard and the automatic fill; it carries no user id.
  const key = { sport, season, entityType, collectingCategoryId };

  // Nothing is reloaded when autoFill answers false, as it does after a dismissed search or a
  // refusal by the server.
  const fill = async (offer: AutoFillInfo) => {
    if (await autoFill(key, offer)) onRefresh();
  };

  return (
    <View testID={`map-category-${collectingCategoryId}`} style={style}>
      <View style={styles.header}>
        <KivoText bold style={styles.label}>
          {label}
        </KivoText>
        <KivoText color="secondary">{`(${filledTraits}/${totalTraits})`}</KivoText>
        <KivoTouchable
          aria-label={`${label} leaderboard`}
          onPress={() => Navigation.CollectingCategoryLeaderboard.Push({ ...key, label })}
          style={styles.score}
        >
          <Icon name="trophy" size={12} fill={primaryColor} />
          <RotatingText text={String(score ?? 0)} color="primary" bold />
        </KivoTouchable>
        {autoFillInfo?.label ? (
          <TextButton text={autoFillInfo.label} onPress={() => fill(autoFillInfo)} style={styles.autoFill} />
        ) : null}
      </View>
      <View style={styles.slots}>
        {traits?.map((trait) => (
          <EntityCollectionTrait
            key={trait.id}
            {...forSlots}
            trait={trait}
            categoryTraits={traits}
            categoryLabel={label}
            collectingCategoryId={collectingCategoryId}
            style={styles.slot}
          />
        ))}
      </View>
    </View>
  );
});

const { Row, ScreenPadding } = StyleConstants;

/**
 * At 25% width four slots fill a row, so five traits make a second row with one slot. The
 * automatic left margin pushes the fill button to the far end of the header.
 */
const styles = StyleSheet.create({
  header: { ...Row, gap: 6, height: 48, paddingHorizontal: ScreenPadding },
  label: { flexShrink: 1 },
  score: { ...Row, gap: 4, marginLeft: 4 },
  autoFill: { marginLeft: 'auto' },
  slots: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8 },
  slot: { width: '25%' },
});
