/*
 * Shows a picture and, below it, a menu whose choice becomes the answer. The menu gets no selected
 * value, so none of its rows is marked by it, and the value of a row's second control is not
 * passed on.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { KivoImage } from '@/ui/images/KivoImage';
import { Menu } from '@/ui/menus/Menu';
import type { MenuOption } from '@/ui/menus/MenuOption';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { DrawerScrollView } from './DrawerScrollView';
import type { ModalProps } from './ModalProps';

type Picture = Pick<ComponentProps<typeof KivoImage>, 'source' | 'size' | 'width' | 'height' | 'resizeMode'>;

export interface ImageMenuModalProps<Value> extends ModalProps<{ value: Value }>, Picture {
  options?: readonly MenuOption<Value>[] | null;
}

/** A picture shown large, with what can be done about it. */
export function ImageMenuModal<Value>(props: ImageMenuModalProps<Value>) {
  // Null or missing `options` leave just the picture.
  const { source, size, width, height, resizeMode, options, onConfirm } = props;
  return (
    <DrawerScrollView contentContainerStyle={styles.content}>
      <KivoImage
        source={source}
        size={size}
        width={width}
        height={height}
        resizeMode={resizeMode}
        style={styles.picture}
      />
      {options && <Menu options={options} onConfirm={(value) => onConfirm({ value })} />}
    </DrawerScrollView>
  );
}

/**
 * The content has no horizontal padding because the menu rows bring their own. The maximum width
 * keeps a wide picture inside the drawer.
 */
const styles = StyleSheet.create({
  content: { paddingVertical: StyleConstants.ScreenPadding, gap: StyleConstants.VerticalItemPadding },
  picture: { alignSelf: 'center', maxWidth: '100%' },
});
