/*
 * Puts the game's id in front of level, reward flag and rewards for the shared victory dialog, and
 * closes the level's window before the base class handles the confirmation.
 */
import { WindowManager } from "../core/WindowManager";
import { MiniGameResultWinDlg, type Victory } from "../mini_game/MiniGameResultWinDlg";
import { BRONZE_GATE } from "../miniGame/games";

const LEVEL = 3101;

/** The boss of a level behind the gate has fallen. */
export class QtmResultWinDlg extends MiniGameResultWinDlg {
  protected override setOpenParam(param: Victory | readonly [number, boolean, Victory[3]]): void {
    const [level, hasReward, rewards] = param as readonly [number, boolean, Victory[3]];
    super.setOpenParam([BRONZE_GATE, level, hasReward, rewards]);
  }

  protected override confirm(): void {
    WindowManager.instance.close(LEVEL);
    super.confirm();
  }
}
