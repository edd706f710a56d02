import type { GameEvent, RedPoint } from "../../base/GameEvents";

/** What follows the time: nothing, that something begins, or that it ends. */
export type CountdownKind = 0 | 1 | 2;

export interface Countdown {
  readonly kind: CountdownKind;
  /** Tells that the time has changed. */
  readonly event: GameEvent;
  readonly left: () => number;
  /** Hears each second how much is left, where nobody else keeps it. */
  readonly passed?: (left: number) => void;
}

/** Words beside an entry. */
export interface Bubble {
  readonly events?: readonly GameEvent[];
  /** Null while there is nothing to say; without it the bubble has its usual words and follows the red points. */
  readonly text?: () => string | null;
  readonly redPoints?: readonly RedPoint[];
}

/** Something that has just happened, told beside an entry for a moment. */
export interface Flash {
  readonly event: GameEvent;
  /** HTML; null when there is nothing to tell. */
  readonly html: () => string | null;
}

/** How the entry of a function on the main screen differs from all others. */
export interface EntryRule {
  /** The entry goes, whatever else is said of it. */
  readonly isOver?: () => boolean;
  /** It doesn't show before the server knows of it. */
  readonly isNeverUnlisted?: boolean;
  /** Its dot is lit by itself. */
  readonly isNew?: () => boolean;
  /** It lights for these red points, not for all that are tied to the function. */
  readonly redPoints?: readonly RedPoint[];
  /** It counts down to something of its own, not to the end of its activity. */
  readonly countdown?: Countdown;
  readonly bubble?: Bubble;
  readonly flash?: Flash;
  /** The words of its offer hang below it while it counts down. */
  readonly hasOffer?: () => boolean;
  /** Functions that are found behind it: what is new of them flies there. Features add theirs. */
  readonly flyFuncs?: readonly number[];
  /** Its button in the bar at the bottom. */
  readonly bar?: BarLook;
}

export interface BarLook {
  readonly icon: string;
  /** The function's own name where nothing is set. */
  readonly label?: string;
  /** The panels whose sprint ranking it has a sign for. */
  readonly sprints?: readonly number[];
}

const rules = new Map<number, EntryRule>();

export function addEntryRules(added: Readonly<Record<number, EntryRule>>): void {
  for (const [key, rule] of Object.entries(added)) {
    const known = entryRule(Number(key));
    const flyFuncs = [...(known.flyFuncs ?? []), ...(rule.flyFuncs ?? [])];
    rules.set(Number(key), { ...known, ...rule, flyFuncs });
  }
}

export const entryRule = (funcId: number): EntryRule => rules.get(funcId) ?? {};
