/*
 * Holds two flags about video playback that components can observe. `Muted` is kept in storage,
 * while `Interacting` is not listed there and starts as false.
 */
import { action, observable } from 'mobx';
import { StorageEnabled } from '@/core/stores/StorageEnabled';

class VideoStoreClass {
  /** Videos play without sound. */
  @observable accessor Muted = true;
  /** A screen is sliding away. */
  @observable accessor Interacting = false;

  /**
   * Returns the new state: the first call on the default gives false.
   */
  @action ToggleMuted(): boolean {
    this.Muted = !this.Muted;
    return this.Muted;
  }

  @action StartInteracting() {
    this.Interacting = true;
  }

  @action EndInteracting() {
    this.Interacting = false;
  }
}

export const VideoStore = new (StorageEnabled<VideoStoreClass>([{ key: 'Muted', defaultValue: true }])(
  VideoStoreClass,
))();
