/*
 * Lays out the archive dialog: the shared frame, title and close button, and a scroll that carries
 * a partner's card and name.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { CardItem } from "../../widgets/CardItem";

/**
 * The card ignores the mouse and only displays. The hint at y 826 lies 18 below the dialog's
 * height of 808.
 */
export class PartnerInfomationUI extends layout(BaseDialog, { width: 700, height: 808 }, [
  { ...dialogFrame, width: 700, height: 808 },
  { ...dialogTitle, text: "档案", x: 150, width: 400 },
  { ...dialogClose, x: 652, y: -10 },
  { type: "Image", skin: "partner_star/img_zhuanji_juanzhou.png", x: 30, y: 88, width: 640, height: 256 },
  { type: CardItem, var: "cardItem1", x: 58, y: 106, mouseEnabled: false },
  { type: "Text", var: "nameTxt", x: 240, y: 116, width: 390, fontSize: 32, bold: true, color: "#5a3a1a" },
  { ...dialogHint, x: 150, y: 826, width: 400 },
]) {}
