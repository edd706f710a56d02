/*
 * Shows the yield of the building chosen in the model and lets the player collect it. `updateView`
 * fills the dialog on opening and after each XIANFU_BUILD_UPDATE; between those, `tick` moves the
 * running time on by itself. Collecting goes through XianfuCtrl.
 */
import { GlobalData } from "../../base/GlobalData";
import { getIconById } from "../common/items";
import { getTimeTypeAndTime } from "../common/timeFormats";
import { producers } from "./buildings";
import { AT_WORK } from "./messages";
import { JulingAccountAlertUI } from "./ui/JulingAccountAlertUI";
import { XianfuCtrl } from "./XianfuCtrl";
import { XianfuModel } from "./XianfuModel";

const SECOND = 1000;

/** What a building has produced, and for how long. */
export class JulingAccountAlert extends JulingAccountAlertUI {
  /**
   * Milliseconds. `updateView` sets it from the building's record, and `tick` counts on from
   * there.
   */
  private ran = 0;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "XIANFU_BUILD_UPDATE", this, this.updateView);
    this.addAutoListener(this.getBtn, "click", this, this.getBtnHandler);
    this.timerLoop(SECOND, this, this.tick);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.tick);
  }

  override onOpened(): void {
    super.onOpened();
    this.updateView();
  }

  private get type(): number {
    return XianfuModel.instance.buildType;
  }

  private updateView(): void {
    const model = XianfuModel.instance;
    const producer = producers[this.type];
    if (!producer) return;
    const { name, work } = producer.account;
    const [, , ran = 0, state, output = 0, bonus = 0, total = 0] = model.getBuildInfo(this.type) ?? [];
    if (this.titleTxt) this.titleTxt.text = name;
    this.buildImg.skin = producer.picture;
    this.moneyImg.skin = producer.heldIcon;
    this.moneyTxt.text = `${model.treasureInfos(producer.treasure)}`;
    for (const icon of [this.IconImg_0, this.IconImg_1, this.IconImg_2]) icon.skin = getIconById(producer.item, true);
    this.valueTxt_0.text = `${output}`;
    this.valueTxt_1.text = `${bonus}`;
    this.valueTxt_2.text = `${total}`;
    this.typeTxt.text = work;
    this.timeTxt.text = getTimeTypeAndTime(model.maxOutput[this.type] ?? 0);
    this.ran = ran;
    this.showTime();
    this.hintTxt.text = model.firstYieldHint(this.type, work);
    // `state` has no default on purpose: without a record, the hint and the button keep the
    // visibility they have.
    if (state === undefined) return;
    // The hint belongs to AT_WORK alone and the button to the states above it; below AT_WORK
    // neither shows.
    this.hintTxt.visible = state === AT_WORK;
    this.getBtn.visible = state > AT_WORK;
  }

  private showTime(): void {
    const { name, work } = producers[this.type]?.account ?? {};
    this.continueTimeTxt.text = `${name}已持续${work}${getTimeTypeAndTime(this.ran)}`;
  }

  /**
   * Stops counting at the building's cap, after which the yield grows no more. A type without a
   * cap counts as 0, so its time stands still.
   */
  private tick(): void {
    if (this.ran >= (XianfuModel.instance.maxOutput[this.type] ?? 0)) return;
    this.showTime();
    this.ran += SECOND;
  }

  /**
   * Closes without waiting for the answer; XianfuCtrl reports a failure when the reply comes.
   */
  private getBtnHandler(): void {
    XianfuCtrl.instance.getBuildProduceAward([this.type]);
    this.close();
  }
}
