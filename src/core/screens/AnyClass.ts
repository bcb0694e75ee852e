/** A class as mixins take and extend it. */
// biome-ignore lint/suspicious/noExplicitAny: TypeScript lets a class extend this form only.
export type AnyClass<Instance = object> = new (...args: any[]) => Instance;
