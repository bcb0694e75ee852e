/*
 * Shows the server's refusal as an alert and turns the part of it named by messageAction into a
 * link to the collection stats.
 */
import type { PassInfo, PassMessageAction } from '@/api/records/passes';
import { Navigation } from '@/navigation/Navigation';
import { KivoText } from '@/ui/text/KivoText';

interface MintRefusalProps extends Pick<PassInfo, 'sport' | 'season'> {
  message: string;
  messageAction?: PassMessageAction;
}

/** Why the server minted nothing. Some of its words may lead to what can be done about it. */
export function MintRefusal({ message, messageAction, sport, season }: MintRefusalProps) {
  // Any other action, or none, leaves the message as plain text.
  const link = messageAction?.action === 'openCollectingStats' ? messageAction.textMatch : '';
  // Splitting 'See your stats: your stats say no.' at 'your stats' gives three pieces. The first
  // goes before the link, and the other two are joined with the same words again, so only the
  // first mention is a link and no text is lost.
  const [before, ...after] = link ? message.split(link) : [message];
  const { seasonDisplay } = messageAction ?? {};
  return (
    <KivoText type="bigBody" color="red" centered numberOfLines={null} role="alert">
      {before}
      {link ? (
        <KivoText
          type="bigBody"
          color="primary"
          bold
          numberOfLines={null}
          role="link"
          onPress={() => Navigation.EntityCollectionStats.Push({ sport, season, seasonDisplay })}
        >
          {link}
        </KivoText>
      ) : null}
      {after.join(link)}
    </KivoText>
  );
}
