/*
 * Draws the furnace page from the APOTHECARY record and passes the player's taps on to the server
 * or to dialogs. Building updates redraw the view, which stores the state and the end time that
 * the click handlers and the one-second timer read later. When the countdown runs out, the timer
 * stops and asks for the building again; the answer comes back through XianfuModel as
 * XIANFU_BUILD_UPDATE and redraws the page. On a hidden page both the redraw and the timer return
 * at once.
 */
import { GlobalData } from "../../base/GlobalData";
import { getNameById } from "../common/items";
import { timeStampToMMSS } from "../common/timeFormats";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { ButtonLight } from "../zongzi/ButtonLight";
import { APOTHECARY } from "./buildings";
import { countText, recipesOf, runOf, shownAs, yieldOf } from "./furnaces";
import { IDLE, SMELTED, SMELTING } from "./messages";
import { XianfuFurnacePageUI } from "./ui/XianfuFurnacePageUI";
import { XianfuCtrl } from "./XianfuCtrl";
import { XianfuModel } from "./XianfuModel";

const SECOND = 1000;
const [START_RUN, FURNACE_ATTRS] = [178, 901625];

/** The furnace that makes pills: idle, at work, or done. */
export class XianfuFurnacePage extends XianfuFurnacePageUI {
  private _state = 0;
  /**
   * End time of the run drawn last. No real server time is -1, so the first busy view finds a
   * difference and starts the timer.
   */
  private _cdTime = -1;
  private getEff!: ButtonLight;

  protected override initialize(): void {
    super.initialize();
    this.getEff = new ButtonLight(this.getBtn);
    this._centerItem.needTip = true;
    this._centerItem.boxVisible = false;
    this.recipes.on("select", this, this.recipeChosen);
    this.recipes.selectEnable = true;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.getBtn, "click", this, this.getBtnHandler);
    this.addAutoListener(this.addzhiyao, "click", this, this.openAlert);
    this.addAutoListener(this.zhiyaotaiattrBtn, "click", this, this.zhiyaotaiattrBtnHandler);
    this.addAutoListener(this._zhiyaotaiGo, "click", this, () => XianfuCtrl.instance.enterScene());
    this.addAutoListener(GlobalData.dispatcher, "XIANFU_BUILD_UPDATE", this, this.updatezhiYaoTaiView);
    this.timerLoop(SECOND, this, this.loopZhiYaoTaiHandler);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.loopZhiYaoTaiHandler);
  }

  show(): void {
    // Has to come first, since the redraw returns at once while the page is not visible.
    this.visible = true;
    this.updatezhiYaoTaiView();
  }

  private updatezhiYaoTaiView(): void {
    if (!this.visible) return;
    const record = XianfuModel.instance.getBuildInfo(APOTHECARY);
    // Filled ahead of the record check, so the recipes are listed even when there is no furnace
    // yet.
    this.recipes.datas = recipesOf(APOTHECARY).map(shownAs);
    if (!record) return;
    const [, level, end, state] = record;
    const [isIdle, isBusy, isDone] = [state === IDLE, state === SMELTING, state === SMELTED];
    // Stored before the return for an idle furnace, because the taps and the timer go by this
    // field and not by the record.
    this._state = state;
    this._zhiyaotainame.text = `制药台·${level}级`;
    this.zhiyaostage_1.visible = isIdle;
    for (const part of [this.getBtn, this._centerItem, this.zhiyaodjsbg]) part.visible = !isIdle;
    for (const part of [this.countTxt, this.zhiyaodjs, this.timeTxt]) part.visible = isBusy;
    for (const part of [this.zhiyaowc, this.zhiyaotaired, this.yieldTitle, this.yieldTxt]) part.visible = isDone;
    this.getBtn.label = isDone ? "领取" : "立即完成";
    this.getEff.show(isDone);
    if (isIdle) return;
    const run = runOf(record);
    this._centerItem.dataSource = run.recipe ? shownAs(run.recipe) : null;
    this.countTxt.text = countText(run);
    this.yieldTxt.text = `炼制${run.count}次，得${getNameById(run.recipe?.item ?? 0)}×${yieldOf(record)}`;
    if (!isBusy) return;
    // The next run may have begun while the page was open.
    if (end !== this._cdTime) this.timerLoop(SECOND, this, this.loopZhiYaoTaiHandler);
    // Set after the comparison above, which needs the previous end, and before the direct call
    // below, which writes the countdown without waiting a second for the timer.
    this._cdTime = end;
    this.loopZhiYaoTaiHandler();
  }

  private loopZhiYaoTaiHandler(): void {
    if (!this.visible || this._state !== SMELTING) return;
    if (this._cdTime - GlobalData.serverTime <= 0) {
      // Stopped before asking, so that the timer does not send the same request each second until
      // the answer arrives.
      this.clearTimer(this, this.loopZhiYaoTaiHandler);
      XianfuCtrl.instance.getBuildingInfo([APOTHECARY]);
    } else this.timeTxt.text = timeStampToMMSS(this._cdTime);
  }

  /** The dialogs of all furnaces serve the one that was tapped last. */
  private chooseFurnace(): void {
    XianfuModel.instance.buildType = APOTHECARY;
  }

  private getBtnHandler(): void {
    this.chooseFurnace();
    if (this._state === SMELTING) XianfuCtrl.instance.endSmelt();
    else if (this._state === SMELTED) XianfuCtrl.instance.getBuildProduceAward([APOTHECARY]);
  }

  private openAlert(): void {
    this.chooseFurnace();
    WindowManager.instance.openDialog(START_RUN);
  }

  /** A recipe that is tapped can be made at once. */
  private recipeChosen(): void {
    const { selectedIndex } = this.recipes;
    // An index of -1 means that nothing is selected, which also covers the reset at the end of
    // this method.
    if (selectedIndex < 0) return;
    this.chooseFurnace();
    if (this._state === IDLE) WindowManager.instance.openDialog(START_RUN, [selectedIndex]);
    else SystemNoticeManager.instance.addNotice("丹炉未空，请先收取本炉丹药", true);
    // No recipe stays selected after the tap, so a second tap on the same one is a change of
    // selection again.
    this.recipes.selectedIndex = -1;
  }

  private zhiyaotaiattrBtnHandler(): void {
    this.chooseFurnace();
    WindowManager.instance.openDialog(FURNACE_ATTRS);
  }
}
