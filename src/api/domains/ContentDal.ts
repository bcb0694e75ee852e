/*
 * Sends a content document to the server and resolves to the plain text that the server makes of
 * it.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { ContentDocument } from '@/api/records/documents';

export class ContentDal extends DalBase {
  GetTextFromContent = async ({ content }: { content: ContentDocument }) => {
    const { text } = await this.Post<{ text: string }>(path`/content/deserialize`, { data: { content } });
    return text;
  };
}
