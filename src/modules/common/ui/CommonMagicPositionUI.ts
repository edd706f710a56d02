/*
 * Lays out a framed dialog whose panel holds a stack of content.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { dialogFrame, dialogHint, dialogTitle } from "./dialogParts";

/**
 * The panel is 588 wide, as wide as a `CommonMagicPositionItemUI`, and leaves 26 on either side of
 * the 640 frame.
 */
export class CommonMagicPositionUI extends layout(BaseDialog, { width: 640, height: 634 }, [
  { ...dialogFrame, var: "imgBg", width: 640, height: 634 },
  { ...dialogTitle, var: "txtTitle", x: 120, width: 400 },
  { type: "Box", var: "itemPanel", x: 26, y: 84, width: 588, height: 544 },
  { ...dialogHint, var: "lbTips", x: 120, y: 684, width: 400 },
]) {}
