/*
 * Fills the head of a skill tip with name, icon and a badge for the kind of skill. The skill's
 * config row supplies all three, and the badge is looked up in a table by the row's kind.
 */
import { fitLine } from "../../common/fitLine";
import { SkillCfg } from "../../config/SkillCfg";
import { TipCompSkillTopUI } from "../ui/TipCompSkillTopUI";
import { NAME_ROOM, NAME_SIZE, TITLE_COLOUR } from "../ui/tipNodes";

interface Badge {
  readonly skin: string;
  readonly text: string;
  readonly colour: string;
}

/**
 * Keyed by the kind in the skill's row. A kind that isn't listed here changes neither badge
 * picture nor text.
 */
const BADGES: Readonly<Record<number, Badge>> = {
  1: { skin: "tips/tips_beidongjineng.png", text: "被动技能", colour: "#2be45e" },
  2: { skin: "tips/tips_zhudongjineng.png", text: "主动技能", colour: TITLE_COLOUR },
};

/** The head of the tip of a skill: [skill id, level, points]. */
export class TipCompSkillTop extends TipCompSkillTopUI {
  override setData(skill: readonly number[] | null): void {
    super.setData(skill);
    if (!skill) return;
    const [id = 0] = skill;
    const row = SkillCfg.instance.getCfgById(id);
    // An unknown skill is logged, and the head keeps its earlier content.
    if (!row) {
      console.error(`error skill not config ${id}`);
      return;
    }
    fitLine(this.txtName, row.name, NAME_ROOM, NAME_SIZE);
    this.iconImg.skin = `resources/icon/skill/${row.icon}.png`;
    const badge = BADGES[row.kind];
    if (!badge) return;
    this.imgSkillType.skin = badge.skin;
    this.txtSkillType.text = badge.text;
    this.txtSkillType.color = badge.colour;
  }
}
