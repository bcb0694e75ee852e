import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface SubmitAreaProps {
  message?: string;
  /** The message says why the button is disabled. */
  isObjection: boolean;
  children: ReactNode;
}

/** The foot of a sheet in which cards are picked: a word on the selection, and the button. */
export const SubmitArea = observer(function SubmitArea({ message, isObjection, children }: SubmitAreaProps) {
  return (
    <View style={[styles.area, ThemeStore.Borders.Gray1, WindowStore.BottomInsetPadding]}>
      <View style={styles.content}>
        {message ? (
          <KivoText
            type="label"
            role={isObjection ? 'alert' : undefined}
            color={isObjection ? 'red' : 'default'}
            centered
            numberOfLines={null}
          >
            {message}
          </KivoText>
        ) : null}
        {children}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  area: { borderTopWidth: 1 },
  content: { ...StyleConstants.ItemPadding, gap: 12 },
});
