/*
 * Lays out the page of the arrays: a wheel with an empty `slotBox` over it, four round buttons
 * around it, a row of five elements to choose by, and below them the power, the attributes, the
 * cost and two action buttons. `elementButton` is also used by FivewalkSkinViewUI, at another
 * height, so a change to its size, step or child names reaches both pages.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame } from "../../ride/ui/pageParts";
import { AttrLines } from "../../widgets/AttrLines";
import { CompPower } from "../../widgets/CompPower";
import { elementSign, growthPage, line, outlined } from "./realmParts";

/**
 * At x 18 and x 622 this width leaves 18 to both edges of the page.
 */
const round = { type: "Button", width: 80, height: 80 } as const;
/**
 * Measured from the corner of the button that holds it: the same width of 80 centres the text
 * under the picture, and y 74 lets it overlap the last 6 of the button.
 */
const caption = { ...outlined, y: 74, width: 80, align: "center", fontSize: 18 } as const;

/** One of the five elements, to choose by. */
export const elementButton = <I extends 1 | 2 | 3 | 4 | 5, Y extends number>(i: I, y: Y) =>
  ({
    type: "Button",
    var: `btn_${i}` as `btn_${I}`,
    skin: elementSign(i),
    stateNum: 1,
    x: 96 + 112 * (i - 1),
    y,
    width: 80,
    height: 80,
    child: [
      {
        type: "Image",
        name: "light",
        skin: "wuxinghuanjing/img_wxhj_xuan.png",
        x: -8,
        y: -8,
        width: 96,
        height: 96,
        visible: false,
      },
      { ...redDot, name: "rp", x: 58, y: -4 },
    ],
  }) as const;

/**
 * The element buttons stand at 96, 208, 320, 432 and 544, and the last ends at 624, so the row is
 * centred with 96 on each side. `slotBox` lets the mouse through where it has no child, and the
 * round buttons listed after it lie above it. `emptyTex` falls into the area of `attrs`, so the
 * two are meant for different states.
 */
export class FivewalkGroupViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  ...growthPage("五行法阵"),
  { type: "Image", skin: "wuxinghuanjing/img_wxhj_lun.png", x: 150, y: 196, width: 420, height: 420 },
  { type: "Box", var: "slotBox", width: 720, height: 640, mouseThrough: true },
  {
    ...round,
    var: "bagBtn",
    skin: "wuxingyangcheng/btn_wxyc_beibao.png",
    x: 18,
    y: 184,
    child: [{ ...caption, text: "背包" }],
  },
  {
    ...round,
    var: "showBtn",
    skin: "wuxingyangcheng/btn_wxyc_zhenfa.png",
    x: 18,
    y: 496,
    child: [{ ...caption, text: "阵法" }],
  },
  {
    ...round,
    var: "allBtn",
    skin: "common/btn_common_detail.png",
    stateNum: 1,
    x: 622,
    y: 184,
    child: [{ ...caption, text: "总加成" }],
  },
  {
    ...round,
    var: "skillBox",
    skin: "wuxingyangcheng/btn_wxyc_jineng.png",
    x: 622,
    y: 496,
    child: [{ ...caption, text: "阵技" }],
  },
  elementButton(1, 644),
  elementButton(2, 644),
  elementButton(3, 644),
  elementButton(4, 644),
  elementButton(5, 644),
  { type: CompPower, var: "compSHenjia", centerX: 0, y: 742 },
  { ...actionFrame, y: 806, height: 324 },
  { type: AttrLines, var: "attrs", x: 40, y: 812 },
  { ...line, var: "emptyTex", text: "镶嵌灵珠后，此处显示法阵加成", x: 60, y: 856, width: 600, align: "center" },
  { type: "Image", var: "itemImg", x: 448, y: 968, width: 40, height: 40, mouseEnabled: true },
  { ...line, var: "costTex", x: 494, y: 972, width: 130, color: "#ffffff" },
  { ...jadeButton, var: "equipBtn", label: "一键镶嵌", x: 110, y: 1022 },
  { ...goldButton, var: "powerBtn", label: "提升阵位", x: 410, y: 1022 },
]) {}
