import { Api, type ApiDalStore } from '@/api/Api';

/** The operations that take a `text`, by API class. */
interface TextOperations {
  User: Pick<ApiDalStore['User'], 'UpdateBio' | 'UpdateFeaturedCardRow' | 'ReportUser'>;
  UserPass: Pick<ApiDalStore['UserPass'], 'UpdatePassNickname'>;
  Vault: Pick<ApiDalStore['Vault'], 'AddAlbumContentCaption'>;
}

type Described<Dal, Call, Operation> = Operation extends (args: infer Args) => Promise<infer Answer>
  ? { names: { dal: Dal; call: Call; params?: Omit<Args, 'text'> }; take: (answer: Answer) => void }
  : never;

type AnyOperation = {
  [Dal in keyof TextOperations]: {
    [Call in keyof TextOperations[Dal]]: Described<Dal, Call, TextOperations[Dal][Call]>;
  }[keyof TextOperations[Dal]];
}[keyof TextOperations];

/** An operation, and its arguments but for the text. */
export type TextSubmission = AnyOperation['names'];

/** The fields of all their answers: the opener knows which of them to read. */
export type TextAnswer = AnyOperation['take'] extends (answer: infer All) => void ? Partial<All> : never;

export function submitText({ dal, call, params }: TextSubmission, text: string): Promise<TextAnswer> {
  const operations = Api[dal] as unknown as Record<typeof call, (args: object) => Promise<TextAnswer>>;
  return operations[call]({ ...params, text });
}
