/*
 * Lays out the dialog for a single amulet as a list of children given to layout. The head shows
 * icon, level and pieces, two attribute lists follow, and the buttons stand at the foot. Children
 * with a var are the ones that code can reach by name.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemText } from "../ItemText";

/**
 * Both headings share this and add their own text and height.
 */
const heading = { type: "Text", x: 83, fontSize: 24, bold: true, color: "#ffd592" } as const;
/**
 * Shared by both lists. The upper one ends at 230 + 118 = 348, just above the second heading at
 * 352; the lower one ends at 658, clear of the buttons at 694.
 */
const list = { type: "List", x: 83, width: 512, repeatX: 1, spaceY: 6, vScrollBarSkin: "", cell: ItemText } as const;

/**
 * The progress bar, 212 wide at 184, lies 2 inside its groove on each side, so a new width for one
 * needs the same change in the other. The close button reaches beyond the top right corner, and
 * the hint hangs below the frame.
 */
export class TalismanAlertUI extends layout(BaseDialog, { width: 678, height: 803 }, [
  { ...dialogFrame, var: "bg", left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "护符", x: 139, width: 400 },
  {
    type: "Image",
    var: "closeBtn",
    skin: "common/btn_tongyong_guanbi.png",
    x: 632,
    y: -12,
    width: 56,
    height: 56,
    mouseEnabled: true,
  },
  { type: "Image", var: "talismanBg", x: 60, y: 84, width: 100, height: 100 },
  { type: "Image", var: "talismanIcon", x: 64, y: 88, width: 92, height: 92 },
  { type: "Text", var: "talismaLevel", x: 184, y: 90, width: 420, fontSize: 28, bold: true },
  { type: "Image", skin: "common/jdt_tongyong_di.png", sizeGrid: "4,8,4,8", x: 182, y: 140, width: 216, height: 28 },
  {
    type: "Image",
    var: "expPro",
    skin: "common/jdt_tongyong_2.png",
    sizeGrid: "4,8,4,8",
    x: 184,
    y: 142,
    width: 212,
    height: 24,
  },
  {
    type: "Text",
    var: "nowExp",
    x: 182,
    y: 142,
    width: 216,
    align: "center",
    fontSize: 20,
    bold: true,
    color: "#ffffff",
  },
  { ...heading, text: "当前属性", y: 196 },
  {
    type: "Image",
    var: "arrowImg",
    skin: "common/icon_zongzi_jiantougreen.png",
    x: 318,
    y: 196,
    width: 28,
    height: 28,
  },
  { ...list, var: "normalList", y: 230, height: 118 },
  { ...heading, text: "进阶属性", y: 352 },
  { ...list, var: "riseList", y: 388, height: 270 },
  { ...jadeButton, var: "getTalisman", label: "获取法宝", x: 110, y: 694 },
  { ...goldButton, var: "upBtn", label: "升级", x: 368, y: 694 },
  { ...dialogHint, x: 139, bottom: -44, width: 400 },
]) {}
