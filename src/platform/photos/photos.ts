import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import type { Photo, Region, Size } from './photo';
import type { PickedImage } from './pickedImage';

/** Null if none was chosen. Where the phone forbids it, the error's code contains "PERMISSION". */
export async function choosePhoto(): Promise<Photo | null> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images' });
  return assets?.[0] ?? null;
}

export async function cropPhoto({ uri }: Photo, { x, y, ...cut }: Region, size: Size): Promise<PickedImage> {
  const image = await ImageManipulator.manipulate(uri)
    .crop({ originX: x, originY: y, ...cut })
    .resize(size)
    .renderAsync();
  const { uri: path } = await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
  return { path, mime: 'image/jpeg', filename: 'picture.jpg' };
}

/** The phone empties its cache by itself. */
export function releasePhoto(_photo: Photo) {}
