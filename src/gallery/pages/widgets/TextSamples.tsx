/*
 * Shows KivoText in its types, colours and line limits, and then the menu title that is built for
 * long texts too. The lists of types and colours come from the keys of the style tables, so a new
 * style gets its sample without a change here. The first long text sets no numberOfLines and
 * relies on the component's default, while null asks for no limit.
 */
import { Sample, Samples, Section } from '@/gallery/Sample';
import { longText } from '@/gallery/sampleData';
import { MenuModalHeader } from '@/ui/modals/MenuModalHeader';
import { KivoText, type TextType, typeStyles } from '@/ui/text/KivoText';
import type { TextColor } from '@/ui/theme/ThemeStore';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/**
 * Object.keys returns plain strings, hence the cast. Each key is at once the type that is drawn,
 * its label and its React key.
 */
const types = Object.keys(typeStyles) as TextType[];

export function TextSamples() {
  // Read at each render, unlike the types above, which are read once as the module loads.
  const colors = Object.keys(ThemeStore.TextColorToStyle) as TextColor[];
  return (
    <Samples>
      <Section title="Text types">
        {types.map((type) => (
          <Sample key={type} label={type}>
            <KivoText type={type}>Port Éger 104, Owls 99</KivoText>
          </Sample>
        ))}
      </Section>
      <Section title="Text colours">
        {colors.map((color) => (
          <Sample key={color} label={color}>
            <KivoText color={color} bold>
              Port Alder
            </KivoText>
          </Sample>
        ))}
      </Section>
      <Section title="Texts that are too long">
        <Sample label="one line" isWide>
          <KivoText>{longText}</KivoText>
        </Sample>
        <Sample label="two lines" isWide>
          <KivoText numberOfLines={2}>{longText}</KivoText>
        </Sample>
        <Sample label="all lines, centred" isWide>
          <KivoText numberOfLines={null} centered>
            {longText}
          </KivoText>
        </Sample>
      </Section>
      <Section title="Menu titles">
        <Sample label="title only" isWide>
          <MenuModalHeader header="Card options" />
        </Sample>
        <Sample label="link, with descriptions" isWide>
          <MenuModalHeader
            header="Imani Chen-Reyes"
            description={longText}
            subDescription="#12 of 500 · Dec 17, 2026"
            onHeaderPress={() => {}}
          />
        </Sample>
      </Section>
    </Samples>
  );
}
