import type { Body, Value } from "./codec";

declare const carries: unique symbol;

/** A message id that knows what its body holds. */
export type MessageId<T extends Body = Body> = number & { readonly [carries]?: T };

/** What a message carries: `Replied<typeof mails>`. */
export type Replied<M> = M extends MessageId<infer T> ? T : never;

/** Tells whether a value from outside has a form. */
export type Shape<T> = (value: unknown) => value is T;

const shapes = new Map<number, Shape<Body>>();

/** A message of the server: `const mails = reply<[code: number, mails: readonly Mail[]]>(16777001)`. */
export const reply = <T extends Body>(id: number): MessageId<T> => id as MessageId<T>;

/** A message of the client with the form that the server insists on: `request(2097001, tuple(int, text))`. */
export function request<T extends Body>(id: number, shape: Shape<T>): MessageId<T> {
  shapes.set(id, shape);
  return id as MessageId<T>;
}

/** Whether a request that came in has the form of its id. */
export const isWellFormed = (id: number, body: unknown): boolean => shapes.get(id)?.(body) ?? false;

export const none: Shape<null> = (value): value is null => value === null;
export const int: Shape<number> = (value): value is number => Number.isSafeInteger(value);
export const num: Shape<number> = (value): value is number => typeof value === "number" && Number.isFinite(value);
export const text: Shape<string> = (value): value is string => typeof value === "string" && value.length <= 10_000;
export const bool: Shape<boolean> = (value): value is boolean => typeof value === "boolean";
export const anything: Shape<Value> = (value): value is Value => value !== undefined;

export const orNull =
  <T>(shape: Shape<T>): Shape<T | null> =>
  (value): value is T | null =>
    value === null || shape(value);

export const listOf =
  <T>(shape: Shape<T>, most = 1000): Shape<readonly T[]> =>
  (value): value is readonly T[] =>
    Array.isArray(value) && value.length <= most && value.every((item) => shape(item));

type Held<S extends readonly Shape<unknown>[]> = { readonly [K in keyof S]: S[K] extends Shape<infer T> ? T : never };

/** A list of fixed length, each element with a form of its own. */
export const tuple =
  <const S extends readonly Shape<unknown>[]>(...parts: S): Shape<Held<S>> =>
  (value): value is Held<S> =>
    Array.isArray(value) && value.length === parts.length && parts.every((shape, i) => shape(value[i]));
