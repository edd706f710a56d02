/*
 * Lays out the dialog that lists the players of the current floor, with a text for an empty list.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { nothing } from "../../teamBattle/ui/teamParts";
import { NineRBPlayerItem } from "../NineRBPlayerItem";

/**
 * The list is as wide as its cell, 420. Cells of 76 with gaps of 4 let five rows fit into 430, and
 * a sixth shows in part.
 */
export class NinePlayersAlertUI extends layout(BaseDialog, { width: 500, height: 560 }, [
  { ...dialogFrame, width: 500, height: 560 },
  { ...dialogTitle, text: "本层玩家", x: 50, width: 400 },
  { ...dialogClose, x: 454, y: -12 },
  {
    type: "List",
    var: "list",
    x: 40,
    y: 96,
    width: 420,
    height: 430,
    repeatX: 1,
    spaceY: 4,
    vScrollBarSkin: "",
    cell: NineRBPlayerItem,
  },
  nothing("imgNone", "附近没有其他玩家", 100, 160),
  { ...dialogHint, x: 50, y: 580, width: 400 },
]) {}
