import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { BagModel } from "../bag/BagModel";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { FiveElementsRankLevelCfg, FiveElementsSkinCfg, type TargetRow } from "../config/fiveElementsTables";
import type { TimesOfDay } from "../dailyTask/DailyTaskModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { bestPieces, ELEMENT_BAG, nextStep } from "./arrays";
import * as messages from "./messages";
import type { ArraySlot } from "./realm";

const [ENTRIES, TOKEN_CELLS, WEAK_EFFECTS, FRENZY_EFFECTS, TOKEN_AREAS] = [280005, 280006, 280007, 280008, 280011];
const STATES: Readonly<Record<number, readonly [name: string, effects: number]>> = {
  [messages.WEAK]: ["[虚弱]", WEAK_EFFECTS],
  [messages.FRENZIED]: ["[狂暴]", FRENZY_EFFECTS],
};

const numbersOf = (id: number): readonly number[] => BlendCfg.instance.getIntParam(id) ?? [];
const countOf = (counters: readonly messages.Counter[], kind: number): number =>
  counters.find(([known]) => known === kind)?.[1] ?? 0;
const light = (name: Parameters<RedPointCtrl["setRPProperty"]>[0], isOn: boolean): void =>
  RedPointCtrl.instance.setRPProperty(name, isOn);

export type GuildRanking = readonly [
  ranking: readonly [rankType: number, rows: readonly messages.GuildPlace[]],
  own: number,
];

/** The realm of the five elements, and all that is grown with what it brings, as the server has told it last. */
export class FivewalkModel {
  static get instance(): FivewalkModel {
    return ModulesUtil.getInstance(FivewalkModel);
  }

  // ---- the realm

  data: messages.RealmInfo | null = null;

  initData(info: messages.RealmInfo | readonly []): void {
    this.data = info.length === 4 ? info : null;
    light("fivewalkRp", this.left > 0);
    GlobalData.dispatcher.event("FIVEWALK_INIT");
  }

  /** The element that rules today. */
  get realm(): number {
    return this.data?.[0] ?? 1;
  }

  get left(): number {
    return this.data?.[3] ?? 0;
  }

  getTimeInfo(): TimesOfDay {
    return [this.left, numbersOf(ENTRIES)[0] ?? 0];
  }

  totalBool(): boolean {
    return this.data?.[2] ?? false;
  }

  // ---- zones and guilds

  myCross = 0;
  crossArry: readonly messages.Zone[] = [];

  initRank([own, rows]: Replied<typeof messages.zones>): void {
    this.myCross = own;
    this.crossArry = rows;
  }

  /** Where the player's zone stands; -1 as long as it has no place. */
  get crossRank(): number {
    return this.crossArry.find((zone) => zone[9] === this.myCross)?.[4] ?? -1;
  }

  rankData: GuildRanking | null = null;

  updateFamilyRank(ranking: GuildRanking): void {
    this.rankData = ranking;
    GlobalData.dispatcher.event("FIVEWALK_FAMILY_RANK");
  }

  /** None while the last ranking was another one. */
  getRankbyType(rankType: number): readonly messages.GuildPlace[] {
    const [type, rows] = this.rankData?.[0] ?? [0, []];
    return type === rankType ? rows : [];
  }

  // ---- targets

  targetData: messages.Targets | null = null;

  initTarget(targets: messages.Targets): void {
    this.targetData = targets;
    light("fivewalkTargetRp", this.checkRp());
    GlobalData.dispatcher.event("FIVEWALK_TARGET_UPDATE");
  }

  /** How far the player has come with a target. */
  progressOf({ nodes: [type, kind = 0] }: TargetRow): number {
    if (!this.targetData) return 0;
    const [runs, best, bosses, tokens] = this.targetData;
    if (type === 1) return kind === 1 ? runs : kind === 2 ? best : 0;
    return countOf(type === 2 ? bosses : tokens, kind);
  }

  isClaimed({ id }: TargetRow): boolean {
    return this.targetData?.[4].includes(id) ?? false;
  }

  checkRp(): boolean {
    return DataCfg.rows("five_elements_target").some(
      (row) => (row.nodes[2] ?? 0) <= this.progressOf(row) && !this.isClaimed(row),
    );
  }

  // ---- a run

  gatherData: readonly messages.Token[] = [];
  /** By the node of their area. */
  gatherTable: ReadonlyMap<number, readonly messages.Token[]> = new Map();
  copyData: messages.CopyInfo = [0, 0, 0, 0];
  pos: readonly messages.Position[] = [];
  buffType = 0;
  gathrtName = "";
  npcId = 0;
  buffId: readonly number[] = [];
  /** Until then the boss's death leads further up than to the next floor. */
  jumpTime = 0;

  initGather([tokens, copy]: Replied<typeof messages.tokens>): void {
    this.gatherData = tokens;
    const [cells, areas] = [numbersOf(TOKEN_CELLS), numbersOf(TOKEN_AREAS)];
    const table = new Map<number, messages.Token[]>();
    for (const token of tokens) {
      const [, , [x, y]] = token;
      const area = areas.find((_, i) => cells[2 * i] === x && cells[2 * i + 1] === y);
      if (area !== undefined) table.set(area, [...(table.get(area) ?? []), token]);
    }
    this.gatherTable = table;
    if (copy) this.copyData = copy;
    GlobalData.dispatcher.event("FIVEWALK_GATHER_INIT");
  }

  updatePos([rows]: Replied<typeof messages.positions>): void {
    this.pos = rows;
    GlobalData.dispatcher.event("FIVEWALK_UPDATE_POS");
  }

  updateBuff([type, , name, npcId]: Replied<typeof messages.resonance>): void {
    this.buffType = type;
    this.gathrtName = name;
    this.npcId = npcId;
    this.buffId = numbersOf(STATES[type]?.[1] ?? 0);
    GlobalData.dispatcher.event("FIVEWALK_UPDATE_BUFF", type);
  }

  /** In which state the boss is, and what that means. */
  getBuff(): string {
    const effects = this.buffId.map((id) => DataCfg.getCfgById("effect", id)?.desc ?? "");
    return (STATES[this.buffType]?.[0] ?? "") + effects.join(",");
  }

  // ---- seals

  info: messages.Seals | null = null;
  lvs: ReadonlyMap<number, number> = new Map();

  initInfo(info: messages.Seals | null): void {
    light("fivewalkSealRp", false);
    this.info = info;
    if (info) {
      this.lvs = new Map(info[2]);
      this.checkSeal();
    }
    GlobalData.dispatcher.event("FIVEWALK_INFO");
  }

  levelOf(seal: number): number {
    return this.lvs.get(seal) ?? 1;
  }

  private checkSeal(): void {
    const [seal = 0] = this.info ?? [];
    const level = this.levelOf(seal);
    const table = FiveElementsRankLevelCfg.instance;
    const [itemId, count] = table.getCfg(seal, level)?.cost[0] ?? [0, 0];
    const canRise = itemId > 0 && getPropCountById(itemId) >= count && table.getCfg(seal, level + 1) !== null;
    light("fivewalkSealRp", canRise);
  }

  // ---- arrays

  posInfo: ReadonlyMap<number, messages.ArrayRecord> = new Map();
  fight = 0;
  weapRp: ReadonlyMap<number, readonly number[]> = new Map();
  powerRp: ReadonlyMap<number, readonly number[]> = new Map();

  initPosInfo([records, power]: Replied<typeof messages.arrays>): void {
    this.posInfo = new Map(records);
    this.fight = power;
    this.checkArrays();
    GlobalData.dispatcher.event("FIVEWALK_POS_INFO");
  }

  slotsOf(element: number): readonly ArraySlot[] {
    return this.posInfo.get(element)?.[0] ?? [];
  }

  /** The better pieces that the bag holds for an array. */
  betterPieces(element: number): ReturnType<typeof bestPieces> {
    return bestPieces(element, this.slotsOf(element), BagModel.instance.getItemsByBagId(ELEMENT_BAG) ?? []);
  }

  private checkArrays(): void {
    const weapRp = new Map<number, readonly number[]>();
    const powerRp = new Map<number, readonly number[]>();
    for (const element of this.posInfo.keys()) {
      const better = this.betterPieces(element).map(([place]) => place);
      if (better.length > 0) weapRp.set(element, better);
      const step = nextStep(element, this.slotsOf(element));
      if (step && getPropCountById(step.cost[0]) >= step.cost[1]) powerRp.set(element, step.places);
    }
    this.weapRp = weapRp;
    this.powerRp = powerRp;
    light("fivewalkGroupRp", weapRp.size + powerRp.size > 0);
  }

  // ---- spirit beasts

  skinInfo: messages.Skins | null = null;
  skinRp: ReadonlySet<number> = new Set();

  initSkinInfo(info: messages.Skins): void {
    this.skinInfo = info;
    this.checkSkins();
    GlobalData.dispatcher.event("FIVEWALK_SKIN_INFO");
  }

  get skinLv(): messages.Skins[0] {
    return this.skinInfo?.[0] ?? [];
  }

  get shownSkin(): number {
    return this.skinInfo?.[2] ?? 0;
  }

  /** 0 while it sleeps. */
  getSkinLv(skinId: number): number {
    return this.skinLv.find(([id]) => id === skinId)?.[1] ?? 0;
  }

  private checkSkins(): void {
    const table = FiveElementsSkinCfg.instance;
    const ready = table.getShows().filter(({ skinId, group, sort, items: [cost] }) => {
      const isPayable = cost !== undefined && getPropCountById(cost[0]) >= cost[1];
      return isPayable && this.getSkinLv(skinId) < table.getCfg(group, sort).length - 1;
    });
    this.skinRp = new Set(ready.map(({ skinId }) => skinId));
    light("fivewalkSkinRp", ready.length > 0);
  }

  /** The bag has changed: what can be paid now may have changed with it. */
  recheck(): void {
    if (this.info) this.checkSeal();
    if (this.posInfo.size > 0) this.checkArrays();
    if (this.skinInfo) this.checkSkins();
  }
}
