import { timer } from "../../engine/time/Timer";
import { WindowManager } from "./WindowManager";
import { windowRules } from "./windowRules";

const LOOK_MS = 500;

/** Small news waits until none of the dialogs shows that wait for each other. */
export function whenQuiet(tell: () => void): void {
  if (windowRules.ranked.some((id) => WindowManager.instance.isOpened(id))) timer.after(LOOK_MS, {}, whenQuiet, [tell]);
  else tell();
}
