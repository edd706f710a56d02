/*
 * Lays out the 720 by 1280 page on which decorations are looked at and raised. Tabs and attribute
 * lines are generated from two small constant lists, so their numbered names (btnGroup_0,
 * attNameTxt_3 and the like) come from the same index as their positions. The page holds no
 * behaviour: whoever extends it fills in texts, shows what starts hidden and picks between the
 * button and the badge at the bottom.
 */
import { layout } from "../../../../engine/layout/layout";
import { goldButton } from "../../../common/ui/dialogParts";
import { pageTab, panelGround, redDot } from "../../../common/ui/panelParts";
import { BaseView } from "../../../core/BaseView";
import { BaseItem } from "../../../item/BaseItem";
import { CompPower } from "../../../widgets/CompPower";

/**
 * The number ends up in the names btnGroup_ and dotImg_ and also sets the place, so it has to
 * count up from 0 without gaps.
 */
const TABS = [
  [0, "庭院"],
  [1, "厅堂"],
  [2, "镇宅"],
] as const;
const LINES = [0, 1, 2, 3] as const;

const text = { type: "Text", bold: true, stroke: 3, strokeColor: "#0a1416" } as const;
/**
 * Spread last, so that it wins over what stands before it; these parts stay unseen until code
 * shows them.
 */
const hidden = { visible: false } as const;

export class XianfuWindWaterViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "pankou/bg_fengshui.jpg" },
  { type: "Text", var: "titleTxt", text: "风水", bold: true },
  {
    type: "Button",
    var: "btnRule",
    skin: "common/btn_common_detail.png",
    stateNum: 1,
    x: 648,
    y: 112,
    width: 48,
    height: 48,
  },
  ...TABS.flatMap(([i, label]) => {
    // The tabs start at 118, 284 and 450; a dot sits 134 further right, which is 252 for the
    // first.
    const x = 118 + i * 166;
    return [
      { ...pageTab, var: `btnGroup_${i}`, label, x, y: 108 },
      { ...redDot, var: `dotImg_${i}`, x: x + 134, y: 102 },
    ] as const;
  }),
  { type: "Image", var: "imgLv", x: 40, y: 190, width: 132, height: 158 },
  {
    type: "FontClip",
    var: "decorateStage",
    skin: "pankou/num_fengshui.png",
    sheet: "0123456789a",
    x: 60,
    y: 352,
    width: 92,
    height: 40,
    align: "center",
  },
  { ...text, var: "txtExp", x: 26, y: 396, width: 160, fontSize: 20, align: "center", ...hidden },
  { type: "Image", skin: "pankou/img_fengshui_tai.png", x: 110, y: 430, width: 500, height: 130 },
  { type: "Image", var: "xianfu_jiaju", x: 150, y: 186, width: 420, height: 340 },
  { type: "Image", skin: "pankou/img_fengshui_ming.png", x: 230, y: 540, width: 260, height: 52 },
  { ...text, var: "decorateName", x: 230, y: 549, width: 260, fontSize: 26, align: "center", color: "#ffe9b8" },
  { type: CompPower, var: "compPower", centerX: 0, y: 606 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 40,
    y: 678,
    width: 640,
    height: 172,
  },
  ...LINES.flatMap((i) => {
    // The four lines start at 694, 731, 768 and 805, which keeps them on the ground plate that
    // spans 678 to 850. A fifth would start at 842 and run over its edge.
    const y = 694 + i * 37;
    return [
      { ...text, var: `attNameTxt_${i}`, x: 62, y, fontSize: 22, color: "#b8bfc9" },
      { ...text, var: `proAttTxt_${i}`, x: 240, y, fontSize: 22, color: "#2be45c" },
      {
        type: "Image",
        var: `arrImg_${i}`,
        skin: "common/icon_common_jiantougreen.png",
        x: 400,
        y: y + 1,
        width: 22,
        height: 24,
        ...hidden,
      },
    ] as const;
  }),
  {
    type: "Box",
    var: "matBox",
    x: 530,
    y: 690,
    width: 132,
    height: 150,
    child: [
      { type: "Image", skin: "pankou/img_fengshui_huan.png", x: -9, y: -13, width: 148, height: 148 },
      { type: "Sprite", var: "maskSp", x: 65, y: 61 },
      { type: "Image", skin: "pankou/img_fengshui_xin.png", x: 9, y: 5, width: 112, height: 112 },
      { type: BaseItem, var: "iconMatUp", x: 15, y: 11 },
      { type: "Sprite", var: "maskIconUp" },
      { ...text, var: "txtMatUpNum", x: -15, y: 118, width: 160, fontSize: 22, align: "center" },
    ],
  },
  { ...goldButton, var: "upGradeBtn", label: "提升", x: 260, y: 1062 },
  { type: "Image", var: "goMaxLv", skin: "common/img_common_yimanji.png", x: 294, y: 1060, width: 132, height: 76 },
]) {}
