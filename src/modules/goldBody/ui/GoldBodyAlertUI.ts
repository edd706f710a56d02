/*
 * Lays out the dialog of one-time bonuses: a frame, a title and one column of GoldBodyItem cells
 * that GoldBodyAlert fills.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { GoldBodyItem } from "../GoldBodyItem";

/**
 * Six cells of 88 with five gaps of 5 take 553 of the list's 564, so a seventh falls almost wholly
 * outside.
 */
export class GoldBodyAlertUI extends layout(BaseDialog, { width: 578, height: 730 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, x: 89, width: 400 },
  { ...dialogClose, x: 532, y: -12 },
  {
    type: "List",
    var: "list",
    x: 37,
    y: 127,
    width: 504,
    height: 564,
    repeatX: 1,
    spaceY: 5,
    vScrollBarSkin: "",
    cell: GoldBodyItem,
  },
  { ...dialogHint, x: 89, bottom: -44, width: 400 },
]) {}
