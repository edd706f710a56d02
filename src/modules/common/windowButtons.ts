import type { Sprite } from "../../engine/display/Sprite";
import { WindowManager } from "../core/WindowManager";
import { centerChainArr } from "./arrange";

const GAP = 10;

const openWindow = (id: number): void => WindowManager.instance.open(id);

/** Shows the buttons whose windows may be opened, side by side in the middle of their container. */
export function setFunBtnShow(buttons: readonly Sprite[], windowIds: readonly number[], container: Sprite): void {
  for (const [i, button] of buttons.entries()) {
    const id = windowIds[i] ?? 0;
    button.visible = WindowManager.instance.canOpen(id);
    button.on("click", container, openWindow, [id]);
  }
  centerChainArr(
    container.width,
    buttons.filter((button) => button.visible),
    GAP,
  );
}
