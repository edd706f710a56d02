/*
 * Shows one candidate for a position with its name, attributes and a button to put it on or take
 * it off. setData derives the whole look from the record in the row, and both buttons lead to
 * operate, which sends that record's uid.
 */
import type { AttrPair } from "../../utils/attr/attributes";
import { getColorById, getNameById } from "../common/items";
import { ItemMaterialCfg } from "../config/itemTables";
import { CustomList } from "../widgets/CustomList";
import { SixSectsCtrl } from "./SixSectsCtrl";
import { SixSectsGearAttriItem } from "./SixSectsGearAttriItem";
import { SixSectsModel } from "./SixSectsModel";
import { type Replacement, SixSectsEquipReplaceItemUI } from "./ui/SixSectsEquipReplaceItemUI";

/** A piece that a position can wear, or wears. */
export class SixSectsReplaceItem extends SixSectsEquipReplaceItemUI {
  private readonly attributes = CustomList.create("v", 0, 0, 270, 72, SixSectsGearAttriItem) as CustomList<AttrPair>;

  protected override initialize(): void {
    super.initialize();
    this.attributes.fadeInTween = false;
    // The list is made once and put into its container; setData just exchanges its data.
    this.attriList.addChild(this.attributes);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.battleBtn, "click", this, this.operate);
    this.addAutoListener(this.unBattleBtn, "click", this, this.operate);
  }

  override setData(row: Replacement | null): void {
    super.setData(row);
    if (!row) return;
    const [, , record] = row;
    const [itemId, , uid] = record;
    // A uid of 0 marks the piece as worn, and one from the bag is never 0. This decides which of
    // the two buttons is seen.
    const isWorn = uid === 0;
    this.equipItem.dataSource = record;
    this.nameTxt.text = getNameById(itemId);
    this.nameTxt.color = getColorById(itemId);
    this.attributes.datas = ItemMaterialCfg.instance.getItemCfgById(itemId)?.attrs ?? [];
    this.battleBtn.visible = !isWorn;
    this.unBattleBtn.visible = isWorn;
    // A worn piece gets no mark. isBetter finds the position to compare with from the item id, not
    // from the type and position in the row.
    this.upgradeImg.visible = this.redDot.visible = !isWorn && SixSectsModel.instance.isBetter(itemId);
  }

  /** Without a number in the bag the piece is taken off. */
  private operate(): void {
    if (!this.data) return;
    const [type, position, [, , uid]] = this.data;
    // One request serves both buttons, since the uid alone tells wearing from taking off.
    SixSectsCtrl.instance.reqSixdaoEquipPosOperation(type, position, uid);
  }
}
