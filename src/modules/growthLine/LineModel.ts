import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import type { AttrPair } from "../../utils/attr/attributes";
import { getPropCountById } from "../common/costs";
import { getSkillPureIdById } from "../common/itemIds";
import { worthOf } from "../common/worth";
import type { LineCfg } from "../config/LineCfg";
import { showNewAppearance } from "../growthDialogs/showcases";
import type { TipModel } from "../item/tipModels";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { Cost } from "../widgets/CostSlot";
import { appearanceOf, type GrowthLine } from "./lines";
import type { LookRow, Looks } from "./looks";
import type { LineRecord, LookRecord, SkillRecord, SoulRecord } from "./messages";

export const QUALITIES: readonly number[] = [3, 4, 5];
export const SOULS = [0, 1, 2, 3] as const;

const costOf = (row: { readonly cost: readonly number[] } | null): Cost => [row?.cost[0] ?? 0, row?.cost[1] ?? 0];
const canPay = ([itemId, needed]: Cost): boolean => getPropCountById(itemId) >= needed;

/** What the server last told of a growth line, and what of it can be raised now. */
export abstract class LineModel implements Looks {
  readonly otherValue = { 升级等级: 0, 升级战力: 0, 幻化id: 0, 幻化战力: 0, 附魂战力: 0 };
  readonly attr: Record<"幻化总属性" | "附魂总属性", readonly AttrPair[]> = { 幻化总属性: [], 附魂总属性: [] };
  /** By skill class, in the order of the table. */
  skillList: ReadonlyMap<number, SkillRecord> = new Map();
  /** The looks that the player has activated, by their ids. */
  huanhuaList: ReadonlyMap<number, LookRecord> = new Map();
  /** The look that the player has last asked to raise, and the soul. */
  _huanhuaActId = 0;
  refineType = 0;
  hasInfo = false;
  private souls: ReadonlyMap<number, SoulRecord> = new Map();

  constructor(readonly line: GrowthLine) {}

  get cfg(): LineCfg {
    return this.line.cfg.instance;
  }

  saveData(record: LineRecord): void {
    const [level, skills, levelPower, shown, looks, lookPower, lookAttrs, souls, soulPower, soulAttrs] = record;
    const values = { 升级等级: level, 升级战力: levelPower, 幻化id: shown, 幻化战力: lookPower, 附魂战力: soulPower };
    Object.assign(this.otherValue, values);
    Object.assign(this.attr, { 幻化总属性: lookAttrs, 附魂总属性: soulAttrs });
    this.skillList = new Map(skills.map((skill) => [getSkillPureIdById(skill[0]), skill]));
    this.huanhuaList = new Map(looks.map((look) => [look[0], look]));
    this.souls = new Map(souls.map((soul) => [soul[0], soul]));
    this.hasInfo = true;
    this.checkRedPoints();
    GlobalData.dispatcher.event(this.line.events.changed);
  }

  setHuanhuaId(showId: number): void {
    this.otherValue.幻化id = showId;
  }

  get lookGroups(): number[][] {
    return QUALITIES.map((quality) => this.cfg.getSkinCfgByType(quality).map(({ id }) => id));
  }

  get lookPower(): number {
    return this.otherValue.幻化战力;
  }

  lookRow(showId: number, star: number): LookRow | null {
    return this.cfg.getHuanhuaCfgByIdAndLev(showId, star);
  }

  /** The star of a look; 0 until it is activated. */
  starOf(showId: number): number {
    return this.huanhuaList.get(showId)?.[1] ?? 0;
  }

  getFuhunListByType(kind: number): SoulRecord | null {
    return this.souls.get(kind) ?? null;
  }

  soulLevel(kind: number): number {
    return this.getFuhunListByType(kind)?.[1] ?? 0;
  }

  /** How a look appears on the player. */
  appearanceOf(showId: number): number {
    return appearanceOf(this.line, showId, PlayerModel.instance.occ);
  }

  /** The look that the line shows: the worn one, else that of its first day. */
  get shownLook(): number {
    return (
      [...this.huanhuaList.keys()].find((showId) => this.isShown(showId)) ??
      this.line.plainLook(PlayerModel.instance.occ)
    );
  }

  /** What a window shows of a look: weapons and the like have a picture without the hand that holds them. */
  stillOf(showId: number): number {
    return this.cfg.stillOf(showId) || this.appearanceOf(showId);
  }

  /** How a look can be got, part by part. */
  wayTo(showId: number): string[] {
    return this.cfg.getHuanhuaCfgByIdAndLev(showId, 0)?.wayText.split("#") ?? [];
  }

  isShown(showId: number): boolean {
    return this.otherValue.幻化id === this.appearanceOf(showId);
  }

  /** The tab of the look that an item activates or raises; -1 when no look needs the item. */
  panDuanpingzhi(itemId: number): number {
    return QUALITIES.indexOf(this.cfg.getpingZhiBayShowId(itemId) ?? 0);
  }

  /** Celebrates a look that has just been activated. */
  popActivateAlert(): void {
    const showId = this._huanhuaActId;
    if (this.starOf(showId) === 1) showNewAppearance(this.stillOf(showId), this.line.looks.funcId);
  }

  /** What the tip of an item tells of the look that it raises. */
  tipOf(showId: number): TipModel {
    const star = this.starOf(showId);
    const { attrs = [] } = this.cfg.getHuanhuaCfgByIdAndLev(showId, star + 1) ?? {};
    return {
      attrs,
      showId: this.stillOf(showId),
      power: worthOf(attrs),
      shenjia: 0,
      type: this.line.looks.funcId,
      isActive: star > 0,
      starLv: star,
      itemId: 0,
    };
  }

  // ---- what can be raised now

  get levelCost(): Cost {
    return costOf(this.cfg.getShengjiCfgByLv(this.otherValue.升级等级));
  }

  /** What the next star costs, or the activation. */
  lookCost(showId: number): Cost {
    return costOf(this.cfg.getHuanhuaCfgByIdAndLev(showId, this.starOf(showId)));
  }

  soulCost(kind: number): Cost {
    return costOf(this.cfg.getFuhunCfgByTypeAndLev(kind, this.soulLevel(kind)));
  }

  isLevelReady(): boolean {
    return !!this.cfg.getShengjiCfgByLv(this.otherValue.升级等级 + 1) && canPay(this.levelCost);
  }

  isLookReady(showId: number): boolean {
    return !!this.cfg.getHuanhuaCfgByIdAndLev(showId, this.starOf(showId) + 1) && canPay(this.lookCost(showId));
  }

  isSoulReady(kind: number): boolean {
    const hasNext = !!this.cfg.getFuhunCfgByTypeAndLev(kind, this.soulLevel(kind) + 1);
    return hasNext && !this.isSoulCapped(kind) && canPay(this.soulCost(kind));
  }

  /** Whether a soul has to wait for the player's level. */
  isSoulCapped(kind: number): boolean {
    const needed = this.cfg.getFuhunCfgByTypeAndLev(kind, this.soulLevel(kind))?.needLevel ?? 0;
    return needed > PlayerModel.instance.level;
  }

  checkRedPoints(): void {
    if (!this.hasInfo) return;
    const { levels, looks, souls } = this.line;
    const light = (names: readonly RedPoint[], isOn: boolean): void => {
      for (const name of names) RedPointCtrl.instance.setRPProperty(name, isOn);
    };
    light(levels.redPoints, this.isLevelReady());
    for (const [tab, quality] of QUALITIES.entries()) {
      const isReady = this.cfg.getSkinCfgByType(quality).some(({ id }) => this.isLookReady(id));
      light(looks.redPoints.slice(tab, tab + 1), isReady);
    }
    light(
      souls.redPoints,
      SOULS.some((kind) => this.isSoulReady(kind)),
    );
  }
}
