import { action, observable } from 'mobx';
import { Api } from '@/api/Api';
import type { NotificationParam, NotificationSetting } from '@/api/records/notifications';
import { send } from '@/core/screens/send';
import { targetOf } from './removeNotifications';

/** The switches of one setting: a bit set for each column. Works on a copy, and shows each toggle at once. */
export class NotificationBits {
  private readonly setting: NotificationSetting;
  private readonly changed = observable.map<string, number>();

  constructor(setting: NotificationSetting) {
    this.setting = setting;
  }

  private bitsOf(param: string) {
    return this.changed.get(param) ?? (Number(this.setting[param]) || 0);
  }

  isOn(param: string, value: number) {
    return (this.bitsOf(param) & value) !== 0;
  }

  /** A column that is on covers those of a higher number, which keep their own bits meanwhile. */
  shownOf(params: readonly NotificationParam[], value: number) {
    return params.filter(
      ({ priority }) => !params.some((other) => other.priority < priority && this.isOn(other.param, value)),
    );
  }

  /** A failure undoes only this press: the server has heard of the others, or will. */
  async toggle(param: string, value: number) {
    const flipped = this.bitsOf(param) & value || value;
    this.flip(param, flipped);
    const request = Api.UserNotification.ToggleUserNotificationSetting({
      ...targetOf(this.setting),
      param,
      value,
    });
    if (!(await send(request))) this.flip(param, flipped);
  }

  @action private flip(param: string, bits: number) {
    this.changed.set(param, this.bitsOf(param) ^ bits);
  }
}
