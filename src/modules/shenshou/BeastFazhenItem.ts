/*
 * Draws one material of the formation with its level, and a red dot that follows both new data and
 * the RED_POINT event. The entry holds type and level; the type leads through beast_refine to the
 * item whose picture is shown.
 */
import { GlobalData } from "../../base/GlobalData";
import { DataCfg } from "../config/DataCfg";
import { showMaterial } from "../widgets/refining";
import { BeastCtrl } from "./BeastCtrl";
import type { RefineEntry } from "./messages";
import { BeastFazhenItemUI } from "./ui/BeastFazhenItemUI";

/** The frame stands a little inside of its place. */
const FRAME = [102 / 110, 104 / 110] as const;

export class BeastFazhenItem extends BeastFazhenItemUI {
  protected override initialize(): void {
    super.initialize();
    this.lvBg.visible = this.selectImg.visible = false;
    this.lvTxt.text = "";
    this.bgImg.scale(...FRAME);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RED_POINT", this, this.checkRp);
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.selectImg.visible = value;
  }

  override setData(entry: RefineEntry | null): void {
    super.setData(entry);
    const [type = 0, level = 0] = entry ?? [];
    const [itemId = 0] = DataCfg.getCfgById("beast_refine", type)?.items[0] ?? [];
    this.lvBg.visible = !!entry;
    // Without an entry, or for a type with no item in the table, there is no material to draw.
    if (!entry || itemId === 0) return;
    showMaterial(this, itemId, level);
    this.checkRp();
  }

  checkRp(): void {
    // A cell without data asks for type 0.
    this.redDot.visible = BeastCtrl.instance.beastRefineRedData.includes(this.data?.[0] ?? 0);
  }
}
