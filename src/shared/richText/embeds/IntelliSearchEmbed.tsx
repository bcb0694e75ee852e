/*
 * Draws a linked search as a card: the question in at most three lines, then a footer with the
 * impression count and, if there is one, the host. A press opens the search by its id.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { IntelliSearchModel } from '@/models/fans/IntelliSearchModel';
import { Navigation } from '@/navigation/Navigation';
import { UserNameAvatarDisplay } from '@/shared/people/UserNameAvatarDisplay';
import type { EmbedProps } from '@/shared/richText/richContentSlots';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { ImpressionCount } from '@/ui/text/ImpressionCount';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * The search is a model from a shared store, so the observer lets the card redraw when observable
 * fields it reads change, such as the count.
 */
export const IntelliSearchEmbed = observer(function IntelliSearchEmbed(
  props: EmbedProps & { search?: IntelliSearchModel },
) {
  const { search, style } = props;
  // The prop is optional, so a missing search draws nothing at all, not even the frame.
  if (!search) return null;
  return (
    <KivoTouchable onPress={() => Navigation.IntelliSearch.Push({ searchId: search.id })} style={style}>
      <KivoText color="primary" bold numberOfLines={3} style={styles.question}>
        {search.query}
      </KivoText>
      <View style={styles.footer}>
        <KivoText type="label" color="secondary" bold>
          Dazer
        </KivoText>
        <ImpressionCount type="label" impressionCount={search.impressionCount} />
        {search.host && <UserNameAvatarDisplay user={search.host} type="label" style={styles.host} />}
      </View>
    </KivoTouchable>
  );
});

/**
 * The host takes the width left over in the footer and keeps to its start.
 */
const styles = StyleSheet.create({
  question: { marginVertical: 6, marginHorizontal: 8 },
  footer: { ...StyleConstants.Row, gap: 8, paddingHorizontal: 8, paddingBottom: 4 },
  host: { flex: 1, justifyContent: 'flex-start' },
});
