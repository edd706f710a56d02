/*
 * Picks casts for a unit from the skills that zombieFacts lists under its id. The list is rebuilt
 * on each update event, and selectSkill takes the first entry that isn't cooling down.
 */
import { GlobalData } from "../../base/GlobalData";
import { type ZombieSkill, zombieFacts } from "../../modules/mini_game_unit2/facts";
import { SkillComponent } from "./SkillComponent";

const NONE = -1;

type Entry = readonly [id: number, unused1: number, coolDown: number, unused2: number, id: number];

/** What a unit of the zombie game casts: the best skill that is ready. */
export class ZombieSkillComponent extends SkillComponent {
  /** The highest id first. */
  skills: readonly Entry[] = [];

  /** Nothing of this goes to the server. */
  override setup(): void {
    this.updateSkill();
    this.addAutoListener(GlobalData.dispatcher, "MINI_GAME_ZOMBIE_UPDATE_SKILL", this, this.updateSkill);
  }

  updateSkill(): void {
    const known = zombieFacts.skills(this.owner.id);
    // Without facts for this unit the former list stays.
    if (!known) return;
    const list: Entry[] = [];
    for (const skill of known) this.addSkillCoolDown(list, [skill.skillId, 0], skill);
    // Ids 3, 7 and 5 become 7, 5, 3, so 5 is chosen while 7 cools down.
    this.skills = list.sort(([a], [b]) => b - a);
  }

  addSkillCoolDown(list: Entry[], [id]: readonly [id: number, unused: number], { frequency }: ZombieSkill): void {
    list.push([id, 0, frequency, 0, id]);
  }

  override selectSkill(): number {
    const ready = this.skills.find(([id]) => !zombieFacts.isSkillInCD(id));
    if (!ready) return NONE;
    const [id, , coolDown] = ready;
    // The cool-down starts with the choice, so asking again may give another skill or -1.
    zombieFacts.setClientCD(id, coolDown);
    return id;
  }
}
