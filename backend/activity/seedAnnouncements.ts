import type { ActivityRecord } from '../../src/api/records/activity';
import { ActivityTypes } from '../../src/constants/SharedConstants';
import { toRichText } from '../richText';

/** What the service tells everybody. */
export const announcements: ActivityRecord[] = [
  {
    id: 1,
    type: ActivityTypes.Announcement,
    bumpedAt: new Date(Date.now() - 26 * 3_600_000).toISOString(),
    additionalInfo: { content: toRichText('Playoff brackets open on Friday.') },
  },
];

export const notifications: ActivityRecord[] = [
  {
    id: 2,
    type: ActivityTypes.Notification,
    bumpedAt: new Date(Date.now() - 50 * 3_600_000).toISOString(),
    additionalInfo: { title: 'Herons at Foxes', body: 'Tip-off in fifteen minutes' },
  },
];
