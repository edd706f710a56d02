import { timer } from "../../engine/time/Timer";
import { formatItemData } from "../common/items";
import { WindowManager } from "../core/WindowManager";
import { DungeonModel } from "../dungeon/DungeonModel";
import type { Ending } from "../dungeon/messages";
import { PlayerModel } from "../player/PlayerModel";
import { CommonResultUtil } from "../result/CommonResultUtil";
import { TOP_DAMAGE, WON } from "../result/resultWindows";

/** One result closes before the next one opens. */
const BETWEEN_MS = 100;
const BEST = 1;

/** A boss of the field has fallen: the player reads who has done most. */
export function settleField([, rewards]: Ending): void {
  const [best] = DungeonModel.instance.ranking.ranksNew;
  const [, name = "", , , occ = 0] = best ?? [];
  WindowManager.instance.open(TOP_DAMAGE, [null, formatItemData(rewards), null, occ, name]);
}

/** A boss of all servers: who was the best or has struck last reads that first. */
export function settleCross(ending: Ending): void {
  const [, , [place = 0, lastHit = 0]] = ending;
  DungeonModel.instance.ranking.lastHit = lastHit;
  const show = (result: unknown): void => WindowManager.instance.open(WON, [result]);
  const later = (next: () => void) => (): void => void timer.after(BETWEEN_MS, settleCross, next);
  const end = (): void => show(CommonResultUtil.getResultWorldBoss(ending));
  const last = (): void => {
    if (lastHit === PlayerModel.instance.actorId) show(CommonResultUtil.getResultLastHit(null, later(end)));
    else end();
  };
  if (place === BEST) show(CommonResultUtil.getResultMvp(null, later(last)));
  else last();
}
