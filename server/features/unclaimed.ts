import type { Player } from "../game/Player";
import type { Period } from "../game/periods";
import { World } from "../game/World";
import { sendLetter } from "./mail";

type Items = readonly (readonly [itemId: number, count: number])[];

const UNCLAIMED = 5;

/** What a player has reached and not taken comes by letter, which names what it is from. */
export function sendUnclaimed(player: Player, title: string, items: Items): void {
  if (items.length > 0) sendLetter(player, UNCLAIMED, [title], items);
}

/** At the end of each period everybody gets what waits for him; the period still runs while `waiting` is asked. */
export function sendsUnclaimed(period: Period, title: string, waiting: (player: Player) => Items): void {
  period.onEnd(() => {
    for (const role of World.instance.store.roles) {
      const player = World.instance.take(role);
      sendUnclaimed(player, title, waiting(player));
    }
  });
}
