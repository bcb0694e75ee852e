/*
 * Puts together small rich text documents: words and linkTo make the inline items, and documentOf
 * wraps each list of them in a paragraph.
 */
import type { ContentDocument, InlineItem } from '@/api/records/documents';
import { InlineTypes, NodeTypes, SportTypes } from '@/constants/SharedConstants';
import { type LinkParams, RoutingTools } from '@/navigation/links/RoutingTools';
import type { RoutingTypes } from '@/navigation/links/RoutingTypes';

export const words = (text: string): InlineItem => ({ type: InlineTypes.Text, text });

/**
 * The sport comes before the caller's params, so a link to another sport just passes its own.
 */
export const linkTo = (type: RoutingTypes, params: LinkParams): InlineItem => ({
  type: InlineTypes.KivoLink,
  path: RoutingTools.GetPath({ type, params: { sport: SportTypes.NBA, ...params } }),
});

/** A paragraph for each list of items. */
export const documentOf = (...paragraphs: InlineItem[][]): ContentDocument => ({
  nodes: paragraphs.map((children) => ({ type: NodeTypes.Paragraph, children })),
});
