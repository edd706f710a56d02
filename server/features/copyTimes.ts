import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { askTimes, sweep, swept, type TimesRow, times } from "../../src/modules/dungeon/messages";
import { atMidnight } from "../game/midnight";
import type { Player } from "../game/Player";
import { answer } from "../game/requests";

const REFUSED = 10001;

/** A copy that can be entered, and perhaps swept, a few times a day. */
export interface TimedCopy {
  row(player: Player): TimesRow;
  /** Wins without a fight. Answers with the code that the client gets. */
  sweep?(player: Player): number;
}

/** By map; features add theirs. One whose map isn't there yet is left out. */
export const timedCopies = new Map<number, TimedCopy>();

/** Tells what is left of all copies; their features call it after every change. */
export function tellTimes(player: Player): void {
  const copies = [...timedCopies].filter(([mapId]) => SceneCfg.instance.getCfgById(mapId));
  player.send(times, [copies.map(([, copy]) => copy.row(player))]);
}

answer(askTimes, tellTimes);
atMidnight(tellTimes);

answer(sweep, (player, [mapId]) => {
  player.send(swept, [timedCopies.get(mapId)?.sweep?.(player) ?? REFUSED]);
  tellTimes(player);
});
