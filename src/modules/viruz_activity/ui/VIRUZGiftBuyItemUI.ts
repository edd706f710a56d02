/*
 * Lays out a task row with the name at the left and the state at the right. The done mark and the
 * button take the same place, x 440 and 190 wide, so only one of them may be visible at a time.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import type { PurchaseTask } from "../VIRUZGiftBuyItem";

const [WIDTH, HEIGHT] = [660, 110];
/**
 * As high as the row and aligned to the middle, so the texts need no y.
 */
const text = { type: "Text", height: HEIGHT, valign: "middle", fontSize: 26, bold: true } as const;

export class VIRUZGiftBuyItemUI extends layout(ItemRender<PurchaseTask>, { width: WIDTH, height: HEIGHT }, [
  { type: "Image", skin: "common/img_claim_row.png", sizeGrid: "24,24,24,24", width: WIDTH, height: HEIGHT },
  { ...text, var: "nameTxt", x: 30, width: 400, color: "#ffe9b8" },
  { ...text, var: "doneTxt", text: "已完成", x: 440, width: 190, align: "center", color: "#2be45c" },
  { ...goldButton, var: "goBtn", label: "立即购买", x: 440, y: 22, width: 190, height: 66 },
]) {}
