import { BornModel } from "./BornModel";
import { BornStage } from "./BornStage";

/** The player has been reborn: what the new stage brings. */
export class BornRisen extends BornStage {
  override onOpened(): void {
    super.onOpened();
    this.titleTxt.text = "转生成功";
    this.compare(BornModel.instance.lv);
  }
}
