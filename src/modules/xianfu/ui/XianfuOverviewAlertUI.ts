/*
 * Lays out the overview of the estate: three held amounts in a row at the top and a scrolling grid
 * of buildings in two columns below.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CustomList } from "../../widgets/CustomList";
import { XianfuOverviewItem } from "../XianfuOverviewItem";
import { strong } from "./dialogTexts";

const HELD = [0, 1, 2] as const;

/**
 * The list is 592 wide for two cells of 292 and a gap of 8. Three rows take 3 * 232 + 2 * 6 = 708
 * of its 712 height.
 */
export class XianfuOverviewAlertUI extends layout(BaseDialog, { width: 664, height: 900 }, [
  { ...dialogFrame, width: 664, height: 900 },
  { ...dialogTitle, text: "盘口总览", x: 132, width: 400 },
  { ...dialogClose, x: 618, y: -12 },
  ...HELD.flatMap((i) => {
    // The plates start at 36, 236 and 436, and the last ends at 628, level with the list.
    const x = 36 + i * 200;
    return [
      { type: "Image", skin: "common/tips_common_bg3.png", x, y: 96, width: 192, height: 48 },
      { type: "Image", var: `heldImg_${i}`, x: x + 8, y: 100, width: 40, height: 40 },
      { ...strong, var: `heldTxt_${i}`, x: x + 56, y: 108, width: 130 },
    ] as const;
  }),
  {
    type: CustomList,
    var: "list",
    x: 36,
    y: 156,
    width: 592,
    height: 712,
    itemRender: XianfuOverviewItem,
    hCount: 2,
    spaceX: 8,
    spaceY: 6,
  },
  { ...dialogHint, text: "点击空白处退出", x: 132, y: 920, width: 400 },
]) {}
