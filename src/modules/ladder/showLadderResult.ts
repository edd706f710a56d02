/*
 * Turns the ending of a ladder fight into the won or lost result window, passing on a score view
 * that is built and filled beforehand.
 */
import { WindowManager } from "../core/WindowManager";
import type { Ending } from "../dungeon/messages";
import { CommonResultUtil } from "../result/CommonResultUtil";
import { LOST, WON } from "../result/resultWindows";

/** What is drawn for a result is loaded when the first fight ends. */
export async function showLadderResult(ending: Ending): Promise<void> {
  const { LadderWinComponent } = await import("./LadderWinComponent");
  // The first field alone picks the window; the whole ending still goes on to CommonResultUtil.
  const [isWin] = ending;
  const score = LadderWinComponent.create();
  score.show(isWin);
  if (isWin) WindowManager.instance.open(WON, [CommonResultUtil.getResultLadderWin(ending, score)]);
  else WindowManager.instance.open(LOST, [CommonResultUtil.getResultLadderLose(ending, score)]);
}
