import type { PickedImage } from './pickedImage';

/** A form with the image as its one part. */
export function imageForm(partName: string, { blob, filename = 'picture' }: PickedImage): FormData {
  const form = new FormData();
  form.append(partName, blob as Blob, filename);
  return form;
}
