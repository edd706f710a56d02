/*
 * Draws one pill in a list cell. Both setData and the items event lead to update, which reads the
 * configuration and the model's counts afresh, so the cell keeps no counts of its own.
 */
import { GlobalData } from "../../base/GlobalData";
import { AttrUtil } from "../common/AttrUtil";
import { getColorById, getNameById } from "../common/items";
import { XianDanCfg } from "../config/XianDanCfg";
import { XianDanItemUI } from "./ui/XianDanItemUI";
import { XianDanModel } from "./XianDanModel";

/** A pill: what it gives, how many are there, and how many have been taken. */
export class XianDanItem extends XianDanItemUI {
  protected override initialize(): void {
    super.initialize();
    // The cell writes the name and the held count into its own texts, so the icon's are switched
    // off.
    this.item.nameVisible = this.item.numVisible = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "XIANDAN_ITEMS_UPDATE", this, this.update);
  }

  override setData(itemId: number | null): void {
    super.setData(itemId);
    this.update();
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.selectImg.visible = value;
  }

  private update(): void {
    const itemId = this.data;
    // The items event can also reach a cell without an item; it then keeps its texts as they are.
    if (!itemId) return;
    const model = XianDanModel.instance;
    // Just the first attribute is shown. Without a configuration or attributes, the name is blank
    // and the value reads +0.
    const [first] = XianDanCfg.instance.getCfgById(itemId)?.attrs ?? [];
    const [name, value] = first ? AttrUtil.getResultByAttr(first) : ["", "0"];
    this.item.data = [itemId, 0, 0, null];
    this.nameTxt.text = getNameById(itemId);
    this.nameTxt.color = getColorById(itemId);
    this.heldTxt.text = `拥有: ${model.getItemCountById(itemId)}`;
    this.attrTxt.text = name;
    this.valueTxt.text = `+${value}`;
    // With 3 taken and a limit of 10 the brackets read 3/10; the limit follows the player's
    // current position.
    this.usedTxt.text = `已服用 (${model.getUseCountById(itemId)}/${model.getLimit(itemId)})`;
    this.dotImg.visible = model.isUsable(itemId);
  }
}
