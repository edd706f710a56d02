/*
 * Draws one button in the list of prices, as a recharge price, an icon with a number, or free. The
 * row's data decides which of these shows, while selection only switches the frame, so the two can
 * be set in either order.
 */
import type { RowOf } from "../../../content/table";
import { layout } from "../../engine/layout/layout";
import { jadeButton } from "../common/ui/dialogParts";
import { RechargeCfg } from "../config/RechargeCfg";
import { ItemRender } from "../core/ItemRender";
import { getPrizeStr } from "../recharge/prices";

/**
 * The frame is 10 larger than this both ways and starts at -5, which leaves a rim of 5 on each
 * side.
 */
const [WIDTH, HEIGHT] = [190, 70];

/** The price of a limited pack, which chooses it. */
export class XianShiLiBaoBtnItem extends layout(ItemRender<RowOf<"limit_pack">>, { width: WIDTH, height: HEIGHT }, [
  { ...jadeButton, var: "btn", width: WIDTH, height: HEIGHT },
  { type: "Image", var: "priceIcon", skin: "common/shenghuyu.png", x: 42, y: 15, width: 40, height: 40 },
  {
    type: "Text",
    var: "priceTxt",
    x: 88,
    width: 90,
    height: HEIGHT,
    valign: "middle",
    fontSize: 28,
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#1c1310",
  },
  {
    type: "Image",
    var: "frameImg",
    skin: "shangyehua/frame_syh_xuanzhong.png",
    sizeGrid: "20,20,20,20",
    x: -5,
    y: -5,
    width: WIDTH + 10,
    height: HEIGHT + 10,
  },
]) {
  override setData(row: RowOf<"limit_pack"> | null): void {
    super.setData(row);
    if (!row) return;
    const product = row.rechargeId ? RechargeCfg.instance.getRecharCfgByIndex(row.rechargeId) : null;
    // A product id without a configured product leaves the button as it was.
    if (row.rechargeId && !product) return;
    const isFree = !product && row.cost <= 0;
    // The label stays empty when the icon and the number carry the price, so the two never
    // overlap.
    this.btn.label = product ? getPrizeStr(product.price) : isFree ? "免费" : "";
    this.priceIcon.visible = this.priceTxt.visible = !product && !isFree;
    // A row whose list has entries shows priceA, and one with an empty list shows priceB; for a
    // product or a free pack the text is set but hidden.
    this.priceTxt.text = `${row.list.length > 0 ? row.priceA : row.priceB}`;
  }

  override setSelected(isSelected: boolean): void {
    super.setSelected(isSelected);
    this.frameImg.visible = isSelected;
  }
}
