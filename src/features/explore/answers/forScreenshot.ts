import type { ContentDocument, ContentNode } from '@/api/records/documents';
import { NodeTypes } from '@/constants/SharedConstants';

const MostNodes = { text: Infinity, leader: 5, other: 3 };

function kindOf({ type }: ContentNode): keyof typeof MostNodes {
  if (type === NodeTypes.Paragraph) return 'text';
  return type === NodeTypes.PlayerStatLeader || type === NodeTypes.TeamStatLeader ? 'leader' : 'other';
}

/** A document with all its text, and no more rows than suit a picture. */
export function forScreenshot(document: ContentDocument): ContentDocument {
  const left = { ...MostNodes };
  return { ...document, nodes: document.nodes?.filter((node) => left[kindOf(node)]-- > 0) };
}
