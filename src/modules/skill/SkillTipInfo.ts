import { SkillCfg } from "../config/SkillCfg";

/** What icons and tips are told of a skill. */
export class SkillTipInfo {
  /** Above 0 points it can be learnt now; at level 0 it isn't learnt yet. */
  skill: readonly [id: number, level: number, points: number] = [0, 0, 0];
  title = "";
  /** 1 passive, 3 a skill of the estate, else active. */
  type = 0;
  /** It is learnt for items. */
  isActiveByItem = false;
  isShowLv = false;
  /** HTML: what it takes to learn it or to raise it. */
  activeCodition = "";
  /** Skills that work together with this one. */
  relatedSkill: readonly number[] = [];
  isTalent = true;
  /** What a rank gives with its main skill. */
  skillPowerInfo: readonly number[] = [];
  isSkillActive = false;
  showActive = true;
  showType = true;
  /** The partner whose awakening it belongs to. */
  awaken = 0;

  /** Null for a skill that no table knows. */
  static getSkillTipInfo(skillId: number, level = 1, points = 0): SkillTipInfo | null {
    const row = SkillCfg.instance.getCfgById(skillId);
    if (!row) return null;
    const info = new SkillTipInfo();
    info.title = row.des;
    info.skill = [row.id, level, points];
    info.type = row.kind;
    return info;
  }
}
