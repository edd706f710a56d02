/*
 * Answers lookups in four tables: pomo_fight, pomo_skin, pomo_task and pomo_pay. The share of a
 * skin on duty comes from getFightRatio, which first checks the list of special skins and then
 * reads the ratio of the matching row. Numeric lookups fall back to 0 and row lookups to null when
 * nothing matches.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/**
 * The quality under which pomo_fight keeps the row whose nodes list the special skins.
 */
const SPECIAL = 0;

/** What adds to the attack inside the wave challenge. */
export class ActivityBossCityCfg {
  static get instance(): ActivityBossCityCfg {
    return accessor(ActivityBossCityCfg);
  }

  // ---- skins on duty

  getBuffFightQualityList(): readonly number[] {
    // Contains 0 as well if the table has a row for special skins.
    return [...new Set(DataCfg.rows("pomo_fight").map(({ quality }) => quality))];
  }

  getBuffFightCfg(quality: number, taskType: number): RowOf<"pomo_fight"> | null {
    return DataCfg.rows("pomo_fight").find((row) => row.quality === quality && row.type === taskType) ?? null;
  }

  getBuffFightAddValueByQuality(quality: number, taskType: number): number {
    return this.getBuffFightCfg(quality, taskType)?.ratio ?? 0;
  }

  getIsBuffFightSpecialSkin(skinId: number, taskType: number): boolean {
    return this.getBuffFightCfg(SPECIAL, taskType)?.nodes.includes(skinId) ?? false;
  }

  /** Special skins have a share of their own, whatever their quality. */
  getFightRatio(skinId: number, quality: number, taskType: number): number {
    // A skin of quality 4 that is listed for this task type reads the row of quality 0; unlisted,
    // it reads that of quality 4.
    const isSpecial = this.getIsBuffFightSpecialSkin(skinId, taskType);
    return this.getBuffFightAddValueByQuality(isSpecial ? SPECIAL : quality, taskType);
  }

  // ---- owned skins

  getBuffQualitySkinList(): readonly number[] {
    // One entry per row, so repeated qualities stay, unlike in getBuffFightQualityList.
    return DataCfg.rows("pomo_skin").map(({ quality }) => quality);
  }

  getBuffSkinCfgByQuality(quality: number): RowOf<"pomo_skin"> | null {
    return DataCfg.rows("pomo_skin").find((row) => row.quality === quality) ?? null;
  }

  getBuffSkinAddValueByQuality(quality: number): number {
    return this.getBuffSkinCfgByQuality(quality)?.attr[1] ?? 0;
  }

  // ---- cities and privileges

  getBuffBossCityGroupList(): readonly { readonly map: number }[] {
    // Duplicates go while the maps are still numbers; a Set would keep equal objects apart.
    return [...new Set(DataCfg.rows("pomo_task").map(({ map }) => map))].map((map) => ({ map }));
  }

  getBuffBossCityTaskList(map: number, taskType: number): readonly RowOf<"pomo_task">[] {
    return DataCfg.rows("pomo_task").filter((row) => row.map === map && row.type === taskType);
  }

  getBuffPayList(): readonly RowOf<"pomo_pay">[] {
    return DataCfg.rows("pomo_pay");
  }
}
