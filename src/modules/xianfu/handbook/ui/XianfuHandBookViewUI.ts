/*
 * Lays out a 720 by 1280 page: a power display, a journey picture with its texts, an empty box for
 * a list and a bar of four tabs below it. The tabs are generated from a table, so that a button
 * and its red dot share one position. Behaviour is left to the code that uses the named members.
 */
import { layout } from "../../../../engine/layout/layout";
import { panelGround, redDot } from "../../../common/ui/panelParts";
import { BaseView } from "../../../core/BaseView";
import { CompPower } from "../../../widgets/CompPower";

/**
 * The number becomes part of the member names, select_1 to select_4 and red1 to red4, so changing
 * one renames members that other code relies on.
 */
const TABS = [
  [1, "pankou/btn_pk_shanlinyequ.png"],
  [2, "pankou/btn_pk_digoutanxian.png"],
  [3, "pankou/btn_pk_nuhaiqiansha.png"],
  [4, "pankou/btn_pk_guchengyiji.png"],
] as const;

const text = { type: "Text", bold: true, stroke: 3, strokeColor: "#0a1416" } as const;

export class XianfuHandBookViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "pankou/bg_huaji.jpg" },
  { type: "Text", var: "titleTxt", text: "画纪", langCode: 1112001, bold: true },
  { type: CompPower, var: "compPower", centerX: 0, y: 104 },
  { type: "Image", var: "journeyImg", skin: "resources/icon/huaji/lvtu_1.png", x: 28, y: 176, width: 664, height: 184 },
  { ...text, var: "journeyTxt", x: 56, y: 196, width: 400, fontSize: 30, color: "#ffe9b8" },
  { ...text, var: "storyTxt", x: 56, y: 244, width: 420, fontSize: 22, color: "#ffffff", wordWrap: true, leading: 6 },
  { ...text, var: "countTxt", x: 460, y: 316, width: 212, fontSize: 22, align: "right", color: "#ffffff" },
  { type: "Box", var: "listBox", x: 28, y: 374, width: 664, height: 640 },
  {
    type: "Image",
    var: "chosenImg",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "30,30,30,30",
    y: 1024,
    width: 160,
    height: 102,
  },
  ...TABS.flatMap(([i, skin]) => {
    // Tabs count from 1, hence the subtraction: 28, 196, 364 and 532. The last one ends at 692,
    // flush with the right edge of listBox. chosenImg has no x of its own, as that depends on the
    // tab it has to frame.
    const x = 28 + (i - 1) * 168;
    return [
      { type: "Button", var: `select_${i}`, skin, stateNum: 2, x, y: 1026, width: 160, height: 100 },
      { ...redDot, var: `red${i}`, x: x + 138, y: 1022 },
    ] as const;
  }),
]) {}
