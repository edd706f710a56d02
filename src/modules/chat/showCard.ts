import { WindowManager } from "../core/WindowManager";
import { ChatCtrl } from "./ChatCtrl";

const CARD = 154;

/** Shows who somebody is, as soon as the server has told it. */
export function showCard(id: number): void {
  if (id <= 0) return;
  ChatCtrl.instance.getChatDetailedInfo([id]);
  WindowManager.instance.open(CARD, id);
}
