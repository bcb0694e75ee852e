/*
 * Shows a scrollable text under an optional heading, with no buttons and no use of `onConfirm`.
 * The body may run to any length, while the heading is cut after two lines.
 */
import { StyleSheet } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { DrawerScrollView } from './DrawerScrollView';
import type { ModalProps } from './ModalProps';
import { useFlashedScrollView } from './useFlashedScrollView';

interface GeneralTextDisplayModalProps extends ModalProps {
  header?: string | null;
  body?: string | null;
}

/** Explains something. There is nothing to answer. */
export function GeneralTextDisplayModal({ header, body }: GeneralTextDisplayModalProps) {
  // The hook is called inside the markup, which is fine as long as it runs on each render. Keep it
  // out of any condition.
  return (
    <DrawerScrollView scrollRef={useFlashedScrollView()} contentContainerStyle={styles.content}>
      {header ? (
        <KivoText type="heading4" bold numberOfLines={2} role="heading">
          {header}
        </KivoText>
      ) : null}
      <KivoText type="bigBody" numberOfLines={null}>
        {body}
      </KivoText>
    </DrawerScrollView>
  );
}

const styles = StyleSheet.create({ content: { padding: StyleConstants.ScreenPadding, gap: 8 } });
