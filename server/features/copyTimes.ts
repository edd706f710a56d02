import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { dailyCopies } from "../../src/modules/dailyDungeon/dailyCopies";
import { askTimes, sweep, swept, type TimesRow, times } from "../../src/modules/dungeon/messages";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { spend, uses } from "./bag";
import { copyWon, fightsIn, STILL_FIGHTING } from "./copies";

/** A copy that can be entered, and perhaps swept, a few times a day. */
export interface TimedCopy {
  row(player: Player): TimesRow;
  /** Wins without a fight. Answers with the code that the client gets. */
  sweep?(player: Player): number;
  /** Gives more attempts for today. */
  grant(player: Player, count: number): void;
}

/** By map; features add theirs. One whose map isn't there yet is left out. */
export const timedCopies = new Map<number, TimedCopy>();

/** Features that allow more attempts each day, in which copies. */
export const moreAttempts: ((player: Player, mapId: number) => number)[] = [];

/** How often a copy can be entered on one day, where it is so often for everybody. */
export const attemptsOf = (player: Player, mapId: number, forAll: number): number =>
  moreAttempts.reduce((sum, more) => sum + more(player, mapId), forAll);

/** Tells what is left of all copies; their features call it after every change. */
export function tellTimes(player: Player): void {
  const copies = [...timedCopies].filter(([mapId]) => SceneCfg.instance.getCfgById(mapId));
  player.send(times, [copies.map(([, copy]) => copy.row(player))]);
}

export function grantAttempts(player: Player, mapId: number, count = 1): void {
  timedCopies.get(mapId)?.grant(player, count);
  tellTimes(player);
}

for (const { mapId, ticket } of dailyCopies.values()) {
  if (!ticket) continue;
  uses.set(ticket, (player, count) => {
    if (!spend(player, [[ticket, count]])) return REFUSED;
    grantAttempts(player, mapId, count);
    return 0;
  });
}

answer(askTimes, tellTimes);
keepsTold(tellTimes);

answer(sweep, (player, [mapId]) => {
  const code = fightsIn(player, mapId) ? STILL_FIGHTING : timedCopies.get(mapId)?.sweep?.(player);
  if (code === 0) copyWon(player);
  player.send(swept, [code ?? REFUSED]);
  tellTimes(player);
});
