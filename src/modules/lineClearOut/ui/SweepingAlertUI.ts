/*
 * Lays out the dialog for a quick sweep: a line of description, a single row of item cells on a
 * plate, a counter with a plus button, and two buttons below, the golden one with a red dot. It
 * holds no logic; the named parts are there for other code to fill and to listen to.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { NamedItem } from "../../item/NamedItem";

/**
 * `as const` keeps the type as the literal "Text"; without it the spread would give a plain
 * string, which no longer tells one kind of node from another.
 */
const text = { type: "Text", width: 660, align: "center", fontSize: 24, color: "#b8bfc9" } as const;

/**
 * Shared parts are spread first, so what follows a spread overrides it. Children are placed
 * relative to their parent.
 */
export class SweepingAlertUI extends layout(BaseDialog, { width: 660, height: 560 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "一键扫荡", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { ...text, var: "descTxt", text: "立即获得两小时的闯关收益", y: 104 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 32,
    y: 148,
    width: 596,
    height: 196,
    child: [{ type: "List", var: "list", centerX: 0, y: 30, height: 132, repeatY: 1, spaceX: 24, cell: NamedItem }],
  },
  {
    type: "Box",
    var: "timesBox",
    x: 210,
    y: 366,
    child: [
      { type: "Text", var: "timesTxt", width: 200, align: "center", fontSize: 26, color: "#ffffff" },
      {
        type: "Button",
        var: "addBtn",
        skin: "common/btn_common_xiaolv.png",
        label: "+",
        x: 214,
        y: -6,
        width: 60,
        height: 44,
        labelSize: 28,
        labelBold: true,
        labelColors: "#ffffff",
      },
    ],
  },
  { ...jadeButton, var: "moreBtn", label: "经验加成", x: 100, y: 434 },
  {
    ...goldButton,
    var: "sweepBtn",
    label: "扫荡",
    x: 360,
    y: 434,
    child: [{ ...redDot, var: "redImg", x: 182, y: -10 }],
  },
  { ...dialogHint, x: 130, bottom: -44, width: 400 },
]) {}
