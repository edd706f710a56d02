/*
 * Draws one row of the replacement dialog: a piece with its attributes, and either the mark of
 * being worn or the button to wear it. The row carries the slot id beside the item record, since
 * comparing, wearing and the tip of the piece all depend on the slot.
 */
import type { AttrPair } from "../../utils/attr/attributes";
import { getColorById, getNameById } from "../common/items";
import { ItemBeastCfg } from "../config/itemTables";
import { CustomList } from "../widgets/CustomList";
import { BeastAttriItem } from "./BeastAttriItem";
import { BeastCtrl } from "./BeastCtrl";
import { BeastEquipReplaceItemUI, type Replacement } from "./ui/BeastEquipReplaceItemUI";

/** A piece that a part of a slot can wear, or wears: then its record has no number in the bag. */
export class BeastReplaceItem extends BeastEquipReplaceItemUI {
  private readonly attributes = CustomList.create("v", 0, 0, 270, 68, BeastAttriItem) as CustomList<AttrPair>;

  protected override initialize(): void {
    super.initialize();
    this.battleTxt.visible = this.upgradeImg.visible = this.redDot.visible = false;
    this.attributes.fadeInTween = false;
    this.attriBox.addChild(this.attributes);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.battleBtn, "click", this, this.wear);
  }

  override setData(row: Replacement | null): void {
    super.setData(row);
    if (!row) return;
    const [slotId, record] = row;
    const [itemId, , uid] = record;
    // The piece needs the slot for its click: a worn one passes this id to its tip, a piece from
    // the bag passes 0.
    this.equipItem.slotId = slotId;
    this.equipItem.dataSource = record;
    // The third field is 0 only in the record made up for the worn piece, so mark and button
    // exclude each other.
    this.battleTxt.visible = uid === 0;
    this.battleBtn.visible = uid !== 0;
    this.nameTxt.text = getNameById(itemId);
    this.nameTxt.color = getColorById(itemId);
    this.attributes.datas = ItemBeastCfg.instance.getItemCfgById(itemId)?.attrs ?? [];
    this.redDot.visible = this.upgradeImg.visible = BeastCtrl.instance.isEquipWearUpgrade(slotId, itemId);
  }

  private wear(): void {
    const [slotId = 0, record] = this.data ?? [];
    // The request names the item id, not the number of the piece in the bag.
    if (record) BeastCtrl.instance.wear(slotId, record[0]);
  }
}
