import { File } from 'expo-file-system';
import type { PickedImage } from './pickedImage';

/** A form with the image as its one part. The picture is read from the phone when the form is sent. */
export function imageForm(
  partName: string,
  { path = '', mime, filename = 'picture' }: PickedImage,
): FormData {
  const file = {
    name: filename,
    type: mime,
    bytes: async () => new Uint8Array(await new File(path).arrayBuffer()),
  };
  const form = new FormData();
  // The typings know blobs and texts only; the request takes anything that gives its bytes.
  form.append(partName, file as unknown as Blob);
  return form;
}
