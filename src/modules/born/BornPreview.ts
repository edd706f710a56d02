/*
 * Opens the comparison on the next level, or on the current one when there is no level after it.
 */
import { BornCfg } from "../config/BornCfg";
import { BornModel } from "./BornModel";
import { BornStage } from "./BornStage";

/** What the next stage will bring. */
export class BornPreview extends BornStage {
  override onOpened(): void {
    super.onOpened();
    this.titleTxt.text = "下阶预览";
    const { lv } = BornModel.instance;
    this.compare(BornCfg.instance.getNextLv(lv) ?? lv);
  }
}
