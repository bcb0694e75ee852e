/*
 * Shows the picture of a page's owner inside a round button, and opens a larger one in a modal
 * when pressed. Its content is chosen in order: a spinner while loading, then the picture, then a
 * placeholder. Both sizes of the picture come from the same key and category, so if there is no
 * path for the small one the button is disabled. Children are drawn after the picture, whichever
 * of the three is shown.
 */
import { observer } from 'mobx-react';
import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { MediaCategories } from '@/constants/SharedConstants';
import { MediaTools } from '@/core/tools/MediaTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { SpinnerOverlay } from '@/ui/feedback/SpinnerOverlay';
import { EmptyLogoIcon } from '@/ui/icons/EmptyLogoIcon';
import { KivoImage } from '@/ui/images/KivoImage';
import { StyleCache } from '@/ui/theme/StyleCache';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface ScreenAvatarProps {
  avatar?: string | null;
  category: MediaCategories;
  size?: number;
  /**
   * Size of the picture within the button; the same as the button's unless given, and smaller to
   * leave a margin around a logo.
   */
  imageSize?: number;
  /**
   * Concerns the picture alone. The button around it stays a circle.
   */
  circle?: boolean;
  /** A rim in the colour of the page. */
  hasBackgroundStyle?: boolean;
  isLoading?: boolean;
  /** Stands on a gray disc where there is no picture. */
  abbr?: string | null;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Serves both as the size of the modal's image and as the dimension asked of MediaTools, so the
 * two match.
 */
const ViewedSize = 300;

/** The picture at the head of somebody's page. A press shows it large. */
export const ScreenAvatar = observer(function ScreenAvatar(props: ScreenAvatarProps) {
  const { avatar, category, size = 100, imageSize = size, circle = true, hasBackgroundStyle = true } = props;
  const { primaryColor } = useContext(ThemeContext);
  // The large path is built on press, by the same rule as the small one.
  const pathAt = (dimension: number) => MediaTools.GetImagePath({ category, dimension, key: avatar });
  const source = pathAt(size);
  // The caller's image style follows the rim and can override it. The placeholder gets the same
  // list, so the rim stays when there is no picture.
  const imageStyle = [hasBackgroundStyle && ThemeStore.BackgroundBorderStyle, props.imageStyle];
  // Used in two places: directly when there is no source, and as the image's fallback.
  const placeholder = <EmptyLogoIcon size={imageSize} abbr={props.abbr} style={imageStyle} />;
  return (
    <KivoTouchable
      aria-label="View picture"
      isDisabled={!source}
      hitSlop={null}
      onPress={() => void ModalStore.Modals.ImageMenu({ size: ViewedSize, source: pathAt(ViewedSize) })}
      style={[styles.avatar, StyleCache.Get({ size, circle: true }), props.style]}
    >
      {props.isLoading ? (
        <SpinnerOverlay fill={primaryColor} borderRadius={size / 2} />
      ) : source ? (
        <KivoImage
          source={source}
          size={imageSize}
          circle={circle}
          fallback={placeholder}
          style={imageStyle}
        />
      ) : (
        placeholder
      )}
      {props.children}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({ avatar: { alignItems: 'center', justifyContent: 'center' } });
