/*
 * Fills the rating dialog with its rewards on opening and passes the button's tap to the
 * controller.
 */
import { pairsIn } from "../../utils/collections/pairs";
import { formatItemData } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { RatingCtrl } from "./RatingCtrl";
import { RatingDialogueUI } from "./ui/RatingDialogueUI";

const REWARDS = 190001;
const ABOVE = 3;
/**
 * One reward of 100 and the gap of 20 behind it.
 */
const STEP = 120;
const MOST = 476;

/** Asks the player to rate the game. */
export class RatingDialogue extends RatingDialogueUI {
  protected override initialize(): void {
    super.initialize();
    this.zOrder = ABOVE;
    this.btnSure.on("click", this, () => RatingCtrl.instance.rate(() => this.close()));
  }

  override onOpened(): void {
    super.onOpened();
    const rewards = formatItemData(pairsIn(BlendCfg.instance.getIntParam(REWARDS) ?? []));
    this.list.array = rewards;
    // Two rewards take 2 * 120 - 20 = 220, as the last has no gap; five would take 580 and are
    // held to 476.
    this.list.width = Math.min(MOST, rewards.length * STEP - 20);
    this.list.x = (this.width - this.list.width) / 2;
  }
}
