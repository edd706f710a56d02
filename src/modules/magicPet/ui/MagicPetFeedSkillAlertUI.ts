/*
 * Lays out the dialog for a feeding skill: the shared head with its power, then two fields
 * comparing the current level with the next, and at the bottom the condition and the button.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { field, heading, skillDialog, skillHead, words } from "./skillDialogParts";

/**
 * The height stands here twice, for the view and for the frame drawn by skillDialog, and both must
 * agree. The fields span 236 to 354 and 368 to 486, which leaves 14 between them.
 */
export class MagicPetFeedSkillAlertUI extends layout(BaseDialog, { width: 661, height: 660 }, [
  ...skillDialog(660, "灵宠培养技能", 633002, 633003),
  ...skillHead,
  { type: "Image", skin: "common/txt_common_zl.png", x: 178, y: 160, width: 82, height: 48 },
  {
    type: "FontClip",
    var: "powerTxt",
    skin: "common/num_common_zl.png",
    sheet: ".1234567890百千万亿古戈尔",
    x: 266,
    y: 164,
    spaceX: -5,
  },
  { ...field(236, 118) },
  { ...heading, text: "当前等级", y: 250 },
  { ...words, type: "HTMLDivElement", var: "curLvDesc", y: 292, height: 50 },
  { ...field(368, 118) },
  { ...heading, text: "下一等级", y: 382 },
  { ...words, type: "HTMLDivElement", var: "nextLvDesc", y: 424, height: 50 },
  { type: "Text", var: "conditionTxt", x: 80, y: 508, width: 501, align: "center", fontSize: 22, color: "#ff7462" },
  { ...goldButton, var: "btn", label: "激活", x: 230, y: 550 },
]) {}
