/*
 * Shows a tracker inside rich text as a condensed card without a share button. Up to five lines
 * are on view at first, the rest behind the card's own button, and a press elsewhere opens the
 * tracker's page.
 */
import { Navigation } from '@/navigation/Navigation';
import type { RichContentProps } from '@/shared/richText/richContentSlots';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { StatTrackerGroupItem } from './StatTrackerGroupItem';

/** A tracker in a document. */
export function StatTrackerGroupEmbed({
  statTrackerGroup,
  style,
}: RichContentProps['StatTrackerGroupEmbed']) {
  return (
    <KivoTouchable
      hitSlop={null}
      onPress={() => Navigation.StatTrackerGroup.Push({ statTrackerGroupId: statTrackerGroup.id })}
    >
      <StatTrackerGroupItem
        statTrackerGroup={statTrackerGroup}
        showShare={false}
        maxInitItems={5}
        isCondensed
        style={style}
      />
    </KivoTouchable>
  );
}
