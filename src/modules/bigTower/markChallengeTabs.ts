import type { Image } from "../../engine/ui/Image";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";

const NAMES = ["huoban_shilianRP", "bigTowerRP", "runeCopyRP"] as const;

/** The buttons of the three ladders light when there is something to do. */
export function markChallengeTabs(dots: readonly Image[]): void {
  for (const [i, dot] of dots.entries()) RedPointCtrl.instance.registeRedPoint(dot, NAMES.slice(i, i + 1));
}
