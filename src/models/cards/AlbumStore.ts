/*
 * Keeps one shared model per album id, in two separate maps, so that an album and a card gallery
 * may both have id 1. Adding records updates the models already held and creates the rest, and a
 * lookup gives null for an id that was never added. Nothing here removes an album again.
 */
import { action, observable } from 'mobx';
import type { AlbumRecord } from '@/api/records/albums';
import type { Id } from '@/api/records/common';
import { AssertionTools } from '@/core/tools/AssertionTools';
import { ModelMap } from '@/models/base/ModelMap';
import { AlbumModel } from './AlbumModel';

type Albums = ModelMap<AlbumRecord, AlbumModel>;

/**
 * Ids may come as numbers or text; as text, 1 and '1' find the same model.
 */
const keyOf = ({ id }: AlbumRecord) => String(id);

/** The albums that have been loaded. Content albums and card galleries are numbered apart. */
class AlbumStoreClass {
  /** The cards of a gallery are being moved. */
  @observable accessor isUpdatingGallery = false;
  private readonly map: Albums = new ModelMap(keyOf);
  private readonly cardAlbumMap: Albums = new ModelMap(keyOf);

  AddAlbums(albums: readonly AlbumRecord[]): AlbumModel[] {
    AssertionTools.Array(albums);
    return this.map.add(albums, (record) => new AlbumModel(record));
  }

  AddCardAlbums(albums: readonly AlbumRecord[]): AlbumModel[] {
    AssertionTools.Array(albums);
    return this.cardAlbumMap.add(albums, (record) => new AlbumModel(record));
  }

  GetAlbum(id: Id, isCardAlbum = false): AlbumModel | null {
    return (isCardAlbum ? this.cardAlbumMap : this.map).get(String(id));
  }

  @action SetIsUpdatingGallery(value: boolean) {
    this.isUpdatingGallery = value;
  }
}

export const AlbumStore = new AlbumStoreClass();
