/*
 * Lays out the server's sales text for a pass: a heading, a list of features and a link to the
 * help page. FeatureUpsell takes the parts of upsellInfo and hands each entry of upsells to
 * Feature, which draws one row with a badge beside its texts. Parts that the server leaves out are
 * skipped, so the layout closes up without gaps for them.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { UpsellFeature, UpsellInfo } from '@/api/records/passes';
import { ProductStore } from '@/core/stores/ProductStore';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** What a pass brings, in the server's words. */
export function FeatureUpsell({
  upsellInfo,
  style,
}: {
  upsellInfo: UpsellInfo;
  style?: StyleProp<ViewStyle>;
}) {
  // Each feature is keyed by its text below, so the texts within one list have to differ.
  // helpUrlType decides whether the link appears and is also what ProductStore.GoToHelpUrl
  // receives.
  const { header, subHeader, upsells, helpUrlType } = upsellInfo;
  return (
    <View style={[styles.list, style]}>
      <View style={styles.heading}>
        <KivoText type="heading2" bold centered disableFontSizeScaling>
          {header}
        </KivoText>
        {subHeader ? (
          <KivoText color="secondary" centered numberOfLines={null} disableFontSizeScaling>
            {subHeader}
          </KivoText>
        ) : null}
      </View>
      {upsells?.map((feature) => (
        <Feature key={feature.text} {...feature} />
      ))}
      {helpUrlType ? (
        <TextButton
          text="View all features"
          onPress={() => void ProductStore.GoToHelpUrl(helpUrlType)}
          style={styles.link}
        />
      ) : null}
    </View>
  );
}

function Feature({ emojiId, text, description, subtext, customEmojis }: UpsellFeature) {
  // The badge takes its colour from the theme in context, so it is joined to the static style at
  // render time.
  const { primary77Background } = useContext(ThemeContext);
  // The place is part of the key because the same emoji may be listed twice: an id of 5 at places
  // 0 and 1 gives '5_0' and '5_1'. Without customEmojis the result is undefined, and the emoji row
  // is not drawn.
  const emojis = customEmojis?.map((emoji, place) => ({ ...emoji, key: `${emoji.id}_${place}` }));
  return (
    <View style={styles.feature}>
      <View style={[styles.badge, primary77Background]}>
        <KivoImage emojiId={emojiId} size={20} />
      </View>
      <View style={styles.texts}>
        <KivoText type="heading3" bold numberOfLines={null}>
          {text}
        </KivoText>
        {description ? <KivoText numberOfLines={null}>{description}</KivoText> : null}
        {subtext ? (
          <KivoText type="label" color="secondary" numberOfLines={null}>
            {subtext}
          </KivoText>
        ) : null}
        {emojis && (
          <View style={styles.emojis}>
            {emojis.map(({ key, id, name }) => (
              <View key={key} style={styles.emoji}>
                <KivoImage emojiId={id} size={80} />
                <KivoText type="fine" color="secondary" centered>{`:${name}`}</KivoText>
              </View>
            ))}
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Some sizes depend on each other: the badge's radius is half its width of 40, which makes it a
 * circle, and an emoji's column is as wide as its image of 80. With flex 1 the texts take the
 * width left beside the badge, so long ones wrap there.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: StyleConstants.ScreenPadding, gap: StyleConstants.ScreenPadding },
  heading: { gap: 4 },
  feature: { flexDirection: 'row', gap: 12 },
  badge: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, justifyContent: 'center', gap: 2 },
  emojis: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 6 },
  emoji: { width: 80, gap: 2 },
  link: { alignSelf: 'center' },
});
