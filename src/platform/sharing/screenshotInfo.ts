/** A picture of a view, as every step of a share passes it on. */
export interface ScreenshotInfo {
  /** The PNG, without a prefix. */
  base64: string;
  /** The address of a temporary file with the same picture; in a browser only a name for it. */
  filename: string;
  /** In a browser, the file's content. */
  blob?: Blob;
}

/** Of the picture, in points. What is not given follows from the view. */
export interface ScreenshotSize {
  width?: number;
  height?: number;
}

export const dataUrlOf = ({ base64 }: ScreenshotInfo) => `data:image/png;base64,${base64}`;
