/*
 * Describes a 720 by 1280 page with a class tree on the left and, on the right, a list of items, a
 * count line, the gains and two buttons. The list and the notice for an empty list occupy the same
 * area, and the notice starts hidden. Two condition boxes share the strip above the list and start
 * hidden too, so showing both at once would overlap them.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { DropList } from "../../widgets/DropList";
import { GainRow } from "../GainRow";
import { ResolveList } from "../ResolveList";
import { classesFrom, WORK_WIDTH, WORK_X } from "./classParts";

/**
 * Starts 70 higher than the forge page, yet ends at the same y: 126 + (196 + 924 - 126) = 1120.
 * The tree inside gets 994 - 28 = 966.
 */
const classes = classesFrom(126);
/**
 * Spans the work panel, so centred text is centred on it. Its x counts from the page, which holds
 * inside emptyBox because that box has no x of its own.
 */
const note = {
  type: "Text",
  x: WORK_X,
  width: WORK_WIDTH,
  align: "center",
  fontSize: 22,
  color: "#b8bfc9",
} as const;

/** What can be dissolved, and below it what it would give. */
export class ResolveViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "compose/bg_dazao.jpg" },
  { type: "Text", var: "titleTxt", text: "分解", bold: true },
  classes.ground,
  classes.tree,
  classes.work,
  {
    type: "Box",
    var: "itemsBox",
    x: 250,
    y: 206,
    child: [{ type: ResolveList, var: "item_list", width: 436, height: 546 }],
  },
  {
    type: "Box",
    var: "emptyBox",
    visible: false,
    child: [{ ...note, text: "没有可分解的物品", y: 460, fontSize: 24 }],
  },
  { ...note, var: "chooseTxt", y: 770 },
  { type: "Image", skin: "common/img_tips_fengexian.png", x: 248, y: 806, width: 434, height: 4 },
  { ...note, text: "分解可得", y: 822, color: "#ffd592", bold: true },
  { type: GainRow, var: "rewards", x: WORK_X, y: 862, width: WORK_WIDTH },
  { ...jadeButton, var: "autoBtn", x: 252, y: 1018, label: "一键选择" },
  { ...goldButton, var: "okBtn", x: 478, y: 1018, label: "分解" },
  {
    type: "Box",
    var: "beastCondition",
    x: 250,
    y: 148,
    visible: false,
    child: [
      {
        type: "CheckBox",
        var: "beastCheckBtn",
        skin: "common/checkbox_common.png",
        stateNum: 2,
        width: 40,
        height: 40,
        label: "自动分解低品质神兽装备",
        labelSize: 22,
        labelColors: "#b8bfc9",
      },
    ],
  },
  {
    type: "Box",
    var: "equipCondition",
    x: 250,
    y: 146,
    visible: false,
    child: [
      { type: DropList, var: "stageList" },
      {
        type: "Text",
        var: "batchTxt",
        text: "一键分解",
        x: 296,
        y: 8,
        width: 130,
        align: "right",
        fontSize: 24,
        bold: true,
        underline: true,
        color: "#7fe3b0",
        mouseEnabled: true,
      },
    ],
  },
]) {}
