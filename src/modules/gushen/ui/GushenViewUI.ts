/*
 * Lays out the page of the gods: tabs on top, the row of five gods, a panel with the chosen god's
 * skill, and an empty box for the tasks. The parts of each god are generated with the grade at the
 * end of their names, and GuShenPanel finds them by joining name and grade again. A renamed part
 * therefore has to be renamed there as well.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { pageTab, panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

/**
 * Has to cover the same grades as the list in GuShenModel, because the panel looks up a widget for
 * each of those.
 */
const GRADES = [1, 2, 3, 4, 5] as const;
/**
 * Buttons are 124 wide, so a step of 134 leaves gaps of 10. The fifth starts at 30 + 4 * 134 = 566
 * and ends at 690, which keeps the left margin of 30 on the right too.
 */
const [LEFT, STEP, TOP] = [30, 134, 196];

const text = { type: "Text", align: "center", bold: true, stroke: 3, strokeColor: "#0a1416" } as const;
const hidden = { visible: false } as const;

/**
 * Each tab's dot sits 134 to the right of its tab, as 126 and 260 show. `sureBtn` and
 * `receivedImg` overlap and are shown in turn. `itemPanel` is 665 by 560, the size with which the
 * panel creates its list, so the two have to change together.
 */
export class GushenViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "skill_type/bg_gushen.jpg" },
  { type: "Text", var: "titleTxt", text: "古神", bold: true },
  { ...pageTab, var: "btn0", label: "绝学", x: 126, y: 108 },
  { ...pageTab, var: "btn1", label: "杂学", x: 282, y: 108 },
  { ...pageTab, var: "ownBtn", label: "古神", x: 438, y: 108, selected: true },
  { ...redDot, var: "red1", x: 260, y: 102 },
  { ...redDot, var: "red2", x: 416, y: 102 },
  { ...redDot, var: "gushenRP", x: 572, y: 102 },
  ...GRADES.flatMap((grade, i) => {
    const x = LEFT + i * STEP;
    // The `as const` at the end of this array keeps names such as `iconImg1` as literal types; as
    // plain strings they couldn't become typed members of the view.
    return [
      {
        type: "Button",
        var: `gushenBtn${grade}`,
        skin: "skill_type/img_jmcc_jn.png",
        stateNum: 1,
        x,
        y: TOP,
        width: 124,
        height: 124,
      },
      { type: "Image", var: `iconImg${grade}`, x: x + 20, y: TOP + 20, width: 84, height: 84, mouseEnabled: false },
      {
        type: "Image",
        var: `suoImg${grade}`,
        skin: "item/icon_common_suo.png",
        x: x + 38,
        y: TOP + 36,
        width: 48,
        height: 48,
      },
      {
        type: "Image",
        var: `ylqImg${grade}`,
        skin: "common/img_common_gou.png",
        x: x + 76,
        y: TOP + 74,
        width: 44,
        height: 44,
        ...hidden,
      },
      { ...text, var: `titleText${grade}`, x: x - 5, y: TOP + 126, width: 134, fontSize: 22, color: "#ffe9b8" },
      { ...redDot, var: `dotImg${grade}`, x: x + 98, y: TOP - 2 },
    ] as const;
  }),
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 28,
    y: 366,
    width: 664,
    height: 180,
  },
  { type: "Image", skin: "common/frame_common_skill.png", x: 50, y: 394, width: 124, height: 124 },
  { type: "Image", var: "secretImg", x: 58, y: 402, width: 108, height: 108 },
  { ...text, var: "secretItemText", x: 194, y: 388, align: "left", fontSize: 28, color: "#ffd592" },
  { type: "HTMLDivElement", var: "secretText", x: 194, y: 430, width: 276, height: 100, mouseEnabled: false },
  { ...text, var: "scheduleText", x: 482, y: 396, width: 190, fontSize: 26 },
  {
    ...goldButton,
    var: "sureBtn",
    label: "激活",
    x: 482,
    y: 446,
    width: 190,
    height: 70,
    child: [{ ...redDot, var: "rpImg", x: 172, y: -8 }],
  },
  {
    type: "Image",
    var: "receivedImg",
    skin: "common/img_common_yijihuo.png",
    x: 512,
    y: 440,
    width: 132,
    height: 76,
    ...hidden,
  },
  { type: "Box", var: "itemPanel", x: 28, y: 566, width: 665, height: 560 },
]) {}
