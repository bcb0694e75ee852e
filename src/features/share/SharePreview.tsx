/*
 * Shows the picture in its own proportions, within the width and height that the drawer allows.
 * The picture is turned into a data URL, which is then measured; until that is done, a placeholder
 * height is used. The measured ratio goes into state, and the render that follows gives the final
 * size.
 */
import { noop } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useContext, useEffect, useMemo, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { dataUrlOf, type ScreenshotInfo } from '@/platform/sharing/screenshotInfo';
import { KivoImage } from '@/ui/images/KivoImage';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

const MaxHeight = 300;

/** `ratio` is the picture's height over its width, once that is known. */
export function previewSize(windowWidth: number, ratio: number | null) {
  const width = Math.round(windowWidth / 1.2);
  // A window of 390 gives a width of 325. Ratio 0.6 makes it 195 high, which fits; ratio 3 would
  // make it 975, so the height stops at 300 and the width becomes 300 / 3 = 100.
  const height = ratio ? Math.round(width * ratio) : 100;
  return ratio && height > MaxHeight
    ? { width: Math.round(MaxHeight / ratio), height: MaxHeight }
    : { width, height };
}

/** The picture that is about to be shared, whole. */
export const SharePreview = observer(function SharePreview({
  screenshotInfo,
}: {
  screenshotInfo: ScreenshotInfo;
}) {
  const { gray1Border } = useContext(ThemeContext);
  const [ratio, setRatio] = useState<number | null>(null);
  // Memoised so that the render after `setRatio` does not build the data URL again.
  const source = useMemo(() => dataUrlOf(screenshotInfo), [screenshotInfo]);
  useEffect(() => {
    // If measuring fails the ratio stays as it was, at first null, and the placeholder height
    // remains.
    Image.getSize(source, (width, height) => setRatio(height / width), noop);
  }, [source]);
  return (
    <KivoImage
      localSource={source}
      {...previewSize(WindowStore.Width, ratio)}
      style={[styles.picture, gray1Border]}
    />
  );
});

const styles = StyleSheet.create({ picture: { borderWidth: 1, borderRadius: StyleConstants.BorderRadius } });
