/*
 * Draws traits as a centred block that wraps. The number of traits shown sets one diameter, which
 * in turn sets the block's greatest width, so that the wrapping falls where the layout wants it. A
 * compact area first cuts the traits down to a single line.
 */
import { StyleSheet, View } from 'react-native';
import type { EntityCard } from '@/api/records/cards';
import { CardTraitDisplay } from '@/shared/cards/CardTraitDisplay';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface EntityCardTraitAreaProps {
  card: Pick<EntityCard, 'traits'>;
  isCompact?: boolean;
}

const TraitsInLine = 4;
const Gap = 2;
/** By the number of traits. */
const Diameters = [74, 74, 62, 54, 42];
const CrowdedDiameter = 38;

/** A card's traits, the larger the fewer they are. */
export function EntityCardTraitArea({ card, isCompact = false }: EntityCardTraitAreaProps) {
  const traits = isCompact ? card.traits.slice(0, TraitsInLine) : card.traits;
  // Five traits lie past the table's end, so the lookup gives undefined and 38 applies; three per
  // line then make a width of 3 * (38 + 4) = 126. A compact area takes entry 4, which is 42, even
  // for a single trait.
  const diameter = Diameters[isCompact ? TraitsInLine : traits.length] ?? CrowdedDiameter;
  // Five stand as three and two, not as four and one.
  const perLine = traits.length > TraitsInLine ? Math.ceil(traits.length / 2) : TraitsInLine;
  return (
    <View style={styles.area}>
      <View style={[styles.lines, { maxWidth: perLine * (diameter + 2 * Gap) }]}>
        {traits.map((trait) => (
          <CardTraitDisplay
            key={trait.id}
            trait={trait}
            isActive
            size={diameter / 1.9}
            fullSize={diameter}
            style={styles.trait}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, ...StyleConstants.Row, justifyContent: 'center' },
  lines: { flex: 1, ...StyleConstants.Row, flexWrap: 'wrap', justifyContent: 'center' },
  trait: { margin: Gap, backgroundColor: '#151515' },
});
