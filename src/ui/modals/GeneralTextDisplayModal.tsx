import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { ScrollView } from '@/platform/ScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { DrawerScrollView } from './DrawerScrollView';
import type { ModalProps } from './ModalProps';

interface GeneralTextDisplayModalProps extends ModalProps {
  header?: string | null;
  body?: string | null;
}

/** By then the drawer stands still. */
const FlashDelayMs = 500;

/** Explains something. There is nothing to answer. */
export function GeneralTextDisplayModal({ header, body }: GeneralTextDisplayModalProps) {
  const scrollView = useRef<ScrollView>(null);
  useEffect(() => {
    const timer = setTimeout(() => scrollView.current?.flashScrollIndicators(), FlashDelayMs);
    return () => clearTimeout(timer);
  }, []);

  return (
    <DrawerScrollView scrollRef={scrollView} contentContainerStyle={styles.content}>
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
