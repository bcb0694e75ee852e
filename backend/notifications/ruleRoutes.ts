/*
 * Reads, saves and deletes the rules kept on a person's subscriptions. `subjectOf` turns a request
 * for reading or saving into a subject, which leads to the subscription, and a rule that is sent
 * is checked against the kinds that `ruleTypesOf` offers for the sport. The label and details are
 * worked out here from that kind, not taken from the request.
 */
import type { Id, SuccessAnswer } from '../../src/api/records/common';
import type {
  CustomNotificationOption,
  CustomNotificationSetting,
  NotificationThreshold,
} from '../../src/api/records/notifications';
import { listOf } from '../listOf';
import { found } from '../server/found';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { ordinal } from '../wording';
import { Subscriptions } from './Subscriptions';
import { ruleTypesOf } from './seedOptions';
import { subjectOf } from './subjectOf';

export const maxRules = 3;

/**
 * Anything but a number means no choice, and gives the default label. Both ends of the range are
 * allowed: a margin of 1 gives "Within 1 point", 0 gives "Within 0 points", and 16 is refused.
 */
function describe(
  { label, pluralLabel = label, defaultLabel, min, max }: NotificationThreshold,
  value?: number | null,
) {
  if (typeof value !== 'number') return defaultLabel;
  if (value < min || value > max) throw new Refusal(400, `Choose a number from ${min} to ${max}.`);
  return (value === 1 ? label : pluralLabel)
    .replace('{value}', String(value))
    .replace('{ordinalValue}', ordinal(value));
}

/** A person's own rules for when to be told of something. */
export function ruleRoutes(route: Route, world: World): void {
  const subscriptions = world.of(Subscriptions);
  const path = '/usernotifications/:sport/entity/:entityId/customsetting';

  route(
    `GET ${path}`,
    (asked): { options: CustomNotificationOption[]; setting?: CustomNotificationSetting } => {
      const subject = subjectOf(asked);
      const rules = subscriptions.find(asked.account, subject)?.rules ?? [];
      const id = asked.query.customSettingId;
      return { options: ruleTypesOf(subject.sport), setting: id ? found(rules, id, 'rule') : undefined };
    },
  );

  route(`PUT ${path}`, (asked): { setting: CustomNotificationSetting } => {
    const subscription = subscriptions.asked(asked.account, subjectOf(asked));
    const sent = asked.body<CustomNotificationSetting & { customSettingId: Id }>();
    const { customSettingId, type } = sent;
    const tagIds = listOf(sent.tagIds);
    const thresholds = sent.thresholds ?? {};
    const edited = customSettingId ? found(subscription.rules, String(customSettingId), 'rule') : undefined;
    // The rule being edited does not count towards the limit: with three rules, saving one of them
    // leaves two others and passes, while a new one finds three and is refused.
    const others = subscription.rules.filter((rule) => rule !== edited);
    const option = ruleTypesOf(subscription.sport).find((each) => each.type === type);
    if (!option) throw new Refusal(400, 'There is no such kind of rule.');
    if (others.length >= maxRules) throw new Refusal(400, `You can have up to ${maxRules} rules here.`);

    // Tags that the kind does not offer are dropped without a refusal, and the rest take the order
    // of the option.
    const tags = option.tags?.filter(({ id }) => tagIds.includes(id)) ?? [];
    const choices = option.thresholds?.map((each) => describe(each, thresholds[each.value])) ?? [];
    const setting = {
      id: edited?.id ?? subscriptions.nextId(),
      type: option.type,
      label: option.label,
      details: [...choices, ...tags.map(({ hashTag }) => `#${hashTag}`)].join(' · '),
      tagIds: tags.map(({ id }) => id),
      thresholds,
    };
    // Every check comes before this, so a refused rule leaves the list as it was. An edited rule
    // keeps its id but moves to the end.
    subscription.rules = [...others, setting];
    return { setting };
  });

  route('DELETE /usercustomnotifications/:ruleId', ({ account, params }): SuccessAnswer => {
    // The path names no subject, so all of the account's subscriptions are gone through. An id
    // that matches nothing still counts as success.
    for (const each of subscriptions.of(account))
      each.rules = each.rules.filter(({ id }) => String(id) !== params.ruleId);
    return { success: true };
  });
}
