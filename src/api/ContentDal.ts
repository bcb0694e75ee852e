/*
 * Has the server turn a content document into text; it is a POST because the document travels in
 * the body.
 */
import { DalBase } from './DalBase';
import { path } from './path';
import type { ContentDocument } from './records/content';

export class ContentDal extends DalBase {
  GetTextFromContent = async ({ content }: { content: ContentDocument }) => {
    const { text } = await this.Post<{ text: string }>(path`/content/deserialize`, { data: { content } });
    return text;
  };
}
