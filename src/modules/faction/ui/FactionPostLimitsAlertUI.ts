/*
 * Lays out the table of rights by post: a fixed heading line and a scrolling list of rights below
 * it. Headings take their widths and places from the row's own constants, which keeps both in line
 * when a column changes.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { FactionPostLimitsItem } from "../FactionPostLimitsItem";
import { COLUMN, columnX, NAME_WIDTH } from "./FactionPostLimitsItemUI";
import { ground, heading } from "./parts";

/**
 * Added to each heading because rows count x from the list's left edge, not from the dialog's.
 */
const LEFT = 30;
/**
 * The order is that of the marks in a row, and the number must stay at four to match them.
 */
const heads = ["盟主", "副盟主", "护法", "成员"] as const;

/**
 * Heading i starts at LEFT + columnX(i): 200, 304, 408 and 512. A row takes 58 + 4 = 62, so eight
 * whole rows fit in 510.
 */
export class FactionPostLimitsAlertUI extends layout(BaseDialog, { width: 660, height: 700 }, [
  { ...dialogFrame, width: 660, height: 700 },
  { ...dialogTitle, text: "职位权限", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { ...ground, x: LEFT, y: 88, width: 600, height: 580 },
  { ...heading, text: "权限", x: LEFT, y: 104, width: NAME_WIDTH, align: "center", fontSize: 24 },
  ...heads.map(
    (text, i) =>
      ({ ...heading, text, x: LEFT + columnX(i), y: 104, width: COLUMN, align: "center", fontSize: 24 }) as const,
  ),
  {
    type: "List",
    var: "list",
    x: LEFT,
    y: 148,
    width: 600,
    height: 510,
    repeatX: 1,
    spaceY: 4,
    vScrollBarSkin: "",
    cell: FactionPostLimitsItem,
  },
  { ...dialogHint, text: "点击空白处退出", x: 130, y: 716, width: 400 },
]) {}
