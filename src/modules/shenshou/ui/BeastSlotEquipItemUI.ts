/*
 * Lays out the cell for one part of a slot: backing, picture for adding, item, name strip, level
 * and red dot. It only names the pieces that change and fills none of them from the cell's data.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { BeastPart } from "../messages";
import { outlined } from "./parts";

/** What a part of a slot wears. */
export type PartCell = readonly [slotId: number, part: BeastPart | null];

/**
 * The add picture sits 6 in from each side of the 112 wide backing (6 + 100 + 6). The name strip
 * starts at -2 and is 116 wide, so it juts out 2 on both sides.
 */
export class BeastSlotEquipItemUI extends layout(ItemRender<PartCell>, { width: 112, height: 142 }, [
  { type: "Image", skin: "common/dt_tongyong_2.png", width: 112, height: 112 },
  {
    type: "Image",
    var: "addBtn",
    skin: "shenshouzhuangbei/img_sszb_djkuang.png",
    x: 6,
    y: 6,
    width: 100,
    height: 100,
  },
  { type: BaseItem, var: "item", x: 6, y: 6 },
  { type: "Image", skin: "shenshouzhuangbei/img_sszb_mzdi.png", x: -2, y: 110, width: 116, height: 30 },
  {
    ...outlined,
    var: "partNameTxt",
    text: "白虎牙",
    langCode: 196001,
    x: -2,
    y: 114,
    width: 116,
    align: "center",
    fontSize: 20,
  },
  { type: "Image", var: "lvBg", skin: "common/img_tongling_heidi1.png", x: 44, y: 80, width: 60, height: 24 },
  { ...outlined, var: "lvTxt", text: "Lv.0", x: 44, y: 82, width: 60, align: "center", fontSize: 18 },
  { ...redDot, var: "redDot", x: 92, y: -6 },
]) {}
