/*
 * Shows the furnace chosen in the model while it smelts, with its recipe, count and remaining
 * time. Each building update runs updateView, which stores state and end; a tick every second
 * redraws the countdown from these two. When the furnace turns out to be done or idle, dialog 371
 * or 178 opens and this one closes.
 */
import { GlobalData } from "../../base/GlobalData";
import { timeStampToMMSS } from "../common/timeFormats";
import { WindowManager } from "../core/WindowManager";
import { furnaceNames } from "./buildings";
import { countText, runOf, shownAs } from "./furnaces";
import { IDLE, SMELTED, SMELTING } from "./messages";
import { XianfuSmeltingAlertUI } from "./ui/XianfuSmeltingAlertUI";
import { XianfuCtrl } from "./XianfuCtrl";
import { XianfuModel } from "./XianfuModel";

const [START_RUN, END_OF_RUN] = [178, 371];
const SECOND = 1000;

/** A furnace at work. One that has nothing to do, or is done, shows its own dialog. */
export class XianfuSmeltingAlert extends XianfuSmeltingAlertUI {
  private state = IDLE;
  private end = 0;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "XIANFU_BUILD_UPDATE", this, this.updateView);
    this.addAutoListener(this.getBtn, "click", this, () => XianfuCtrl.instance.endSmelt());
    this.timerLoop(SECOND, this, this.tick);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.tick);
  }

  override onOpened(): void {
    super.onOpened();
    this.state = IDLE;
    // With end at 0, tick can't count down to a run shown earlier if no record is found.
    this.end = 0;
    this.updateView();
  }

  private updateView(): void {
    const record = XianfuModel.instance.getBuildInfo(XianfuModel.instance.buildType);
    if (!record) return;
    const [type, level, end, state] = record;
    this.state = state;
    if (this.titleTxt) this.titleTxt.text = `${furnaceNames[type]}Lv.${level}`;
    if (state === SMELTED) this.giveWay(END_OF_RUN);
    if (state !== SMELTING) return;
    this.end = end;
    const run = runOf(record);
    this.item.dataSource = run.recipe ? shownAs(run.recipe) : null;
    this.countTxt.text = countText(run);
    this.tick();
  }

  /**
   * An idle furnace gives way here, up to a second after opening, while a finished one does so in
   * updateView. A run past its end that is still marked as smelting keeps its last text until the
   * next update.
   */
  private tick(): void {
    if (this.end > GlobalData.serverTime) this.timeTxt.text = `剩余时间: ${timeStampToMMSS(this.end)}`;
    else if (this.state === IDLE) this.giveWay(START_RUN);
  }

  private giveWay(dialog: number): void {
    WindowManager.instance.openDialog(dialog);
    this.close();
  }
}
