import { randomBytes } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import { Refusal } from '../server/Refusal';

interface Upload {
  type: string;
  data: Buffer;
}

/** What has no status is a form that was cut short. */
function refuseHalf(error: Error & { statusCode?: number }): never {
  throw error.statusCode ? error : new Refusal(400, 'The form has no end.');
}

/** Pictures that people choose. They are served from then on, in the folder that clients look in. */
export class Uploads {
  private readonly byPath = new Map<string, Upload>();

  /** Keeps the file that a form holds as `part`, and gives its key. */
  async keep(request: FastifyRequest, part: string, folder: string, owner = ''): Promise<string> {
    const file = await request.file().catch(refuseHalf);
    // Also what is then refused is read to its end: the connection's next request comes behind it.
    const data = await file?.toBuffer().catch(refuseHalf);
    if (!data || file?.fieldname !== part) throw new Refusal(400, `The form needs a file named "${part}"`);
    if (!/^image\/(png|jpe?g|webp|gif|heic)$/.test(file.mimetype))
      throw new Refusal(400, 'That is not a picture.');
    const key = randomBytes(8).toString('hex');
    this.byPath.set(`${folder}/${owner}${key}`, { type: file.mimetype, data });
    return key;
  }

  get(folder: string, key: string): Upload | undefined {
    return this.byPath.get(`${folder}/${key}`);
  }
}
