/*
 * Lays out a chapter's dialog from top to bottom: its range, a scrolling list of notes, the
 * rewards and a line on their state. The text txt_none starts hidden over the list's area, for a
 * chapter without notes.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { NoteRow } from "../NoteRow";

/**
 * With x 30 and width 640 the texts are centered in the dialog's 700.
 */
const text = { type: "Text", x: 30, width: 640, align: "center", fontSize: 24, color: "#b8bfc9" } as const;

/** A chapter of the tomb: its stories, and below them what it brings who has come through. */
export class VaultLogsMapDialogUI extends layout(BaseDialog, { width: 700, height: 694 }, [
  { ...dialogFrame, width: 700, height: 694 },
  { ...dialogTitle, x: 100, width: 500 },
  { ...dialogClose, x: 648, y: -12 },
  { ...text, var: "txt_range", y: 92 },
  {
    type: "List",
    var: "list_yishi",
    x: 20,
    y: 136,
    width: 660,
    height: 362,
    repeatX: 1,
    spaceY: 10,
    vScrollBarSkin: "",
    cell: NoteRow,
  },
  { ...text, var: "txt_none", text: "本章尚无轶事流传", y: 290, visible: false },
  { type: "List", var: "list_reward", x: 20, y: 518, width: 660, height: 104, repeatY: 1, spaceX: 20, cell: BaseItem },
  { ...text, var: "txt_tishi", y: 640, color: "#2be45c" },
  { ...dialogHint, x: 150, y: 710, width: 400 },
]) {}
