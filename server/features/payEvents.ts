import { type Player, rolePart } from "../game/Player";
import type { Period } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { World } from "../game/World";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { onSpent } from "./purse";
import { onPayment } from "./recharge";
import { sendUnclaimed } from "./unclaimed";

type Items = readonly (readonly [itemId: number, count: number])[];

export interface PayTier {
  readonly id: number;
  readonly rewards: Items;
  /** How often it is paid; once without a word. */
  readonly limit?: number;
}

/** The time that an event counts. */
export interface Span {
  readonly begin: number;
  readonly end: number;
}

interface PayEvent<T extends PayTier> {
  /** What was claimed is kept by it: several events share a function. */
  readonly name: string;
  readonly funcId: number;
  readonly period: Period;
  tiers(): readonly T[];
  /** How often a tier was reached within that time. The payments and what was spent are kept: nothing else has to be. */
  earned(player: Player, tier: T, within: Span): number;
  /** What it counts, so that it is told after nothing else. */
  readonly hears?: "payments" | "spending";
  /** Who takes part, where not all do whose function is open. */
  isFor?(player: Player): boolean;
  /** Names the event in the letter that brings what wasn't claimed when the period ends. */
  readonly title: string;
  /** Tells how the event stands, after each payment, purchase and claim. */
  tell(player: Player): void;
}

export enum TierState {
  notYet = 0,
  ready = 1,
  claimed = 2,
}

interface Claims {
  begin: number;
  /** How often each tier was paid. */
  readonly paid: Record<number, number>;
}
/** Only what was claimed, since when. Who has no entry of a period had no part in the event. */
const claims = rolePart("payEvents", (): Record<string, Claims> => ({}));

/**
 * Adds an event that rewards what players pay or spend. Everybody whose function is open takes part, and what he has
 * reached and not claimed comes by letter when the period ends.
 */
export function payEvent<T extends PayTier>(event: PayEvent<T>) {
  const { name, funcId, period } = event;

  function waiting(player: Player, tier: T, within: Span, { paid }: Claims): number {
    const reached = Math.min(event.earned(player, tier, within), tier.limit ?? 1);
    return Math.max(0, reached - (paid[tier.id] ?? 0));
  }

  /** What the player has claimed in this period; null while the event isn't there for him. */
  function own(player: Player): Claims | null {
    const { begin } = period;
    const known = claims(player)[name];
    if (known?.begin === begin) return known;
    if (!isFunctionOpen(player, funcId) || event.isFor?.(player) === false) return null;
    return (claims(player)[name] = { begin, paid: {} });
  }

  function tell(player: Player): void {
    if (own(player)) event.tell(player);
  }
  if (event.hears !== "spending") onPayment.push(tell);
  if (event.hears !== "payments") onSpent.push(tell);

  period.onEnd((ended) => {
    for (const role of World.instance.store.roles) {
      const player = World.instance.take(role);
      const part = claims(player)[name];
      if (part?.begin !== ended.begin) continue;
      const late = event.tiers().flatMap((tier): Items => {
        const times = waiting(player, tier, ended, part);
        part.paid[tier.id] = (part.paid[tier.id] ?? 0) + times;
        return times > 0 ? tier.rewards.map(([id, count]) => [id, count * times]) : [];
      });
      sendUnclaimed(player, event.title, late);
    }
  });

  return {
    /** How often a tier waits to be claimed, and how often it was. */
    timesOf(player: Player, tier: T): readonly [waiting: number, claimed: number] {
      const part = own(player);
      return part ? [waiting(player, tier, period, part), part.paid[tier.id] ?? 0] : [0, 0];
    },

    states(player: Player): (readonly [tierId: number, state: TierState])[] {
      return event.tiers().map((tier) => {
        const [left, claimed] = this.timesOf(player, tier);
        if (left > 0) return [tier.id, TierState.ready];
        return [tier.id, claimed >= (tier.limit ?? 1) ? TierState.claimed : TierState.notYet];
      });
    },

    /** Answers with the code for the client. */
    claim(player: Player, tierId: number): number {
      const tier = event.tiers().find(({ id }) => id === tierId);
      const part = own(player);
      if (!tier || !part || !isFunctionOpen(player, funcId) || this.timesOf(player, tier)[0] === 0) return REFUSED;
      if (!hasRoom(player, tier.rewards)) return NO_ROOM;
      part.paid[tierId] = (part.paid[tierId] ?? 0) + 1;
      give(player, tier.rewards, TOLD);
      event.tell(player);
      return 0;
    },
  };
}
