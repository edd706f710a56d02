/*
 * Lays out the festival's panel together with a level row. The cell of the list is
 * MiniGameSubListItem, which extends the row class from MiniGameSubListRenderUI.ts and not the one
 * declared here, so the two row layouts have to be told apart by their import path. Positions are
 * partly given as small objects spread into an entry, which yields the same fields as writing them
 * out.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { MiniGameSubListItem } from "../MiniGameSubListItem";

/**
 * Words let the mouse through, so a click on them is left to what lies beneath, such as the row.
 */
const text = { type: "Text", mouseEnabled: false, stroke: 3, strokeColor: "#0a1416" } as const;
/**
 * Shared by imgGot and imgGot1, which differ only in name and x: 430 and 544, each 10 to the right
 * of its slot.
 */
const got = { type: "Image", skin: "common/img_common_yilingqu.png", width: 80, height: 60, visible: false } as const;

/**
 * The order of the entries is the order of drawing: picture, details, score, finished mark, then
 * the two covers and the red dot above them all. Both covers use the same mask over the full 660
 * by 186 of the picture, one with a lock and one with words. The dot stands at y -6 and so reaches
 * over the upper edge of the row.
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
    ...{ x: 24, y: 120, width: 380, height: 46 },
    child: [
      { ...text, text: "最高得分", fontSize: 24, color: "#b8bfc9" },
      { ...text, var: "txtMaxScore", x: 112, y: -6, fontSize: 34, bold: true, color: "#ffd592" },
    ],
  },
  {
    type: "Image",
    var: "imgComplete",
    skin: "mini_game/img_guanka_tongguan.png",
    ...{ x: 296, y: 84, width: 110, height: 92, visible: false },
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

/** The festival's levels. */
export class MiniGameSubListViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "mini_game/bg_youxi.jpg" },
  { type: "Image", var: "imgTitle", x: 160, y: 36, width: 400, height: 90, mouseEnabled: false },
  { ...text, text: "请选择关卡", y: 134, width: 720, align: "center", fontSize: 26, color: "#ffd592" },
  {
    type: "Button",
    var: "targetBtn",
    skin: "mini_game/btn_mubiao.png",
    ...{ x: 612, y: 50, width: 84, height: 84 },
    child: [{ ...redDot, var: "targetRp", x: 60, y: -4 }],
  },
  {
    type: "List",
    var: "list",
    ...{ x: 30, y: 184, width: 660, height: 840, repeatX: 1, spaceY: 8 },
    cell: MiniGameSubListItem,
  },
  {
    ...text,
    var: "timeTex",
    text: "每日挑战次数",
    ...{ y: 1056, width: 720, align: "center", fontSize: 26, color: "#ffffff" },
  },
  { type: "Button", var: "addBtn", skin: "common/btn_common_jia.png", x: 494, y: 1048, width: 44, height: 44 },
]) {}
