import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { slots } from '@/core/slots';
import { notBuiltYet } from '@/core/standIns';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import type { RichContentProps } from './richContentSlots';

type StandInCard = (props: { style?: StyleProp<ViewStyle> }) => ReactNode;

/** Holds the place of a node or a link's card in a document. */
export function standInCard(name: string): (props: object) => ReactNode {
  // biome-ignore lint/correctness/noComponentHookFactories: made once, where a table is.
  const Card: StandInCard = ({ style }) => (
    <View style={[styles.card, ThemeStore.Borders.Gray0, style]}>
      <KivoText color="secondary" centered numberOfLines={null}>
        {notBuiltYet(name.replace(/(Embed|Display)$/, ''))}
      </KivoText>
    </View>
  );
  return Object.assign(observer(Card), { isStandIn: true });
}

/** The stand-in that the app's table has under this name, if it has no real component yet. */
export function standInFor(name: keyof RichContentProps) {
  const component = slots().RichContentComponents[name];
  return 'isStandIn' in component ? (component as object as StandInCard) : null;
}

const styles = StyleSheet.create({
  card: { padding: StyleConstants.ScreenPadding, borderWidth: 1, borderRadius: StyleConstants.BorderRadius },
});
