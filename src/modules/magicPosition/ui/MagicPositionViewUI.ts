/*
 * Arranges the panel from top to bottom: power, rank picture with arrows, prestige bar with its
 * nodes, salary and task list. The bar, the nodes and the list of ranks are all derived from one
 * step width, so they stay aligned when it changes. The panel's own code fills the named parts and
 * decides which of the overlapping ones are visible.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { BagItem } from "../../bag/BagItem";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";
import { CompPower } from "../../widgets/CompPower";
import { CustomList } from "../../widgets/CustomList";

/** Five places of 122 stand for the ranks of a stage and the first of the next one. */
const STEP = 122;
/**
 * The full width is 488. The panel computes the filled width with its own constant of 122 per gap,
 * so the two must change together or the fill no longer ends at the nodes.
 */
const BAR = { x: 84, y: 468, width: 4 * STEP } as const;
/**
 * Centred in its cell, a node starts at (122 - 44) / 2 = 39. The list therefore begins half a step
 * left of the bar, at 23, which puts the first node's middle at 84, the bar's start, and the
 * others at 206, 328 and 450. The bar's end at 572 has no cell: the reward picture stands there.
 * Vertically the list starts at 455, so that the middle of the nodes and that of the bar are both
 * at 477.
 */
const NODE = 44;

/** A rank on the way through its stage. */
export class RankCellUI extends layout(ItemRender<RowOf<"position_rise">>, { width: STEP, height: 92 }, [
  { type: "Image", skin: "job_position/img_fenghao_jieduan0.png", x: (STEP - NODE) / 2, width: NODE, height: NODE },
  {
    type: "Image",
    var: "seleImg",
    name: "sele",
    skin: "job_position/img_fenghao_jieduan1.png",
    x: (STEP - NODE) / 2,
    width: NODE,
    height: NODE,
  },
  {
    type: "Text",
    var: "nameTxt",
    name: "name",
    y: 52,
    width: STEP,
    height: 30,
    align: "center",
    fontSize: 18,
    stroke: 3,
    strokeColor: "#14100c",
  },
]) {}

/**
 * Shared by both arrows, which differ in name, skin and x.
 */
const arrow = { type: "Button", stateNum: 1, y: 252, width: 64, height: 64 } as const;
const outlined = { bold: true, stroke: 3, strokeColor: "#14100c" } as const;

/**
 * Some parts share a place on purpose. The salary button and the hasGet picture take turns, and
 * the text for a finished day lies over the task list, hidden until the list is empty. The dark
 * track keeps its full width beneath proImg, whose width the panel sets.
 */
export class MagicPositionViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "job_position/bg_fenghao.jpg" },
  { type: "Text", var: "titleTxt", text: "封号", bold: true },
  { type: CompPower, var: "compPower", centerX: 0, y: 112 },
  { type: "Image", var: "positionName", x: 240, y: 182, width: 240, height: 190 },
  {
    ...outlined,
    type: "Text",
    var: "positionText",
    x: 160,
    y: 376,
    width: 400,
    height: 44,
    align: "center",
    valign: "middle",
    fontSize: 32,
    color: "#ffd592",
  },
  { ...arrow, var: "leftBtn", skin: "common/btn_common_zuo.png", x: 72 },
  { ...arrow, var: "rightBtn", skin: "common/btn_common_you.png", x: 584 },
  { ...redDot, var: "rp1", x: 118, y: 244 },
  { ...redDot, var: "rp2", x: 630, y: 244 },
  {
    type: "Image",
    skin: "common/pro_common_jindubg.png",
    sizeGrid: "8,8,8,8",
    x: BAR.x,
    y: BAR.y,
    width: BAR.width,
    height: 18,
  },
  {
    type: "Image",
    var: "proImg",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "8,8,8,8",
    x: BAR.x,
    y: BAR.y,
    width: BAR.width,
    height: 18,
  },
  {
    type: "List",
    var: "listStage",
    x: BAR.x - STEP / 2,
    y: BAR.y + 9 - NODE / 2,
    width: 4 * STEP,
    height: 92,
    repeatX: 4,
    repeatY: 1,
    cell: RankCellUI,
  },
  { type: "Text", text: "声望", x: 84, y: 426, width: 60, fontSize: 20, color: "#b8bfc9" },
  { type: "Text", var: "numShow", x: 132, y: 426, width: 260, fontSize: 20, color: "#ffffff" },
  {
    type: "Image",
    skin: "job_position/img_fenghao_jiangli.png",
    x: 570,
    y: 424,
    width: 108,
    height: 108,
    child: [
      {
        type: "Image",
        var: "showAward",
        x: 6,
        y: 6,
        width: 96,
        height: 96,
        mouseEnabled: true,
        child: [
          { type: "Image", var: "ylqImg", skin: "common/txt_commmon_ylq.png", x: -7, y: 24, width: 110, height: 48 },
          { ...redDot, var: "rpImg", x: 78, y: -12 },
        ],
      },
    ],
  },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 28,
    y: 570,
    width: 664,
    height: 116,
  },
  { type: "Text", text: "每日俸禄", x: 56, y: 612, width: 130, fontSize: 28, bold: true, color: "#ffd592" },
  { type: BagItem, var: "salaryItem1", x: 228, y: 588, scaleX: 0.8, scaleY: 0.8 },
  { type: BagItem, var: "salaryItem2", x: 328, y: 588, scaleX: 0.8, scaleY: 0.8 },
  {
    ...goldButton,
    var: "getBtn",
    label: "领取",
    x: 544,
    y: 595,
    width: 132,
    height: 66,
    labelSize: 26,
    child: [{ ...redDot, x: 114, y: -10, visible: true }],
  },
  { type: "Image", var: "hasGet", skin: "common/txt_commmon_ylq.png", x: 550, y: 602, width: 120, height: 52 },
  { type: CustomList, var: "list", x: 28, y: 698, width: 664, height: 446 },
  {
    type: "Text",
    var: "restTxt",
    text: "今日封号任务已全部完成",
    x: 110,
    y: 860,
    width: 500,
    align: "center",
    fontSize: 26,
    color: "#b8bfc9",
    visible: false,
  },
]) {}
