/*
 * Lets the user place a photo in a frame of the wanted shape, and hands the cut image to
 * `onConfirm`. One `Crop` holds position and zoom: the stage changes it by drag and pinch, the
 * slider by percent. A finished pinch gives the slider a new key, so that it mounts afresh at the
 * zoom the pinch left. Confirming cuts the crop's whole-pixel region out of the photo.
 */
import { observer } from 'mobx-react';
import { useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ToastStore } from '@/core/stores/ToastStore';
import { WindowStore } from '@/core/stores/WindowStore';
import type { Photo, Size } from '@/platform/photos/photo';
import { cropPhoto } from '@/platform/photos/photos';
import type { PickedImage } from '@/platform/photos/pickedImage';
import { RangeInput } from '@/ui/inputs/RangeInput';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { Crop, MaxZoom } from './Crop';
import { CropStage } from './CropStage';

/**
 * The ratio of `width` to `height` shapes the frame and the crop; the two numbers themselves
 * matter only to `cropPhoto`.
 */
interface ImageCropModalProps extends ModalProps<{ image: PickedImage }>, Size {
  photo: Photo;
  /** For a picture that is shown round. What is kept is the square around the circle. */
  isCircle?: boolean;
}

/** The second step of `pickImage`. */
export const ImageCropModal = observer(function ImageCropModal(props: ImageCropModalProps) {
  const { photo, width, height, isCircle, onConfirm, onCancel } = props;
  // Made on the first render only: another photo or size needs a new mount.
  const [crop] = useState(() => new Crop(photo, { width, height }));
  const [isCutting, setIsCutting] = useState(false);
  // The slider reads its value once.
  const [sliderKey, resetSlider] = useReducer((key: number) => key + 1, 0);

  // After a failure the user is told and the bar is freed for another try. After a success the bar
  // stays busy, so that the same cut is not asked for again.
  const cut = async () => {
    setIsCutting(true);
    try {
      onConfirm({ image: await cropPhoto(photo, crop.wholeRegion, { width, height }) });
    } catch (error) {
      ToastStore.Error({ error });
      setIsCutting(false);
    }
  };

  // The slider counts in percent: 100 to 400 stands for zoom 1 to 4, and a step of 2 for 0.02.
  return (
    <View style={[styles.modal, ThemeStore.Backgrounds.Background, WindowStore.BottomInsetPadding]}>
      <TextButtonBar
        header={isCutting ? 'Partying...' : 'Move and scale'}
        confirmText="Choose"
        isLoading={isCutting}
        onConfirm={cut}
        onCancel={onCancel}
      />
      <CropStage
        photo={photo}
        crop={crop}
        isCircle={isCircle}
        aspect={width / height}
        onPinched={resetSlider}
      />
      <RangeInput
        key={sliderKey}
        aria-label="Zoom"
        isLabelExternal
        min={100}
        max={MaxZoom * 100}
        increment={2}
        defaultValue={Math.round(crop.zoom * 100)}
        onChange={(percent) => crop.zoomTo(percent / 100)}
        style={styles.zoom}
      />
    </View>
  );
});

const styles = StyleSheet.create({ modal: { flex: 1 }, zoom: { marginHorizontal: 32, marginVertical: 12 } });
