export interface Size {
  width: number;
  height: number;
}

/** One of the device's photos, upright, with its size in pixels. */
export interface Photo extends Size {
  uri: string;
}

/** A part of a photo, in its pixels. */
export interface Region extends Size {
  x: number;
  y: number;
}
