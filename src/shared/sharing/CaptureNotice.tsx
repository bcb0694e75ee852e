import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { toastCard } from '@/ui/feedback/toastCard';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { DeviceScreenshotService } from './DeviceScreenshotService';

/**
 * Lies over the whole app, and keeps presses off, while a picture is taken: in a browser that can last seconds. It
 * stands still, as a spinner would make that twice as long.
 */
export const CaptureNotice = observer(function CaptureNotice() {
  const { primaryGrayBackground, backgroundBorder } = useContext(ThemeContext);
  if (!DeviceScreenshotService.IsCapturing) return null;
  return (
    <View role="status" style={styles.layer}>
      <View style={[toastCard, primaryGrayBackground, backgroundBorder]}>
        <KivoText bold>Preparing image...</KivoText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'center', zIndex: 100 },
});
