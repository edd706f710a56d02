/*
 * Fixes the shared skill dialog to the power skill.
 */
import { POWER_SKILL } from "../config/SixKarmaCfg";
import { SixSectsSkillAlert } from "./SixSectsSkillAlert";

export class SixSectsPowerSkillAlert extends SixSectsSkillAlert {
  protected override readonly kind = POWER_SKILL;
}
