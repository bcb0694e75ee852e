// Not through Expo's modules: they are a lot to download for a file field and a canvas.
import type { Photo, Region, Size } from './photo';
import type { PickedImage } from './pickedImage';

/** Null if the file dialog was closed. Fails for a file that is no picture. */
export async function choosePhoto(): Promise<Photo | null> {
  const file = await chooseFile();
  if (!file) return null;
  const uri = URL.createObjectURL(file);
  try {
    const { naturalWidth: width, naturalHeight: height } = await load(uri);
    return { uri, width, height };
  } catch (error) {
    URL.revokeObjectURL(uri);
    throw error;
  }
}

/** The result's `path` shows it until it is uploaded. */
export async function cropPhoto({ uri }: Photo, cut: Region, size: Size): Promise<PickedImage> {
  const canvas = Object.assign(document.createElement('canvas'), size);
  const pen = canvas.getContext('2d') as CanvasRenderingContext2D;
  // What is transparent would turn black.
  pen.fillStyle = 'white';
  pen.fillRect(0, 0, size.width, size.height);
  pen.imageSmoothingQuality = 'high';
  pen.drawImage(await load(uri), cut.x, cut.y, cut.width, cut.height, 0, 0, size.width, size.height);
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 0.9));
  if (!blob) throw new Error('The picture could not be cut');
  return { blob, path: URL.createObjectURL(blob), mime: blob.type, filename: 'picture.jpg' };
}

export function releasePhoto({ uri }: Photo) {
  URL.revokeObjectURL(uri);
}

function chooseFile() {
  const field = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*' });
  field.hidden = true;
  // Safari tells nothing of a field that is not in the page.
  document.body.append(field);
  return new Promise<File | undefined>((resolve) => {
    field.onchange = field.oncancel = () => {
      field.remove();
      resolve(field.files?.[0]);
    };
    field.click();
  });
}

async function load(uri: string) {
  const image = Object.assign(new Image(), { src: uri });
  await image.decode();
  return image;
}
