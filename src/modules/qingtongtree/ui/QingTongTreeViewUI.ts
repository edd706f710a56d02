import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { actionFrame, namePlate, pageTitle, plateText, wholeScreen } from "../../ride/ui/pageParts";

const text = { type: "Text", height: 30, align: "center", valign: "middle", fontSize: 22, color: "#b8bfc9" } as const;

/** A way to let the tree grow. */
const way = <N extends 1 | 2 | 3>(n: N, x: number) =>
  [
    { type: BaseItem, var: `item${n}`, x: x + 40, y: 900 },
    { ...text, var: `gainTxt${n}`, x, y: 1006, width: 180, fontSize: 20, color: "#2be45c" },
    { ...jadeButton, var: `feedBtn${n}`, label: "滋养", x: x + 14, y: 1040, width: 152, height: 62, labelSize: 26 },
  ] as const;

export class QingTongTreeViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  wholeScreen,
  {
    type: "Image",
    var: "bgImg",
    skin: "qingtongtree/bg_tree.jpg",
    width: 720,
    height: 1280,
    mouseEnabled: true,
  },
  { ...pageTitle, text: "青铜神树" },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56 },
  { type: "Button", var: "helpBtn", skin: "common/btn_common_wenhao.png", x: 24, y: 46, width: 56, height: 56 },
  { type: "Image", var: "treeImg", x: 60, y: 110, width: 600, height: 600 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 210,
    y: 102,
    width: 300,
    height: 44,
  },
  { ...text, var: "timeTxt", x: 210, y: 109, width: 300, color: "#2be45c" },
  { ...namePlate, x: 195, y: 690 },
  { ...plateText, var: "levelTxt", x: 195, y: 690, width: 330 },
  { ...actionFrame, y: 750, height: 376 },
  { type: "Image", skin: "common/pro_common_jindubg.png", sizeGrid: "4,8,4,8", x: 60, y: 770, width: 440, height: 26 },
  {
    type: "Image",
    var: "expBar",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "4,8,4,8",
    x: 60,
    y: 770,
    width: 440,
    height: 26,
  },
  {
    ...text,
    var: "expTxt",
    x: 60,
    y: 768,
    width: 440,
    fontSize: 20,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#0a1416",
  },
  { ...text, var: "nextTxt", text: "下一级硕果", x: 60, y: 820, width: 440, align: "left", color: "#ffd592" },
  { type: "Box", var: "rewardBox", x: 526, y: 768, width: 160, height: 76, scaleX: 0.76, scaleY: 0.76 },
  ...way(1, 70),
  ...way(2, 270),
  ...way(3, 470),
]) {}
