/** An image as the picker or a screenshot delivers it. */
export interface PickedImage {
  /** The local file's address, on phones. */
  path?: string;
  mime?: string;
  filename?: string;
  /** The content itself, in the browser. */
  blob?: Blob;
}
