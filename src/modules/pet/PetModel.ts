/*
 * Holds the player's pets and positions as the server tells them and works out what the pet
 * windows and red points show. Incoming positions and records are put in order here before the
 * inherited setters take them over, and `setListData` sorts by power, which `getReplaceBattleList`
 * builds on. The egg comes before the rest: while `getFudanLeftTime` is above 0, `checkRP` leaves
 * the pets' red points dark. `firstLogin` is shared with the skill window, which switches it off
 * once its reminder has been seen.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { TimeUtil } from "../common/TimeUtil";
import { perPosition } from "../companion/CompanionKind";
import { CompanionModel } from "../companion/CompanionModel";
import type { PositionEntry } from "../companion/messages";
import type { Position } from "../companion/records";
import { BlendCfg } from "../config/BlendCfg";
import { type Member, POSITIONS } from "../config/CompanionCfg";
import { PetCfg } from "../config/PetCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { vipFacts } from "../vip/facts";
import type { PetRecord } from "./messages";
import { pets } from "./pets";

export const SKILL_RED_POINTS = perPosition("petSkill");
export const EGG_RED_POINT = "petYokeRP";
export const EGG = 330;
/** What a normal and what a better re-roll costs. */
export const ROLL_COSTS = [62001, 62002] as const;
/**
 * Ids of parameters in BlendCfg, not the values themselves; `getFudanLeftTime` takes the first
 * number of each.
 */
const HATCHING_SECONDS = 71002;
const HATCHING_VIP = 71003;
const MORNING = 18_000_000;
const SECOND = 1000;
/** They open the positions one after the other. */
export const POSITION_FUNCTIONS = [311, 312, 313];

/** While the egg can't hatch: its function is closed, or it has hatched. */
export const EGG_CLOSED = -2;
export const EGG_HATCHED = -1;

export class PetModel extends CompanionModel<PetRecord> {
  static get instance(): PetModel {
    return ModulesUtil.getInstance(PetModel);
  }

  /** Until the player has seen the skills: they remind of themselves once in a login. */
  firstLogin = true;
  /**
   * 0 until `setHatched` brings something else; `getFudanLeftTime` takes a value other than 0 as
   * hatched.
   */
  private _petHasHatch = 0;

  constructor() {
    super(pets);
  }

  override get cfg(): PetCfg {
    return PetCfg.instance;
  }

  // ---- what the server tells

  override setGroupData(entries: readonly PositionEntry[]): void {
    // A level of 0 is reported but doesn't stop the update: the entry is kept and goes on with
    // level 1.
    if (entries.some(([, level]) => level === 0)) console.error("致命错误，服务器下行伙伴阵位等级0");
    super.setGroupData(entries.map(([type, level, ...rest]): PositionEntry => [type, level || 1, ...rest]));
  }

  /** The strongest come first. */
  override setListData(list: readonly PetRecord[]): void {
    // `map` has made a new array, so sorting leaves the caller's list as it was. `b[2] - a[2]`
    // compares the powers.
    super.setListData(list.map(completed).sort((a, b) => b[2] - a[2]));
  }

  protected tellMembers(): void {
    GlobalData.dispatcher.event("PET_LIST", [this.members ?? []]);
  }

  setHatched(state: number): void {
    this._petHasHatch = state;
  }

  /** Null before the first positions have come. */
  getPetGroupData(): typeof this.positions {
    return this.positions;
  }

  // ---- the egg

  /** Seconds until the egg can hatch, 0 when it can; below that there is none. */
  getFudanLeftTime(): number {
    // The order matters: a closed function wins over a hatched egg, and both win over the VIP
    // level that does away with the wait.
    if (!FuncOpenModel.instance.getFuncIsOpen(EGG)) return EGG_CLOSED;
    if (this._petHasHatch !== 0) return EGG_HATCHED;
    const numberOf = (id: number): number => BlendCfg.instance.getIntParam(id)?.[0] ?? 0;
    if (vipFacts.vipLevel() >= numberOf(HATCHING_VIP)) return 0;
    // Reckoned in milliseconds and divided into seconds at the end. With a parameter of 86400 the
    // egg is ready 86,400,000 + 18,000,000 ms after the opening stamp, so 104,400 seconds are left
    // at that stamp.
    const ready = TimeUtil.getServerOpenTimeStamp() + numberOf(HATCHING_SECONDS) * SECOND + MORNING;
    return Math.max(0, (ready - GlobalData.serverTime) / SECOND);
  }

  // ---- who stands where: anybody anywhere

  override getPositionTip(type: number): string {
    return FuncOpenModel.instance.getFuncOpenTipById(POSITION_FUNCTIONS[type - 1] ?? 0);
  }

  /**
   * Gives the first open and empty position, or 0 when the pet already stands somewhere, no
   * position is free or the positions haven't come.
   */
  checkCanBattle(id: number): number {
    if (this.getPositionOf(id) > 0) return 0;
    const isFree = ({ groupType, groupMember }: Position): boolean =>
      groupMember === 0 && this.getPositionTip(groupType) === "";
    return this.positions?.find(isFree)?.groupType ?? 0;
  }

  /**
   * Deals the strongest pets out to the open positions, one slot of the result for each position.
   * For pets A 300, B 200 and C 100 with A standing second and the rest empty, A goes first, B
   * takes the place that A leaves and C goes third: [A, B, C].
   */
  getReplaceBattleList(): readonly [number, number, number] {
    const members = this.members ?? [];
    const candidates = members.slice(0, POSITIONS.length);
    const best: [number, number, number] = [0, 0, 0];
    for (const [i, type] of POSITIONS.entries()) {
      // Skipped before `shift`, so a closed position uses up no candidate.
      if (this.getPositionTip(type) !== "") continue;
      const candidate = candidates.shift();
      const id = candidate?.[0] ?? 0;
      const standing = this.getGroupDataByGroup(type)?.groupMember ?? 0;
      // The right pet is here already, or nobody stands here and nobody is left. The candidate is
      // used up and the slot stays 0.
      if (standing === id) continue;
      const there = members.find(([occ]) => occ === standing);
      const isStronger = !!candidate && !!there && candidate[2] >= there[2];
      // A stronger pet keeps its place unless an earlier slot has just claimed it. A candidate
      // that isn't placed goes back to the front for the next position.
      if (standing === 0 || isStronger || (there && best.includes(standing))) best[i] = id;
      else if (candidate) candidates.unshift(candidate);
    }
    return best;
  }

  protected override hasNextLevel(type: number, level: number): boolean {
    return super.hasNextLevel(type, level) && this.cfg.getLevelCfg(type, level + 1) !== null;
  }

  getItemsCanUpStarGroups(type: number): Member | null {
    const canRise = ({ occ }: Member): boolean => {
      const star = this.getStar(occ);
      return star > 0 && this.canBuyStar(occ, star + 1);
    };
    return this.getMembersOf(type).find(canRise) ?? null;
  }

  /** How much stronger the skills are that wait for the player's choice; 0 when none wait. */
  checkPetSkillPower(id: number): number {
    // Skips to the skill power, the rolled skills and their power. 500 now and 620 rolled give
    // 120; a weaker roll gives a negative number.
    const [, , , , , , , power = 0, rolled = [], rolledPower = 0] = this.getData(id) ?? [];
    return rolled.length > 0 ? rolledPower - power : 0;
  }

  // ---- red points

  checkRP(): void {
    const { star, equip, talent } = this.kind.redPoints;
    for (const name of [...star, ...equip, ...talent]) RedPointCtrl.instance.setRPProperty(name, false);
    // Stops only while the egg counts down: 0 and both negative answers go on to the checks.
    if (!FuncOpenModel.instance.getFuncIsOpen(this.kind.funcId) || this.getFudanLeftTime() > 0) return;
    this.checkUpLevelRP();
    this.checkUpStarRP();
    this.checkUpEquipRP();
    this.checkTalentRP();
    this.checkSkillRP();
    RedPointCtrl.instance.setRPProperty(EGG_RED_POINT, this.getFudanLeftTime() === 0);
  }

  checkSkillRP(): void {
    // Returns without touching the points, so those that the skill window has put out stay out.
    if (!this.firstLogin) return;
    const canRoll = ROLL_COSTS.some((id) => {
      const [itemId = 0, count = 0] = BlendCfg.instance.getIntParam(id) ?? [];
      // An `itemId` of 0 means that the parameter is missing; without this test a cost of 0 would
      // count as paid.
      return itemId > 0 && BagModel.instance.getItemCountById(itemId) >= count;
    });
    this.lightEach(
      SKILL_RED_POINTS,
      (type) => canRoll && !!this.positions?.some((at) => at.groupType === type && at.groupMember > 0),
    );
  }

  // ---- what all companions have, by the names for pets

  readonly getPetDataByPetID = this.getData;
  /**
   * These fields hold the functions unbound, so they have to be called on the model, or `this` is
   * lost.
   */
  readonly getPetStar = this.getStar;
  readonly getPetEquip = this.getEquip;
  readonly checkPetCanBattle = this.checkCanBattle;
}

/** Old records don't tell of rolls: their skills stand for them. */
function completed(record: PetRecord): PetRecord {
  // An empty rolled list is still truthy, so such a record passes unchanged; only one without the
  // list is rebuilt.
  const [id, star, power, attrs, a, b, skills = [], skillPower, rolled, rolledPower, locked] = record;
  return rolled ? record : [id, star, power, attrs, a, b, skills, skillPower, skills, rolledPower ?? 0, locked];
}
