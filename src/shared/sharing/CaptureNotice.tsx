import { observer } from 'mobx-react';
import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toastCard } from '@/ui/feedback/toastCard';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { DeviceScreenshotService } from './DeviceScreenshotService';

/** On a phone the picture is done by then, and words would only flash. */
const WordsAfterMs = 500;

/** It stands still: a spinner would make the work twice as long. */
function Notice() {
  const { primaryGrayBackground, backgroundBorder } = useContext(ThemeContext);
  const [hasWords, setHasWords] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasWords(true), WordsAfterMs);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View role="status" style={styles.layer}>
      {hasWords && (
        <View style={[toastCard, primaryGrayBackground, backgroundBorder]}>
          <KivoText bold>Preparing image...</KivoText>
        </View>
      )}
    </View>
  );
}

/** Lies over the whole app, and keeps presses off, while a picture is taken: in a browser that can last seconds. */
export const CaptureNotice = observer(() => DeviceScreenshotService.IsCapturing && <Notice />);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'center', zIndex: 100 },
});
