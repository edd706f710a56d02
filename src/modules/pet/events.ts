import type { PetSkillItem } from "./PetSkillItem";

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The server has answered a roll of skills; the pets follow. */
    PET_REFRESH_SKILL: [];
    /** The player has tapped the lock of a skill. */
    PET_SKILL_ITEM_CLICK: [cell: PetSkillItem];
  }
}
