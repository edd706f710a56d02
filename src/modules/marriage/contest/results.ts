/*
 * Opens the window that follows a sparring fight or a trial, choosing WON or LOST by the first
 * field of the ending. The parts drawn inside are imported on demand, so the window opens after
 * the import has resolved, and a failed import rejects the promise with no window opened.
 */
import { WindowManager } from "../../core/WindowManager";
import type { Ending } from "../../dungeon/messages";
import { PlayerModel } from "../../player/PlayerModel";
import { CommonResultUtil } from "../../result/CommonResultUtil";
import { LOST, WON } from "../../result/resultWindows";
import { MarriageModel } from "../MarriageModel";

/** What is drawn for a result is loaded when the first fight ends. */
export async function showSparringResult(ending: Ending): Promise<void> {
  const { MarriageSparringWinComponent } = await import("./MarriageSparringWinComponent");
  const [isWin] = ending;
  const lamps = MarriageSparringWinComponent.create();
  // The lamps read the run from MarriageModel at this moment, so the model must already hold the
  // numbers after the fight.
  lamps.show(isWin);
  const names = [PlayerModel.instance.roleName, MarriageModel.instance.checkMarriage(false)[1]];
  if (isWin) WindowManager.instance.open(WON, [CommonResultUtil.getResultMarriageSparringWin(ending, lamps, names)]);
  else WindowManager.instance.open(LOST, [CommonResultUtil.getResultMarriageSparringLose(ending, lamps)]);
}

/** What was taken of the boss counts, however the fight has ended. */
export async function showTrialResult(ending: Ending): Promise<void> {
  const { CompMarriageTraitResult } = await import("./CompMarriageTraitResult");
  const [counts] = ending;
  if (!counts) WindowManager.instance.open(LOST, [CommonResultUtil.getResultLose(ending)]);
  else {
    const couple = CompMarriageTraitResult.create();
    WindowManager.instance.open(WON, [CommonResultUtil.getResultMarriageTrait(ending, couple)]);
  }
}
