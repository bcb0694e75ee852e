import { StyleSheet, View } from 'react-native';
import { serverIcon } from '@/constants/IconName';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { EmptyLogoIcon } from '@/ui/icons/EmptyLogoIcon';
import { glyphs } from '@/ui/icons/glyphs';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';

/**
 * The keys are copied into an array because a map's iterator isn't relied on to have its own map
 * method. The text mark is given a width and a height, 200 by 48, where the other icons take a
 * single size. The unknown name goes through serverIcon, which lets a string outside the glyph
 * table be passed as a name.
 */
export function IconSamples() {
  return (
    <Samples>
      <Section title={`${glyphs.size} glyphs`}>
        <View style={styles.glyphs}>
          {[...glyphs.keys()].map((name) => (
            <View key={name} style={styles.glyph}>
              <Icon name={name} size={28} />
              <KivoText type="fine" color="secondary" centered style={styles.name}>
                {name}
              </KivoText>
            </View>
          ))}
        </View>
      </Section>
      <Section title="Marks">
        <Sample label="kivoText">
          <Icon name="kivoText" width={200} height={48} />
        </Sample>
        <Sample label="kivo">
          <Icon name="kivo" size={48} />
        </Sample>
        <Sample label="12, 16, 20, 24">
          <View style={styles.row}>
            {[12, 16, 20, 24].map((size) => (
              <Icon key={size} name="trophy" size={size} />
            ))}
          </View>
        </Sample>
        <Sample label="unknown name">
          <Icon name={serverIcon('nothing')} size={48} />
        </Sample>
      </Section>
      <Section title="In place of a picture">
        <Sample label="mark">
          <EmptyLogoIcon size={48} />
        </Sample>
        <Sample label="initial">
          <EmptyLogoIcon size={48} abbr="M" />
        </Sample>
        <Sample label="20, 40, 124">
          <View style={styles.row}>
            {[20, 40, 124].map((size) => (
              <EmptyLogoIcon key={size} size={size} abbr="W" />
            ))}
          </View>
        </Sample>
        <Sample label="square, three letters">
          <EmptyLogoIcon size={48} circle={false} borderRadius={8} abbr="HPC" />
        </Sample>
        <Sample label="album">
          <EmptyLogoIcon size={72} circle={false} borderRadius={8} name="cards" />
        </Sample>
      </Section>
    </Samples>
  );
}

/**
 * Fixed cells of 88 keep the columns aligned whatever the length of a name; a row 360 wide holds
 * four, taking 352. Names stop at 84, which leaves a little space between neighbours.
 */
const styles = StyleSheet.create({
  glyphs: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  glyph: { width: 88, alignItems: 'center', gap: 6 },
  name: { maxWidth: 84 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
