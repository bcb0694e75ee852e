/*
 * Shows a tag's icon, the number of items that carry it, its description if there is one, and the
 * row of buttons. The count is used here alone; the other props go on to the buttons as they came.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { ActivityEntityDisplay } from '@/constants/EntityDisplay';
import type { ActivityEntities } from '@/constants/SharedConstants';
import { StringTools } from '@/core/tools/StringTools';
import type { FollowBell } from '@/shared/entities/FollowBell';
import { TagIcon } from '@/shared/entities/TagIcon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { TagInteractionRow } from './TagInteractionRow';
import type { TagProps } from './TagProps';

interface TagScreenHeaderProps extends TagProps {
  count?: number;
  bell: FollowBell;
}

export const TagScreenHeader = observer(function TagScreenHeader({ count, ...passed }: TagScreenHeaderProps) {
  const { tag } = passed;
  // A type without a display entry falls back to "item", so with no count the line reads "-
  // items".
  const label = ActivityEntityDisplay[tag.type as ActivityEntities] ?? 'item';
  // Tests for a number and not for truth, since 0 is a count to be shown. The noun is pluralized
  // from the full count, not from its abbreviation.
  const isCounted = typeof count === 'number';
  return (
    <View style={[styles.header, ThemeStore.ItemBorderedStyle]}>
      <TagIcon tag={tag} style={styles.icon} />
      <View style={styles.texts}>
        <KivoText type="bigBody" bold style={styles.count}>
          {isCounted ? StringTools.GetNumberAbbreviation(count) : '-'}{' '}
          <KivoText type="bigBody" bold color="secondary">
            {isCounted ? StringTools.Pluralize({ count, label }) : `${label}s`}
          </KivoText>
        </KivoText>
        {tag.description ? <KivoText numberOfLines={null}>{tag.description}</KivoText> : null}
        <TagInteractionRow {...passed} style={styles.buttons} />
      </View>
    </View>
  );
});

/**
 * A radius of half the icon's 100 makes it a circle. `texts` takes the remaining width, so a long
 * description wraps beside the icon.
 */
const styles = StyleSheet.create({
  header: {
    ...StyleConstants.Row,
    gap: 16,
    paddingVertical: StyleConstants.VerticalItemPadding,
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
  icon: { width: 100, height: 100, borderRadius: 50 },
  texts: { flex: 1 },
  count: { marginBottom: 2 },
  buttons: { marginTop: 8, marginRight: 12 },
});
