import { FactionCtrl } from "./FactionCtrl";
import { FactionModel } from "./FactionModel";
import { FactionJoinLimitSetAlertUI } from "./ui/FactionJoinLimitSetAlertUI";

const TEN_THOUSAND = 10_000;

/** How strong who applies to the clan must be; an empty field lets everybody in. */
export class FactionJoinLimitSetAlert extends FactionJoinLimitSetAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.btn.on("click", this, this.confirm);
  }

  override onOpened(): void {
    super.onOpened();
    const { limit } = FactionModel.instance;
    this.inputTxt.text = limit > 0 ? `${Math.floor(limit / TEN_THOUSAND)}` : "";
  }

  private confirm(): void {
    FactionCtrl.instance.setLimit((Number.parseInt(this.inputTxt.text, 10) || 0) * TEN_THOUSAND);
    this.close();
  }
}
