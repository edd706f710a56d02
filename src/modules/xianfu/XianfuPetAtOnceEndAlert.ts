/*
 * Lets the player pay to end the trip of the selected animal at once. The price follows from the
 * minutes left on the trip and a price per minute from BlendCfg; it is written on opening, and
 * confirming the payment sends the request through XianfuCtrl. The layout is shared with the alert
 * that sells travel items, so its text is hidden and its button relabelled.
 */
import { GlobalData } from "../../base/GlobalData";
import { useCurrencyConfirm } from "../common/costs";
import { BlendCfg } from "../config/BlendCfg";
import { XianfuAnimalCfg } from "../config/estateTables";
import { BOUND_INGOT } from "../player/currencies";
import { XianfuPetBuyPropAlertUI } from "./ui/XianfuPetBuyPropAlertUI";
import { XianfuCtrl } from "./XianfuCtrl";
import { XianfuModel } from "./XianfuModel";

const MINUTE = 60_000;
const MINUTE_PRICE = 27005;

/** Brings an animal home at once. */
export class XianfuPetAtOnceEndAlert extends XianfuPetBuyPropAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.contentTxt.visible = false;
    this.okBtn.label = "立即结束";
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.okBtn, "click", this, this.finish);
  }

  override onOpened(): void {
    super.onOpened();
    this.numTxt.text = `${this.cost}`;
  }

  private get animal(): number {
    return XianfuAnimalCfg.instance.ids[XianfuModel.instance.selectPetIndex ?? 0] ?? 0;
  }

  private get cost(): number {
    const end = XianfuModel.instance.getPetInfos(this.animal)?.[4] ?? 0;
    // A started minute is charged in full: 90,000 ms left make 1.5 minutes and cost two. A trip
    // already over would give a negative number, which is raised to 0.
    const minutes = Math.max(0, Math.ceil((end - GlobalData.serverTime) / MINUTE));
    return minutes * (BlendCfg.instance.getIntParam(MINUTE_PRICE)?.[0] ?? 0);
  }

  private finish(): void {
    useCurrencyConfirm(BOUND_INGOT, this.cost, () => XianfuCtrl.instance.travelFinish([this.animal]));
  }
}
