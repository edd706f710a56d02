/*
 * Answers what the player can do with the secret arts: which he has, what the next level costs,
 * and what can be raised or learnt. The skills themselves stay in PlayerModel; kept here are the
 * level cap, the fighting value, the notice flag and the red point table. That table is a
 * snapshot, so checkHaveRedPoint has to run after each change of skills, cap or items.
 */
import type { RowOf } from "../../../content/table";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { SkillActiveCfg } from "../config/SkillActiveCfg";
import { SkillCfg } from "../config/SkillCfg";
import { SkillTrainCfg } from "../config/SkillTrainCfg";
import { SKILL_CURRENCY } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { artCap } from "./artCap";
import { artId, isLinked, SLOTS } from "./arts";

type Art = readonly [art: number, level: number];

const CLASS = 10_000;

/** The secret arts among the player's skills. */
export class MagicArtModel {
  static get instance(): MagicArtModel {
    return ModulesUtil.getInstance(MagicArtModel);
  }

  /**
   * Stays 0 until updateMaxLevel runs, and until then no art counts as raisable.
   */
  maxLevel = 0;
  _fighting = 0;
  /** The player knows of the secret arts. */
  clickBool = false;
  /** What can be raised (arts) or learnt (configuration ids of linked arts). */
  redArry: Record<string, boolean> = {};

  get _knowledgeSkill(): readonly Art[] {
    // Follows the order of the slots, not that of the skill list. Slots without a known art drop
    // out, so a place in the result is not a slot number.
    return SLOTS.flatMap((_, slot) => PlayerModel.instance.skills.filter(([art]) => art === this.getRowSkillId(slot)));
  }

  get _knowSkill(): readonly Art[] {
    return PlayerModel.instance.skills.filter(([art]) => isLinked(art));
  }

  getRowSkillId(slot: number): number {
    return artId(slot);
  }

  getCfgById(id: number): RowOf<"skill"> | null {
    return SkillCfg.instance.getCfgClsById(id);
  }

  getKnowledgeInfoById(id: number): RowOf<"skill_train"> | null {
    return SkillTrainCfg.instance.getKnowledgeCfgById(id) ?? null;
  }

  getScienceCfgById(id: number): RowOf<"skill_train"> | null {
    return SkillTrainCfg.instance.getScienceCfgById(id) ?? null;
  }

  /** The configuration ids of the arts that are linked to a slot, counted from 1. */
  getKnowInfoArry(slot: number): readonly number[] {
    return SkillTrainCfg.instance.getgetledgeCfg(slot);
  }

  checkHasSkill(art: number): boolean {
    return PlayerModel.instance.hasSkill(art);
  }

  /**
   * A level without a row costs 0, which leaves only the cap to decide in canRaise.
   */
  costAt(art: number, level: number): number {
    return this.getKnowledgeInfoById(art * CLASS + level)?.cost ?? 0;
  }

  dataInit(fighting: number): void {
    this._fighting = fighting;
    this.updateMaxLevel();
  }

  /**
   * The cap depends on bornLev, and the red points depend on the cap, hence this order.
   */
  updateMaxLevel(): void {
    this.maxLevel = artCap(PlayerModel.instance.bornLev);
    this.checkHaveRedPoint();
  }

  /** Whether the art can be raised, and paid. */
  canRaise([art, level]: Art): boolean {
    return level < this.maxLevel && getPropCountById(SKILL_CURRENCY) >= this.costAt(art, level);
  }

  /**
   * The id 10120001 gives art 1012, whose owner is 1010. The art must still be missing, the owner
   * known and the items at hand. A missing or zero cost means that it can't be learnt this way.
   */
  canLearn(configId: number): boolean {
    const art = Math.floor(configId / CLASS);
    const [itemId = 0, count = 0] = SkillActiveCfg.instance.getSkillById(configId)?.cost ?? [];
    const owner = art - (art % 10);
    return !this.checkHasSkill(art) && this.checkHasSkill(owner) && count > 0 && getPropCountById(itemId) >= count;
  }

  /** Whether one of the linked arts waits for its notes. */
  get canLearnAny(): boolean {
    // Reads the table from the last check and doesn't count the items again.
    return SLOTS.flatMap((slot) => this.getKnowInfoArry(slot)).some((id) => this.redArry[id] === true);
  }

  /**
   * Rebuilds the table as a whole, so entries that no longer apply vanish. Raisable arts are keyed
   * by art number, linked ones by configuration id.
   */
  checkHaveRedPoint(): void {
    const raisable = this._knowledgeSkill.map((art) => [art[0], this.canRaise(art)]);
    // The values in SLOTS go in here, whereas getRowSkillId is given their index.
    const linked = SLOTS.flatMap((slot) => this.getKnowInfoArry(slot)).map((id) => [id, this.canLearn(id)]);
    this.redArry = Object.fromEntries([...raisable, ...linked]);
    RedPointCtrl.instance.setRPProperty("magicArtRP", Object.values(this.redArry).includes(true));
  }
}
