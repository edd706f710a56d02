/*
 * Lays out one level row as layers over the same area, where later entries lie on top of earlier
 * ones. MiniGameSubListItem fills the named parts and shows exactly one of goScore, goLock and
 * goUnOpen, going by whether the level is open and unlocked. The row is 196 high and its picture
 * 186, which leaves 10 free below.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

const text = { type: "Text", mouseEnabled: false, stroke: 3, strokeColor: "#0a1416" } as const;
/**
 * Both marks start hidden and lie 10 to the right of and 20 below the corner of their reward slot.
 */
const got = { type: "Image", skin: "common/img_common_yilingqu.png", width: 80, height: 60, visible: false } as const;

/**
 * goScore, goLock and goUnOpen have no visible: false, so a row looks right only after setData has
 * run. Within goLock the mask comes before the icon, which would otherwise be covered.
 */
export class MiniGameSubListRenderUI extends layout(ItemRender, { width: 660, height: 196, mouseEnabled: true }, [
  { type: "Image", var: "imgLvBg", width: 660, height: 186 },
  {
    type: "Box",
    var: "goLvDetail",
    width: 660,
    height: 186,
    child: [
      { type: "Image", var: "imgName", x: 20, y: 16, width: 260, height: 60 },
      { type: BaseItem, var: "reward", x: 420, y: 42, nameVisible: false },
      { type: BaseItem, var: "reward1", x: 534, y: 42, nameVisible: false },
      { ...got, var: "imgGot", x: 430, y: 62 },
      { ...got, var: "imgGot1", x: 544, y: 62 },
    ],
  },
  {
    type: "Box",
    var: "goScore",
    x: 24,
    y: 120,
    width: 380,
    height: 46,
    child: [
      { ...text, text: "最高得分", fontSize: 24, color: "#b8bfc9" },
      { ...text, var: "txtMaxScore", x: 112, y: -6, fontSize: 34, bold: true, color: "#ffd592" },
    ],
  },
  {
    type: "Image",
    var: "imgComplete",
    skin: "mini_game/img_guanka_tongguan.png",
    x: 296,
    y: 84,
    width: 110,
    height: 92,
    visible: false,
  },
  {
    type: "Box",
    var: "goLock",
    width: 660,
    height: 186,
    child: [
      { type: "Image", skin: "mini_game/mask_weikaifang.png", width: 660, height: 186 },
      { type: "Image", skin: "common/icon_common_suo.png", x: 300, y: 52, width: 60, height: 70 },
    ],
  },
  {
    type: "Box",
    var: "goUnOpen",
    width: 660,
    height: 186,
    child: [
      { type: "Image", skin: "mini_game/mask_weikaifang.png", width: 660, height: 186 },
      { ...text, text: "敬请期待", y: 72, width: 660, align: "center", fontSize: 36, bold: true, color: "#ffe9b8" },
    ],
  },
  { ...redDot, var: "redDot", x: 636, y: -6 },
]) {}
