/*
 * Draws one reward box with the stretch of progress bar that leads to it, and claims the box when
 * tapped. The box record gives the marks, while score and claims are read from JiazuModel at each
 * drawing, so the item redraws on JIAZU_SELF_RES as well as on new data.
 */
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { JiazuCtrl } from "../jiazu/JiazuCtrl";
import { JiazuModel } from "../jiazu/JiazuModel";
import { type BoxRecord, JiazuBoxItemUI } from "./ui/JiazuBoxItemUI";

const PREVIEW = 2450;
/** Earlier boxes lie over later ones. */
const ON_TOP = 10;

/** What the score of the guild brings each hunter. */
export class JiazuBoxItem extends JiazuBoxItemUI {
  /**
   * Width of the full bar, measured once before show narrows preImg; measured later, the bar would
   * shrink from an already shortened width.
   */
  private fullWidth = 0;

  protected override initialize(): void {
    super.initialize();
    this.fullWidth = this.preImg.width;
    this.on("click", this, this.tapped);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_SELF_RES", this, this.show);
  }

  override setData(box: BoxRecord | null): void {
    super.setData(box);
    this.show();
  }

  private get isClaimed(): boolean {
    // Claims are kept as box indexes, which is why data[3] is looked up and not the threshold.
    return this.data !== null && (JiazuModel.instance.familyUser?.[16].includes(this.data[3]) ?? false);
  }

  private get isReached(): boolean {
    return this.data !== null && JiazuModel.instance.weilieScoreFamily >= this.data[1];
  }

  private show(): void {
    if (!this.data) return;
    const [, threshold, , index, previous] = this.data;
    const { isClaimed, isReached } = this;
    const score = JiazuModel.instance.weilieScoreFamily;
    // Progress counts from the previous box: with previous 100, threshold 300 and score 150 the
    // share is 50 / 200 = 0.25. A score below the previous threshold gives 0.
    const share = isReached ? 1 : Math.max(0, score - previous) / (threshold - previous);
    this.zOrder = ON_TOP - index;
    this.boxImg.skin = `resources/icon/jiazu/1_${isClaimed ? 1 : 0}.png`;
    this.bgImg.skin = isClaimed ? "pankou/img_pk_huidi.png" : "pankou/img_pk_huangdi.png";
    this.ylqImg.visible = isClaimed;
    this.lightImg.visible = this.rpReward.visible = isReached && !isClaimed;
    this.timesTex.text = `${threshold}`;
    this.preImg.width = Math.floor(this.fullWidth * share);
    this.preImg.visible = share > 0;
  }

  private tapped(): void {
    if (!this.data) return;
    if (this.isReached && !this.isClaimed) JiazuCtrl.instance.familyGiveHuntAwardReward(this.data[3]);
    else WindowManager.instance.openDialog(PREVIEW);
  }
}
