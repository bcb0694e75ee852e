/*
 * Draws a photo behind a fixed frame and turns drags and pinches into changes of the `Crop` it is
 * given. The stage reports its own size on layout, and the frame and the scale from photo pixels
 * to screen points follow from that. Gestures only write to the crop; the observing component
 * reads region and zoom back from it and places the picture accordingly.
 */
import { observer } from 'mobx-react';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { readAsOne } from '@/platform/input/readingOrder';
import type { Photo, Size } from '@/platform/photos/photo';
import { KivoImage } from '@/ui/images/KivoImage';
import type { Crop } from './Crop';

interface CropStageProps {
  photo: Photo;
  crop: Crop;
  /** Width over height of the frame. */
  aspect: number;
  isCircle?: boolean;
  onPinched: () => void;
}

const Margin = 20;

/** The photo, moved and pinched behind a frame that stands still. */
export const CropStage = observer(function CropStage(props: CropStageProps) {
  const { photo, crop, aspect, isCircle, onPinched } = props;
  const [stage, setStage] = useState<Size>({ width: 0, height: 0 });
  // The widest frame of this aspect that leaves the margin on all sides: a stage of 400 by 600
  // with aspect 1 gives min(360, 560) = 360. Before the first layout the result would be negative,
  // so 1 keeps the divisions by `width` sound.
  const width = Math.max(1, Math.min(stage.width - 2 * Margin, (stage.height - 2 * Margin) * aspect));
  const height = width / aspect;

  // The region moves against the finger, hence the minus signs, so that the photo seems to follow
  // it. `crop.region` is read during the gesture, so a changed zoom needs no new gesture, but a
  // changed frame width does.
  const gesture = useMemo(() => {
    const toPixels = (points: number) => (points * crop.region.width) / width;
    return Gesture.Simultaneous(
      Gesture.Pan()
        .runOnJS(true)
        .minDistance(1)
        .averageTouches(true)
        .onChange(({ changeX, changeY }) => crop.moveBy(-toPixels(changeX), -toPixels(changeY))),
      Gesture.Pinch()
        .runOnJS(true)
        .onChange(({ scaleChange }) => crop.zoomTo(crop.zoom * scaleChange))
        .onEnd(onPinched),
    );
  }, [crop, width, onPinched]);

  const { region, zoom } = crop;
  // Laid out once, unzoomed: a move then changes nothing but the transform.
  const scale = width / region.width;
  // Zooming shrinks the region and so raises `scale`; dividing by `zoom` cancels that. With a
  // frame of 300 and a photo 1600 wide, zoom 1 gives 1600 * 0.3 = 480, and zoom 2 gives 1600 * 0.6
  // / 2 = 480.
  const picture = { width: (photo.width * scale) / zoom, height: (photo.height * scale) / zoom };
  // The stage centres the layer, so a region in the middle needs no shift. The shifts are already
  // in zoomed points and must stand before the scale, which would otherwise multiply them.
  const transform = [
    { translateX: ((photo.width - region.width) / 2 - region.x) * scale },
    { translateY: ((photo.height - region.height) / 2 - region.y) * scale },
    { scale: zoom },
  ];
  // The shade is a border that reaches every corner of the stage.
  const reach = Math.max(stage.width, stage.height);
  // The border leaves a hole of exactly the frame's size. For a circle 360 wide with a reach of
  // 600, the outer radius is 1560 / 2 = 780, and the inner one 780 - 600 = 180, half the frame.
  const shade = { width: width + 2 * reach, height: height + 2 * reach, borderWidth: reach };
  return (
    <GestureDetector gesture={gesture}>
      <View
        {...readAsOne}
        role="img"
        aria-label="Drag to choose what is kept"
        style={styles.stage}
        onLayout={({ nativeEvent }) => setStage(nativeEvent.layout)}
      >
        <View style={[styles.layer, { transform }]}>
          <KivoImage localSource={photo.uri} resizeMode="stretch" style={picture} />
        </View>
        <View style={[styles.layer, styles.shade, shade, isCircle && { borderRadius: shade.width / 2 }]} />
        <View
          style={[styles.layer, styles.frame, { width, height, borderRadius: isCircle ? width / 2 : 0 }]}
        />
      </View>
    </GestureDetector>
  );
});

const styles = StyleSheet.create({
  stage: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: 'black',
    cursor: 'pointer',
  },
  layer: { position: 'absolute', pointerEvents: 'none' },
  shade: { borderColor: 'rgba(0, 0, 0, 0.6)' },
  frame: { borderWidth: 1, borderColor: 'white' },
});
