/*
 * Keeps who owns which skill and works out the values in force for each of them. Adding a skill or
 * choosing a buff leads to countAnew(), which builds all records afresh and tells the listeners.
 * Readers get the finished records, so they need not know about buffs. A change of buffs shows in
 * them only after countAnew() has run.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { MiniZombieCfg } from "../config/MiniZombieCfg";
import { PlayerModel } from "../player/PlayerModel";
import { HASTE, MiniZombieBuffModel, SHOTS, STRENGTH } from "./MiniZombieBuffModel";

export interface SkillRecord {
  readonly skillId: number;
  readonly ownerId: number;
  readonly attack: number;
  /** ms from one throw to the next. */
  readonly frequency: number;
  readonly bullet_number: number;
}

/**
 * Haste can't go below this: 400 ms at 150 percent would be 160 and becomes 180.
 */
const SHORTEST_MS = 180;

/** What everybody can throw now, with all that the player has chosen. */
export class MiniZombieSkillModel {
  static get instance(): MiniZombieSkillModel {
    return ModulesUtil.getInstance(MiniZombieSkillModel);
  }

  private known: readonly { readonly skillId: number; readonly ownerId: number }[] = [];
  private records: readonly SkillRecord[] = [];

  addSkill(skillId: number, ownerId = PlayerModel.instance.actorId): void {
    // Skill and owner together are the key. An old entry of the same pair is dropped and the new
    // one goes to the end.
    this.known = [
      ...this.known.filter((old) => old.skillId !== skillId || old.ownerId !== ownerId),
      { skillId, ownerId },
    ];
    this.countAnew();
  }

  getSkillById(skillId: number, ownerId: number): SkillRecord | null {
    return this.records.find((record) => record.skillId === skillId && record.ownerId === ownerId) ?? null;
  }

  getSkills(ownerId: number): readonly SkillRecord[] {
    return this.records.filter((record) => record.ownerId === ownerId);
  }

  get all(): readonly SkillRecord[] {
    return this.records;
  }

  /** The player has chosen something. */
  countAnew(): void {
    const buffs = MiniZombieBuffModel.instance;
    // Counts from the plain rows and the full sums, not from the former records, so repeated calls
    // don't pile the bonuses up.
    this.records = this.known.flatMap(({ skillId, ownerId }) => {
      const row = MiniZombieCfg.instance.getSkillCfg(skillId);
      // A skill without a row gets no record but stays known.
      if (!row) return [];
      const sum = (kind: number): number => buffs.sum(kind, ownerId);
      // At 25 percent each, an attack of 40 becomes 50 and 1000 ms become 800; extra shots are
      // simply added.
      return [
        {
          skillId,
          ownerId,
          attack: Math.round(row.attack * (1 + sum(STRENGTH) / 100)),
          frequency: Math.max(SHORTEST_MS, Math.round(row.frequency / (1 + sum(HASTE) / 100))),
          bullet_number: row.bullet_number + sum(SHOTS),
        },
      ];
    });
    // Sent after the records are replaced, because listeners read them at once.
    GlobalData.dispatcher.event("MINI_GAME_ZOMBIE_UPDATE_SKILL");
  }

  clear(): void {
    this.known = this.records = [];
  }
}
