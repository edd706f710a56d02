import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { GameCenter } from "../../game/GameCenter";
import { SkillComponent } from "../../game/roles/SkillComponent";
import { SceneUtil } from "../../game/scene/SceneUtil";
import type { AttrPair } from "../../utils/attr/attributes";
import { groupBy } from "../../utils/collections/indexes";
import { BagModel } from "../bag/BagModel";
import { AttrUtil } from "../common/AttrUtil";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { Obstacle } from "../companion/CompanionModel";
import type { TalentEntry } from "../companion/messages";
import { type TalentNode, talentOf } from "../companion/records";
import { DataCfg } from "../config/DataCfg";
import { PsychicRefineCfg } from "../config/PsychicRefineCfg";
import { type PsychicSkin, PsychicSkinCfg } from "../config/PsychicSkinCfg";
import { PsychicArtifactCfg, PsychicFormationCfg, ScenePsychicArtifactCfg } from "../config/psychicTables";
import { PsychicRankCfg } from "../config/StarRankCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import type { TipModel } from "../item/tipModels";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { RenameModel } from "../rename/RenameModel";
import { GrowthModel } from "../ride/GrowthModel";
import type { RankRecord, SkinRecord } from "../ride/messages";
import { ARTEFACTS, ENTRY, PAGES, SKINS, TASKS } from "./functions";
import type { ArtefactRecord, FormationRecord, GodSoulRaised, PsychicInfo, TaskRecord } from "./messages";
import { type GodSoul, godSoulOf, type SoulSkill } from "./records";

export const TaskState = { running: 0, claimable: 1, claimed: 2 } as const;

const TASK_COUNT = 4;
const WORTH = 184;
const ORIGIN = 0;
/** So many of a formation's skins have to have grown. */
const IN_FORMATION = 4;
/** The player's setting that lets the spirit skill be cast by itself, and the scenes where it always is. */
const CASTS_ITSELF = 3;
const TRIAL = 45;

/** The spirit companion into which the player changes in battle, as the server told it last. */
export class PsychicModel extends GrowthModel<PsychicSkin, RowOf<"psychic_rank">> {
  static get instance(): PsychicModel {
    return ModulesUtil.getInstance(PsychicModel);
  }

  readonly _cfgSkin = PsychicSkinCfg.instance;
  readonly _cfgRank = PsychicRankCfg.instance;
  readonly _cfgRefine = PsychicRefineCfg.instance;
  hasData = false;
  /** What the companion gives in all. */
  _attr: readonly AttrPair[] = [];
  /** The origin first. */
  readonly _godSoulSlotsCfg: readonly number[] = [ORIGIN, 1, 2, 3, 4, 5, 6, 7, 8];
  private _taskInfo: readonly TaskRecord[] = [];
  private readonly _talent = new Map<number, TalentNode>();
  private _talentPoint = 0;
  private _godSoulInfo: readonly GodSoul[] = [];
  private readonly _weapon = new Map<number, ArtefactRecord>();
  private readonly _formation = new Map<number, FormationRecord>();
  private _godSoulCfgs: ReadonlyMap<number, readonly number[]> | null = null;
  private _godSoulCfgSkills: ReadonlyMap<number, readonly SoulSkill[]> | null = null;

  // ---- what the server tells

  initPsychicInfo(info: PsychicInfo): void {
    const [rank, skins, shown, power, attrs, tasks, talents, souls, points, artefacts, formations] = info;
    this.rank = rank;
    this.keepSkins(skins);
    this.fazhenId = shown;
    this.setPower(power, attrs);
    this._taskInfo = tasks;
    this._talent.clear();
    for (const entry of talents) this.setTalent(entry);
    this._godSoulInfo = souls.map(godSoulOf);
    this._talentPoint = points;
    this._weapon.clear();
    for (const artefact of artefacts) this.setWeapon(artefact);
    this._formation.clear();
    for (const formation of formations) this.setZhenfa(formation);
    this.hasData = true;
    this.checkRP();
    GlobalData.dispatcher.event("PSYCHIC_INFO");
  }

  setPower(power: number, attrs: readonly AttrPair[]): void {
    this.fighting = power;
    this._attr = attrs;
  }

  setRank(rank: RankRecord): void {
    this.rank = rank;
  }

  setSkin(skin: SkinRecord): void {
    this.huanhuaList.set(skin[0], skin);
  }

  setTalent(entry: TalentEntry): void {
    this._talent.set(entry[0], talentOf(entry));
  }

  setTalentPoint(points: number): void {
    this._talentPoint = points;
  }

  /** The talents of a group are forgotten. */
  forgetTalents(group: number): void {
    for (const { slotId, groupType } of DataCfg.rows("psychic_talent")) {
      if (groupType === group) this._talent.delete(slotId);
    }
  }

  setWeapon(artefact: ArtefactRecord): void {
    this._weapon.set(artefact[0], artefact);
  }

  setZhenfa(formation: FormationRecord): void {
    this._formation.set(formation[0], formation);
  }

  claimTask(taskId: number): void {
    this._taskInfo = this._taskInfo.map((task): TaskRecord => {
      const [id, progress] = task;
      return id === taskId ? [id, progress, TaskState.claimed] : task;
    });
  }

  /** The first level of a slot brings its record. */
  s2cUpGodSoulReply(reply: GodSoulRaised): void {
    const [code, crestId, slot, level, count] = reply;
    if (code === 0) {
      const own = this.getGodSoulByCrestIDAndSlotID(crestId, slot) ?? godSoulOf([crestId, slot, 0, 0, 0, []]);
      const others = this._godSoulInfo.filter((soul) => soul !== own);
      this._godSoulInfo = [...others, { ...own, level, curCount: count }];
    }
    GlobalData.dispatcher.event("PSYCHIC_GODSOUL_UP_REPLY", reply);
  }

  // ---- what others ask

  /** The companion as it shows itself: in a skin, or as its rank has made it. */
  get modelIdUI(): number {
    return this.fazhenId || this.getRankModelShowId();
  }

  get getTaskInfo(): readonly TaskRecord[] {
    return this._taskInfo;
  }

  getTaskInfoById(taskId: number): TaskRecord | undefined {
    return this._taskInfo.find(([id]) => id === taskId);
  }

  /** The companion comes once all of its tasks are claimed. */
  checkTaskFinish(): boolean {
    return this._taskInfo.length === TASK_COUNT && this._taskInfo.every(([, , state]) => state === TaskState.claimed);
  }

  /** What all skins give together: it is told when one of them is shown off. */
  get _refineFighting(): number {
    return [...this.huanhuaList.values()].reduce((sum, [, , power]) => sum + power, 0);
  }

  getTalentInfoBySlotId(slotId: number): TalentNode | undefined {
    return this._talent.get(slotId);
  }

  getTalentPoint(): number {
    return this._talentPoint;
  }

  getGodSoulByCrestIDAndSlotID(crestId: number, slot: number): GodSoul | undefined {
    return this._godSoulInfo.find((soul) => soul.crestId === crestId && soul.slot === slot);
  }

  getWeapon(artefactId: number): ArtefactRecord | undefined {
    return this._weapon.get(artefactId);
  }

  getZhenfa(formationId: number): FormationRecord | undefined {
    return this._formation.get(formationId);
  }

  /** What skins and artefacts are worth together. */
  override getShenjia(): number {
    let worth = super.getShenjia();
    for (const [id, , level] of this._weapon.values()) {
      worth += level * AttrUtil.getAttrValueByType(WORTH, PsychicArtifactCfg.instance.getCfg(id)?.attrs ?? []);
    }
    return worth;
  }

  /** Whether a function is the companion's, and opens as it says. */
  checkOpenPshchicFunc(funcId: number): boolean {
    return funcId === ENTRY || PAGES.includes(funcId);
  }

  /** Until the companion has come, everything leads to its tasks; the tasks lead on to its skins afterwards. */
  getOpenFuncId(funcId: number): number {
    if (!this.checkOpenPshchicFunc(funcId)) return funcId;
    if (!this.checkTaskFinish()) return TASKS;
    return funcId === ENTRY || funcId === TASKS ? SKINS : funcId;
  }

  /** What the tip of the item tells that activates a skin. */
  getItemTipInfo(showId: number): TipModel | null {
    const owned = this.getSkinInfoById(showId)?.[1] ?? 0;
    const star = owned || 1;
    const row = this.rowAt(showId, star);
    if (!row) return null;
    return {
      attrs: this._cfgSkin.getSkinAttr(row, star),
      showId: row.modelId,
      power: row.fighting * star,
      shenjia: AttrUtil.getAttrValueByType(WORTH, row.attrs),
      type: ENTRY,
      isActive: owned > 0,
      starLv: owned,
      itemId: 0,
    };
  }

  getItemWeaponTipInfo(artefactId: number): TipModel | null {
    const starLv = this.getWeapon(artefactId)?.[2] ?? 0;
    const row = PsychicArtifactCfg.instance.getCfg(artefactId);
    if (!row) return null;
    const { attrs, showId, fighting: power } = row;
    const shenjia = AttrUtil.getAttrValueByType(WORTH, attrs);
    return { attrs, showId, power, shenjia, type: ARTEFACTS, isActive: starLv > 0, starLv, itemId: 0 };
  }

  // ---- talents

  checkCanUpTalent(slotId: number): number {
    const next = DataCfg.getCfgByKeys("psychic_talent", slotId, (this._talent.get(slotId)?.level ?? 0) + 1);
    if (!next) return Obstacle.top;
    const required = next.reqId > 0 ? this._talent.get(next.reqId) : null;
    if (required === undefined || (required && required.level < next.reqLevel)) return Obstacle.other;
    return this._talentPoint >= next.costPoint ? Obstacle.none : Obstacle.points;
  }

  // ---- god souls

  /** The skins whose souls belong to a group. */
  getPartnerFortuneList(group: number): readonly number[] {
    if (!this._godSoulCfgs) {
      const groups = groupBy(DataCfg.rows("psychic_god_soul"), ({ groupType }) => groupType);
      this._godSoulCfgs = new Map(
        [...groups].map(([type, rows]) => [type, [...new Set(rows.map(({ crestId }) => crestId))]]),
      );
    }
    return this._godSoulCfgs.get(group) ?? [];
  }

  /** The lowest level of the souls around the origin, how many of them are above it, and how many slots there are. */
  getFortuneLowLvl(crestId: number): [lowest: number, above: number, slots: number] {
    const levels = this._godSoulSlotsCfg
      .slice(1)
      .map((slot) => this.getGodSoulByCrestIDAndSlotID(crestId, slot)?.level ?? 0);
    const lowest = levels.length > 0 ? Math.min(...levels) : -1;
    return [lowest, levels.filter((level) => level > lowest).length, this._godSoulSlotsCfg.length];
  }

  /** Whether a soul can be given its next level. Souls of skins that the player doesn't have sleep. */
  checkRPGodSoulSlot(crestId: number, slot: number): boolean {
    const row = DataCfg.getCfgByKeys("psychic_god_soul", crestId, slot);
    const { level = 0, curCount = 0 } = this.getGodSoulByCrestIDAndSlotID(crestId, slot) ?? {};
    if (!row || !this.getSkinInfoById(crestId) || level >= row.level) return false;
    if (slot === ORIGIN && level >= this.getFortuneLowLvl(crestId)[0]) return false;
    return BagModel.instance.getItemCountById(row.costItemId) >= row.needCount - curCount;
  }

  /** The skills that an origin brings, the highest level first. */
  GetGodSoulCfgSkills(crestId: number): readonly SoulSkill[] {
    if (!this._godSoulCfgSkills) {
      const rows = DataCfg.rows("psychic_god_soul_skill").filter(({ slot }) => slot === ORIGIN);
      const steps = rows.map(({ crestId, level, skill }): SoulSkill => ({ crestId, level, skills: skill }));
      this._godSoulCfgSkills = groupBy(
        steps.sort((a, b) => b.level - a.level),
        (step) => step.crestId,
      );
    }
    return this._godSoulCfgSkills.get(crestId) ?? [];
  }

  // ---- artefacts and their formation

  /** Whether the artefact of a skin has a trial ahead that the skin may enter, and whether it can take a level. */
  checkWeaponRp1(showId: number): [tier: boolean, level: boolean] {
    const row = PsychicArtifactCfg.instance.getCfgByPsyhic(showId);
    if (!row || !FuncOpenModel.instance.getFuncIsOpen(ARTEFACTS)) return [false, false];
    const star = this.getSkinInfoById(showId)?.[1] ?? 0;
    const [, tier, level] = this.getWeapon(row.showId) ?? [row.showId, 1, 0];
    const [itemId = 0, count = 0] = row.items;
    const trial = ScenePsychicArtifactCfg.instance.getCfg(showId, tier);
    // An artefact grows no further than its skin, and than its trials have been passed.
    const most = Math.min(star, tier - 1, row.levelLimit);
    return [!!trial && star >= trial.condition, level < most && getPropCountById(itemId) >= count];
  }

  /** Whether four of the skins that a formation asks for have grown enough for its next level. */
  checkFormation(formationId: number): boolean {
    const next = PsychicFormationCfg.instance.getCfg(formationId, (this.getZhenfa(formationId)?.[1] ?? 0) + 1);
    const grown = next?.occ.filter((showId) => (this.getSkinInfoById(showId)?.[1] ?? 0) >= next.needStar) ?? [];
    return grown.length === IN_FORMATION;
  }

  // ---- the spirit skill

  /** Has the player change into his companion with the next cast, where that may happen by itself. */
  autoUsePsychic(): boolean {
    const role = GameCenter.instance.getMyRole();
    if ((role?.property.get("psychicId") ?? 0) > 0) return false;
    const isWanted = RenameModel.instance.getSettingInfoByID(CASTS_ITSELF) > 0 || SceneUtil.currScene === TRIAL;
    if (!isWanted || !this.checkTaskFinish() || !role) return false;
    const { currentTonglingEnergy, maxTonglingEnergy, tonglingChangeSkillID } = PlayerModel.instance;
    if (!currentTonglingEnergy || currentTonglingEnergy < maxTonglingEnergy) return false;
    const skills = role.getComponent(SkillComponent);
    if (skills) skills.changeTonglingSkillID = tonglingChangeSkillID;
    return true;
  }

  // ---- red points

  override checkRP(): void {
    if (!this.hasData) return;
    this.checkRPTask();
    if (!this.checkTaskFinish()) return;
    this.checkRPRank();
    this.checkRPRefine();
    this.checkRPTalent();
    this.checkRPGodSoul();
    this.checkFzRp();
  }

  checkRPTask(): void {
    const isLit = this._taskInfo.some(([, , state]) => state === TaskState.claimable);
    RedPointCtrl.instance.setRPProperty("psychicTaskRP", isLit);
  }

  checkRPRank(): void {
    const star = this.rank?.[0] ?? -1;
    const row = this._cfgRank.getRankCfgBySt(star);
    if (!row) return;
    const [itemId = 0, count = 0] = row.items;
    const canRise = itemId > 0 && star < this._cfgRank.maxStar;
    RedPointCtrl.instance.setRPProperty(
      "psychicRankRP1",
      canRise && BagModel.instance.getItemCountById(itemId) >= count,
    );
  }

  /** One for each group of skins. */
  checkRPRefine(): void {
    for (const group of this._cfgSkin.getGroups()) {
      const isLit = this._cfgSkin
        .getSkinCfgByType(group)
        .some(
          ({ showId }) =>
            this.checkRefineRp(showId) || this.canActiveByShowID(showId) || this.checkWeaponRp1(showId).includes(true),
        );
      RedPointCtrl.instance.setRPProperty(this.getSkinGroupRpName(SKINS, group), isLit);
    }
  }

  checkRPTalent(): void {
    const isLit = DataCfg.rows("psychic_talent").some(
      ({ groupType, slotId }) => groupType === 1 && this.checkCanUpTalent(slotId) === Obstacle.none,
    );
    RedPointCtrl.instance.setRPProperty("psychicTalnetRP", isLit);
  }

  checkRPGodSoul(): void {
    const around = this._godSoulSlotsCfg.slice(1);
    const isLit = this.getPartnerFortuneList(1).some((crestId) =>
      around.some((slot) => this.checkRPGodSoulSlot(crestId, slot)),
    );
    RedPointCtrl.instance.setRPProperty("psychicGodSoulRP", isLit);
  }

  checkFzRp(): void {
    const formations = new Set(PsychicFormationCfg.instance.getAllCfg().map(({ id }) => id));
    RedPointCtrl.instance.setRPProperty(
      "psychicWeaopnRP",
      FuncOpenModel.instance.getFuncIsOpen(ARTEFACTS) && [...formations].some((id) => this.checkFormation(id)),
    );
  }
}
