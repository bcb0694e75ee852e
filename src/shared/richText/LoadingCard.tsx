import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Spinner } from '@/ui/feedback/Spinner';

/** Keeps a link card's place while its content or its code loads. */
export function LoadingCard({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[centredCard, style]}>
      <Spinner />
    </View>
  );
}

export const centredCard: ViewStyle = { minHeight: 93, alignItems: 'center', justifyContent: 'center' };
