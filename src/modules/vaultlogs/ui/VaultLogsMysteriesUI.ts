/*
 * Lays out a dialog with one column of rows, and the row itself: picture, name, time line, and at
 * the right a claim button or the mark that it was claimed. The dialog's list names no cell here,
 * so the row class has to be given to it elsewhere.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";

/**
 * Texts let the mouse through to the picture below, which takes it for the whole row.
 */
const text = { type: "Text", x: 24, width: 340, fontSize: 22, color: "#e6ebf0", mouseEnabled: false } as const;
/**
 * Is kept apart so that a text can take the base style with or without an outline.
 */
const outlined = { stroke: 3, strokeColor: "#14100c" } as const;

/**
 * The claim button and gotImg cover each other and both start visible, so the renderer has to set
 * both for each row.
 */
export class MysteryRowUI extends layout(
  ItemRender<RowOf<"final_mystic">>,
  { width: 600, height: 150, mouseEnabled: true },
  [
    { type: "Image", var: "pictureImg", width: 600, height: 150, mouseEnabled: true },
    { ...text, ...outlined, var: "nameTxt", y: 26, fontSize: 28, bold: true, color: "#ffd592" },
    { ...text, ...outlined, var: "timeTxt", y: 92 },
    { ...goldButton, var: "claimBtn", label: "领取", x: 420, y: 42, width: 150, height: 66 },
    { ...redDot, var: "dotImg", x: 552, y: 32 },
    { type: "Image", var: "gotImg", skin: "common/img_common_yilingqu.png", x: 434, y: 37, width: 130, height: 76 },
  ],
) {}

export class VaultLogsMysteriesUI extends layout(BaseDialog, { width: 660, height: 790 }, [
  { ...dialogFrame, width: 660, height: 790 },
  { ...dialogTitle, text: "古墓秘藏", x: 100, width: 460 },
  { ...dialogClose, x: 614, y: -12 },
  { type: "List", var: "list", x: 30, y: 96, width: 600, height: 664, repeatX: 1, spaceY: 12, vScrollBarSkin: "" },
  { ...dialogHint, x: 130, y: 808, width: 400 },
]) {}
