/*
 * Puts the game's id in front of the level and the reward flag, which is the form the shared
 * defeat dialog takes, and closes the level's window before the dialog itself quits.
 */
import { WindowManager } from "../core/WindowManager";
import type { Defeat } from "../mini_game/MiniGameResultLoseDlg";
import { MiniGameResultLoseDlg } from "../mini_game/MiniGameResultLoseDlg";
import { BRONZE_GATE } from "../miniGame/games";

const LEVEL = 3101;

/** The hero has died behind the gate. */
export class QtmResultLoseDlg extends MiniGameResultLoseDlg {
  protected override setOpenParam(param: Defeat | readonly [level: number, hasReward: boolean]): void {
    const [level, hasReward] = param as readonly [number, boolean];
    super.setOpenParam([BRONZE_GATE, level, hasReward]);
  }

  /** The level goes with it. */
  protected override quit(): void {
    WindowManager.instance.close(LEVEL);
    super.quit();
  }
}
