/*
 * Shows one way to get ahead in a sprint: `setData` takes its icon and text from the config, and a
 * tap opens the first target of the same row. The way that carries the offer also glows while the
 * sprint's task is running and purchases are left. On the first opening it gets a red dot, which
 * lasts until the tap that reports it to the task model.
 */
import { Image } from "../../engine/ui/Image";
import { creatEff } from "../common/creatEff";
import { GetWayCfg } from "../config/GetWayCfg";
import { SprintRankCfg } from "../config/SprintRankCfg";
import { WindowManager } from "../core/WindowManager";
import { discountGiftFacts } from "../discountGift/facts";
import { iconOfWay } from "../item/getWays";
import { SprintRankTaskModel } from "./SprintRankTaskModel";
import { SprintItemUI, type SprintWay } from "./ui/SprintItemUI";

const LAST_FRAME = 11;
/** Behind the second way stands an offer. */
const OFFER = 1;
const DOT_AT = 73;

export class SprintItem extends SprintItemUI {
  private readonly glow = creatEff(null, "activityEnter", LAST_FRAME);
  private dot: Image | null = null;

  protected override initialize(): void {
    super.initialize();
    this.glow.pos(-10, -6).visible = false;
    // The glow lies over the button and would otherwise catch its taps.
    this.glow.mouseEnabled = false;
    this._sourceBtn.addChild(this.glow);
    this._sourceBtn.on("click", this, this.getOpenPlaneId);
  }

  override setData(way: SprintWay | null): void {
    super.setData(way);
    if (!way) return;
    const row = GetWayCfg.instance.getCfgById(way.id);
    if (row) {
      this._sourceBtn.skin = iconOfWay(way.id);
      this._desTxt.text = row.text;
    }
    this.showOffer(way);
  }

  private isOffer({ id, type }: SprintWay): boolean {
    // Looks at the best grade only: with ways [12, 15, 18] the one with id 15 is the offer.
    return SprintRankCfg.instance.getCfgsByGrade(type, 0)?.ways[OFFER] === id;
  }

  private showOffer(way: SprintWay): void {
    if (!this.isOffer(way)) return;
    // A type without a task yields undefined, which is not 0, so it counts as not running.
    const isRunning = SprintRankTaskModel.instance.taskList.get(way.type)?.[4] === 0;
    const isLit = isRunning && discountGiftFacts.purchasesLeft() > 0;
    this.glow.visible = isLit;
    if (!isLit) {
      this.glow.stop();
      return;
    }
    this.glow.play();
    // `setData` can run again on the same item; without the check on `dot` a second one would be
    // laid over the first.
    if (SprintRankTaskModel.instance._isFristOpen && !this.dot) this.setRP();
  }

  private setRP(): void {
    this.dot = new Image();
    this.dot.skin = "common/icon_common_hongdian.png";
    this.addChild(this.dot.pos(this._sourceBtn.x + DOT_AT, 0));
  }

  private getOpenPlaneId(): void {
    const row = this.data && GetWayCfg.instance.getCfgById(this.data.id);
    if (!row) return;
    if (this.dot) {
      SprintRankTaskModel.instance.wayTapped();
      this.dot.destroy();
      this.dot = null;
    }
    WindowManager.instance.openByActionId(row.target[0] ?? 0);
  }
}
