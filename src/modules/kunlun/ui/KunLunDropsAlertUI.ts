/*
 * Lays out the dialog of drops so far, with a list of four columns and a text for when there are
 * none.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * The text at y 260 lies within the list, which spans 104 to 484, so KunLunDropsAlert shows it
 * just when there are no items.
 */
export class KunLunDropsAlertUI extends layout(BaseDialog, { width: 600, height: 520 }, [
  { ...dialogFrame, width: 600, height: 520 },
  { ...dialogTitle, text: "获得奖励", x: 100, width: 400 },
  { ...dialogClose, x: 554, y: -12 },
  {
    type: "List",
    var: "list",
    x: 44,
    y: 104,
    width: 520,
    height: 380,
    repeatX: 4,
    spaceX: 36,
    spaceY: 20,
    vScrollBarSkin: "",
    cell: BaseItem,
  },
  {
    type: "Text",
    var: "emptyTxt",
    text: "还没有获得奖励",
    y: 260,
    width: 600,
    align: "center",
    fontSize: 26,
    color: "#b8bfc9",
  },
  { ...dialogHint, x: 100, y: 536, width: 400 },
]) {}
