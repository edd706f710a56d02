import { GlobalData } from "../../base/GlobalData";
import { BottomTabConfig } from "../bottomTab/BottomTabConfig";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { msToDayHourMin, msToHHMMSS } from "../common/timeFormats";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { setFlyTarget } from "./entries";
import { ActivityIconItemUI } from "./ui/ActivityIconItemUI";

const MAIN_OF_TEMPLATES = 1;
const SECOND = 1000;
const DAY = 86_400_000;

export type CountdownKind = 0 | 1 | 2;
const ENDINGS: Readonly<Record<CountdownKind, string>> = { 0: "", 1: " 即将开始", 2: " 后结束" };

/** The round button of one function in a corner of the main screen. */
export class ActivityIconItem extends ActivityIconItemUI {
  private _funcId = 0;
  private _leftTime = 0;
  private _type: CountdownKind = 0;

  get funcId(): number {
    return this._funcId;
  }

  set funcId(value: number) {
    this._funcId = value;
    this.name = `${value}`;
    this.updateView();
  }

  updateView(): void {
    const row = ActionOpenCfg.instance.getCfgById(this._funcId);
    if (!row) {
      console.error("功能id错误 ", this._funcId);
      return;
    }
    this.icon.skin = `left_top/${row.uiName}`;
    this.nameTxt.text = row.name;
    this.countDown(FuncOpenModel.instance.getCloseType1CloseLevel3Time(this._funcId) - GlobalData.serverTime, 2);
  }

  /** Shows the time that is left; nothing when it is over. */
  countDown(ms: number, kind: CountdownKind): void {
    this._leftTime = ms;
    this._type = kind;
    this.clearTimer(this, this.loopHandler);
    this.loopHandler();
    if (this._leftTime > 0) this.timerLoop(SECOND, this, this.loopHandler);
  }

  loopHandler(): void {
    if (this._leftTime <= 0) {
      this.clearTimer(this, this.loopHandler);
      this.txtTime.text = "";
      return;
    }
    const time = this._leftTime > DAY ? msToDayHourMin(this._leftTime, 1) : msToHHMMSS(this._leftTime);
    this.txtTime.text = time + ENDINGS[this._type];
    this._leftTime -= SECOND;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this, "click", this, this.openEventHandler);
    this.addAutoListener(dispatcher, "ON_ACTIVITY_DAILYREWARD", this, this.updateRedDot);
    for (const event of ["RESIZE_UI", "ACTION_PREVIEW_RESIZE_UI"]) {
      this.addAutoListener(dispatcher, event, this, this.setActionPreviewPos);
    }
    this.updateRedDot();
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.loopHandler);
  }

  private updateRedDot(): void {
    this.addAutoRegisteRedPoint(this.dotImg, redPointsOf(this._funcId));
  }

  private openEventHandler(): void {
    if (BottomTabConfig.instance.getTabInfoByEnterId(this._funcId)) {
      BottomTabCtrl.instance.openTabByFunc(this._funcId, true);
    } else WindowManager.instance.openByActionId(this._funcId);
  }

  private setActionPreviewPos(): void {
    setFlyTarget(this, [this._funcId]);
  }
}

/** The red points behind an entry; an activity made of templates has those of its templates. */
export function redPointsOf(funcId: number): readonly string[] {
  const cfg = ActionOpenCfg.instance;
  const row = cfg.getCfgById(funcId);
  if (row?.clientType !== MAIN_OF_TEMPLATES) return RedPointCtrl.instance.getPropertysByFuncID(funcId);
  return row.group.slice(1).flatMap((id) => {
    const template = cfg.getCfgById(id)?.templateId ?? 0;
    return (template > 0 && DataCfg.getCfgById("activity_common_base", template)?.rp) || [];
  });
}
