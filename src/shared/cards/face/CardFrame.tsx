import { type ReactNode, type Ref, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';
import type { MediaSource } from '@/api/records/common';
import { CardHeight, CardWidth } from '@/constants/LayoutSizes';
import { rarityTint } from '@/shared/cards/rarityTint';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { CardInset, cardStyles } from './cardStyles';

interface CardFrameProps {
  background?: MediaSource;
  backgroundFlair?: MediaSource;
  rarityColor?: string;
  /** In place of the rarity's tint, which shows until the art has loaded. */
  ground?: ViewStyle;
  /** Without it the card takes no presses. */
  onPress?: () => unknown;
  /** Receives the view for a share's picture. */
  pictureRef?: Ref<ViewInstance>;
  testID: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const artProps = { width: CardWidth, height: CardHeight, style: StyleSheet.absoluteFill };

/** The outline and the art of anything collectible, with its content inside the margins. */
export function CardFrame(props: CardFrameProps) {
  const { background, backgroundFlair, onPress, testID, style } = props;
  const { gray1 } = useContext(ThemeContext);
  const ground = props.ground ?? { backgroundColor: rarityTint(props.rarityColor, 'ground') ?? gray1 };
  const face = (
    <View ref={props.pictureRef} collapsable={false} style={[cardStyles.size, styles.face, ground]}>
      <KivoImage source={background} resizeMode="cover" {...artProps} />
      {backgroundFlair ? <KivoImage source={backgroundFlair} {...artProps} /> : null}
      {props.children}
    </View>
  );
  return onPress ? (
    // Cards stand close together: none reaches out for its neighbour's presses.
    <KivoTouchable testID={testID} hitSlop={null} onPress={onPress} style={[cardStyles.size, style]}>
      {face}
    </KivoTouchable>
  ) : (
    <View testID={testID} style={[cardStyles.size, style]}>
      {face}
    </View>
  );
}

const styles = StyleSheet.create({ face: { paddingHorizontal: CardInset, overflow: 'hidden' } });
