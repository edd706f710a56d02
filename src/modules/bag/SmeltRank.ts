import { getPartById, getStageById, getStarById } from "../common/itemIds";
import { getItemQualityById } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import type { ItemRecord } from "../player/messages";

const STAGES_BY_REBIRTH = 10005;
const LAST_PLAIN_PART = 8;

/** The equipment that is offered for smelting. */
export class SmeltRank {
  /** The highest stage among what is offered. */
  equipMaxStage = 0;
  /** The highest stage that the player's rebirth allows. */
  maxStage = 16;
  /** The limit while the settings name none. */
  smeltStage = 0;
  private readonly _smeltColor = 6;
  private readonly _smeltStage: number = 16;
  private readonly _smeltStar = 2;
  private _stageTable: ReadonlyMap<string, number> | null = null;
  /** By stage, quality and star as one number. */
  private readonly _smeltRankItems = new Map<number, ItemRecord[]>();

  setSmeltRank(records: readonly ItemRecord[], kept: ReadonlySet<number>): void {
    this._smeltRankItems.clear();
    this.equipMaxStage = 0;
    for (const record of records) {
      const [id, , uid] = record;
      if (getPartById(id) > LAST_PLAIN_PART || kept.has(uid)) continue;
      const key = Math.floor(id / 1000) % 10_000;
      this._smeltRankItems.set(key, [...(this._smeltRankItems.get(key) ?? []), record]);
      this.equipMaxStage = Math.max(this.equipMaxStage, Math.floor(key / 100));
    }
    if (!this._smeltStage) this.smeltStage = Math.max(this.smeltStage, this.equipMaxStage);
  }

  /** What the settings allow to smelt, the plainest first. */
  getSmeltRank(): ItemRecord[] {
    const stage = this._smeltStage || this.smeltStage;
    return [...this._smeltRankItems]
      .sort(([a], [b]) => a - b)
      .flatMap(([, records]) => records)
      .filter(
        ([id]) =>
          getItemQualityById(id) <= this._smeltColor && getStageById(id) <= stage && getStarById(id) <= this._smeltStar,
      );
  }

  setMaxStage(rebirth: number): void {
    this._stageTable ??= readStages();
    const stage = this._stageTable.get(`${Math.floor(rebirth / 100)}#${rebirth % 100}`);
    if (stage !== undefined) this.maxStage = stage;
    if (!this._smeltStage) this.smeltStage = Math.max(this.equipMaxStage, this.maxStage);
  }
}

/** From texts like "[turn#step#stage]". */
function readStages(): Map<string, number> {
  const entries = (BlendCfg.instance.getStringParam(STAGES_BY_REBIRTH) ?? [])
    .map((text) => text.replace(/[[\]]/g, "").split("#").map(Number))
    .filter((parts) => parts.length === 3);
  return new Map(entries.map(([turn, step, stage = 0]) => [`${turn}#${step}`, stage]));
}
