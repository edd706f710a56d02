/*
 * Draws one recipe in the equipment list: the product, the name of its body part and a red point.
 * The red point is worked out from the bag each time data is set.
 */
import { getPartById } from "../common/itemIds";
import type { ComposeRow } from "../config/ComposeCfg";
import { ComposeModel } from "./ComposeModel";
import { ComposeEquipItemUI } from "./ui/ComposeEquipItemUI";

const PARTS = ["武器", "帽子", "衣服", "护手", "鞋子", "腰带", "项链", "手镯", "摸金符", "霁川尺"];

/** A piece that can be composed. */
export class ComposeEquipItem extends ComposeEquipItemUI {
  protected override initialize(): void {
    super.initialize();
    this.item.needTip = false;
  }

  override setData(row: ComposeRow | null): void {
    super.setData(row);
    if (!row) return;
    this.item.dataSource = [row.itemId, 1, 0, null];
    // Parts count from 1, so part 1 gives "武器"; a part outside the table gives an empty label.
    this.typeLabel.text = PARTS[getPartById(row.itemId) - 1] ?? "";
    // Compares the number of fitting records with the count of the main material, or with 1 if
    // there is none.
    this.redDot.visible = ComposeModel.instance.candidatesFor(row).length >= (row.materials[0]?.[1] ?? 1);
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.itemBtn.skin = on ? "common/btn_zhandou_huang.png" : "common/btn_zhandou_lv.png";
    this.typeLabel.color = on ? "#3b2e0e" : "#ffffff";
  }
}
