/*
 * Shows one pack in a list: its first reward, its name, whether it has been bought, and how far
 * the player has come with what it is for. The cell keeps no state of its own beyond its data;
 * purchases come from the gift model, and the level text from the item's tip or the gloves,
 * depending on the pack's type.
 */
import type { RowOf } from "../../../content/table";
import { layout } from "../../engine/layout/layout";
import { ItemRender } from "../core/ItemRender";
import { GlovesModel } from "../gloves/GlovesModel";
import { BaseItem } from "../item/BaseItem";
import { getItemTipModelInfo } from "../item/ItemUtil";
import { SvipGiftModel } from "./SvipGiftModel";
import { LOOKS, RINGS } from "./types";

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
  {
    type: "Text",
    var: "lvTxt",
    x: 8,
    y: 8,
    width: 114,
    align: "right",
    fontSize: 18,
    bold: true,
    color: "#ffd592",
    stroke: 2,
    strokeColor: "#14100c",
  },
]) {
  override setData(pack: RowOf<"svip_gift"> | null): void {
    super.setData(pack);
    if (!pack) return;
    const [reward] = pack.rewardShow;
    if (reward) this.item.data = [reward[0], reward[1], 0, null];
    this.nameTxt.text = pack.name;
    const model = SvipGiftModel.instance;
    const isOnce = pack.type === LOOKS || pack.type === RINGS;
    // Looks and rings are marked once they are sold out, packs of other types as soon as one has
    // been bought.
    this.boughtImg.visible = isOnce ? model.isSoldOut(pack) : model.getSvipGiftBuyNumById(pack.rechargeId) > 0;
    this.lvTxt.text = levelOf(pack);
  }

  override setSelected(isSelected: boolean): void {
    super.setSelected(isSelected);
    this.bgImg.skin = GROUNDS[isSelected ? 1 : 0] ?? "";
  }
}

/**
 * A jewel's level is what remains of its id after division by this: 3012 would give level 12.
 */
const KIND = 1000;

/** How far the player is with what the pack is for. */
function levelOf({ type, rechargeId, avatarItem }: RowOf<"svip_gift">): string {
  const model = SvipGiftModel.instance;
  // A look that isn't open yet falls through to the next check and shows no text.
  if (type === LOOKS && model.isOpenPack(LOOKS, rechargeId))
    return `${getItemTipModelInfo([avatarItem, 1, 0, null])?.starLv ?? 0}星`;
  if (type !== RINGS) return "";
  // The pack's place among the ring packs selects the jewel: the third has index 2 and looks for
  // kind 3. The order of the packs therefore has to match the numbering of the kinds.
  const place = model.packsOf(RINGS).findIndex((pack) => pack.rechargeId === rechargeId);
  // Without glove data, or without a jewel of that kind, the id falls back to 0 and the text reads
  // level 0.
  const [, jewelId = 0] = GlovesModel.instance.glovesInfo?.[1].find(([kind]) => kind === place + 1) ?? [];
  return `${jewelId % KIND}级`;
}
