import { timer } from "../../engine/time/Timer";
import { WindowManager } from "./WindowManager";
import { windowRules } from "./windowRules";

const LOOK_MS = 500;

/** Small news waits until none of the windows shows that wait for each other, but for the one that tells it. */
export function whenQuiet(tell: () => void, teller = 0): void {
  const isShown = (id: number): boolean => id !== teller && WindowManager.instance.isOpened(id);
  if (windowRules.ranked.some(isShown)) timer.after(LOOK_MS, {}, whenQuiet, [tell, teller]);
  else tell();
}
