/*
 * Lays out the dialog of the cat's stages: a claim list on top, and below it the ingots received
 * beside the button that claims. MoneyCatAlert fills the named parts.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ClaimList } from "../../widgets/ClaimList";

/**
 * Shared by the label and the number so that both sit on one line. Fields written after the spread
 * win over it. The red dot starts hidden and waits for the first drawing.
 */
const text = { type: "Text", height: 34, valign: "middle", y: 700, fontSize: 24 } as const;

/** What the cat has brought, and with which stages more comes. */
export class MoneyCatAlertUI extends layout(BaseDialog, { width: 680, height: 790 }, [
  { ...dialogFrame, left: 0, right: 0, top: 0, bottom: 0 },
  { ...dialogTitle, text: "招财猫", x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  { type: ClaimList, var: "list", x: 30, y: 94, width: 620, height: 570 },
  { ...text, var: "itemTex", text: "已获得元宝", x: 44, color: "#b8bfc9" },
  { type: "Image", var: "itemImg", x: 172, y: 698, width: 38, height: 38 },
  { ...text, var: "money", x: 216, color: "#ffffff" },
  { ...goldButton, var: "getBtn", label: "一键领取", x: 430, y: 680 },
  { type: "Image", var: "imgRp", skin: "common/icon_common_hongdian.png", x: 612, y: 674, visible: false },
  { ...dialogHint, x: 140, bottom: -44, width: 400 },
]) {}
