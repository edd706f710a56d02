import type { Listener } from "../engine/events/EventDispatcher";

/**
 * The events of `GlobalData.dispatcher`, each with what its listeners are given. A feature adds those that it raises in
 * an `events.ts` of its folder.
 */
export interface GameEvents {
  /** The server's clock has passed midnight. */
  on_zero_time: [];
}

/**
 * The red points, true while they are lit. A feature adds its own beside its events; a name that isn't there doesn't
 * compile. Names that are put together stand as a pattern: [name: `treasureRp${number}`]: boolean.
 */
export interface RedPoints {
  /** The entry itself is the news. */
  entryIsNewsRP: boolean;
}

type Named = keyof RedPoints & string;
/** A point, or a part of one ("passTaskRP$2"), which lights the whole with it. An empty name is no point. */
export type RedPoint = "" | Named | `${Named}$${number}`;

export type GameEvent = keyof GameEvents;
/** An event that says all with its name. */
export type GameSignal = { [K in GameEvent]: GameEvents[K] extends readonly [] ? K : never }[GameEvent];

/** A listener is given the arguments of its registration first, then those of the event. */
export type GameListener<K extends GameEvent, B extends readonly unknown[] = []> = (
  ...args: [...B, ...GameEvents[K]]
) => unknown;

/** A single argument may stand without its list, except where it is a list itself. */
type Data<A extends readonly unknown[]> =
  Readonly<A> | (A extends readonly [infer V] ? Exclude<V, readonly unknown[]> : never);

/** An event dispatcher that knows its events. */
export interface GameDispatcher {
  on<K extends GameEvent, B extends readonly unknown[]>(
    type: K,
    caller: object | null,
    listener: GameListener<K, B>,
    args: readonly [...B],
  ): this;
  on<K extends GameEvent>(type: K, caller: object | null, listener: GameListener<K>): this;
  once<K extends GameEvent, B extends readonly unknown[]>(
    type: K,
    caller: object | null,
    listener: GameListener<K, B>,
    args: readonly [...B],
  ): this;
  once<K extends GameEvent>(type: K, caller: object | null, listener: GameListener<K>): this;
  off(type: GameEvent, caller: object | null, listener: Listener, onceOnly?: boolean): this;
  offCaller(caller: object): this;
  offAll(type?: GameEvent): this;
  event<K extends GameEvent>(
    type: K,
    ...data: [] extends GameEvents[K] ? [data?: Data<GameEvents[K]>] : [data: Data<GameEvents[K]>]
  ): boolean;
  hasListener(type: GameEvent): boolean;
}
