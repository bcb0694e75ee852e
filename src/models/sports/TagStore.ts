/*
 * Remembers loaded tags by sport and id, so that they can be looked up without another request.
 */
import { action, observableStruct } from 'mobx';
import type { Id } from '@/api/records/common';
import type { TagRecord } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';

/**
 * The sport is part of the key, so equal ids in two sports stay apart.
 */
const keyOf = (sport: SportTypes, tagId: Id) => `${sport}_${tagId}`;

/** The tags whose pages have been loaded: the header names them. */
class TagStoreClass {
  @observableStruct accessor map: Readonly<Record<string, TagRecord>> = {};

  @action AddTag(tag: TagRecord) {
    // Replaces the whole map; a tag added again overwrites its older record.
    this.map = { ...this.map, [keyOf(tag.sport, tag.id)]: tag };
  }

  GetTag({ sport, tagId }: { sport: SportTypes; tagId: Id }): TagRecord | null {
    return this.map[keyOf(sport, tagId)] ?? null;
  }
}

export const TagStore = new TagStoreClass();
