import type { PropsOf } from '@/navigation/PropsOf';
import type { ModalProps } from '@/ui/modals/ModalProps';
import type { ModalTypes } from './ModalTypes';

/** Each modal's component by its name. The app's table of modals merges itself in. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by merging.
export interface ModalComponents {}

/** The props of modals that answer with one of the values that they were offered. Merged in likewise. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by merging.
// biome-ignore lint/correctness/noUnusedVariables: used by what is merged in.
export interface ChoiceModals<Value> {}

export interface ModalOptions {
  /** Presents the modal in another way than its own. */
  type?: ModalTypes;
  isGestureDisabled?: boolean;
}

/** What a modal answers: `confirmed`, and with it the modal's own values. */
export type ModalResult<Values = Record<string, unknown>> =
  | ({ confirmed: true } & Values)
  | ({ confirmed: false } & { [Key in keyof Values]?: string extends Key ? unknown : undefined });

type OwnProps<Props> = Props extends unknown ? Omit<Props, keyof ModalProps> : never;

type ValuesOf<Props> = Props extends { onConfirm: (values: infer Values) => void }
  ? [Values] extends [object]
    ? Values
    : unknown
  : unknown;

/** What the opener of a modal takes. Where that is nothing, it says so: an empty type would let anything in. */
export type OpenerProps<Name extends keyof ModalComponents> =
  OwnProps<PropsOf<ModalComponents[Name]>> extends infer Props
    ? [keyof Props] extends [never]
      ? Record<string, never>
      : Props
    : never;

type Opener<Props, Values> =
  Record<never, never> extends Props
    ? (props?: Props, options?: ModalOptions) => Promise<ModalResult<Values>>
    : (props: Props, options?: ModalOptions) => Promise<ModalResult<Values>>;

type ChoiceOpener<Name extends keyof ChoiceModals<unknown>> = <const Value>(
  props: Omit<ChoiceModals<Value>[Name], keyof ModalProps>,
  options?: ModalOptions,
) => Promise<ModalResult<ValuesOf<ChoiceModals<Value>[Name]>>>;

export type ModalOpeners = {
  readonly [Name in keyof ModalComponents]: Name extends keyof ChoiceModals<unknown>
    ? ChoiceOpener<Name>
    : Opener<OpenerProps<Name>, ValuesOf<PropsOf<ModalComponents[Name]>>>;
};
