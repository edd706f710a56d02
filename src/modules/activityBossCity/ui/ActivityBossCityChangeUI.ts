/*
 * Lays out the dialog that shows how bonuses have changed, one row for each BonusChange, with the
 * total and a button to confirm beneath.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { ItemRender } from "../../core/ItemRender";
import { CustomList } from "../../widgets/CustomList";
import type { BonusChange } from "../ActivityBossCityModel";
import { frame, gain, ground, strong, text } from "./buffParts";

/**
 * The old value is right-aligned and ends at 340, the new one begins at 400, so both keep close to
 * the arrow however long they are.
 */
export class ChangeItemUI extends layout(ItemRender<BonusChange>, { width: 600, height: 76 }, [
  ground(76),
  { ...strong, var: "nameTxt", x: 30, y: 24, width: 160 },
  { ...text, var: "beforeTxt", x: 200, y: 26, width: 140, align: "right" },
  { ...text, text: "→", x: 350, y: 24, width: 40, align: "center", fontSize: 26, color: "#ffd592" },
  { ...gain, var: "nowTxt", x: 400, y: 22, width: 170 },
]) {}

/**
 * Four rows need 4 × 76 + 3 × 8 = 328 of the 330; more have to be scrolled.
 */
export class ActivityBossCityChangeUI extends layout(BaseDialog, { width: 660, height: 620 }, [
  ...frame("伤害加成变化"),
  { type: CustomList<BonusChange>, var: "list", x: 30, y: 100, width: 600, height: 330, spaceY: 8 },
  { ...text, var: "totalTxt", y: 450, width: 660, align: "center", fontSize: 26, bold: true, color: "#ffd592" },
  { ...goldButton, var: "okBtn", label: "确定", x: 230, y: 510 },
]) {}
