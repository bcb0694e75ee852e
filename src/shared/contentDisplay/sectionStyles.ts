import { StyleSheet } from 'react-native';
import { StyleConstants } from '@/ui/theme/StyleConstants';

export const SectionGap = 32;

/** Also for the blocks that an owner puts between the sections. */
export const sectionStyles = StyleSheet.create({
  header: { paddingHorizontal: StyleConstants.ScreenPadding, marginBottom: 8 },
  spaced: { marginTop: SectionGap },
});
