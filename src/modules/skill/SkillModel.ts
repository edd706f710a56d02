import { ModulesUtil } from "../common/ModulesUtil";

export class SkillModel {
  static get instance(): SkillModel {
    return ModulesUtil.getInstance(SkillModel);
  }

  /** The skill that is just being learnt; the list that shows it as learnt sets it back to 0. */
  skillIdActive = 0;
}
