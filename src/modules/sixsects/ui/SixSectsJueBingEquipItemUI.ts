/*
 * Lays out the cell for one position of a sect, used for worn, empty and locked positions alike.
 * Pictures without a skin here get theirs when the cell is filled, from the sect and position in
 * its data.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { outlined } from "./parts";

/** A position of a sect. */
export type PositionCell = readonly [type: number, position: number];

/**
 * Stars are 18 wide but set 15 apart, so neighbours overlap by 3.
 */
const starMark = { type: "Image", skin: "common/icon_cp_star.png", width: 18, height: 18 } as const;
/**
 * The numbers name the fields star1 to star6, while the offset counts from 0: star3 stands at 4 +
 * 2 * 15 = 34.
 */
const STARS = [1, 2, 3, 4, 5, 6] as const;

/**
 * Later children are drawn over earlier ones, so the lock covers the piece but not the name, and
 * the red dot stays on top. The name plate reaches down to y 120, 20 below the cell, which whoever
 * places cells must leave free.
 */
export class SixSectsJueBingEquipItemUI extends layout(ItemRender<PositionCell>, { width: 100, height: 100 }, [
  { type: "Image", skin: "liuzhuanyangcheng/img_lzyc_tongyong.png", width: 100, height: 100 },
  { type: "Image", var: "imgQuality", width: 100, height: 100 },
  { type: "Image", var: "imgIcon", width: 100, height: 100 },
  { type: "Image", var: "imgAdd", skin: "liuzhuanyangcheng/icon_lzyc_jia.png", x: 28, y: 28, width: 44, height: 44 },
  { type: "Image", var: "imgMark", x: 3, y: 3, width: 48, height: 21 },
  { ...outlined, var: "txtLv", text: "+30", langCode: 190001, x: 40, y: 66, width: 56, align: "right", fontSize: 20 },
  {
    type: "Box",
    var: "starList",
    x: 2,
    y: 72,
    width: 96,
    height: 16,
    child: STARS.map((star, i) => ({ ...starMark, var: `star${star}`, x: 4 + i * 15 }) as const),
  },
  {
    type: "Image",
    var: "imgLock",
    skin: "liuzhuanyangcheng/img_lzyc_zhezhao.png",
    width: 100,
    height: 100,
    child: [{ type: "Image", skin: "item/icon_common_suo.png", x: 28, y: 24, width: 44, height: 44 }],
  },
  {
    type: "Image",
    var: "imgNameBg",
    skin: "liuzhuanyangcheng/img_lzyc_mingdi.png",
    x: -8,
    y: 90,
    width: 116,
    height: 30,
  },
  {
    ...outlined,
    var: "txtName",
    text: "逐日派",
    langCode: 190001,
    x: -8,
    y: 94,
    width: 116,
    align: "center",
    fontSize: 20,
  },
  {
    type: "Image",
    var: "imgSelect",
    skin: "liuzhuanyangcheng/img_lzyc_xuanzhong.png",
    x: -4,
    y: -4,
    width: 108,
    height: 108,
    visible: false,
  },
  { ...redDot, var: "imgRp", x: 82, y: -8 },
]) {}
