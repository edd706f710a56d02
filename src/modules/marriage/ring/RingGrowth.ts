import type { RowOf } from "../../../../content/table";
import { MarriageRingSkinCfg } from "../../config/MarriageRingSkinCfg";
import { MarrigeRingRefineCfg } from "../../config/marriageTables";
import { type Refine, SkinRefineCfg } from "../../config/SkinRefineCfg";
import { MarriageRingBlessCfg, StarRankCfg } from "../../config/StarRankCfg";
import { RedPointCtrl } from "../../redPoint/RedPointCtrl";
import { GrowthModel, type RankRow } from "../../ride/GrowthModel";
import type { RingBless, RingSkins } from "../messages";
import { RING_SKINS } from "./ringFace";

/** Rings count refines from 0, where nothing has been done yet; a level's cap is where the next one begins. */
class RingRefines extends SkinRefineCfg {
  constructor() {
    super([]);
  }

  override getCfgByTypeAndLv(showId: number, kind: number, level: number): Refine | null {
    const cfg = MarrigeRingRefineCfg.instance;
    const row = cfg.getCfgByTypeAndLv(showId, kind, level);
    if (!row) return null;
    const cap = cfg.getCfgByTypeAndLv(showId, kind, level + 1)?.blessing ?? row.blessing;
    return { ...row, blessing: cap, humanLevel: row.ringLevel };
  }

  override getMaxLvByLv(showId: number, kind: number, level: number, ringLevel: number, blessing: number): number {
    return MarrigeRingRefineCfg.instance.getMaxLvByLv(showId, kind, level, ringLevel, blessing);
  }
}

/** The couple's ring grows as everything does that is worn. */
export class RingGrowth extends GrowthModel<RowOf<"marriage_ring_skin">> {
  readonly _cfgSkin = MarriageRingSkinCfg.instance;
  readonly _cfgRank = new StarRankCfg<RankRow>(
    MarriageRingBlessCfg.instance.cfgs.map((row) => ({ ...row, blessing: row.expValue })),
  );
  readonly _cfgRefine = new RingRefines();

  keep(ring: RingBless | null, looks: RingSkins | null): void {
    const [, blessing = 0, star = 0, skills = [], power = 0] = ring ?? [];
    this.rank = [star, blessing, skills];
    this.fighting = power;
    this.fazhenId = looks?.[0] ?? 0;
    this.keepSkins(looks?.[1] ?? []);
  }

  /** What all looks give together. */
  get looksPower(): number {
    let power = 0;
    for (const [, , each] of this.huanhuaList.values()) power += each;
    return power;
  }

  /** The tabs light for looks that can be woken or raised; refining has no point of its own. */
  checkRP(): void {
    const points = RedPointCtrl.instance;
    const groups = this._cfgSkin.getGroupList();
    const growing = groups.filter((group) =>
      this._cfgSkin.getSkinCfgByType(group).some(({ showId }) => this.canActiveByShowID(showId)),
    );
    points.setRPProperty("ringSkinRP", growing.length > 0);
    for (const group of groups) {
      points.setRPProperty(this.getSkinGroupRpName(RING_SKINS, group), growing.includes(group));
    }
  }
}
