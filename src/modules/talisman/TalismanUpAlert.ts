/*
 * Fills the window that opens after a refining has raised the common level, once on opening.
 */
import { AttrUtil } from "../common/AttrUtil";
import { artCap } from "../magicArt/artCap";
import { PlayerModel } from "../player/PlayerModel";
import { TalismanModel } from "./TalismanModel";
import { TalismanUpAlertUI } from "./ui/TalismanUpAlertUI";

/** All amulets together have brought the player a level further. */
export class TalismanUpAlert extends TalismanUpAlertUI {
  override onOpened(): void {
    super.onOpened();
    // Read from the model and not from the refine reply, so it is the level that the last amulet
    // message stored.
    const rise = TalismanModel.instance.getAmuletRise();
    this.levelImg.text = `${rise?.level ?? 0}重`;
    this.magicUpLimit.text = `${artCap(PlayerModel.instance.bornLev)}级`;
    this.magicUpAttack.text = `+${AttrUtil.formatFloatNum(rise?.damage ?? 0)}%`;
  }
}
