import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { PlayerModel } from "../player/PlayerModel";
import { marriageFacts } from "./facts";

const SPARRING = 2418;

/** A couple that spars by itself begins anew when it comes out of a fight, as long as there is something to win. */
export function leaveSparring(): void {
  WindowManager.instance.close(SPARRING);
  const player = PlayerModel.instance;
  if (!player.MarriageAutoFight) return;
  if (!marriageFacts.spouseName()) player.MarriageAutoFight = false;
  else if (marriageFacts.sparringLights() > 0 && !DungeonCtrl.instance.checkGotoTargetCopy()) marriageFacts.sparAgain();
}
