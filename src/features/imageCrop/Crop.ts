import { clamp } from 'es-toolkit';
import { action, computed, observable } from 'mobx';
import type { Region, Size } from '@/platform/photos/photo';

export const MaxZoom = 4;

/** The part of a photo that is kept. It has the shape of the picture wanted, and never leaves the photo. */
export class Crop {
  /** At 1 it is as large as the photo allows. */
  @observable accessor zoom = 1;
  @observable private accessor x = 0;
  @observable private accessor y = 0;
  private readonly photo: Size;
  private readonly wanted: Size;

  constructor(photo: Size, wanted: Size) {
    this.photo = photo;
    this.wanted = wanted;
    this.moveBy((photo.width - this.size.width) / 2, (photo.height - this.size.height) / 2);
  }

  @computed get region(): Region {
    return { x: this.x, y: this.y, ...this.size };
  }

  /** In whole pixels: a phone refuses to cut beyond the edge. */
  get wholeRegion(): Region {
    const { x, y, width, height } = this.region;
    const side = (length: number) => Math.max(1, Math.floor(length));
    return { x: Math.floor(x), y: Math.floor(y), width: side(width), height: side(height) };
  }

  private get size(): Size {
    const { photo, wanted, zoom } = this;
    const width = Math.min(photo.width, (photo.height * wanted.width) / wanted.height);
    const height = Math.min(photo.height, (photo.width * wanted.height) / wanted.width);
    return { width: width / zoom, height: height / zoom };
  }

  /** In pixels of the photo. */
  @action moveBy(right: number, down: number) {
    this.x = clamp(this.x + right, 0, this.photo.width - this.size.width);
    this.y = clamp(this.y + down, 0, this.photo.height - this.size.height);
  }

  /** About its middle. */
  @action zoomTo(zoom: number) {
    const before = this.size;
    this.zoom = clamp(zoom, 1, MaxZoom);
    this.moveBy((before.width - this.size.width) / 2, (before.height - this.size.height) / 2);
  }
}
