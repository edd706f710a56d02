import type { RowOf } from "../../../content/table";
import { layout } from "../../engine/layout/layout";
import { ItemRender } from "../core/ItemRender";
import { BaseItem } from "../item/BaseItem";
import { SvipGiftModel } from "./SvipGiftModel";

const GROUNDS = ["shangyehua/btn_shangyehua_xfkh.png", "shangyehua/btn_shangyehua_xfkhxz.png"];

/** A pack among those of its type. */
export class SvipDhftItem extends layout(ItemRender<RowOf<"svip_gift">>, { width: 130, height: 140 }, [
  { type: "Image", var: "bgImg", skin: "shangyehua/btn_shangyehua_xfkh.png", width: 130, height: 140 },
  { type: BaseItem, var: "item", x: 24, y: 12, scaleX: 0.82, scaleY: 0.82, mouseEnabled: false },
  { type: "Text", var: "nameTxt", y: 104, width: 130, align: "center", fontSize: 20, color: "#ffffff" },
  {
    type: "Image",
    var: "boughtImg",
    skin: "common/img_common_yigoumai.png",
    x: 16,
    y: 14,
    width: 100,
    height: 74,
    visible: false,
  },
]) {
  override setData(pack: RowOf<"svip_gift"> | null): void {
    super.setData(pack);
    if (!pack) return;
    const [reward] = pack.rewardShow;
    if (reward) this.item.data = [reward[0], reward[1], 0, null];
    this.nameTxt.text = pack.name;
    this.boughtImg.visible = SvipGiftModel.instance.getSvipGiftBuyNumById(pack.rechargeId) > 0;
  }

  override setSelected(isSelected: boolean): void {
    super.setSelected(isSelected);
    this.bgImg.skin = GROUNDS[isSelected ? 1 : 0] ?? "";
  }
}
