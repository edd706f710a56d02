/*
 * Fixes the shared skill dialog to the soul skill.
 */
import { SOUL_SKILL } from "../config/SixKarmaCfg";
import { SixSectsSkillAlert } from "./SixSectsSkillAlert";

export class SixSectsSoulSkillAlert extends SixSectsSkillAlert {
  protected override readonly kind = SOUL_SKILL;
}
