/*
 * Shows one trait as a circle in its inactive state and in several active variants, then lists the
 * icons registered in RawTraitIcons. The variants are copies of a single sample trait with a few
 * fields changed, while the icon list follows the registry and grows with it.
 */
import { MediaTools } from '@/core/tools/MediaTools';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { traits } from '@/gallery/sampleCards';
import { emojiId } from '@/gallery/sampleData';
import { CardTraitDisplay } from '@/shared/cards/CardTraitDisplay';
import { TraitIcon } from '@/shared/cards/TraitIcon';
import { RawTraitIcons } from '@/shared/cards/traits/RawTraitIcons';

/**
 * The variants below are built on this entry, so traits needs at least three elements.
 */
const trait = traits[2];

/**
 * Overrides follow the spread so that they win. The letter variants clear iconName as well as
 * setting abbr, since the copied trait would otherwise still carry its icon. The ?? undefined
 * turns a null emoji path into a plain absent imageSrc.
 */
const circles = Object.entries({
  icon: trait,
  picture: { ...trait, imageSrc: MediaTools.GetEmojiPath(emojiId) ?? undefined },
  letters: { ...trait, iconName: undefined, abbr: '3PT' },
  'five letters': { ...trait, iconName: undefined, abbr: 'CLTCH' },
  'unknown icon': { ...trait, iconName: 'hologram', rarityColor: undefined },
});

export function TraitSamples() {
  return (
    <Samples>
      <Section title="Circles">
        <Sample label="not active">
          <CardTraitDisplay trait={trait} />
        </Sample>
        {circles.map(([label, each]) => (
          <Sample key={label} label={label}>
            <CardTraitDisplay trait={each} isActive />
          </Sample>
        ))}
      </Section>
      <Section title="Icons">
        {RawTraitIcons.map(({ name }) => (
          <Sample key={name} label={name}>
            <TraitIcon name={name} size={36} />
          </Sample>
        ))}
      </Section>
    </Samples>
  );
}
