/*
 * Lays out the rating dialog with a row of stars, a question, the rewards and one button. The
 * stars are plain pictures without a var, so they take no rating themselves.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

const STARS = [0, 1, 2, 3, 4] as const;

/**
 * The stars start at 126 + star * 76, the last at 430, and end at 494, which leaves 126 on both
 * sides. The list's x and width hold only until the dialog opens and fits them to the rewards.
 */
export class RatingDialogueUI extends layout(BaseDialog, { width: 620, height: 540 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "给个好评吧", x: 110, width: 400 },
  { ...dialogClose, x: 574, y: -12 },
  ...STARS.map(
    (star) =>
      ({
        type: "Image",
        skin: "common/img_common_xingxing.png",
        x: 126 + star * 76,
        y: 104,
        width: 64,
        height: 64,
      }) as const,
  ),
  {
    type: "Text",
    text: "少侠一路走来，可还尽兴？",
    y: 186,
    width: 620,
    align: "center",
    fontSize: 24,
    color: "#b8bfc9",
  },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 48,
    y: 234,
    width: 524,
    height: 148,
  },
  {
    type: "List",
    var: "list",
    x: 72,
    y: 258,
    width: 476,
    height: 100,
    repeatY: 1,
    spaceX: 20,
    hScrollBarSkin: "",
    cell: BaseItem,
  },
  { ...goldButton, var: "btnSure", label: "求求你！", x: 210, y: 414 },
  { ...dialogHint, x: 110, bottom: -44, width: 400 },
]) {}
