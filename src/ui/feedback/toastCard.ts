import { StyleSheet, type ViewStyle } from 'react-native';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** What toasts and tips are drawn on. */
export const toastCard: ViewStyle = StyleSheet.create({
  card: {
    alignSelf: 'center',
    maxWidth: 480,
    marginBottom: 1,
    paddingVertical: StyleConstants.VerticalItemPadding,
    paddingHorizontal: StyleConstants.ScreenPadding,
    borderRadius: StyleConstants.BorderRadius,
    borderWidth: 1,
    ...StyleConstants.BottomShadow3,
  },
}).card;
