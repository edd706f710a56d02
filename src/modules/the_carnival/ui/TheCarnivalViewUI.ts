/*
 * Lays out the carnival page and the cells of its two lists. The page has the banner with time and
 * points at the top, the task list and the wider grade list below, and a mask with a closing text
 * over both. TheCarnivalView extends all three layouts and fills the named parts.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { bannerFrame } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { CustomList } from "../../widgets/CustomList";

const text = { type: "Text", height: 32, valign: "middle", fontSize: 20, color: "#b8bfc9" } as const;
/**
 * An outline that keeps texts readable on the banner picture.
 */
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;
/**
 * The picture is 149 high in cells of 155, which leaves a gap of 6 between rows. It has no width,
 * so each cell adds its own.
 */
const row = { type: "Image", skin: "common/img_claim_row.png", height: 149 } as const;
const received = { type: "Image", skin: "common/img_common_yilingqu.png" } as const;

/** Tasks stand on the left, what their points bring on the right. */
export class TheCarnivalViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", bold: true },
  { type: "Image", skin: "the_carnival/banner_kuanghai.png", x: 30, y: 136, width: 660, height: 180 },
  { ...bannerFrame, height: 188 },
  { ...text, ...onPicture, var: "activityText1", text: "活动时间:", x: 54, y: 154, fontSize: 22, color: "#ffffff" },
  { ...text, ...onPicture, var: "activityText", x: 160, y: 154, width: 300, fontSize: 22, color: "#2be45c" },
  {
    ...text,
    ...onPicture,
    text: "活动期间完成指定任务,即可获得嗨点",
    x: 54,
    y: 190,
    width: 460,
    fontSize: 22,
    color: "#ffe9b8",
  },
  {
    ...text,
    ...onPicture,
    var: "happyPointCount",
    x: 54,
    y: 246,
    width: 400,
    fontSize: 32,
    bold: true,
    color: "#ffd592",
  },
  { type: CustomList<RowOf<"happy_task">>, var: "leftPanel", x: 30, y: 334, width: 206, height: 800 },
  { type: CustomList<RowOf<"happy_grade">>, var: "rightPanel", x: 246, y: 334, width: 444, height: 800 },
  {
    type: "Image",
    var: "endBG",
    skin: "common/img_shelf_mask.png",
    x: 30,
    y: 334,
    width: 660,
    height: 800,
    visible: false,
  },
  {
    ...text,
    var: "endText",
    text: "活动已结束",
    x: 210,
    y: 700,
    width: 300,
    align: "center",
    fontSize: 40,
    bold: true,
    color: "#ef432c",
    visible: false,
  },
]) {}

/**
 * The button and the received mark overlap and both are visible by default, so the renderer must
 * hide one of them for each row. The picture is 200 wide in a cell of 206, and the texts use the
 * same 200 to stay centred on it.
 */
export class TheCarnivalTaskItemUI extends layout(ItemRender<RowOf<"happy_task">>, { width: 206, height: 155 }, [
  { ...row, width: 200 },
  { ...text, var: "themeDrawText", y: 8, width: 200, align: "center", fontSize: 22, bold: true, color: "#ffffff" },
  { ...text, var: "happyPointText", y: 36, width: 200, align: "center", color: "#ffd592" },
  { ...text, var: "percentText", y: 62, width: 200, align: "center" },
  { ...goldButton, var: "sureBtn", x: 40, y: 94, width: 120, height: 48, labelSize: 22 },
  { ...received, var: "received", x: 54, y: 90, width: 92, height: 54 },
]) {}

/**
 * A grade has places for three reward slots, 90 apart and drawn at 0.86. Further rewards would
 * need another slot here and in the renderer's fillSlots call. As in the task cell, the button and
 * the received mark share one spot and only one may show.
 */
export class TheCarnivalItemUI extends layout(ItemRender<RowOf<"happy_grade">>, { width: 444, height: 155 }, [
  { ...row, width: 444 },
  { ...text, var: "needHappyPoint", x: 16, y: 8, width: 400, fontSize: 22, bold: true, color: "#ffd592" },
  { type: BaseItem, var: "carnivalBase1", x: 14, y: 48, scaleX: 0.86, scaleY: 0.86 },
  { type: BaseItem, var: "carnivalBase2", x: 104, y: 48, scaleX: 0.86, scaleY: 0.86 },
  { type: BaseItem, var: "carnivalBase3", x: 194, y: 48, scaleX: 0.86, scaleY: 0.86 },
  { ...text, var: "residueText", x: 300, y: 44, width: 130, align: "center", fontSize: 18 },
  { ...goldButton, var: "sureBtn", x: 298, y: 78, width: 134, height: 54, labelSize: 22 },
  { ...received, var: "received", x: 306, y: 66, width: 118, height: 70 },
]) {}
