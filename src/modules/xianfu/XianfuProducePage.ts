import { GlobalData } from "../../base/GlobalData";
import { bigNumToString } from "../common/numbers";
import { getTimeTypeAndTime } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { XianfuCfg } from "../config/estateTables";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { ButtonLight } from "../zongzi/ButtonLight";
import { producers } from "./buildings";
import { AT_WORK } from "./messages";
import { XianfuProducePageUI } from "./ui/XianfuProducePageUI";
import { XianfuCtrl } from "./XianfuCtrl";
import { LONG_WORK, XianfuModel } from "./XianfuModel";

const SECOND = 1000;
const ASK_EACH_MS = 10 * SECOND;
const PRODUCTION = 27001;

/** A building that produces: how long it has been at work, and what has come of it. */
export class XianfuProducePage extends XianfuProducePageUI {
  private _type = 0;
  private _time = 0;
  private resiveEff!: ButtonLight;

  protected override initialize(): void {
    super.initialize();
    this.resiveEff = new ButtonLight(this.resive);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.resive, "click", this, this.resiveReward);
    this.addAutoListener(GlobalData.dispatcher, "XIANFU_BUILD_UPDATE", this, this.updateHlzandjbpView);
    this.timerLoop(SECOND, this, this.loopHandler);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.loopHandler);
    this.setReqBuildTimer(false);
  }

  show(type: number): void {
    this.visible = true;
    this._type = type;
    this.updateHlzandjbpView();
    this.setReqBuildTimer(true);
  }

  hide(): void {
    this.visible = false;
    this.setReqBuildTimer(false);
  }

  private updateHlzandjbpView(): void {
    const producer = this.visible ? producers[this._type] : undefined;
    if (!producer) return;
    const produce = [this.IconImg_0, this.IconImg_1, this.IconImg_2, this.typeicon_1, this.typeicon_2, this.typeicon_3];
    for (const icon of [...produce, this.icon_type_max]) icon.skin = producer.icon;
    const [, level = 0, time = 0, state = AT_WORK, output = 0, bonus = 0, total = 0] =
      XianfuModel.instance.getBuildInfo(this._type) ?? [];
    this.titleTxt_zs_bc.text = `${producer.name}·${level}级`;
    this._time = time;
    this.continueTimeTxt.text = getTimeTypeAndTime(time);
    this.valueTxt_0.text = this.chanchu_0.text = `${output}`;
    this.valueTxt_1.text = this.chanchu_1.text = `${bonus}`;
    this.valueTxt_2.text = this.chanchu_2.text = this.bcp_zsg_max.text = `${total}`;
    const most = this.getProduceValue(this._type, XianfuCfg.instance.getCfgByBuildIdAndLv(this._type, level)?.output);
    this.capTxt.text = `基础产出至多 ${most}`;
    this.resiveEff.show(state > AT_WORK);
    this.bcp_zsg_red.visible = time >= LONG_WORK;
  }

  private loopHandler(): void {
    if (!this.visible || this._time >= (XianfuModel.instance.maxOutput[this._type] ?? 0)) return;
    this.continueTimeTxt.text = getTimeTypeAndTime(this._time);
    this._time += SECOND;
  }

  /** What a building holds when nobody takes anything out of it. */
  private getProduceValue(type: number, [stage]: readonly (readonly [item: number, amount: number])[] = []): string {
    const numbers = BlendCfg.instance.getIntParam(PRODUCTION) ?? [];
    for (let i = 0; i + 2 < numbers.length; i += 3) {
      const [building, stageMs = 1, cap = 0] = numbers.slice(i, i + 3);
      if (building === type) return bigNumToString((stage?.[1] ?? 0) * (cap / stageMs));
    }
    return "0";
  }

  private setReqBuildTimer(on: boolean): void {
    this.clearTimer(this, this.requestBuild);
    if (!on) return;
    this.requestBuild();
    this.timerLoop(ASK_EACH_MS, this, this.requestBuild);
  }

  private requestBuild(): void {
    XianfuCtrl.instance.getBuildingInfo([this._type]);
  }

  private resiveReward(): void {
    const [, , , state = AT_WORK] = XianfuModel.instance.getBuildInfo(this._type) ?? [];
    if (state > AT_WORK) XianfuCtrl.instance.getBuildProduceAward([this._type]);
    else SystemNoticeManager.instance.addNotice(XianfuModel.instance.firstYieldHint(this._type, "劳作"), true);
  }
}
