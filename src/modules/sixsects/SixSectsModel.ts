import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { getPropCountById } from "../common/costs";
import { getSixItemPartById, getSixItemTypeById } from "../common/itemIds";
import { compareGear } from "../common/items";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { ComposeCfg, type ComposeRow } from "../config/ComposeCfg";
import { SIX, SixKarmaCfg } from "../config/SixKarmaCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { KindLevel, Sect, SectPosition } from "./messages";
import { fitsSlot, SECT_BAG, skillTop, slotsOf } from "./sectRules";

const FOR_BEGINNERS = 5;

const levelOf = (levels: readonly KindLevel[] | undefined, kind: number): number =>
  levels?.find(([id]) => id === kind)?.[1] ?? 0;

/** The six sects as the server told them last, and what of their gear can advance. */
export class SixSectsModel {
  static get instance(): SixSectsModel {
    return ModulesUtil.getInstance(SixSectsModel);
  }

  /** The numbers of the sects in their order; those of the positions of each sect are the same. */
  readonly equipPos: readonly number[] = SIX;
  xiuLianData: readonly [rank: number] | null = null;
  task_tuple: readonly [stage: number, progress: readonly KindLevel[]] | null = null;
  dan_yao_tuple: readonly [elixirs: readonly KindLevel[]] | null = null;
  /** What can advance now, with the pieces for all material slots; what helps most comes first. */
  equipCompose: ReadonlyMap<number, readonly (readonly number[])[]> = new Map();
  private sects: readonly Sect[] = [];
  private claimed: readonly number[] | null = null;
  private currentKarma = 0;
  private targetKarma = 0;

  // ---- what the server tells

  setSects(sects: readonly Sect[]): void {
    this.sects = sects;
  }

  setPosition(type: number, changed: SectPosition, power: number): void {
    this.sects = this.sects.map((sect) => {
      if (sect[0] !== type) return sect;
      const positions = sect[1].map((old) => (old[0] === changed[0] ? changed : old));
      return [type, positions, sect[2], sect[3], power];
    });
  }

  setRewards(ids: readonly number[]): void {
    this.claimed = ids;
  }

  // ---- sects

  getEquipSuitByType(type: number): Sect | null {
    return this.sects.find(([id]) => id === type) ?? null;
  }

  getPositions(type: number): readonly SectPosition[] {
    return this.getEquipSuitByType(type)?.[1] ?? [];
  }

  getEquipByTypeAndPos(type: number, position: number): SectPosition | null {
    return this.getPositions(type).find(([id]) => id === position) ?? null;
  }

  /** How many pieces the sect wears. */
  getEquipCountByType(type: number): number {
    return this.getPositions(type).filter(([, , itemId]) => itemId > 0).length;
  }

  isUnlockKarma(type: number): boolean {
    return !!this.getEquipSuitByType(type)?.[2];
  }

  /** The player could open his first sect now. */
  getAlllock(): boolean {
    const [item = 0] = BlendCfg.instance.getIntParam(SixKarmaCfg.instance.paoDaoItemBlendID) ?? [];
    return !SIX.some((type) => this.isUnlockKarma(type)) && item > 0 && getPropCountById(item) > 0;
  }

  /** Whether the player could open his first sect now, and this is the one for beginners. */
  isFirstChoice(type: number): boolean {
    return type === FOR_BEGINNERS && this.getAlllock();
  }

  getSkillLevelBySkillType(type: number, kind: number): number {
    return this.getEquipSuitByType(type)?.[3][kind - 1] ?? 0;
  }

  getSkillCurMaxLevelBySkillType(type: number, kind: number): number {
    return skillTop(kind, this.getPositions(type));
  }

  // ---- what stands around them

  getRefineLv(type: number): number {
    return levelOf(this.dan_yao_tuple?.[0], type);
  }

  getTaskProgress(kind: number): number {
    return levelOf(this.task_tuple?.[1], kind);
  }

  isLevelRewardGetted(id: number): boolean {
    return this.claimed?.includes(id) ?? false;
  }

  /** Before the server has told of the rewards none can be claimed. */
  get hasRewards(): boolean {
    return this.claimed !== null;
  }

  /** The sect that is to turn into another one. */
  get changeCurKarma(): number {
    return this.currentKarma;
  }

  set changeCurKarma(type: number) {
    this.currentKarma = type;
    GlobalData.dispatcher.event("SIX_DAO_CHANGE_KARMA_SUCCESS");
  }

  get changeTargetKarma(): number {
    return this.targetKarma;
  }

  set changeTargetKarma(type: number) {
    this.targetKarma = type;
    GlobalData.dispatcher.event("SIX_DAO_CHANGE_KARMA_SUCCESS");
  }

  setChangeKarmas(from: number, to: number): void {
    this.currentKarma = from;
    this.changeTargetKarma = to;
  }

  // ---- advancement

  checkJinjieRp(): void {
    const units = this.units;
    const ready = [...new Set(units)].flatMap((mainId) => {
      const row = ComposeCfg.instance.getSixData()[mainId];
      const chosen = row && selectionFor(row, units);
      return chosen ? [[mainId, [chosen]] as const] : [];
    });
    const isOpen = (itemId: number): number => Number(this.isUnlockKarma(getSixItemTypeById(itemId)));
    this.equipCompose = new Map(ready.sort(([a], [b]) => isOpen(b) - isOpen(a) || compareGear(b, a)));
    RedPointCtrl.instance.setRPProperty("SixSectsJinJieRP", ready.length > 0);
  }

  /** Each piece in the bag, those first that no sect waits for. */
  private get units(): number[] {
    const records = BagModel.instance.getItemsByBagId(SECT_BAG) ?? [];
    return records
      .flatMap(([id, count]) => Array.from({ length: count }, () => id))
      .sort((a, b) => Number(this.isBetter(a)) - Number(this.isBetter(b)));
  }

  /** Whether a sect would rather wear a piece than what it has. */
  isBetter(itemId: number): boolean {
    const worn = this.getEquipByTypeAndPos(getSixItemTypeById(itemId), getSixItemPartById(itemId));
    return !!worn && compareGear(itemId, worn[2]) > 0;
  }
}

/** A piece for every material slot, if there are enough and the rest can be paid. */
function selectionFor(row: ComposeRow, units: readonly number[]): number[] | null {
  const left = [...units];
  const [, cost] = row.extras;
  if (cost && getPropCountById(cost[0]) < cost[1]) return null;
  const chosen = slotsOf(row).flatMap((slotId) => {
    const at = left.findIndex((itemId) => fitsSlot(slotId, itemId));
    return at < 0 ? [] : left.splice(at, 1);
  });
  return chosen.length === slotsOf(row).length ? chosen : null;
}
