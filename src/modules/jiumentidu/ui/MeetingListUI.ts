/*
 * Lays out the dialog shared by the meeting's rankings and records. The list of places, with its
 * column heads, and the record lines fill the same plate, as does the box for an empty list, so
 * the class that extends this must choose which of them to show. The player's rank and score stand
 * below the plate.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CustomList } from "../../widgets/CustomList";
import { RecordLines } from "../../widgets/RecordLines";
import { line, nothing, plate } from "./tiduParts";

/**
 * The heads sit in a box of their own, so that one switch can hide the whole row when records are
 * shown.
 */
const head = { ...line, y: 160, align: "center", color: "#ffd592" } as const;
/**
 * Tabs start hidden and get no x of their own here.
 */
const tab = { ...pageTab, y: 86, visible: false } as const;

/** A dialog with tabs, a list of places or of what has happened, and the player's own line below. */
export class MeetingListUI extends layout(BaseDialog, { width: 720, height: 1000 }, [
  { ...dialogFrame, width: 720, height: 1000 },
  { ...dialogTitle, x: 160, width: 400 },
  { ...dialogClose, x: 660, y: -12 },
  { ...tab, var: "btn1" },
  { ...tab, var: "btn2" },
  { ...tab, var: "btn3" },
  { ...plate, x: 38, y: 150, width: 644, height: 766 },
  {
    type: "Box",
    var: "headBox",
    width: 720,
    height: 200,
    mouseEnabled: false,
    child: [
      { ...head, text: "排名", x: 44, width: 120 },
      { ...head, text: "玩家", x: 182, width: 155 },
      { ...head, text: "积分", x: 345, width: 130 },
      { ...head, var: "lastHead", text: "奖励", x: 490, width: 181 },
    ],
  },
  { type: CustomList, var: "list", x: 38, y: 200, width: 644, height: 706 },
  { type: RecordLines, var: "records", x: 62, y: 170, width: 600, height: 730 },
  nothing(240, 420),
  { ...line, var: "txtMyRank", x: 62, y: 934, width: 300, color: "#2be45e" },
  { ...line, var: "txtMyScore", x: 362, y: 934, width: 296, align: "right", color: "#2be45e" },
  { ...dialogHint, x: 160, y: 1014, width: 400 },
]) {}
