/*
 * Shows the dice path and plays a roll on it. A click asks the server to roll; its answer lies in
 * KuangHuanModel.rolled, and the light then runs field by field to the place named there before
 * the prizes are opened. While isMoving is true the light belongs to the timer, otherwise it
 * follows the model's field. Closing the window midway skips the run but still shows the prizes.
 */
import { GlobalData } from "../../base/GlobalData";
import { formatItemData } from "../common/items";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { KuangHuanCtrl } from "./KuangHuanCtrl";
import { KuangHuanModel } from "./KuangHuanModel";
import { pages, SECOND, showEnd, showTabs, tabsOf, turnTo } from "./tabs";
import { DiceFieldUI, KuangHuanLotteryViewUI } from "./ui/KuangHuanViewUI";

const GAINS = 212;
const STEP_MS = 220;
const [SIDE, FIELD] = [4, 150];

/** Around a square, from the top left corner. */
function placeOf(field: number): readonly [x: number, y: number] {
  const last = SIDE - 1;
  // Each side owns three fields, its last corner belonging to the next side. Field 4 gives side 1,
  // along 1, so column 3, row 1, at 450, 150; field 7 gives column 2, row 3, at 300, 450. From
  // field 12 on there is no side, and the place is 0, 0.
  const [side, along] = [Math.floor(field / last), field % last];
  const [column, row] = [
    [along, 0],
    [last, along],
    [last - along, last],
    [0, last - along],
  ][side] ?? [0, 0];
  return [(column ?? 0) * FIELD, (row ?? 0) * FIELD];
}

/** Dice lead along a path of prizes. */
export class KuangHuanLottery extends KuangHuanLotteryViewUI {
  private readonly fields: DiceFieldUI[] = [];
  /** Where the light is; it runs on until it has reached the field that the dice say. */
  private at = 0;
  /**
   * True from a successful answer until arrive; a request that is still waiting does not set it.
   */
  private isMoving = false;

  protected override initialize(): void {
    super.initialize();
    // Row order in the table is the order along the path, so an index in fields is also the field
    // number that the server tells. Only the first reward of a row is drawn.
    for (const [i, { rewards }] of DataCfg.rows("revelry_field").entries()) {
      const field = DiceFieldUI.create();
      field.pos(...placeOf(i));
      const [itemId, count] = rewards[0] ?? [0, 0];
      field.item.dataSource = [itemId, count, 0, null];
      this.pathBox.addChild(field);
      this.fields.push(field);
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "KUANGHUAN_UPDATE", this, this.show);
    this.addAutoListener(GlobalData.dispatcher, "KUANGHUAN_ROLLED", this, this.rolled);
    this.addAutoListener(this.rollBtn, "click", this, this.roll);
    this.timerLoop(SECOND, this, showEnd, [this.timeTex]);
    for (const [i, tab] of tabsOf(this).entries()) this.addAutoListener(tab, "click", this, turnTo, [i, this.dialogId]);
    // Dots and pages must stand in the same order, as the index alone joins them.
    for (const [i, dot] of [this.RPLogin, this.RPLottery, this.RPLimit].entries()) {
      this.addAutoRegisteRedPoint(dot, [pages[i]?.redPoint ?? "kuanghuanLoginRP"]);
    }
  }

  /** What was won is told, even if nobody waits for the light. */
  protected override removeListeners(): void {
    this.clearTimer(this, showEnd);
    this.clearTimer(this, this.step);
    if (this.isMoving) this.arrive();
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    KuangHuanCtrl.instance.DrawTurnFightReq();
    showTabs(this, this.dialogId);
    // Reset before show, which otherwise would leave the light where it was and the button
    // disabled.
    this.isMoving = false;
    this.at = KuangHuanModel.instance.field;
    this.show();
  }

  private show(): void {
    showEnd(this.timeTex);
    // An update may come during the run; it renews the dice count but must not make the light
    // jump.
    if (!this.isMoving) this.at = KuangHuanModel.instance.field;
    this.diceTxt.text = `剩余骰子：${KuangHuanModel.instance.dice}`;
    this.rollBtn.disabled = this.isMoving || KuangHuanModel.instance.dice <= 0;
    this.light();
  }

  private light(): void {
    for (const [i, field] of this.fields.entries()) {
      field.groundImg.skin = `common/img_claim_${i === this.at ? "ready" : "row"}.png`;
    }
  }

  private roll(): void {
    if (this.isMoving) return;
    // Until the answer has come, or a line that was lost is back and all is told anew.
    this.rollBtn.disabled = true;
    KuangHuanCtrl.instance.DrawTurnFightRollReq();
  }

  private rolled(): void {
    // With no answer stored, code 1 takes the way of a failure, where show frees the button again.
    const [code, points] = KuangHuanModel.instance.rolled ?? [1, 0];
    if (code !== 0) {
      this.show();
      return;
    }
    this.isMoving = true;
    this.diceImg.skin = `kuanghuan/dice_${points}.png`;
    this.timerLoop(STEP_MS, this, this.step);
  }

  private step(): void {
    // Runs past the end to the start: from 10 to 1 on twelve fields it lights 11, 0, 1, three
    // steps or 660 ms. If the goal is the present field, it makes a whole round.
    this.at = (this.at + 1) % this.fields.length;
    this.light();
    if (this.at !== KuangHuanModel.instance.rolled?.[2]) return;
    this.clearTimer(this, this.step);
    // Must come before show, which keeps the button disabled while isMoving is true.
    this.arrive();
    this.show();
  }

  private arrive(): void {
    this.isMoving = false;
    const [code, , , prizes = []] = KuangHuanModel.instance.rolled ?? [1];
    if (code === 0 && prizes.length > 0) WindowManager.instance.open(GAINS, [formatItemData(prizes)]);
    // Forgotten once told, so the same prizes are not opened a second time.
    KuangHuanModel.instance.rolled = null;
  }
}
