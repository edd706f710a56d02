import { timer } from "../../engine/time/Timer";
import { GameCenter } from "../../game/GameCenter";
import { WindowManager } from "./WindowManager";
import { windowRules } from "./windowRules";

const LOOK_MS = 500;

/** Between two scenes the doors would cover what is told. */
const isOnTheWay = (): boolean => GameCenter.isEnter && !GameCenter.isLoadScene;

/** Small news waits until none of the windows shows that wait for each other, but for the one that tells it. */
export function whenQuiet(tell: () => void, teller = 0): void {
  const isShown = (id: number): boolean => id !== teller && WindowManager.instance.isOpened(id);
  if (isOnTheWay() || windowRules.ranked.some(isShown)) timer.after(LOOK_MS, {}, whenQuiet, [tell, teller]);
  else tell();
}
