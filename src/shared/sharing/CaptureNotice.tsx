import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/ui/feedback/Spinner';
import { toastCard } from '@/ui/feedback/toastCard';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { DeviceScreenshotService } from './DeviceScreenshotService';

/** Lies over the whole app, and keeps presses off, while a picture is taken: in a browser that can last seconds. */
export const CaptureNotice = observer(function CaptureNotice() {
  const { primaryGrayBackground, backgroundBorder } = useContext(ThemeContext);
  if (!DeviceScreenshotService.IsCapturing) return null;
  return (
    <View role="status" style={styles.layer}>
      <View style={[toastCard, styles.card, primaryGrayBackground, backgroundBorder]}>
        <Spinner />
        <KivoText bold>Preparing image...</KivoText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'center', zIndex: 100 },
  card: { ...StyleConstants.Row, gap: 12 },
});
