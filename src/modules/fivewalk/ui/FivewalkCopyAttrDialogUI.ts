/*
 * Lays out a 660 by 850 dialog with five element signs around a wheel picture and a row of four
 * altars below it. The entries of `circle` are centres, exported so that other code can find the
 * same points; `curImg` has no place of its own here and starts at the dialog's corner.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { FivewalkGatherItem } from "../FivewalkGatherItem";
import { elementSign, line, outlined, plate } from "./realmParts";

/** The elements on their circle, wood on top. */
export const circle = [
  [330, 150],
  [460, 244],
  [410, 396],
  [250, 396],
  [200, 244],
] as const;
/**
 * Half of this is taken off each centre, so the first sign, centred on [330, 150], is drawn from x
 * 284, y 104.
 */
const SIZE = 92;
/**
 * The index gives the numbers of an altar's parts: 东 is index 0 and gets `pos0` and `com1`.
 */
const altars = ["东", "南", "西", "北"] as const;

export class FivewalkCopyAttrDialogUI extends layout(BaseDialog, { width: 660, height: 850 }, [
  { ...dialogFrame, width: 660, height: 850 },
  { ...dialogTitle, text: "五行共鸣", x: 130, width: 400 },
  { ...dialogClose, x: 614, y: -12 },
  { type: "Image", skin: "wuxinghuanjing/img_wxhj_lun.png", x: 165, y: 118, width: 330, height: 330 },
  ...circle.map(
    ([x, y], i) =>
      ({
        type: "Image",
        skin: elementSign(i + 1),
        x: x - SIZE / 2,
        y: y - SIZE / 2,
        width: SIZE,
        height: SIZE,
      }) as const,
  ),
  { type: "Image", var: "curImg", skin: "wuxinghuanjing/img_wxhj_xuan.png", width: 112, height: 112 },
  { ...outlined, var: "lordTex", x: 230, y: 262, width: 200, align: "center", fontSize: 22, color: "#ffe9b8" },
  { type: "HTMLDivElement", var: "hintTex", x: 40, y: 466, width: 580, height: 60, mouseEnabled: false },
  ...altars.flatMap((name, i) => {
    // Plates 142 wide at a step of 150 start at 34, 184, 334 and 484, and the last ends at 626,
    // which leaves 34 on either side. The gather item takes no mouse, so a tap on it reaches the
    // plate beneath.
    const x = 34 + 150 * i;
    return [
      { ...plate, var: `pos${i as 0 | 1 | 2 | 3}`, x, y: 544, width: 142, height: 250, mouseEnabled: true },
      { type: FivewalkGatherItem, var: `com${(i + 1) as 1 | 2 | 3 | 4}`, x: x + 26, y: 556, mouseEnabled: false },
      { ...line, text: `${name}方祭坛`, x, y: 754, width: 142, align: "center", fontSize: 20, color: "#ffd592" },
    ] as const;
  }),
  { ...dialogHint, text: "点击祭坛即可前往拾取", x: 130, y: 868, width: 400 },
]) {}
