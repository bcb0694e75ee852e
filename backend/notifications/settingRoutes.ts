/*
 * Tells which sports and kinds can be chosen, and lists, opens, switches and removes a person's
 * subscriptions. Opening the general setting of a sport, or the setting of an entity, adds the
 * subscription if there is none, so these GET routes can write. `optionGroups` serves twice: it is
 * sent as the choices to show, and it decides which switches the PUT route accepts.
 */
import type { SuccessAnswer } from '../../src/api/records/common';
import type {
  NotificationCategory,
  NotificationSetting,
  NotificationSettingInfo,
} from '../../src/api/records/notifications';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { SportTypeDisplay } from '../../src/constants/sports/SportDisplay';
import { availableSports, betaSportMap } from '../directory/seedSports';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { maxRules } from './ruleRoutes';
import { Subscriptions } from './Subscriptions';
import { breakouts, optionGroups } from './seedOptions';
import { subjectOf } from './subjectOf';

const maxOfAKind = 5;

/** Which things a person is told of, and the switches of each. */
export function settingRoutes(route: Route, world: World): void {
  const subscriptions = world.of(Subscriptions);

  route('GET /usernotifications', ({ viewer }): { categories: NotificationCategory[]; message?: string } => {
    if (!viewer) return { categories: [], message: 'Log in to choose your notifications.' };
    // A sport on trial has its general switches only.
    const categories = availableSports.map((id) => ({
      id,
      label: SportTypeDisplay[id]?.label ?? id,
      breakouts: id in betaSportMap ? [] : breakouts,
    }));
    return { categories };
  });

  route('GET /usernotifications/:sport', (asked): { settings: NotificationSetting[] } => {
    const { account } = asked;
    const subject = subjectOf(asked);
    // Teams, players and games are listed as far as the person has them. The sport itself has one
    // general setting, which is added at the first look and carries its switches along.
    if (subject.entityType !== ActivityEntities.Sport) {
      return { settings: subscriptions.ofKind(account, subject).map((each) => subscriptions.recordOf(each)) };
    }
    const general = subscriptions.find(account, subject) ?? subscriptions.add(account, subject);
    return {
      settings: [{ ...subscriptions.recordOf(general), categories: optionGroups[subject.entityType] }],
    };
  });

  route('GET /usernotifications/:sport/entity/:entityId', (asked): NotificationSettingInfo => {
    const { account } = asked;
    const subject = subjectOf(asked);
    const known = subscriptions.find(account, subject);
    // The limit holds for additions alone: with five of a kind, each of the five still opens,
    // while a sixth gets the message and is not added.
    if (!known && subscriptions.ofKind(account, subject).length >= maxOfAKind) {
      return {
        categories: [],
        errorMessage: `You can add up to ${maxOfAKind} of these in a sport. Remove one first.`,
      };
    }
    const subscription = known ?? subscriptions.add(account, subject);
    return {
      isCreate: !known,
      setting: subscriptions.recordOf(subscription),
      categories: optionGroups[subject.entityType],
      customInfo: { customSettingsEnabled: true, settings: subscription.rules, maxSettings: maxRules },
    };
  });

  route('PUT /usernotifications/:sport/entity/:entityId/setting', (asked): SuccessAnswer => {
    const { entityType, bits } = subscriptions.asked(asked.account, subjectOf(asked));
    const { param = '', value = 0 } = asked.body<{ param: string; value: number }>();
    // The param and the value must belong to the same group: for a team, `closeGames` goes with 2
    // but not with 8. The value must be a single option, so 3 is refused although 1 and 2 exist,
    // and so is a missing value, which counts as 0.
    const isOffered = optionGroups[entityType].some(
      ({ params, options }) =>
        params.some((each) => each.param === param) && options.some((each) => each.value === value),
    );
    if (!isOffered) throw new Refusal(400, 'There is no such switch.');
    // This flips the switch and does not set it: 17 ^ 16 = 1, and the same request again gives 17.
    // A param without a number yet starts from 0.
    bits[param] = (bits[param] ?? 0) ^ value;
    return { success: true };
  });

  route('DELETE /usernotifications/:sport/entity/:entityId/setting', (asked): SuccessAnswer => {
    subscriptions.remove(asked.account, subjectOf(asked));
    return { success: true };
  });
}
