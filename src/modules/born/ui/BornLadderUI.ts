/*
 * Lays out two sections, one above the other, each with a realm's name between ornaments and its
 * lines of attributes. BornLadder fills them, hides the second when no realm follows, and sets the
 * height to match.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { AttrLines } from "../../widgets/AttrLines";

/**
 * Placed at 195 with a width of 250, the name is centred on 320, the middle of a section 640 wide.
 */
const realm = { type: "Text", width: 250, align: "center", fontSize: 28, bold: true, color: "#ffd592" } as const;
const ornament = { type: "Image", skin: "common/img_common_fengge.png", y: 12, width: 150, height: 12 } as const;
const section = { type: "Box", x: 25, width: 640, height: 220 } as const;

/**
 * The sections start at 100 and 330, which BornLadder repeats as TOP and SECTION. They have to
 * change together: on opening it sets the height to 600 with both sections or 370 with one, and
 * the frame, pinned to every side, follows.
 */
export class BornLadderUI extends layout(BaseDialog, { width: 690, height: 590 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, var: "nextLev", text: "进阶属性", x: 145, width: 400 },
  { ...dialogClose, x: 644, y: -12 },
  {
    ...section,
    var: "firsBox",
    y: 100,
    child: [
      {
        type: "Box",
        var: "nowLev",
        width: 640,
        height: 40,
        child: [
          { ...ornament, x: 40 },
          { ...realm, var: "nowstate", text: "巅峰境", x: 195 },
          { ...ornament, x: 450 },
        ],
      },
      { type: AttrLines, var: "nowAttrs", y: 54 },
    ],
  },
  {
    ...section,
    var: "secBox",
    y: 330,
    child: [
      { ...ornament, x: 40 },
      { ...realm, var: "afterState", x: 195 },
      { ...ornament, x: 450 },
      { type: AttrLines, var: "afterAttrs", y: 54 },
      {
        type: "Text",
        var: "nextState",
        text: "巅峰境圆满后开启",
        y: 214,
        width: 640,
        align: "center",
        fontSize: 22,
        color: "#b8bfc9",
      },
    ],
  },
  { ...dialogHint, text: "点击空白处关闭", x: 145, bottom: -44, width: 400 },
]) {}
