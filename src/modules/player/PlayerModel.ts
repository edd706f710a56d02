import type { GameSignal } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import type { AttrPair } from "../../utils/attr/attributes";
import { Dictionary } from "../../utils/Dictionary";
import { TraceUtils } from "../../utils/TraceUtils";
import { ModulesUtil } from "../common/ModulesUtil";
import { bigNumToString } from "../common/numbers";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { SkillActiveCfg } from "../config/SkillActiveCfg";
import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import type { BaseTuple } from "../login/messages";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import { bagOfPlayer } from "./bag";
import {
  amountOfFeature,
  BOUND_INGOT,
  LADDER_HONOUR,
  PLACE_IN_TUPLE,
  SCORE_KEY,
  WEALTH_NAMES,
  type WealthName,
  wealthOf,
} from "./currencies";
import { dayNumber } from "./dayNumber";
import type { ItemRecord, WornPart } from "./messages";

type Writable<T> = { -readonly [K in keyof T]: T[K] };
type Skill = readonly [skillClass: number, level: number];

const FEMALE = 2;
const TRANSFORMATION = 1;
const DAY_STARTS_AT = 5;
const NPC = 3;
const REWARDS_WINDOW = 20;

/** The player's own role, as the server last told it. */
export class PlayerModel {
  static get instance(): PlayerModel {
    return ModulesUtil.getInstance(PlayerModel);
  }

  /** 0 until the login. */
  actorId = 0;
  fight = 0;
  /** The fight value before its latest rise. */
  beforefight = 0;
  readonly equipsDic = new Dictionary<number, ItemRecord>();
  tonglingChangeSkillID = 0;
  currentTonglingEnergy = 0;
  maxTonglingEnergy = 0;
  tonglingEndtime = 0;
  /** 0 none, 1 monster or boss, 2 player, 3 NPC or what can be gathered. */
  selectTargetType: number | null = 1;
  /** -1 for any unit of the kind. */
  selectTargetId = -1;
  private huntedKind = 1;
  assistTargetId = -1;
  assistTargetPos: { readonly x: number; readonly y: number } | null = null;
  moveArea = 0;
  hp = 1;
  maxHp = 1;
  playerDeadTime = 0;
  battlePetID = 0;
  MarriageAutoFight = false;
  IconInspireLilian = false;
  IngotInspireLilian = false;
  /** 0 until the server has told it. */
  openDay = 0;
  addDay = 0;
  loginAddup: readonly [days: number, unused: number, rewarded: number] = [0, 0, 0];
  loginRewardOneTimeData = false;
  speedTime = 0;
  private base: Writable<BaseTuple> | null = null;
  private _bornLev = 0;
  private _pkMode = 0;
  private _skills: readonly Skill[] = [];
  private _attrs: readonly AttrPair[] | null = null;
  private readonly scores = new Map<number, number>();
  private readonly coolDowns = new Map<number, number>();
  private publicCoolDown = 0;
  private readonly partnerRevives = new Map<number, number>();

  // ---- who the player is

  get playerBaseAttr(): BaseTuple | null {
    return this.base as BaseTuple | null;
  }

  /** The very list that the server sent: later pushes are written into it. */
  set playerBaseAttr(value: BaseTuple | null) {
    if (!value) return;
    this.base = value as Writable<BaseTuple>;
    GlobalData.dispatcher.event("PLAYER_BASE_ATTR_UPDATE");
  }

  get roleName(): string {
    return this.base?.[0] ?? "";
  }

  set roleName(value: string) {
    if (!this.base) return;
    this.base[0] = value;
    GlobalData.dispatcher.event("PLAYER_UPDATE_NAME");
  }

  get occ(): number {
    return this.base?.[1] ?? 1;
  }

  isFemale(): boolean {
    return this.occ === FEMALE;
  }

  get level(): number {
    return this.base?.[4] ?? 0;
  }

  get exp(): number {
    return this.base?.[5] ?? 0;
  }

  get ingot(): number {
    return this.base?.[6] ?? 0;
  }

  get copper(): number {
    return this.base?.[8] ?? 0;
  }

  get xingmang(): number {
    return this.base?.[17] ?? 0;
  }

  get serverPgId(): number {
    return this.base?.[11] ?? 1;
  }

  get selfPgId(): number {
    return this.base?.[12] ?? 1;
  }

  get createTime(): number {
    return this.base?.[13] ?? 0;
  }

  get serverName(): string {
    return this.base?.[16] ?? "";
  }

  get crossId(): number {
    return this.base?.[18] ?? 0;
  }

  /** The opening game: 0 the story, 1 the bronze gate, 2 the zombies. */
  get gameType(): number {
    return this.base?.[19] ?? 0;
  }

  get fightString(): string {
    return bigNumToString(this.fight);
  }

  /** The rebirth level: stage × 100 + step. */
  get bornLev(): number {
    return this._bornLev;
  }

  set bornLev(value: number) {
    this._bornLev = value;
    GlobalData.dispatcher.event("PLAYER_BORN_LEV");
  }

  get eraLevel(): number {
    return Math.floor(this._bornLev / 100);
  }

  get pkMode(): number {
    return this._pkMode;
  }

  set pkMode(value: number) {
    this._pkMode = value;
    GlobalData.dispatcher.event("PLAYER_UPDATE_PK_MODE");
  }

  get playerTotolAttrs(): readonly AttrPair[] | null {
    return this._attrs;
  }

  set playerTotolAttrs(value: readonly AttrPair[] | null) {
    this._attrs = value;
    GlobalData.dispatcher.event("PLAYER_TOTAL_ATTR_UPDATE");
  }

  // ---- what the server pushes

  updateLevel(level: number): void {
    if (this.base?.[4] !== level) this.change("PLAYER_UPDATE_LEVEL", { 4: level });
  }

  updateExp(exp: number): void {
    this.change("PLAYER_UPDATE_EXP", { 5: exp });
  }

  UpdateMoney([ingot, boundIngot, copper]: readonly [number, number, number, number]): void {
    this.change("PLAYER_UPDATE_MONEY", { 6: ingot, 7: boundIngot, 8: copper });
  }

  updateZQ(amount: number): void {
    this.change("PLAYER_UPDATE_ZQ", { 9: amount });
  }

  UpdateXingmang(amount: number): void {
    this.change("PLAYER_UPDATE_XINGMANG", { 17: amount });
  }

  /** Writes into the base tuple. Before it has come there is nothing to change: it brings the same values itself. */
  private change(event: GameSignal, values: { readonly [place: number]: number }): void {
    if (!this.base) {
      TraceUtils.log("before the login, dropped:", event);
      return;
    }
    Object.assign(this.base, values);
    GlobalData.dispatcher.event(event);
  }

  get tiantiHonor(): number {
    return this.base?.[10] ?? 0;
  }

  /** Its gain is announced here, while the window of the fights that bring it is open. */
  set tiantiHonor(value: number) {
    if (!this.base) return;
    const gained = value - this.base[10];
    this.base[10] = value;
    GlobalData.dispatcher.event("PLAYER_UPDATE_HONOR");
    if (gained > 0 && WindowManager.instance.isOpened(REWARDS_WINDOW)) {
      DropNoticeManager.instance.addItems([[LADDER_HONOUR, gained, 0, null]]);
    }
  }

  UpdateFight(fight: number): void {
    if (fight > this.fight && this.fight > 0) this.beforefight = this.fight;
    this.fight = fight;
    GlobalData.dispatcher.event("PLAYER_UPDATE_FIGHT");
  }

  UpdateSpeedTime(time: number): void {
    this.speedTime = time;
  }

  onUpdateItemScore(score: readonly [key: number, value: number, source: number]): void {
    this.scores.set(score[0], score[1]);
    GlobalData.dispatcher.event("UPDATE_ITEM_SCORE", [score]);
  }

  // ---- equipment

  setEquips(parts: readonly WornPart[]): void {
    this.equipsDic.clear();
    for (const [part, record] of parts) if (record) this.equipsDic.set(part, record);
    GlobalData.dispatcher.event("PLAYER_EQUIPS_INITED");
  }

  /** Stores all changes first: listeners read them back. */
  wearEquips(parts: readonly WornPart[]): void {
    for (const [part, record] of parts) {
      if (record) this.equipsDic.set(part, record);
      else this.equipsDic.remove(part);
    }
    for (const changed of parts) GlobalData.dispatcher.event("PLAYER_WEAR_EQUIP", changed);
    GlobalData.dispatcher.event("PLAYER_WEAR_EQUIPS");
  }

  getEquipByPart(part: number): ItemRecord | null {
    return this.equipsDic.get(part);
  }

  getExteriorCfg(id: number): ReturnType<ExteriorCfg["getCfgById"]> {
    return ExteriorCfg.instance.getCfgById(id);
  }

  // ---- skills

  get skills(): readonly Skill[] {
    return this._skills;
  }

  /** Keeps the skills that the table knows; the spirit companion's transformation is kept apart. */
  set skills(value: readonly Skill[]) {
    const kept: Skill[] = [];
    for (const skill of [...value].reverse()) {
      const row = SkillCfg.instance.getCfgClsById(SkillCfg.instance.getSkillIDByLv(...skill));
      if (!row) continue;
      if (row.skillCondition[0] === TRANSFORMATION) this.tonglingChangeSkillID = skill[0];
      else kept.push(skill);
    }
    this._skills = kept;
  }

  /** A skill is new or has risen. */
  updateSkill(skillClass: number, level: number): void {
    const others = this._skills.filter(([known]) => known !== skillClass);
    this.skills = [...others.reverse(), [skillClass, level]];
  }

  /** Takes a skill class or a full id. */
  hasSkill(skillId: number): boolean {
    return this._skills.some(([skillClass]) => skillClass === classOf(skillId));
  }

  setSkillCD(skillId: number, coolDown: number): void {
    this.coolDowns.set(classOf(skillId), GlobalData.serverTime + coolDown);
  }

  setPublicCD(coolDown: number, start: number): void {
    this.publicCoolDown = (start || GlobalData.serverTime) + coolDown;
  }

  /** Milliseconds until the skill is ready; 0 or less when it is. */
  getSkillCD(skillId: number): number {
    return (this.coolDowns.get(classOf(skillId)) ?? 0) - GlobalData.serverTime;
  }

  getPublicCD(): number {
    return this.publicCoolDown - GlobalData.serverTime;
  }

  /** Whether the bag holds what one of a function's skills costs, learnt or not. */
  getSkillCanActiveByFuncID(funcID: number, subKey: number): boolean {
    return SkillActiveCfg.instance.getSkillListCfgByFuncId(funcID, subKey).some(({ cost: [itemId = 0, count = 0] }) => {
      return (bagOfPlayer()?.getItemCountById(itemId) ?? 0) >= count;
    });
  }

  setTonglingEndtime(time: number): void {
    this.tonglingEndtime = time;
    GlobalData.dispatcher.event("PLAYER_TONGLING_EndTime_UPDATE");
  }

  setTonglingEnergy(current: number, max: number): void {
    this.currentTonglingEnergy = current;
    this.maxTonglingEnergy = max;
    GlobalData.dispatcher.event("PLAYER_TONGLING_ENERGY_UPDATE");
  }

  // ---- targets

  selectTarget(type: number | null, id = -1): void {
    const isNew = type !== this.selectTargetType || id !== this.selectTargetId || type === NPC;
    this.selectTargetType = type;
    this.selectTargetId = id;
    if (isNew) GlobalData.dispatcher.event("PLAYER_TARGET_CHANGE");
  }

  /** The role goes for what it finds by itself; a kind that is named stays that of the scene. */
  hunt(kind = this.huntedKind): void {
    this.huntedKind = kind;
    this.selectTarget(kind, -1);
  }

  selectAssist(id: number, pos: { readonly x: number; readonly y: number } | null = null): void {
    this.assistTargetId = id;
    this.assistTargetPos = pos;
  }

  setPartnerReliveTimeByRole(role: number, time: number): void {
    this.partnerRevives.set(role, time);
  }

  getPartnerReliveTimeByRole(role: number): number {
    return this.partnerRevives.get(role) ?? -1;
  }

  // ---- what the player owns

  /** The amount of a currency; bound ingots count the free ones too unless `addGold` is false. */
  getCurrencyById(id: number, addGold = true): number {
    const place = PLACE_IN_TUPLE[id];
    const amount = place === undefined ? amountOfFeature(id) : this.base?.[place];
    const free = id === BOUND_INGOT && addGold ? this.ingot : 0;
    return (amount ?? this.scores.get(SCORE_KEY[id] ?? id) ?? 0) + free;
  }

  wealth_get(): readonly { readonly name: WealthName; readonly value: number }[] {
    return WEALTH_NAMES.map((name) => ({ name, value: wealthOf(name) }));
  }

  getShenjia(): number {
    return this.wealth_get().reduce((sum, { value }) => sum + value, 0);
  }

  /** Days since the role was made, from 1. */
  getDayNum(): number {
    return dayNumber(this.createTime, GlobalData.serverTime);
  }

  /** The same with days that begin at five in the morning. */
  getDayNum1(): number {
    return dayNumber(this.createTime, GlobalData.serverTime, DAY_STARTS_AT);
  }
}

const classOf = (skillId: number): number => (skillId >= 1_000_000 ? Math.floor(skillId / 10_000) : skillId);
