declare const token: unique symbol;

/** Only the engine has one, so views can't be made with a bare `new`: `create()` also builds and initialises them. */
export interface Blueprint {
  readonly [token]: true;
}

export type Make<T> = new (blueprint: Blueprint) => T;

export const blueprint = {} as Blueprint;
