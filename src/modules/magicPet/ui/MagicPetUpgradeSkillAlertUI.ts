/*
 * Lays out the dialog for an advance skill: the shared head with its power, one field with the
 * description, and the condition above the button.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { field, skillDialog, skillHead, words } from "./skillDialogParts";

/**
 * Frame and view both take 504 as their height; change them together, or the frame no longer fills
 * the view.
 */
export class MagicPetUpgradeSkillAlertUI extends layout(BaseDialog, { width: 661, height: 504 }, [
  ...skillDialog(504, "灵宠进阶技能", 637002, 637003),
  ...skillHead,
  { type: "Text", var: "powerTxt", x: 180, y: 168, fontSize: 24, color: "#e6ebf0" },
  { ...field(236, 96) },
  { ...words, type: "Text", var: "descTxt", y: 260, height: 60, wordWrap: true, fontSize: 24, color: "#e6ebf0" },
  { type: "Text", var: "conditionTxt", x: 80, y: 352, width: 501, align: "center", fontSize: 22, color: "#ED1100" },
  { ...goldButton, var: "activeBtn", label: "激活", x: 230, y: 394 },
]) {}
