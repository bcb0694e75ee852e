/*
 * Words an activity by its type, and names the entity if there is a word for it. The leading space
 * parts the text from the name before it.
 */
import type { ActivityRecord } from '@/api/records/activity';
import { ActivityEntityDisplay } from '@/constants/EntityDisplay';
import { ActivityTypes } from '@/constants/SharedConstants';

/** What follows the name of whoever acted. */
export function actionTextOf({ type, entity, additionalInfo }: ActivityRecord): string | undefined {
  const word = entity && ActivityEntityDisplay[entity];
  switch (type) {
    case ActivityTypes.Mention:
      return word ? ` mentioned you on a ${word}: ` : ' mentioned you: ';
    case ActivityTypes.Reply:
      return word ? ` replied to your ${word} comment: ` : ' replied to your comment: ';
    case ActivityTypes.HostRequest:
      // A type of 'declined' gives " declined your request to host the game"; without a type it
      // reads "answered".
      return additionalInfo?.type === 'request'
        ? ' wants to host the game with you'
        : ` ${additionalInfo?.type ?? 'answered'} your request to host the game`;
    case ActivityTypes.General:
      return additionalInfo?.display;
    // React draws nothing for undefined, so such a row goes straight to its content.
    default:
      return undefined;
  }
}
