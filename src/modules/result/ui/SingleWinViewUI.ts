/*
 * Lays out a strip of 600 by 180 with an icon at the left, a name with two lines of HTML beside
 * it, and a picture at the right. The strip and its HTML lines take no mouse input.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Both lines start at the name's x of 196 and differ only in their var and y.
 */
const line = { type: "HTMLDivElement", x: 196, width: 370, height: 28, mouseEnabled: false } as const;

export class SingleWinViewUI extends layout(BaseDialog, { width: 600, height: 180, mouseEnabled: false }, [
  // It stays for two seconds only: its ground has to be there already.
  { type: "Image", skin: "common/img_claim_row.png", sizeGrid: "24,24,24,24", width: 600, height: 180 },
  { type: "Image", var: "iconImg", x: 32, y: 26, width: 128, height: 128 },
  { type: "Text", var: "nameTex", x: 196, y: 30, fontSize: 28, bold: true, color: "#ffffff" },
  { ...line, var: "des1", y: 82 },
  { ...line, var: "des2", y: 118 },
  { type: "Image", var: "imgKillType", skin: "common/img_common_yijisha.png", x: 456, y: 34, width: 120, height: 112 },
]) {}
