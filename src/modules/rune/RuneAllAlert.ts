/*
 * Shows the overview of runes as a list with one entry for each unlock floor, drawn by
 * RuneAllListPanel.
 */
import { setFunBtnShow } from "../common/windowButtons";
import { ItemRuneCfg } from "../config/ItemRuneCfg";
import { RuneAllListPanel } from "./RuneAllListPanel";
import { BAR_WINDOWS } from "./ui/parts";
import { RuneAllViewUI } from "./ui/RuneAllViewUI";

/** Every rune that there is. */
export class RuneAllAlert extends RuneAllViewUI {
  protected override initialize(): void {
    super.initialize();
    this.titleTxt.text = "灵宝总览";
    this.layerList.itemRender = RuneAllListPanel;
    this.zlBtn.skin = "fuwen/btn_fuwen_zl_1.png";
  }

  override onOpened(): void {
    super.onOpened();
    setFunBtnShow([this.xqBtn, this.fjBtn, this.zlBtn], BAR_WINDOWS, this.btnFuncCon);
    // Floors without runes are left out. RuneAllListPanel counts on that when it takes the lowest
    // floor of the core group.
    this.layerList.datas = ItemRuneCfg.instance.unlockLayerArr.filter(
      (layer) => (ItemRuneCfg.instance.getCfgByUnlock(layer) ?? []).length > 0,
    );
  }
}
