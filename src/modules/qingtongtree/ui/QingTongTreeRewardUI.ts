import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";

const words = { type: "Text", fontSize: 34, bold: true, stroke: 4, strokeColor: "#0a1416" } as const;
const arrow = { type: "Image", skin: "qingtongtree/img_tree_jiantou.png", width: 60, height: 90 } as const;

/** What the tree has grown by. Taps pass through it. */
export class QingTongTreeRewardUI extends layout(BaseDialog, { width: 720, height: 1280, mouseThrough: true }, [
  { ...arrow, x: 120, y: 560 },
  { ...arrow, x: 540, y: 530 },
  { type: "Image", skin: "qingtongtree/img_tree_jingyan.png", x: 210, y: 470, width: 240, height: 84 },
  {
    type: "FontClip",
    var: "txtNumTime",
    skin: "common/num_common_zl.png",
    sheet: ".1234567890百千万亿古戈尔",
    value: "4",
    x: 470,
    y: 484,
  },
  {
    type: "HBox",
    centerX: 0,
    y: 580,
    height: 50,
    space: 10,
    align: "middle",
    child: [
      { ...words, var: "txtLblExp", text: "经验", color: "#ffffff" },
      { ...words, var: "txtExpValue", text: "+2345000万", color: "#2be45c" },
      { type: "Image", skin: "qingtongtree/img_tree_jiantou.png", width: 28, height: 42 },
    ],
  },
]) {}
