/*
 * Lays out the phrase dialog as a frame, a title and an empty list box. The box is 672 wide,
 * exactly one ChatMarkedWordsItemUI row.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogFrame, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

export class ChatMarkedWordsViewUI extends layout(BaseDialog, { width: 720, height: 590 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "快捷语言", x: 160, width: 400 },
  { type: "Box", var: "listBox", x: 24, y: 96, width: 672, height: 470 },
]) {}
