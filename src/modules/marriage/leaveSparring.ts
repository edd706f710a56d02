import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { PlayerModel } from "../player/PlayerModel";
import { closeResult } from "../result/resultWindows";
import { marriageFacts } from "./facts";

const SPARRING = 2418;

/** A couple that spars by itself begins anew when it comes out of a fight, as long as there is something to win. */
export function leaveSparring(): void {
  WindowManager.instance.close(SPARRING);
  // The next fight isn't to be left when the time of this result is up.
  closeResult();
  const player = PlayerModel.instance;
  if (!player.MarriageAutoFight) return;
  if (!marriageFacts.spouseName()) player.MarriageAutoFight = false;
  else if (marriageFacts.sparringLights() > 0 && !DungeonCtrl.instance.checkGotoTargetCopy()) marriageFacts.sparAgain();
}
