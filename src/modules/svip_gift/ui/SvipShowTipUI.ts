/*
 * Lays out the show dialog: title picture, figure, name, power and caption over one background.
 * SvipShowTip fills the members named by var; conAvatar is a box of 1 by 1 that serves as the
 * origin for figure and light.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogHint } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Centred over the full 560, so x shifts the middle: "战力" at -80 is centred on 200 and the power
 * at 30 on 310, which puts them side by side.
 */
const onPicture = { type: "Text", width: 560, align: "center", stroke: 3, strokeColor: "#14100c" } as const;

export class SvipShowTipUI extends layout(BaseDialog, { width: 560, height: 760 }, [
  { type: "Image", skin: "vip/bg_vip_stage.jpg", width: 560, height: 760, mouseEnabled: true },
  { type: "Image", skin: "common/frame_claim_banner.png", sizeGrid: "24,24,24,24", width: 560, height: 760 },
  { type: "Image", var: "topImg", x: 100, y: 30, width: 360, height: 76 },
  { type: "Box", var: "conAvatar", x: 280, y: 300, width: 1, height: 1 },
  { ...onPicture, var: "txtName", y: 586, fontSize: 32, bold: true, color: "#ffd592" },
  { ...onPicture, text: "战力", x: -80, y: 638, fontSize: 24, color: "#ffe9b8" },
  { ...onPicture, var: "txtPower", x: 30, y: 632, fontSize: 32, bold: true, color: "#ffffff" },
  { type: "Image", var: "decImg", x: 80, y: 684, width: 400, height: 50 },
  { ...dialogHint, x: 80, bottom: -44, width: 400 },
]) {}
