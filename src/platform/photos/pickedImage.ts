/** An image as the picker or a screenshot delivers it. */
export interface PickedImage {
  /** Its address on the device, from which it can be shown. */
  path?: string;
  mime?: string;
  filename?: string;
  /** The content itself, in the browser. */
  blob?: Blob;
}
