import { StringTools } from '@/core/tools/StringTools';
import { KivoText } from '@/ui/text/KivoText';

interface RankDisplayProps {
  rankDisplay?: string;
  /** Positive is up. */
  rankDelta?: number | null;
}

/** A rank, and how far it has risen or fallen. */
export function RankDisplay({ rankDisplay, rankDelta }: RankDisplayProps) {
  return (
    <KivoText type="label" color="secondary">
      {rankDisplay}
      {rankDelta ? (
        <KivoText type="label" color={rankDelta > 0 ? 'green' : 'red'}>
          {rankDelta > 0 ? ' ▲' : ' ▼'}
          {StringTools.GetNumberAbbreviation(Math.abs(rankDelta))}
        </KivoText>
      ) : null}
    </KivoText>
  );
}
