import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { MainCtrl } from "../main/MainCtrl";

export const WON = 2836;
export const LOST = 2837;
export const SPARRED = 901103;
export const TOP_DAMAGE = 901104;
export const SCORED = 901105;
export const CLEARED = 901106;
export const COPY_LOST = 901107;
export const SKY_EYE_CARDS = 901121;

export function closeResult(): void {
  for (const id of [WON, LOST, SPARRED, TOP_DAMAGE, SCORED, CLEARED, COPY_LOST]) WindowManager.instance.close(id);
}

/** Leaves the copy for a function, which opens as soon as the result has closed. */
export function leaveFor(funcId: number): void {
  MainCtrl.instance.strongOpneFuncId = funcId;
  closeResult();
  void DungeonCtrl.instance.reqEnterScene();
}
